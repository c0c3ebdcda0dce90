namespace Events;

/// <summary>Fills Victor's chests.</summary>
sealed class VictorsChests(Excavation digs) : IChestContents
{
    /// <summary>What a chest would hold if the player found it now.</summary>
    public IReadOnlyList<Reward>? GetRewards(LootBoxType type) => digs.Numbers.GetChest(type, digs.Stage);

    /// <summary>What a chest holds depends on the stage at which it was found, which is saved with it.</summary>
    public IReadOnlyList<Reward> Draw(LootBoxDataToOpen chest) => digs.Numbers.GetChest(chest.LootBoxData.LootBoxType, chest.ChestLevel)!;
}

/// <summary>Gives nothing for keys: the save of the bed remembers which were found.</summary>
sealed class DiggingDetailProvider : IRewardProvider
{
    public bool Gives(Reward reward) => reward.Type == RewardType.DiggingDetail;
    public void ApplyImmediate(Reward reward, float multiplier, string? sourceType) { }
}
