namespace Engine;

/// <summary>What one layer of an animator plays at the moment.</summary>
sealed class LayerPlayback(AnimatorLayer layer, AnimatorController controller, AnimatorValues values)
{
    readonly JointPose[] _pose = new JointPose[controller.Rig.Joints.Count];
    readonly JointPose[] _before = new JointPose[controller.Rig.Joints.Count];
    readonly bool[] _moves = [.. controller.Rig.Joints.Select(joint => layer.Joints.Count == 0 || layer.Joints.Contains(joint))];
    float _presence, _presenceBefore, _fade, _faded;
    bool _ended, _entered = true;

    public AnimatorState State { get; private set; } = layer.States[0];

    /// <summary>The share of the motion that has passed.</summary>
    public float Time { get; private set; }

    public void Enter(AnimatorState state, float time = 0, float fade = 0)
    {
        // The fade begins at the pose of this moment, not at the old movement, so that another fade can interrupt it at any time.
        _pose.CopyTo(_before, 0);
        (_presenceBefore, _fade, _faded) = (_presence, fade, 0);
        (State, Time, _ended, _entered) = (state, Math.Clamp(time, 0, 1), time >= 1, true);
    }

    /// <summary>Back to the first state, as if nothing had ever been played.</summary>
    public void Restart()
    {
        _presence = 0;
        Enter(layer.States[0]);
    }

    /// <param name="seconds">At the animator's speed.</param>
    public void Advance(float seconds, Action<string> raise)
    {
        _faded += seconds;
        if (State.Motion is not { } motion)
        {
            _ended = true;
            return;
        }
        var (from, length) = (Time, motion.LengthFor(values));
        var to = length > 0 ? from + seconds * State.SpeedFor(values) / length : 1;
        if (!motion.Loops)
            to = Math.Min(to, 1);
        _ended |= to >= 1;
        Time = motion.Loops ? to - MathF.Floor(to) : to;
        // An event at the very time of entering counts too.
        from = _entered ? from - 1e-5f : from;
        _entered = false;
        Raise(motion.MainClip(values), from, to, raise);
    }

    void Raise(Clip clip, float from, float to, Action<string> raise)
    {
        for (var pass = 0; pass <= to && clip.Events.Count > 0; pass++)
            for (var i = 0; i < clip.Events.Count; i++)
            {
                var moment = clip.Events[i];
                var at = pass + moment.Time / clip.Length;
                if (at <= from || at > to || (pass > 0 && !clip.Loops))
                    continue;
                raise(moment.Name);
                if (_entered)
                    return;
            }
    }

    /// <summary>Takes the first open way to another state.</summary>
    public bool Change(bool atOnce = false)
    {
        for (var i = 0; i < layer.Transitions.Count; i++)
        {
            var transition = layer.Transitions[i];
            if (!transition.IsOpen(State, _ended, values))
                continue;
            values.Spend(transition.Parameters);
            // A looping state that is asked for while it plays goes on, instead of starting over.
            if (transition.Target == State && State.Motion is not { Loops: false })
                continue;
            Enter(transition.Target, fade: atOnce ? 0 : transition.Fade);
            return true;
        }
        return false;
    }

    /// <summary>Lays this layer's pose over that of the layers below.</summary>
    public void Pose(Span<JointPose> below)
    {
        var share = _faded < _fade ? Ease(_faded / _fade) : 1;
        _presence = float.Lerp(_presenceBefore, State.Motion is null ? 0 : 1, share);
        if (State.Motion is { } motion)
        {
            motion.Sample(Time, values, _pose);
            if (share < 1 && _presenceBefore > 0)
                for (var i = 0; i < _pose.Length; i++)
                    _pose[i] = JointPose.Lerp(_before[i], _pose[i], share);
        }
        if (_presence > 0)
            for (var i = 0; i < below.Length; i++)
                if (_moves[i])
                    below[i] = _presence < 1 ? JointPose.Lerp(below[i], _pose[i], _presence) : _pose[i];
    }

    static float Ease(float t) => t * t * (3 - 2 * t);
}
