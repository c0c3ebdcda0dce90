namespace Events;

/// <summary>All that an event pays, as its billboard tells of it.</summary>
/// <param name="Steps">Of its pass.</param>
/// <param name="Places">Of its race, the best first.</param>
public sealed record EventPrizes(Detour Detour, IReadOnlyList<LevelEventBattlePassTier> Steps, IReadOnlyList<LeaderboardPrize> Places)
{
    public required DateTime Now { get; init; }

    /// <summary>Of the run that the player is in. None before he was there.</summary>
    public RewardTrack? Track { get; init; }

    /// <summary>The way in is open.</summary>
    public bool IsOpen => Detour.State == DetourState.Open;
}
