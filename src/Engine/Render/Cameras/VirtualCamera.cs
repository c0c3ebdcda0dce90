using System.Numerics;

namespace Engine;

/// <summary>A view that the real camera can take. The one with the highest priority is live; among equals, the latest enabled.</summary>
public sealed class VirtualCamera : Component
{
    public int Priority { get; set; }
    public Lens Lens { get; set; } = Lens.Default;

    /// <summary>Moves along with this, at <see cref="FollowOffset"/> from it.</summary>
    public Transform? Follow { get; set; }
    public Vector3 FollowOffset { get; set; }

    /// <summary>A last word on pose and lens, for screens of unusual shape and for tilting with the height.</summary>
    public event Func<CameraPose, CameraPose>? Adjust;

    public CameraPose Pose
    {
        get
        {
            if (Follow is { } followed && followed.Node.Exists())
                Transform.Position = followed.Position + FollowOffset;
            var pose = new CameraPose(Transform.Position, Transform.Rotation, Lens);
            if (Adjust is not null)
                foreach (var adjust in Delegate.EnumerateInvocationList(Adjust))
                    pose = adjust(pose);
            return pose;
        }
    }

    internal override void OnSwitched(bool on) => Runtime.Current.World.VirtualCameras.Switch(this, on);
}
