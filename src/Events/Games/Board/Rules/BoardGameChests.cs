namespace Events;

/// <summary>Fills the chests of the board game.</summary>
sealed class BoardGameChests(BoardGameProgress trip) : IChestContents
{
    public IReadOnlyList<Reward>? GetRewards(LootBoxType type) => BoardGameProgress.Chests.Contains(type) ? trip.Look(type) : null;
    public IReadOnlyList<Reward> Draw(LootBoxType type) => trip.Unpack(type);
}
