namespace Art;

/// <summary>The front of a head. Whenever the face does something else, it is painted anew for the next frame that shows it.</summary>
public sealed class PaintedFace : Component
{
    readonly FacePainter _painter;
    readonly FaceForm _form = new();
    readonly FaceShapes _shapes;
    int _painted = -1;

    public PaintedFace(PersonLook look, FaceShapes shapes)
    {
        (_painter, _shapes) = (new(look, Paint), shapes);
        Material = new("world_lit") { Texture = _painter.Texture };
    }

    /// <summary>Shows the face on the mesh of a head.</summary>
    public Material Material { get; }

    protected override void OnDestroy() => _painter.Dispose();

    void Paint()
    {
        if (_painted == _shapes.Version)
            return;
        _painted = _shapes.Version;
        _form.Reset();
        for (var i = 0; i < _shapes.Count; i++)
            if (_shapes[i] != 0)
                _form.Add(i, _shapes[i]);
        _painter.Paint(_form);
    }
}
