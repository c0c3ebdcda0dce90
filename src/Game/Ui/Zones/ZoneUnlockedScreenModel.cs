namespace Game;

/// <summary>What a new star level brings.</summary>
/// <param name="StarLevel">As players count, from 1.</param>
/// <param name="Reward">Money; at the last star level, gems.</param>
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
