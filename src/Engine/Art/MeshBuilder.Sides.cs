using System.Numerics;
using static System.MathF;

namespace Engine;

// Flat things: windows, pictures and cut-out shapes.
partial class MeshBuilder
{
    /// <summary>A single flat side, without thickness.</summary>
    public MeshBuilder Flat(Side side, Finish finish) =>
        Quad(side.BottomLeft, side.BottomRight, side.TopRight, side.TopLeft, finish);

    /// <summary>A side that shows part of the model's texture, given by its upper left and lower right corner there.</summary>
    public MeshBuilder Picture(Side side, Vector2 upperLeft, Vector2 lowerRight, Finish finish)
    {
        Vector2 lowerLeft = new(upperLeft.X, lowerRight.Y), upperRight = new(lowerRight.X, upperLeft.Y);
        return Triangle(side.BottomLeft, side.BottomRight, side.TopRight, finish, lowerLeft, lowerRight, upperRight)
            .Triangle(side.BottomLeft, side.TopRight, side.TopLeft, finish, lowerLeft, upperRight, upperLeft);
    }

    /// <summary>A panel with round corners, just off the side it covers: windows of cars.</summary>
    public MeshBuilder Panel(Side side, Finish finish, float corner = .05f, float lift = .012f)
    {
        if (FromAfar && corner < SmallCorner)
            return Quad(side.Point(0, 0, lift), side.Point(1, 0, lift), side.Point(1, 1, lift), side.Point(0, 1, lift), finish);
        float width = Min(corner / side.Width, .5f), height = Min(corner / side.Height, .5f);
        ReadOnlySpan<(float Across, float Up)> centers = [(1 - width, height), (1 - width, 1 - height), (width, 1 - height), (width, height)];
        var steps = FromAfar ? 1 : 3;
        var rim = new Vector3[4 * (steps + 1)];
        for (var i = 0; i < rim.Length; i++)
        {
            var (quarter, step) = Math.DivRem(i, steps + 1);
            var (sin, cos) = SinCos((quarter - 1 + (float)step / steps) * PI / 2);
            rim[i] = side.Point(centers[quarter].Across + cos * width, centers[quarter].Up + sin * height, lift);
        }
        var center = side.Point(.5f, .5f, lift);
        for (var i = 0; i < rim.Length; i++)
            Triangle(center, rim[i], rim[(i + 1) % rim.Length], finish);
        return this;
    }

    /// <summary>Cuts a shape, drawn in X and Y, out of a board from back to front, with a bevel round the front.</summary>
    public MeshBuilder Extrude(ReadOnlySpan<Vector2> outline, float back, float front, Finish finish, float bevel = .05f, Finish? side = null)
    {
        bevel = Shown(bevel);
        var shape = outline.ToArray();
        if (SignedArea(shape) < 0)
            Array.Reverse(shape);
        var inner = Inset(shape, bevel);
        var edge = side ?? finish;
        var first = _corners.Count;
        for (int i = 0, next = 1; i < shape.Length; i++, next = (i + 1) % shape.Length)
        {
            Quad(new(shape[i], back), new(shape[next], back), new(shape[next], front - bevel), new(shape[i], front - bevel), edge);
            Quad(new(shape[i], front - bevel), new(shape[next], front - bevel), new(inner[next], front), new(inner[i], front), finish);
        }
        foreach (var (a, b, c) in Triangulate(shape))
        {
            Triangle(new(inner[a], front), new(inner[b], front), new(inner[c], front), finish);
            Triangle(new(shape[a], back), new(shape[c], back), new(shape[b], back), edge);
        }
        return Smooth(first, 35);
    }

    static float Cross(Vector2 a, Vector2 b, Vector2 c) => (b.X - a.X) * (c.Y - a.Y) - (b.Y - a.Y) * (c.X - a.X);

    static float SignedArea(Vector2[] shape)
    {
        var area = 0f;
        for (var i = 1; i < shape.Length - 1; i++)
            area += Cross(shape[0], shape[i], shape[i + 1]);
        return area;
    }

    /// <summary>Moves every edge inwards; sharp corners are held back so that they don't cross.</summary>
    static Vector2[] Inset(Vector2[] shape, float distance)
    {
        var inner = new Vector2[shape.Length];
        for (var i = 0; i < shape.Length; i++)
        {
            var before = Vector2.Normalize(shape[i] - shape[(i + shape.Length - 1) % shape.Length]);
            var after = Vector2.Normalize(shape[(i + 1) % shape.Length] - shape[i]);
            Vector2 left = new(-before.Y, before.X), right = new(-after.Y, after.X);
            inner[i] = shape[i] + (left + right) * (distance / Max(.35f, 1 + Vector2.Dot(left, right)));
        }
        return inner;
    }

    /// <summary>Cuts off one ear after the other: corners whose triangle holds no other corner.</summary>
    static List<(int A, int B, int C)> Triangulate(Vector2[] shape)
    {
        var left = Enumerable.Range(0, shape.Length).ToList();
        var triangles = new List<(int, int, int)>();

        bool IsEar(int a, int b, int c) =>
            Cross(shape[a], shape[b], shape[c]) > 1e-7f && !left.Any(i => i != a && i != b && i != c &&
                Cross(shape[a], shape[b], shape[i]) >= 0 && Cross(shape[b], shape[c], shape[i]) >= 0 && Cross(shape[c], shape[a], shape[i]) >= 0);

        // On a straight edge a corner belongs to no ear, yet the triangle without area keeps the surface closed.
        bool IsStraight(int a, int b, int c) => Abs(Cross(shape[a], shape[b], shape[c])) <= 1e-7f;

        int Find(Func<int, int, int, bool> fits) => Enumerable.Range(0, left.Count).FirstOrDefault(
            i => fits(left[(i + left.Count - 1) % left.Count], left[i], left[(i + 1) % left.Count]), -1);

        while (left.Count > 3)
        {
            var ear = Find(IsEar);
            if (ear < 0 && (ear = Find(IsStraight)) < 0)
                throw new ArgumentException("The outline crosses itself.");
            triangles.Add((left[(ear + left.Count - 1) % left.Count], left[ear], left[(ear + 1) % left.Count]));
            left.RemoveAt(ear);
        }
        triangles.Add((left[0], left[1], left[2]));
        return triangles;
    }
}
