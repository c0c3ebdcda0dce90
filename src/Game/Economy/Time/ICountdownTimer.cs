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

    /// <summary>The remaining time in whole seconds, rounded up, so that it reaches 0 only at the end.</summary>
    ReadOnlyReactiveProperty<TimeSpan> Remaining { get; }

    /// <summary>Fires when the time runs out, but not for a countdown that starts with none left.</summary>
    Observable<Unit> Ended { get; }
}

/// <summary>A countdown that its owner controls. The owner also saves its end.</summary>
public interface ICountdownTimer : ICountdown
{
    /// <summary>The end on the timer's clock. It moves during a pause and when the clock is set back, so the owner saves it again after each <see cref="Resumed"/>.</summary>
    DateTime EndTime { get; }
    Observable<Unit> Resumed { get; }

    /// <summary>Starts the countdown. False when the end has already passed.</summary>
    bool Start(DateTime end);
    bool Start(TimeSpan duration);

    /// <summary>Moves the end. A timer that isn't running starts.</summary>
    void SetEnd(DateTime end);

    /// <inheritdoc cref="SetEnd"/>
    void Add(TimeSpan time);

    void Pause();
    void Resume();

    /// <summary>Makes the timer idle, without reaching the end.</summary>
    void Stop();

    /// <summary>Ends the countdown at once, as if the time had run out.</summary>
    void Complete();
}
