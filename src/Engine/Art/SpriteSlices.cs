using System.Numerics;

namespace Engine;

/// <summary>Cuts a stretched sprite so that its corners keep their shape.</summary>
static class SpriteSlices
{
    public static int Write(Sprite sprite, Atlas.Region region, Vector2 size, Span<Quad> quads)
    {
        var (border, bleed) = (sprite.Border, sprite.Bleed);
        Span<Vector2> columns = stackalloc Vector2[4], rows = stackalloc Vector2[4];
        var across = Cut(border.Left, border.Right, bleed.Left, bleed.Right, region.Size.X, size.X, columns);
        var down = Cut(border.Top, border.Bottom, bleed.Top, bleed.Bottom, region.Size.Y, size.Y, rows);

        var count = 0;
        var uv = region.UvMax - region.UvMin;
        for (var y = 0; y + 1 < down; y++)
            for (var x = 0; x + 1 < across; x++)
                quads[count++] = new(
                    new(columns[x].X, rows[y].X), new(columns[x + 1].X, rows[y + 1].X),
                    region.UvMin + uv * new Vector2(columns[x].Y, rows[y].Y),
                    region.UvMin + uv * new Vector2(columns[x + 1].Y, rows[y + 1].Y));
        return count;
    }

    /// <summary>Writes the places of the cuts: X on the shown sprite, Y as a share of the picture.</summary>
    static int Cut(float near, float far, float bleedNear, float bleedFar, float drawn, float shown, Span<Vector2> cuts)
    {
        var whole = drawn + bleedNear + bleedFar;
        if (near + far <= 0)
        {
            var stretch = shown / drawn;
            cuts[0] = new(-bleedNear * stretch, 0);
            cuts[1] = new(shown + bleedFar * stretch, 1);
            return 2;
        }
        // Too small for its corners: they shrink together instead of crossing.
        var shrink = Math.Min(1, shown / (near + far));
        cuts[0] = new(-bleedNear * shrink, 0);
        cuts[1] = new(near * shrink, (bleedNear + near) / whole);
        cuts[2] = new(shown - far * shrink, (bleedNear + drawn - far) / whole);
        cuts[3] = new(shown + bleedFar * shrink, 1);
        return 4;
    }
}
