using System.Numerics;

namespace Engine;

/// <summary>The direction in which a surface looks, as the graphics card reads it: ten bits for each axis, a third of the size of a vector.</summary>
public readonly record struct Normal(int Packed)
{
    const int Steps = 511;

    public static implicit operator Normal(Vector3 direction)
    {
        var steps = Vector3.Round(Vector3.Clamp(direction, -Vector3.One, Vector3.One) * Steps);
        return new((int)steps.X & 1023 | ((int)steps.Y & 1023) << 10 | ((int)steps.Z & 1023) << 20);
    }

    public static implicit operator Vector3(Normal normal)
    {
        return new Vector3(Axis(0), Axis(10), Axis(20)) / Steps;

        // The highest of its bits is the sign.
        int Axis(int first) => normal.Packed << 22 - first >> 22;
    }
}
