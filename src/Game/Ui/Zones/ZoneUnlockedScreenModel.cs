namespace Game;

/// <summary>What a new star level brings.</summary>
/// <param name="StarLevel">As players count, from 1.</param>
/// <param name="Reward">Money; at the last star level, gems.</param>
/// <param name="Multiplier">What a commercial makes of the reward.</param>
/// <param name="NewBusinesses">Those that can be built from now on.</param>
/// <param name="MaxLevel">How far all businesses can be upgraded from now on.</param>
public sealed record ZoneUnlockedScreenModel(
    int StarLevel, Reward Reward, int Multiplier, bool IsFree, IReadOnlyList<BuildingComponent> NewBusinesses, int MaxLevel, bool IsLast)
{
    /// <summary>What features add. A commercial doesn't multiply it.</summary>
    public IReadOnlyList<Reward> Extras { get; init; } = [];

    public IReadOnlyList<Reward> AllRewards => [Reward, .. Extras];
}
