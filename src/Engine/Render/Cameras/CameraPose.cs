using System.Numerics;

namespace Engine;

/// <summary>Where a camera stands, where it looks and through which lens.</summary>
public readonly record struct CameraPose(Vector3 Position, Quaternion Rotation, Lens Lens)
{
    public static CameraPose Lerp(in CameraPose from, in CameraPose to, float t) => new(
        Vector3.Lerp(from.Position, to.Position, t), Quaternion.Slerp(from.Rotation, to.Rotation, t), Lens.Lerp(from.Lens, to.Lens, t));
}
