using R3;

namespace Game;

public enum CountdownState
{
    Idle,
    Running,
    Paused,
    Ended,
}

/// <summary>A countdown that can be followed.</summary>
public interface ICountdown : IDisposable
{
    ReadOnlyReactiveProperty<CountdownState> State { get; }

    /// <summary>In whole seconds, rounded up: it reaches 0 only at the end.</summary>
    ReadOnlyReactiveProperty<TimeSpan> Remaining { get; }

    /// <summary>Fires when time runs out, not when it had run out from the start.</summary>
    Observable<Unit> Ended { get; }
}

/// <summary>A countdown in its owner's hands, who also saves its end.</summary>
public interface ICountdownTimer : ICountdown
{
    /// <summary>On the timer's clock. Moves while the timer is paused and when the clock is set back, so it is saved again after each <see cref="Resumed"/>.</summary>
    DateTime EndTime { get; }
    Observable<Unit> Resumed { get; }

    /// <summary>False when the end is already past.</summary>
    bool Start(DateTime end);
    bool Start(TimeSpan duration);

    /// <summary>Moves the end, be it nearer or farther. An idle timer starts.</summary>
    void SetEnd(DateTime end);

    /// <inheritdoc cref="SetEnd"/>
    void Add(TimeSpan time);

    void Pause();
    void Resume();

    /// <summary>Back to idle, without an end.</summary>
    void Stop();

    /// <summary>Ends at once.</summary>
    void Complete();
}
