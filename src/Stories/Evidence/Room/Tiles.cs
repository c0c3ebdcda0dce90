namespace Stories;

/// <summary>A pattern that is repeated, and keeps its size on every screen.</summary>
sealed class Tiles(RawImage picture, float size) : Component
{
    protected override void OnCreate() => Node.Add(picture);
    protected override void OnEnable() => OnRectSizeChanged();
    protected override void OnRectSizeChanged() => picture.Uv = (default, Rect.Size / size);
}
