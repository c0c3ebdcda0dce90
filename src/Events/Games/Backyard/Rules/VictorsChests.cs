namespace Events;

/// <summary>Fills the chests that Victor has buried.</summary>
sealed class VictorsChests(Excavation digs) : IChestContents
{
    /// <summary>As he would find it next.</summary>
    public IReadOnlyList<Reward>? GetRewards(LootBoxType type) => digs.Numbers.GetChest(type, digs.Stage);

    /// <summary>A chest remembers on which stage it was found.</summary>
    public IReadOnlyList<Reward> Draw(LootBoxDataToOpen chest) => digs.Numbers.GetChest(chest.LootBoxData.LootBoxType, chest.ChestLevel)!;
}

/// <summary>A key belongs to the lock beside the bed, and the bed knows that it was found. There is nothing to carry home.</summary>
sealed class DiggingDetailProvider : IRewardProvider
{
    public bool Gives(Reward reward) => reward.Type == RewardType.DiggingDetail;
    public void ApplyImmediate(Reward reward, float multiplier, string? sourceType) { }
}
