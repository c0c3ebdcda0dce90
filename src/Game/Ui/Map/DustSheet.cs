using System.Numerics;
using static Engine.Finish;

namespace Game;

/// <summary>A sheet that covers a thing, but lets the player guess its shape.</summary>
static class DustSheet
{
    const int Cells = 44, Around = 72, Rings = 20;

    /// <summary>Metres by which the cloth falls for each metre to the side, and its distance from the thing.</summary>
    const float Steep = 2.6f, Thickness = .05f;

    static readonly MeshShelf<(Prop, float, bool)> Sheets = new();

    /// <param name="size">The size of the covered thing, which stands in the middle.</param>
    /// <param name="isNext">Whether this is the player's next stop, whose sheet is red and gold.</param>
    public static Mesh Over(Prop thing, float size, bool isNext) => Sheets.Get((thing, size, isNext), () =>
    {
        var reach = size * .95f;
        var heights = Hang(Outline(thing, size, reach), reach);
        var mesh = new MeshBuilder { CloseUp = true };
        var (cloth, border) = isNext ? (Satin(0xD83A44), Paint(0xF5B83A)) : (new Finish(Color.Hex(0xE4E6F4)), (Finish)0x6A9AE0);
        // Rings of points from the top of the sheet down to its hem, which ripples.
        var points = new Vector3[Rings + 1, Around];
        for (var i = 0; i < Around; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / Around);
            var hem = reach;
            while (hem > .05f && High(cos * hem, sin * hem) < .04f)
                hem -= .01f;
            var ripple = MathF.Sin(i * MathF.Tau * 9 / Around + size * 7) * .05f * size;
            for (var ring = 0; ring <= Rings; ring++)
            {
                var share = ring / (float)Rings;
                var far = hem * share + ripple * share * share * share;
                points[ring, i] = new(cos * far, Math.Max(.01f, High(cos * hem * share, sin * hem * share)), sin * far);
            }
        }
        using (mesh.Soft(75))
            for (var ring = 0; ring < Rings; ring++)
                for (var i = 0; i < Around; i++)
                {
                    var next = (i + 1) % Around;
                    mesh.Quad(points[ring, i], points[ring, next], points[ring + 1, next], points[ring + 1, i], ring is Rings - 4 or Rings - 3 ? border : cloth);
                }
        return mesh.Build("dust sheet");

        float High(float x, float z)
        {
            var step = reach * 2 / Cells;
            float u = Math.Clamp((x + reach) / step, 0, Cells - .01f), v = Math.Clamp((z + reach) / step, 0, Cells - .01f);
            var (i, j) = ((int)u, (int)v);
            return float.Lerp(float.Lerp(heights[i, j], heights[i + 1, j], u - i), float.Lerp(heights[i, j + 1], heights[i + 1, j + 1], u - i), v - j);
        }
    });

    /// <summary>The scale on which the thing has this size, and its middle on the ground.</summary>
    public static (Vector3 Middle, float Scale) Fit(Prop thing, float size)
    {
        var points = thing.Mesh.Positions;
        var (min, max) = (points.Aggregate(Vector3.Min), points.Aggregate(Vector3.Max));
        return (((min + max) / 2) with { Y = min.Y }, size / Math.Max(max.X - min.X, Math.Max(max.Z - min.Z, (max.Y - min.Y) * .9f)));
    }

    /// <summary>How high the thing is over each cell of the ground.</summary>
    static float[,] Outline(Prop thing, float size, float reach)
    {
        var (middle, scale) = Fit(thing, size);
        var heights = new float[Cells + 1, Cells + 1];
        foreach (var point in thing.Mesh.Positions)
        {
            var spot = (point - middle) * scale;
            var (i, j) = ((int)MathF.Round((spot.X / reach + 1) * Cells / 2), (int)MathF.Round((spot.Z / reach + 1) * Cells / 2));
            if (i is >= 0 and <= Cells && j is >= 0 and <= Cells)
                heights[i, j] = Math.Max(heights[i, j], spot.Y + Thickness);
        }
        return heights;
    }

    /// <summary>Cloth falls from every point as steeply as it can, and rounds off all that is sharp.</summary>
    static float[,] Hang(float[,] over, float reach)
    {
        var fall = Steep * reach * 2 / Cells;
        var high = (from i in Enumerable.Range(0, Cells + 1) from j in Enumerable.Range(0, Cells + 1) where over[i, j] > .12f select (i, j, Y: over[i, j])).ToArray();
        var hung = new float[Cells + 1, Cells + 1];
        for (var i = 0; i <= Cells; i++)
            for (var j = 0; j <= Cells; j++)
            {
                hung[i, j] = -1;
                foreach (var (a, b, y) in high)
                    hung[i, j] = Math.Max(hung[i, j], y - fall * Math.Max(0, MathF.Sqrt((a - i) * (a - i) + (b - j) * (b - j)) - 1.5f));
            }
        for (var pass = 0; pass < 4; pass++)
        {
            var before = (float[,])hung.Clone();
            for (var i = 1; i < Cells; i++)
                for (var j = 1; j < Cells; j++)
                    hung[i, j] = (before[i, j] * 2 + before[i - 1, j] + before[i + 1, j] + before[i, j - 1] + before[i, j + 1]) / 6;
        }
        return hung;
    }
}
