namespace Engine;

/// <summary>A movement of some joints, with events at certain moments.</summary>
public sealed class Clip(Rig rig, string name, float length, bool loops = false) : Motion
{
    readonly JointCurves?[] _joints = new JointCurves?[rig.Joints.Count];

    public Rig Rig => rig;
    public string Name => name;

    /// <summary>In seconds.</summary>
    public float Length => length;

    /// <summary>In the order of time.</summary>
    public IReadOnlyList<ClipEvent> Events { get; init; } = [];

    public JointCurves? this[string joint]
    {
        get => _joints[rig.IndexOf(joint)];
        set => _joints[rig.IndexOf(joint)] = value is { IsEmpty: true } ? null : value;
    }

    /// <summary>Puts a figure at rest into the pose that the clip has after some seconds, for good.</summary>
    public void Freeze(Node figure, float time)
    {
        for (var i = 0; i < _joints.Length; i++)
            if (_joints[i]?.At(time) is { } pose && figure.Find(rig.Joints[i])?.Transform is { } joint)
                (joint.LocalPosition, joint.LocalRotation) = (joint.LocalPosition + pose.Offset, joint.LocalRotation * pose.Turn);
    }

    public override bool Loops => loops;
    internal override float LengthFor(AnimatorValues values) => length;
    internal override Clip MainClip(AnimatorValues values) => this;
    internal override IEnumerable<Clip> Clips => [this];

    internal override void Sample(float time, AnimatorValues values, Span<JointPose> pose)
    {
        for (var i = 0; i < pose.Length; i++)
            pose[i] = _joints[i]?.At(time * length) ?? JointPose.Rest;
    }

    internal bool Moves(int joint) => _joints[joint] is not null;

    public override string ToString() => name;
}

/// <summary>A moment of a clip that is reported to the listeners of the animator.</summary>
public readonly record struct ClipEvent(float Time, string Name);
