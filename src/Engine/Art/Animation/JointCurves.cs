using System.Numerics;

namespace Engine;

/// <summary>How a clip moves one joint away from its rest. What has no curve stays.</summary>
public sealed class JointCurves
{
    /// <summary>Metres.</summary>
    public Curve? X { get; init; }
    public Curve? Y { get; init; }
    public Curve? Z { get; init; }

    /// <summary>
    /// Degrees, in the directions of <see cref="Rotations"/>. Together they are one turn around one axis, which has no
    /// awkward angles: an arm may point anywhere.
    /// </summary>
    public Curve? Pitch { get; init; }
    public Curve? Yaw { get; init; }
    public Curve? Roll { get; init; }

    public bool IsEmpty => (X ?? Y ?? Z ?? Pitch ?? Yaw ?? Roll) is null;

    internal JointPose At(float time) => new(
        new(X?.At(time) ?? 0, Y?.At(time) ?? 0, Z?.At(time) ?? 0),
        Turn(new(-Pitch?.At(time) ?? 0, -Yaw?.At(time) ?? 0, Roll?.At(time) ?? 0)));

    static Quaternion Turn(Vector3 degrees)
    {
        var angle = degrees.Length();
        return angle < 1e-4f ? Quaternion.Identity : Quaternion.CreateFromAxisAngle(degrees / angle, float.DegreesToRadians(angle));
    }
}
