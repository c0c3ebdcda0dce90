using R3;

namespace Game;

public enum GameClockId
{
    LocalTime,
    ServerUtc,

    /// <summary>Universal time, for what runs for a while: summer time and journeys don't move it.</summary>
    FairUtc,
}

/// <summary>A clock that features use.</summary>
public interface IGameClock
{
    DateTime Now { get; }

    /// <summary>Whether the player can't have changed this time himself.</summary>
    bool IsTrusted { get; }

    /// <summary>The time, once a second, and at once when the player comes back.</summary>
    Observable<DateTime> Ticked { get; }

    /// <summary>The end of something that was saved with its remaining time. If the clock was ahead when it was saved, that makes it no longer.</summary>
    DateTime EndOf(DateTime saved, double secondsLeft) => (saved < Now ? saved : Now) + secondsLeft.ToLength();
}
