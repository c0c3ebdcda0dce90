using System.Numerics;
using SkiaSharp;

namespace Art;

/// <summary>Pictures on a single model. Signs along the road share a texture for good; this one is freed with its model, on whose node the component has to stand.</summary>
public sealed class Decals : Component
{
    const int Width = 640, Height = 1024, Bleed = 6, Blank = 64;

    Texture? _texture;
    Material? _material;
    SKRectI _row = new(0, Blank, 0, Blank);

    /// <summary>The material for the finished mesh.</summary>
    public Material Material => _material ?? SignPainter.Material;

    /// <summary>A picture on a flat side. The canvas is 100 wide for each unit of the side.</summary>
    /// <param name="fine">Pixels for each unit of the canvas.</param>
    public MeshBuilder Paint(MeshBuilder mesh, Side side, Action<SKCanvas> paint, Finish? finish = null, float fine = 2)
    {
        var board = Board(side.Width, side.Height, paint, fine);
        return mesh.Picture(side, board.UpperLeft, board.LowerRight, finish ?? 0xFFFFFF);
    }

    /// <summary>A round picture that faces the viewer.</summary>
    public MeshBuilder Dial(MeshBuilder mesh, Vector3 middle, float radius, Action<SKCanvas> paint, Finish? finish = null)
    {
        var board = Board(radius * 2, radius * 2, paint, fine: 2);
        using (mesh.Facing(middle.X, middle.Y, middle.Z))
        using (mesh.Project(point => board.At(point.X / radius / 2 + .5f, point.Z / radius / 2 + .5f)))
            return mesh.Loft([Ring.Circle(0, radius, 48)], [finish ?? 0xFFFFFF], Caps.Top, smoothing: 0);
    }

    /// <summary>A picture for a side that is bent.</summary>
    public Decal Board(float width, float height, Action<SKCanvas> paint, float fine = 1)
    {
        var (wide, high) = ((int)(width * 100 * fine), (int)(height * 100 * fine));
        var area = FindRoom(wide + 2 * Bleed, high + 2 * Bleed);
        _texture ??= new("decals", Width, Height) { IsSheet = true, Mipmaps = true };
        _material ??= new("world_lit") { Texture = _texture };
        _texture.Rows = Math.Min(_row.Bottom + Blank, Height);
        _texture.Stamp(area.Location, Texture.Draw(_texture.Name, area.Width, area.Height, canvas =>
        {
            canvas.Clear(SKColors.White);
            canvas.Translate(Bleed, Bleed);
            canvas.Scale(fine);
            paint(canvas);
        }).Pixels!);
        Vector2 whole = new(Width, Height), corner = new(area.Left + Bleed, area.Top + Bleed);
        return new(corner / whole, (corner + new Vector2(wide, high)) / whole);
    }

    protected override void OnDestroy() => _texture?.Free();

    /// <summary>Beside the last picture, or below all of them.</summary>
    SKRectI FindRoom(int width, int height)
    {
        if (_row.Right + width > Width)
            _row = new(0, _row.Bottom, 0, _row.Bottom);
        var area = SKRectI.Create(_row.Right, _row.Top, width, height);
        _row = new(0, _row.Top, area.Right, Math.Max(_row.Bottom, area.Bottom));
        return _row is { Right: <= Width, Bottom: <= Height } ? area : throw new InvalidOperationException("There are more pictures on a thing than it has room for.");
    }
}

/// <summary>Where a picture lies among the decals.</summary>
public readonly record struct Decal(Vector2 UpperLeft, Vector2 LowerRight)
{
    /// <summary>From 0 to 1, from the left and from the top.</summary>
    public Vector2 At(float across, float down) => UpperLeft + (LowerRight - UpperLeft) * new Vector2(across, down);
}
