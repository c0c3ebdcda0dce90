namespace Engine;

/// <summary>What a state plays: a clip, or several blended into one.</summary>
public abstract class Motion
{
    public abstract bool Loops { get; }

    /// <summary>Seconds of one pass.</summary>
    internal abstract float LengthFor(AnimatorValues values);

    /// <summary>Writes the pose at a share of the length.</summary>
    internal abstract void Sample(float time, AnimatorValues values, Span<JointPose> pose);

    /// <summary>The clip with the largest share. Only its events are raised.</summary>
    internal abstract Clip MainClip(AnimatorValues values);

    internal abstract IEnumerable<Clip> Clips { get; }
}
