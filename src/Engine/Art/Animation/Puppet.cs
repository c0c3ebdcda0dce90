using System.Numerics;

namespace Engine;

/// <summary>The nodes of a figure that clips move, and how they stand at rest.</summary>
sealed class Puppet
{
    readonly List<Limb> _limbs = [];

    readonly record struct Limb(int Joint, Transform Transform, Vector3 Position, Quaternion Rotation);

    /// <summary>Joints that no clip moves stay free for other code.</summary>
    public Puppet(Node figure, AnimatorController controller)
    {
        var clips = controller.Clips.ToArray();
        for (var joint = 0; joint < controller.Rig.Joints.Count; joint++)
            if (Array.Exists(clips, clip => clip.Moves(joint)) && figure.Find(controller.Rig.Joints[joint])?.Transform is { } node)
                _limbs.Add(new(joint, node, node.LocalPosition, node.LocalRotation));
    }

    public void Show(ReadOnlySpan<JointPose> pose)
    {
        foreach (var limb in _limbs)
        {
            ref readonly var joint = ref pose[limb.Joint];
            limb.Transform.LocalPosition = limb.Position + joint.Offset;
            limb.Transform.LocalRotation = limb.Rotation * joint.Turn;
        }
    }
}
