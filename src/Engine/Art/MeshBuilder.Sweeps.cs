using System.Numerics;

namespace Engine;

// Long things that look the same wherever they are cut: tracks, banks, slides.
partial class MeshBuilder
{
    /// <summary>Draws a cross-section along a path. Seen along the path it runs from left to right, and its upper side shows.</summary>
    /// <param name="step">Metres between two sections, at most.</param>
    public MeshBuilder Sweep(BezierPath path, ReadOnlySpan<Vector2> section, Finish finish, float step = 1)
    {
        var (first, count) = (_corners.Count, (int)MathF.Ceiling(path.Length / step));
        for (var i = 0; i < count; i++)
            for (var point = 1; point < section.Length; point++)
                Quad(On(i, section[point - 1]), On(i, section[point]), On(i + 1, section[point]), On(i + 1, section[point - 1]), finish);
        return Smooth(first, DefaultSmoothing);

        Vector3 On(int number, Vector2 point)
        {
            var distance = path.Length * number / count;
            return path.PointAt(distance) + Vector3.Transform(new Vector3(point, 0), path.RotationAt(distance));
        }
    }
}
