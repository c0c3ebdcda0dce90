using System.Numerics;

namespace Art;

/// <summary>A mark on a scene's stage: where somebody stands, and which way he looks.</summary>
public readonly record struct Pose(Vector3 Position, Quaternion Rotation)
{
    public Vector3 Forward => Vector3.Transform(-Vector3.UnitZ, Rotation);

    public static Pose Of(Transform placed) => new(placed.Position, placed.Rotation);

    /// <summary>Upright, whatever the height of what is looked at.</summary>
    public static Pose Facing(Vector3 position, Vector3 target) => new(position, Rotations.Look((target - position) with { Y = 0 }));
}
