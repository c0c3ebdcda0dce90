namespace Engine;

public enum TimelineEnd { Stop, Hold, Repeat }

/// <summary>Plays a staged scene: tweens, and calls to animators at their times. It is put together anew for each pass.</summary>
public sealed class Timeline(Func<Sequence> stage) : Component
{
    Sequence? _pass;

    /// <summary>What happens after the last moment. It can be changed while the scene plays or holds.</summary>
    public TimelineEnd AtEnd { get; set; }

    /// <summary>Also while the last moment is held.</summary>
    public bool IsPlaying { get; private set; }

    public void Play()
    {
        Stop();
        IsPlaying = true;
        _pass = stage();
    }

    /// <summary>Leaves everything where it is.</summary>
    public void Stop()
    {
        IsPlaying = false;
        _pass?.Kill();
    }

    protected internal override void OnLateUpdate()
    {
        if (!IsPlaying || _pass!.IsActive)
            return;
        if (AtEnd == TimelineEnd.Repeat)
            _pass = stage();
        IsPlaying = AtEnd != TimelineEnd.Stop;
    }

    protected internal override void OnDisable() => Stop();
}
