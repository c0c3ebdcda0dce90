namespace Game;

/// <summary>Shows how far loading has come. It never goes back.</summary>
public abstract class LoadingProgress : Component
{
    /// <summary>Seconds from one end to the other, so that a quick machine shows more than a flash.</summary>
    const float FullTime = 2;

    /// <summary>Seconds that one frame makes up for. A slow machine draws few while it loads, and something should move in each.</summary>
    const double LongestFrame = .3;

    float _target, _speed = 1 / FullTime;
    double _movedAt;

    /// <summary>From 0 to 1.</summary>
    public float T { get; private set; }

    public event Action? Moved;

    public void OnProgressUpdated(float progress) => _target = Math.Clamp(progress, _target, 1);

    /// <summary>Lets it arrive.</summary>
    public async Task AnimateLeftParts(CancellationToken token)
    {
        OnProgressUpdated(1);
        await Wait.Until(() => T >= 1, token);
        await Wait.UnscaledSeconds(.2, token);
    }

    /// <summary>Lets it arrive in a given time, however far it still has to go.</summary>
    public Task ArriveIn(double seconds, CancellationToken token)
    {
        (_target, _speed) = (1, (float)((1 - T) / seconds));
        return Wait.Until(() => T >= 1, token);
    }

    protected abstract void Show();

    protected override void OnEnable()
    {
        _movedAt = Clock.RealTime;
        Show();
    }

    /// <summary>By real time: the game's own makes too little of long frames.</summary>
    protected override void OnUpdate()
    {
        var passed = Math.Min(Clock.RealTime - _movedAt, LongestFrame);
        _movedAt = Clock.RealTime;
        if (T >= _target)
            return;
        T = Math.Min(_target, T + (float)passed * _speed);
        Show();
        Moved?.Invoke();
    }
}
