using System.Numerics;
using static System.MathF;

namespace Engine;

[Flags]
public enum Caps { None = 0, Bottom = 1, Top = 2, Both = 3 }

// Boxes and round bodies: all are rings joined from bottom to top.
partial class MeshBuilder
{
    const float Thin = .135f;

    /// <summary>Smaller bevels and round corners are left sharp in meshes that are seen from afar.</summary>
    const float SmallBevel = .06f, SmallCorner = .1f;

    /// <summary>Round parts that are narrower have fewer sides in meshes that are seen from afar. Slim ones, such as arms and legs, have four.</summary>
    const float Narrow = .45f, Slim = .12f;

    /// <summary>A bevelled box standing on the middle of its base. Taper scales the top's width and depth.</summary>
    public MeshBuilder Box(Vector3 foot, Vector3 size, Finish finish, float bevel = .06f, Vector2? taper = null, Finish? top = null)
    {
        var half = size / 2;
        var smallest = Min(half.X, Min(half.Y, half.Z));
        bevel = !CloseUp && smallest * 2 < Thin ? 0 : Min(Shown(bevel), smallest * .9f);
        var scale = taper ?? Vector2.One;

        Vector3[] Level(float height, float inset)
        {
            var width = half.X * float.Lerp(1, scale.X, height / size.Y) - inset;
            var depth = half.Z * float.Lerp(1, scale.Y, height / size.Y) - inset;
            var ring = Ring.Rectangle(0, -width, width, -depth, depth, bevel - inset, 1);
            for (var i = 0; i < ring.Length; i++)
                ring[i] += foot + new Vector3(0, height, 0);
            return ring;
        }

        var roof = top ?? finish;
        return bevel == 0 || FromAfar
            ? Loft([Level(0, 0), Level(size.Y, 0)], [finish], cap: roof, smoothing: 0)
            : Loft([Level(0, bevel), Level(bevel, 0), Level(size.Y - bevel, 0), Level(size.Y, bevel)], [finish, finish, roof]);
    }

    /// <summary>A plate with round corners, lying on a height.</summary>
    public MeshBuilder Slab(float left, float right, float back, float front, float y, float height, float corner, Finish finish,
        float bevel = .05f, Finish? side = null, float smoothing = DefaultSmoothing) =>
        Loft(
            [
                Ring.Rectangle(y, left, right, back, front, corner),
                Ring.Rectangle(y + height - bevel, left, right, back, front, corner),
                Ring.Rectangle(y + height, left + bevel, right - bevel, back + bevel, front - bevel, Max(corner - bevel, .01f)),
            ],
            [side ?? finish], Caps.Top, finish, smoothing);

    /// <summary>An upright cylinder or cone on the middle of its base.</summary>
    public MeshBuilder Cylinder(Vector3 foot, float radius, float height, Finish finish, float? topRadius = null,
        int sides = 14, float bevel = .03f, Finish? cap = null)
    {
        var end = topRadius ?? radius;
        bevel = Min(Shown(bevel), Min(end * .5f, height * .4f));
        return Lathe(foot, [(radius, 0), (end, height - bevel), (end - bevel, height)], [finish, cap ?? finish], sides, cap: cap);
    }

    /// <summary>A cylinder that lies along X, as wheels and rolls do, around its middle.</summary>
    public MeshBuilder Axle(Vector3 center, float radius, float width, Finish finish, int sides = 16, float bevel = .04f, Finish? cap = null)
    {
        bevel = Shown(bevel);
        using (At(center.X, center.Y, center.Z, roll: -90))
            return Lathe(default,
                [(radius - bevel, -width / 2), (radius, bevel - width / 2), (radius, width / 2 - bevel), (radius - bevel, width / 2)],
                [finish], sides, cap: cap);
    }

    /// <summary>Turns a profile of radii and heights, from bottom to top, around the upright axis.</summary>
    public MeshBuilder Lathe(Vector3 foot, ReadOnlySpan<(float Radius, float Height)> profile, ReadOnlySpan<Finish> bands,
        int sides = 18, Caps caps = Caps.Both, float depthScale = 1, Finish? cap = null, float smoothing = DefaultSmoothing)
    {
        sides = FromAfar && profile[0].Radius < Narrow ? Math.Min(sides, Math.Max(profile[0].Radius * PoseScale < Slim ? 4 : 6, sides * 2 / 3)) : sides;
        var rings = new Vector3[profile.Length][];
        for (var i = 0; i < rings.Length; i++)
            rings[i] = Ring.Circle(profile[i].Height, profile[i].Radius, sides, depthScale);
        using (At(foot.X, foot.Y, foot.Z))
            return Loft(rings, bands, caps, cap, smoothing);
    }

    /// <summary>Joins rings from bottom to top. Each band between two rings has a finish; the last one goes on.</summary>
    public MeshBuilder Loft(ReadOnlySpan<Vector3[]> rings, ReadOnlySpan<Finish> bands, Caps caps = Caps.Both, Finish? cap = null,
        float smoothing = DefaultSmoothing)
    {
        var first = _corners.Count;
        for (var band = 0; band < rings.Length - 1; band++)
        {
            var (low, high) = (rings[band], rings[band + 1]);
            for (int i = 0, next = 1; i < low.Length; i++, next = (i + 1) % low.Length)
                Quad(low[i], high[i], high[next], low[next], bands[Math.Min(band, bands.Length - 1)]);
        }
        if (caps.HasFlag(Caps.Bottom))
            Cap(rings[0], bands[0], up: false);
        if (caps.HasFlag(Caps.Top))
            Cap(rings[^1], cap ?? bands[^1], up: true);
        return Smooth(first, smoothing);
    }

    float Shown(float bevel) => FromAfar && bevel < SmallBevel ? 0 : bevel;

    void Cap(Vector3[] ring, Finish finish, bool up)
    {
        var corners = ring.Distinct().ToArray();
        if (!up)
            Array.Reverse(corners);
        if (corners.Length == 4)
        {
            Quad(corners[3], corners[2], corners[1], corners[0], finish);
            return;
        }
        var center = corners.Aggregate((a, b) => a + b) / corners.Length;
        for (var i = 0; i < corners.Length; i++)
            Triangle(center, corners[(i + 1) % corners.Length], corners[i], finish);
    }

    /// <summary>A round bar along a path: wires, hoses, braids. The radius runs from start to end.</summary>
    public MeshBuilder Tube(ReadOnlySpan<Vector3> path, float radius, Finish finish, float? endRadius = null, int sides = 6)
    {
        sides = FromAfar && radius < Narrow ? Math.Min(sides, Math.Max(4, sides * 2 / 3)) : sides;
        var rings = new Vector3[path.Length][];
        var across = Vector3.Zero;
        for (var i = 0; i < rings.Length; i++)
        {
            var along = Vector3.Normalize(path[Math.Min(i + 1, path.Length - 1)] - path[Math.Max(i - 1, 0)]);
            // Carrying the last frame on keeps the bar from twisting.
            across = i == 0 ? (Abs(along.Y) > .9f ? Vector3.UnitX : Vector3.UnitY) : across;
            across = Vector3.Normalize(across - along * Vector3.Dot(across, along));
            var other = Vector3.Cross(across, along);
            var thickness = float.Lerp(radius, endRadius ?? radius, (float)i / (rings.Length - 1));
            rings[i] = new Vector3[sides];
            for (var side = 0; side < sides; side++)
            {
                var (sin, cos) = SinCos(side * Tau / sides);
                rings[i][side] = path[i] + (across * cos + other * sin) * thickness;
            }
        }
        return Loft(rings, [finish]);
    }
}
