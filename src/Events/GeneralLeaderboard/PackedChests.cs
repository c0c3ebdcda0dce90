namespace Events;

/// <summary>
/// Fills the chests of the winners. Their contents are saved when they are won, so that a later race doesn't change those of a chest that is still
/// closed.
/// </summary>
public sealed class PackedChests(Lazy<GeneralRace> race) : IChestContents
{
    readonly ListWrapper<LeaderboardPrize> _packed = PrefsManager.GetRecord<ListWrapper<LeaderboardPrize>>(GeneralLeaderboardKeys.GeneralLeaderboardPackedChests);

    /// <returns>The chest, or the rewards themselves where the prize has none.</returns>
    public IReadOnlyList<Reward> Pack(LeaderboardPrize prize)
    {
        if (prize.Chest == LootBoxType.none)
            return prize.Rewards;
        _packed.List.Add(prize);
        Save();
        return [prize.Chest.AsReward(RewardSource.GeneralLeaderboard)];
    }

    /// <summary>A later race may lack the kind of a chest that is still closed.</summary>
    public IReadOnlyList<Reward>? GetRewards(LootBoxType type) =>
        type == LootBoxType.none ? null : race.Value.Prizes.Concat(_packed.List).FirstOrDefault(prize => prize.Chest == type)?.Rewards;

    public IReadOnlyList<Reward> Draw(LootBoxType type)
    {
        if (_packed.List.Find(prize => prize.Chest == type) is not { } prize)
            return GetRewards(type)!;
        _packed.List.Remove(prize);
        Save();
        return prize.Rewards;
    }

    void Save() => PrefsManager.SetRecord(GeneralLeaderboardKeys.GeneralLeaderboardPackedChests, _packed);
}
