namespace Events;

/// <summary>Fills the chests that Victor has buried. They always hold the same.</summary>
sealed class VictorsChests(Excavation digs) : IChestContents
{
    public IReadOnlyList<Reward>? GetRewards(LootBoxType type) => digs.Numbers.GetChest(type);
}

/// <summary>A key belongs to the lock beside the bed, and the bed knows that it was found. There is nothing to carry home.</summary>
sealed class DiggingDetailProvider : IRewardProvider
{
    public bool Gives(Reward reward) => reward.Type == RewardType.DiggingDetail;
    public void ApplyImmediate(Reward reward, float multiplier, string? sourceType) { }
}
