namespace Events;

/// <summary>Fills the chests beside the road.</summary>
sealed class BoardGameChests(BoardGameProgress trip) : IChestContents
{
    public IReadOnlyList<Reward>? GetRewards(LootBoxType type) => BoardGameProgress.Chests.Contains(type) ? trip.Look(type) : null;
    public IReadOnlyList<Reward> Draw(LootBoxType type) => trip.Unpack(type);
}
