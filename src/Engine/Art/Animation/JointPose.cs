using System.Numerics;

namespace Engine;

/// <summary>Where a joint is, seen from its rest.</summary>
readonly record struct JointPose(Vector3 Offset, Quaternion Turn)
{
    public static readonly JointPose Rest = new(Vector3.Zero, Quaternion.Identity);

    public static JointPose Lerp(in JointPose a, in JointPose b, float t) =>
        new(Vector3.Lerp(a.Offset, b.Offset, t), Quaternion.Lerp(a.Turn, b.Turn, t));
}
