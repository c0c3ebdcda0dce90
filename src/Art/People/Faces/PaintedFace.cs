using Engine;

namespace Art;

/// <summary>The front of a head, painted anew whenever the face does something else.</summary>
public sealed class PaintedFace : Component
{
    readonly FacePainter _painter;
    readonly FaceForm _form = new();
    readonly FaceShapes _shapes;
    int _painted = -1;

    public PaintedFace(PersonLook look, FaceShapes shapes)
    {
        (_painter, _shapes) = (new(look), shapes);
        Material = new("world_lit") { Texture = _painter.Texture };
        Paint();
    }

    /// <summary>Shows the face on the mesh of a head.</summary>
    public Material Material { get; }

    protected override void OnLateUpdate()
    {
        if (_painted != _shapes.Version && Runtime.Current.Display.IsWatched)
            Paint();
    }

    protected override void OnDestroy() => _painter.Dispose();

    void Paint()
    {
        _painted = _shapes.Version;
        _form.Reset();
        for (var i = 0; i < _shapes.Count; i++)
            if (_shapes[i] != 0)
                _form.Add(i, _shapes[i]);
        _painter.Paint(_form);
    }
}
