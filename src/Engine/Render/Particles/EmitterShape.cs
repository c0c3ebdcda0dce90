using System.Numerics;

namespace Engine;

public enum EmitterKind { Point, Sphere, Hemisphere, Cone, Box, Mesh }

/// <summary>Where particles begin, and into which direction they fly: away from the middle, along a cone's axis or a surface's normal.</summary>
public sealed record EmitterShape(EmitterKind Kind)
{
    public Vector3 Position { get; init; }
    public Vector3 Scale { get; init; } = Vector3.One;

    /// <summary>Of spheres, and of a cone's foot.</summary>
    public float Radius { get; init; } = 1;

    /// <summary>Degrees by which a cone opens. Its axis is +Y.</summary>
    public float Angle { get; init; } = 25;

    public Mesh? Mesh { get; init; }

    internal (Vector3 Position, Vector3 Direction) Pick(Random random)
    {
        var (point, direction) = Kind switch
        {
            EmitterKind.Sphere => OnSphere(random, half: false),
            EmitterKind.Hemisphere => OnSphere(random, half: true),
            EmitterKind.Cone => InCone(random),
            EmitterKind.Box => (new Vector3(random.NextSingle(), random.NextSingle(), random.NextSingle()) - new Vector3(.5f), Vector3.UnitY),
            EmitterKind.Mesh when Mesh is { Indices.Length: > 0 } mesh => OnMesh(mesh, random),
            _ => (Vector3.Zero, Vector3.UnitY),
        };
        return (Position + point * Scale, direction);
    }

    (Vector3, Vector3) OnSphere(Random random, bool half)
    {
        var y = half ? random.NextSingle() : random.NextSingle() * 2 - 1;
        var (sin, cos) = MathF.SinCos(random.NextSingle() * MathF.Tau);
        var across = MathF.Sqrt(1 - y * y);
        var direction = new Vector3(cos * across, y, sin * across);
        return (direction * Radius * MathF.Cbrt(random.NextSingle()), direction);
    }

    (Vector3, Vector3) InCone(Random random)
    {
        var (sin, cos) = MathF.SinCos(random.NextSingle() * MathF.Tau);
        var outwards = MathF.Sqrt(random.NextSingle());
        var (tilt, axis) = MathF.SinCos(float.DegreesToRadians(Angle) * outwards);
        return (new Vector3(cos, 0, sin) * Radius * outwards, new(cos * tilt, axis, sin * tilt));
    }

    static (Vector3, Vector3) OnMesh(Mesh mesh, Random random)
    {
        var first = random.Next(mesh.Indices.Length / 3) * 3;
        var (a, b, c) = (mesh.Indices[first], mesh.Indices[first + 1], mesh.Indices[first + 2]);
        var (u, v) = (random.NextSingle(), random.NextSingle());
        if (u + v > 1)
            (u, v) = (1 - u, 1 - v);
        var corner = mesh.Positions[a];
        return (corner + (mesh.Positions[b] - corner) * u + (mesh.Positions[c] - corner) * v, mesh.Normals[a]);
    }
}
