using System.Numerics;

namespace Engine;

/// <summary>What a graphic draws with. Places run right and down from the top left corner of its rectangle, in canvas units.</summary>
public sealed class Painter
{
    readonly QuadBatch _batch;
    Matrix4x4 _place;
    Material? _material;
    Color _tint;

    internal Painter(QuadBatch batch) => _batch = batch;

    public Vector2 Size { get; private set; }

    internal Atlas Atlas { get; set; }
    internal float PixelsPerUnit { get; set; }

    public void Draw(Sprite sprite, Vector2 corner, Vector2 size) => Draw(sprite, corner, size, Vector2.Zero, Size);

    /// <summary>Draws the part of a sprite inside a box.</summary>
    public void Draw(Sprite sprite, Vector2 corner, Vector2 size, Vector2 boxMin, Vector2 boxMax)
    {
        var (bleed, stretch) = (sprite.Bleed, Vector2.Max(size / sprite.Size, Vector2.One));
        if (Hides(corner - new Vector2(bleed.Left, bleed.Top) * stretch, corner + size + new Vector2(bleed.Right, bleed.Bottom) * stretch))
            return;
        Span<Quad> quads = stackalloc Quad[9];
        var count = Atlas.Slice(sprite, size, PixelsPerUnit * Enlargement(), quads, out var texture);
        var whole = boxMin == Vector2.Zero && boxMax == Size;
        foreach (var part in quads[..count])
        {
            var quad = part with { Min = part.Min + corner, Max = part.Max + corner };
            if (whole || Cut(ref quad, boxMin, boxMax))
                Draw(texture, quad, _tint, _tint);
        }
    }

    public void Draw(TextLayout text)
    {
        // A line that is too long for its box reaches beyond it, and outlines beyond the line.
        var reach = text.Size + new Vector2(text.FontSize);
        if (Hides(-reach, text.Box + reach))
            return;
        foreach (var quad in text.Quads(Atlas, PixelsPerUnit * Enlargement()))
            Draw(quad.Texture, quad.Quad, quad.Top * _tint, quad.Bottom * _tint);
    }

    /// <summary>Draws a piece of a texture, or plain colour without one.</summary>
    public void Draw(Texture? texture, in Quad quad) => Draw(texture, quad, _tint, _tint);

    /// <summary>Draws a picture in level bands. Each line around them, from the top, hands the shader two numbers in place of its position.</summary>
    internal void DrawInBands(Sprite sprite, ReadOnlySpan<Vector2> lines)
    {
        Span<Quad> quads = stackalloc Quad[9];
        Atlas.Slice(sprite, Size, PixelsPerUnit * Enlargement(), quads, out var texture);
        var (whole, color, bands) = (quads[0], QuadCorner.Tint(_tint), lines.Length - 1f);
        for (var i = 0; i < bands; i++)
            _batch.Add(texture, At(0, i, lines[i]), At(1, i, lines[i]), At(1, i + 1, lines[i + 1]), At(0, i + 1, lines[i + 1]), _material);

        QuadCorner At(int side, int line, Vector2 numbers)
        {
            var share = new Vector2(side, line / bands);
            return Corner(Vector2.Lerp(whole.Min, whole.Max, share), Vector2.Lerp(whole.UvMin, whole.UvMax, share), color) with { Local = numbers };
        }
    }

    internal void Draw(ParticleSystem effect) => effect.Draw(_batch, Quaternion.Identity, PixelsPerUnit, _tint);

    internal void Begin(Graphic graphic, float alpha)
    {
        var rect = graphic.Rect;
        Size = rect.Size;
        _place = Matrix4x4.CreateScale(1, -1, 1) * Matrix4x4.CreateTranslation(rect.Min.X, rect.Max.Y, 0) * rect.WorldMatrix;
        _material = graphic.Material;
        _tint = graphic.Color with { A = graphic.Color.A * alpha };
    }

    void Draw(Texture? texture, in Quad quad, Color top, Color bottom)
    {
        var (upper, lower) = (QuadCorner.Tint(top), QuadCorner.Tint(bottom));
        _batch.Add(texture,
            Corner(quad.Min, quad.UvMin, upper),
            Corner(new(quad.Max.X, quad.Min.Y), new(quad.UvMax.X, quad.UvMin.Y), upper),
            Corner(quad.Max, quad.UvMax, lower),
            Corner(new(quad.Min.X, quad.Max.Y), new(quad.UvMin.X, quad.UvMax.Y), lower), _material);
    }

    /// <summary>What a mask hides needs no pixels yet: a long list would fill the atlas with cards that nobody has scrolled to.</summary>
    bool Hides(Vector2 min, Vector2 max) => _batch.Hides(Place(min), Place(new(max.X, min.Y)), Place(max), Place(new(min.X, max.Y)));

    Vector3 Place(Vector2 at) => Vector3.Transform(new Vector3(at, 0), _place);

    QuadCorner Corner(Vector2 at, Vector2 uv, uint color) =>
        new(Place(at), uv, at / Size, color);

    /// <summary>What is drawn much larger than its size needs finer pictures. In steps, so that a tween doesn't ask for new ones all the time.</summary>
    float Enlargement()
    {
        var scale = new Vector3(_place.M21, _place.M22, _place.M23).Length();
        return scale < 1.9f ? 1 : MathF.Pow(2, MathF.Floor(MathF.Log2(scale)));
    }

    static bool Cut(ref Quad quad, Vector2 min, Vector2 max)
    {
        var (from, to) = (Vector2.Max(quad.Min, min), Vector2.Min(quad.Max, max));
        if (from.X >= to.X || from.Y >= to.Y)
            return false;
        var uv = (quad.UvMax - quad.UvMin) / (quad.Max - quad.Min);
        quad = new(from, to, quad.UvMin + (from - quad.Min) * uv, quad.UvMin + (to - quad.Min) * uv);
        return true;
    }
}
