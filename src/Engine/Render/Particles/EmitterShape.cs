using System.Numerics;

namespace Engine;

public enum EmitterKind { Point, Sphere, Hemisphere, Cone, Box }

/// <summary>Where particles begin, and into which direction they fly: away from the middle, or along a cone's axis.</summary>
public sealed record EmitterShape(EmitterKind Kind)
{
    public Vector3 Position { get; init; }
    public Vector3 Scale { get; init; } = Vector3.One;

    /// <summary>Of spheres, and of a cone's foot.</summary>
    public float Radius { get; init; } = 1;

    /// <summary>Degrees by which a cone opens. Its axis is +Y.</summary>
    public float Angle { get; init; } = 25;

    internal (Vector3 Position, Vector3 Direction) Pick(Random random)
    {
        var (point, direction) = Kind switch
        {
            EmitterKind.Sphere => OnSphere(random, half: false),
            EmitterKind.Hemisphere => OnSphere(random, half: true),
            EmitterKind.Cone => InCone(random),
            EmitterKind.Box => (new Vector3(random.NextSingle(), random.NextSingle(), random.NextSingle()) - new Vector3(.5f), Vector3.UnitY),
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
}
