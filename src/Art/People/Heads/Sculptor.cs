using System.Numerics;
using static System.MathF;

namespace Art;

/// <summary>The height at which hair or a hat begins, for each direction: 0 is in front, positive to the viewer's right.</summary>
public delegate float Hairline(float azimuth);

/// <summary>
/// Shapes what people wear on head and body, in heights of the head around its middle, seen from the front. The same
/// recipe gives a fine form for close-ups and a light one for the street.
/// </summary>
public sealed partial class Sculptor(MeshBuilder mesh, HeadShape head, TorsoShape torso, bool fine)
{
    /// <summary>Smaller things can't be seen on the street.</summary>
    const float Visible = .055f;

    public MeshBuilder Mesh => mesh;
    public HeadShape Head => head;
    public TorsoShape Torso => torso;
    public bool IsFine => fine;

    /// <summary>Corners around something round. Whoever walks far away needs the fewest.</summary>
    public int Corners(int close, int street) => fine ? close : mesh.FromAfar ? Math.Max(4, street * 2 / 3) : street;

    /// <summary>Everything above a line around the head, as a shell on its surface.</summary>
    /// <param name="thickness">Share of the head's size.</param>
    /// <param name="locks">How far single locks stand out, and how many there are.</param>
    /// <param name="hang">Below this height it falls straight down.</param>
    /// <param name="flare">How much narrower it gets as it falls; wider below 0.</param>
    public void Shell(Finish finish, Hairline edge, float thickness, (float Depth, float Count) locks = default, float hang = -1,
        float flare = .12f, float smoothing = 42)
    {
        int around = Corners(54, 12), levels = fine ? 11 : mesh.FromAfar ? 3 : 4;
        var rings = new Vector3[levels + 2][];
        for (var level = 0; level < rings.Length; level++)
            rings[level] = new Vector3[around];
        for (var i = 0; i < around; i++)
        {
            var azimuth = PI - i * Tau / around;
            var start = edge(azimuth);
            var ripple = locks.Depth * Zigzag(azimuth * locks.Count / Tau + .5f);
            for (var level = 0; level < rings.Length; level++)
            {
                var up = Math.Max(0, level - 1) / (float)levels;
                var size = level switch { 0 => .97f, 1 => 1 + thickness * .72f + ripple, _ => 1 + thickness + ripple * (1 - up * up) };
                rings[level][i] = Point(azimuth, start, up, size);
            }
        }
        mesh.Loft(rings, [finish], Caps.None, smoothing: smoothing);

        Vector3 Point(float azimuth, float start, float up, float size)
        {
            var lowest = HeadShape.LatitudeAt(Math.Max(start, hang));
            var drop = Math.Max(0, hang - start);
            // Hanging hair shares its levels between the fall and the round part above, which needs most of a few.
            var fall = drop == 0 ? 0 : fine ? drop / (drop + (PI / 2 - lowest) * .5f) : 1f / levels;
            if (up >= fall)
                return head.At(azimuth, float.Lerp(lowest, PI / 2, (up - fall) / (1 - fall)), size);
            var below = drop * (1 - up / fall);
            var point = head.At(azimuth, lowest, size);
            return new(point.X * (1 - flare * below), point.Y - below, point.Z * (1 - flare * below));
        }
    }

