namespace Game;

/// <summary>What a new star level brings.</summary>
/// <param name="StarLevel">The star level as players count it, from 1.</param>
/// <param name="Reward">The reward: money, or gems at the last star level.</param>
/// <param name="Multiplier">The factor by which a commercial multiplies the reward.</param>
/// <param name="NewBusinesses">The businesses that can be built from now on.</param>
/// <param name="MaxLevel">The highest level of all businesses from now on.</param>
public sealed record ZoneUnlockedScreenModel(
    int StarLevel, Reward Reward, int Multiplier, bool IsFree, IReadOnlyList<BuildingComponent> NewBusinesses, int MaxLevel, bool IsLast)
{
    /// <summary>Rewards that features add. A commercial doesn't multiply them.</summary>
    public IReadOnlyList<Reward> Extras { get; init; } = [];

    public IReadOnlyList<Reward> AllRewards => [Reward, .. Extras];
}
