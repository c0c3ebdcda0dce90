namespace Events;

/// <summary>What the player can do about an event with a level of its own. Their billboards hang in this order.</summary>
public enum DetourState
{
    Open,

    /// <summary>It has prizes for him.</summary>
    Over,

    /// <summary>Its places are still being counted.</summary>
    Counting,
    Next,
}

/// <summary>An event with a level of its own, as its billboard tells of it.</summary>
/// <param name="Until">Its end, or its next beginning.</param>
public sealed record Detour(LevelEvent Event, DetourState State, DateTime Until)
{
    public bool IsJoined { get; init; }

    /// <summary>The player's in its race. 0: nobody knows.</summary>
    public int Place { get; init; }

    /// <summary>What the player has earned there, and what the next step of its pass takes.</summary>
    public (double Earned, double Next) Pass { get; init; }

    /// <summary>By which its run names its numbers.</summary>
    public IReadOnlyList<string> Documents { get; init; } = [];

    /// <summary>To be had now, or to be won.</summary>
    public IReadOnlyList<Reward> Prizes { get; init; } = [];
}