    /// <summary>A lock, braid or arm: a rounded bar of changing thickness through some points.</summary>
    /// <param name="flat">Depth as a share of the width.</param>
    public void Strand(Finish finish, ReadOnlySpan<Vector3> points, ReadOnlySpan<float> radii, float flat = 1, int sides = 12)
    {
        if (!fine && Largest(radii) < Visible / 2)
            return;
        int steps = fine ? 5 : 1, count = (points.Length - 1) * steps + 1;
        sides = Corners(sides, 5);
        var path = new Vector3[count];
        var thickness = new float[count];
        for (var i = 0; i < count; i++)
        {
            var (part, step) = Math.DivRem(i, steps);
            if (part == points.Length - 1)
                (part, step) = (part - 1, steps);
            var t = step / (float)steps;
            int before = Math.Max(part - 1, 0), after = Math.Min(part + 2, points.Length - 1);
            path[i] = CatmullRom(points[before], points[part], points[part + 1], points[after], t);
            thickness[i] = Math.Max(.008f, CatmullRom(new(radii[before]), new(radii[part]), new(radii[part + 1]), new(radii[after]), t).X);
        }

        // In close-up both ends are closed by half a ball.
        ReadOnlySpan<(float Out, float Width)> round = fine ? [(.95f, .25f), (.7f, .7f), (.3f, .94f)] : [];
        var rings = new List<Vector3[]>(count + 2 * round.Length);
        var first = Vector3.Normalize(path[1] - path[0]);
        var last = Vector3.Normalize(path[^1] - path[^2]);
        foreach (var (beyond, width) in round)
            rings.Add(Around(path[0] - first * thickness[0] * beyond, first, thickness[0] * width, flat, sides));
        for (var i = 0; i < count; i++)
            rings.Add(Around(path[i], path[Math.Min(i + 1, count - 1)] - path[Math.Max(i - 1, 0)], thickness[i], flat, sides));
        for (var i = round.Length - 1; i >= 0; i--)
            rings.Add(Around(path[^1] + last * thickness[^1] * round[i].Out, last, thickness[^1] * round[i].Width, flat, sides));
        mesh.Loft(rings.ToArray(), [finish], smoothing: 75);
    }

    /// <summary>A closed ring of even thickness through some points: a collar, the rim of glasses.</summary>
    public void Loop(Finish finish, float radius, int count, Func<float, Vector3> point, int sides = 8)
    {
        if (!fine)
            (count, sides) = (Math.Min(count, 8), 3);
        var rings = new Vector3[count + 1][];
        for (var i = 0; i < count; i++)
        {
            float here = i * Tau / count, step = Tau / count;
            rings[i] = Around(point(here), point(here + step) - point(here - step), radius, 1, sides);
        }
        rings[count] = rings[0];
        mesh.Loft(rings, [finish], Caps.None, smoothing: 75);
    }

    public void Ball(Finish finish, Vector3 center, Vector3 radii)
    {
        var largest = Math.Max(radii.X, Math.Max(radii.Y, radii.Z));
        if (!fine && largest < Visible)
            return;
        mesh.Ball(center, radii, finish, fine ? largest < .07f ? 1 : 2 : largest < .18f ? 0 : 1);
    }

    public void Ball(Finish finish, Vector3 center, float radius) => Ball(finish, center, new Vector3(radius));

    /// <summary>A cross-section that looks along a direction.</summary>
    static Vector3[] Around(Vector3 center, Vector3 along, float radius, float flat, int sides)
    {
        along = Vector3.Normalize(along);
        var across = Vector3.Normalize(Vector3.Cross(along, Abs(along.Z) > .95f ? Vector3.UnitX : Vector3.UnitZ));
        var other = Vector3.Cross(across, along) * flat;
        var ring = new Vector3[sides];
        for (var i = 0; i < sides; i++)
        {
            var (sin, cos) = SinCos(i * Tau / sides);
            ring[i] = center + (across * cos + other * sin) * radius;
        }
        return ring;
    }

    static Vector3 CatmullRom(Vector3 a, Vector3 b, Vector3 c, Vector3 d, float t) =>
        .5f * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t * t + (3 * b - a - 3 * c + d) * t * t * t);

    static float Largest(ReadOnlySpan<float> values)
    {
        var largest = 0f;
        foreach (var value in values)
            largest = Math.Max(largest, value);
        return largest;
    }

    /// <summary>Up and down between 0 and 1, once for each whole number.</summary>
    public static float Zigzag(float x) => 1 - Abs(2 * (x - Floor(x)) - 1);
}
