namespace Engine;

/// <summary>Clips mixed by a number: walking turns into running as the speed rises. Their steps stay together.</summary>
public sealed class ClipBlend(string parameter, params (float At, Clip Clip)[] clips) : Motion
{
    [ThreadStatic] static JointPose[]? _second;

    public override bool Loops => clips[0].Clip.Loops;
    internal override IEnumerable<Clip> Clips => clips.Select(entry => entry.Clip);

    internal override float LengthFor(AnimatorValues values)
    {
        var (low, high, share) = Find(values);
        return float.Lerp(low.Length, high.Length, share);
    }

    internal override Clip MainClip(AnimatorValues values)
    {
        var (low, high, share) = Find(values);
        return share < .5f ? low : high;
    }

    internal override void Sample(float time, AnimatorValues values, Span<JointPose> pose)
    {
        var (low, high, share) = Find(values);
        low.Sample(time, values, pose);
        if (share == 0)
            return;
        if (_second is null || _second.Length < pose.Length)
            _second = new JointPose[pose.Length];
        var second = _second.AsSpan(0, pose.Length);
        high.Sample(time, values, second);
        for (var i = 0; i < pose.Length; i++)
            pose[i] = JointPose.Lerp(pose[i], second[i], share);
    }

    (Clip Low, Clip High, float Share) Find(AnimatorValues values)
    {
        var value = values[parameter];
        var next = 0;
        while (next < clips.Length && clips[next].At <= value)
            next++;
        if (next == 0 || next == clips.Length)
        {
            var only = clips[Math.Max(next - 1, 0)].Clip;
            return (only, only, 0);
        }
        var (low, high) = (clips[next - 1], clips[next]);
        return (low.Clip, high.Clip, (value - low.At) / (high.At - low.At));
    }
}
