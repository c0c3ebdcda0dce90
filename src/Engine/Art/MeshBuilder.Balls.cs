using System.Numerics;
using static System.MathF;

namespace Engine;

// Balls and stones: an icosahedron, divided and jittered.
partial class MeshBuilder
{
    /// <summary>A smooth ball or egg around its middle. Each detail step has four times the triangles: 20, 80, 320.</summary>
    public MeshBuilder Ball(Vector3 center, Vector3 radii, Finish finish, int detail = 2) =>
        Sphere(center, radii, finish, FromAfar ? Math.Min(detail, Enough(radii)) : detail, 0, 0, 180);

    /// <summary>A stone, bush or heap with flat facets; roughness is the share of the radius that a point may lose.</summary>
    public MeshBuilder Rock(Vector3 center, Vector3 radii, Finish finish, int seed, float roughness = .28f, int detail = 1) =>
        Sphere(center, radii, finish, detail, seed, roughness, 0);

    /// <summary>The steps after which the outline of a ball that is small on the screen is less than a pixel off.</summary>
    int Enough(Vector3 radii)
    {
        const float tiny = .15f, small = .4f;
        return (Vector3.TransformNormal(Vector3.UnitY, _pose).Length() * Max(radii.X, Max(radii.Y, radii.Z))) switch { < tiny => 0, < small => 1, _ => 2 };
    }

    MeshBuilder Sphere(Vector3 center, Vector3 radii, Finish finish, int detail, int seed, float roughness, float smoothing)
    {
        var first = _corners.Count;

        Vector3 Place(Vector3 direction) => center + direction * radii * (1 - roughness * Noise(direction, seed));

        void Divide(Vector3 a, Vector3 b, Vector3 c, int steps)
        {
            if (steps == 0)
            {
                Triangle(Place(a), Place(b), Place(c), finish);
                return;
            }
            Vector3 ab = Vector3.Normalize(a + b), bc = Vector3.Normalize(b + c), ca = Vector3.Normalize(c + a);
            Divide(a, ab, ca, steps - 1);
            Divide(ab, b, bc, steps - 1);
            Divide(ca, bc, c, steps - 1);
            Divide(ab, bc, ca, steps - 1);
        }

        foreach (var (a, b, c) in IcosahedronFaces)
            Divide(IcosahedronPoints[a], IcosahedronPoints[b], IcosahedronPoints[c], detail);
        return Smooth(first, smoothing);
    }

    /// <summary>From 0 to 1, the same for the same direction and seed on every machine.</summary>
    static float Noise(Vector3 direction, int seed)
    {
        // Neighbouring faces reach a shared point by different sums; rounding makes it one.
        var hash = (uint)seed * 2654435761u;
        for (var axis = 0; axis < 3; axis++)
            hash = (hash ^ (uint)(int)Round(direction[axis] * 50)) * 2246822519u + 3266489917u;
        hash = (hash ^ hash >> 15) * 2246822519u;
        return (hash >> 8) / (float)(1 << 24);
    }

    const float Golden = 1.618034f;

    static readonly Vector3[] IcosahedronPoints = new Vector3[]
    {
        new(-1, Golden, 0), new(1, Golden, 0), new(-1, -Golden, 0), new(1, -Golden, 0),
        new(0, -1, Golden), new(0, 1, Golden), new(0, -1, -Golden), new(0, 1, -Golden),
        new(Golden, 0, -1), new(Golden, 0, 1), new(-Golden, 0, -1), new(-Golden, 0, 1),
    }.Select(Vector3.Normalize).ToArray();

    static readonly (int A, int B, int C)[] IcosahedronFaces =
    [
        (0, 11, 5), (0, 5, 1), (0, 1, 7), (0, 7, 10), (0, 10, 11),
        (1, 5, 9), (5, 11, 4), (11, 10, 2), (10, 7, 6), (7, 1, 8),
        (3, 9, 4), (3, 4, 2), (3, 2, 6), (3, 6, 8), (3, 8, 9),
        (4, 9, 5), (2, 4, 11), (6, 2, 10), (8, 6, 7), (9, 8, 1),
    ];
}
