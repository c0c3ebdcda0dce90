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

    /// <summary>It has begun, and isn't over. A pause changes nothing about that.</summary>
    bool IsActive { get; }

    /// <summary>In whole seconds, rounded up: it reaches 0 only at the end.</summary>
    ReadOnlyReactiveProperty<TimeSpan> Remaining { get; }

    /// <summary>Fires when the time runs out, but not for a countdown that starts with none left.</summary>
    Observable<Unit> Ended { get; }
}

/// <summary>A countdown in its owner's hands, who also saves its end.</summary>
public interface ICountdownTimer : ICountdown
{
    /// <summary>The end on the timer's clock. It moves during a pause and when the clock is set back, so the owner saves it again after each <see cref="Resumed"/>.</summary>
    DateTime EndTime { get; }
    Observable<Unit> Resumed { get; }

    /// <summary>False when the end is already past.</summary>
    bool Start(DateTime end);
    bool Start(TimeSpan duration);

    /// <summary>Moves the end. A timer that isn't running starts.</summary>
    void SetEnd(DateTime end);

    /// <inheritdoc cref="SetEnd"/>
    void Add(TimeSpan time);

    void Pause();
    void Resume();

    /// <summary>Back to idle, without an end.</summary>
    void Stop();

    /// <summary>Ends the countdown at once, as if the time had run out.</summary>
    void Complete();
}
