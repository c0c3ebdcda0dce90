namespace Engine;

/// <summary>Tells the shader of a graphic how much wider than high that is, in a copy of its material.</summary>
public sealed class MaterialAspectRatioSetter(Graphic graphic) : Component
{
    Material? _shared;

    protected internal override void OnEnable()
    {
        _shared = graphic.Material;
        graphic.Material = _shared?.Copy();
        OnRectSizeChanged();
    }

    protected internal override void OnRectSizeChanged()
    {
        if (_shared is not null && Rect.Height > 0)
            graphic.Material!.Set("_AspectRatio", Rect.Width / Rect.Height);
    }

    protected internal override void OnDisable() => (graphic.Material, _shared) = (_shared, null);
}
