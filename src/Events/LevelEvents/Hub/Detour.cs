namespace Events;

/// <summary>What an event with a level of its own has for the player. Billboards are sorted in this order.</summary>
public enum DetourState
{
    /// <summary>The event is over, and has prizes for the player.</summary>
    Over,
    Open,

    /// <summary>The event is over, and its places are still being counted.</summary>
    Counting,
    Next,
}

/// <summary>An event with a level of its own, as its billboard tells of it.</summary>
/// <param name="Until">The event's end, or its next beginning.</param>
public sealed record Detour(LevelEvent Event, DetourState State, DateTime Until)
{
    public bool IsJoined { get; init; }

    /// <summary>The player's place in the event's race; 0 while it is unknown.</summary>
    public int Place { get; init; }

    /// <summary>What the player has earned there, and what he needs for the next step of the pass.</summary>
    public (double Earned, double Next) Pass { get; init; }

    /// <summary>The keys of the run's balance documents.</summary>
    public IReadOnlyList<string> Documents { get; init; } = [];

    /// <summary>The prizes that can be taken now, or won.</summary>
    public IReadOnlyList<Reward> Prizes { get; init; } = [];
}
