using R3;

namespace Game;

public enum GameClockId
{
    LocalTime,
    ServerUtc,
}

/// <summary>A time of day that features plan by.</summary>
public interface IGameClock
{
    DateTime Now { get; }

    /// <summary>False when the player could have set this time himself.</summary>
    bool IsTrusted { get; }

    /// <summary>The time, once a second, and at once when the player comes back.</summary>
    Observable<DateTime> Ticked { get; }

    /// <summary>When something ends that was saved with the time that it had left. A clock that was wrong then makes it no longer.</summary>
    DateTime EndOf(DateTime saved, double secondsLeft) => (saved < Now ? saved : Now).AddSeconds(secondsLeft);
}
