namespace Events;

/// <summary>Fills the chests that Victor has buried. They always hold the same, and something from the events that run beside his garden.</summary>
sealed class VictorsChests(Excavation digs, EventCalendar calendar) : IChestContents
{
    /// <summary>As he would find it next.</summary>
    public IReadOnlyList<Reward>? GetRewards(LootBoxType type) => Fill(digs.Numbers.GetChest(type, digs.Stage));

    /// <summary>A chest remembers on which stage it was found.</summary>
    public IReadOnlyList<Reward> Draw(LootBoxDataToOpen chest) => Fill(digs.Numbers.GetChest(chest.LootBoxData.LootBoxType, chest.ChestLevel))!;

    IReadOnlyList<Reward>? Fill(RewardWrapper? chest) => chest is null ? null :
    [
        .. chest.Rewards.ToRewards(RewardSource.LootBox),
        .. from live in calendar.Events
           where live.State.CurrentValue == CalendarEventState.Active
           let loot = chest.EventLoot.GetReward(live.Definition, RewardSource.LootBox)
           where loot is not null
           select loot,
    ];
}

/// <summary>A key belongs to the lock beside the bed, and the bed knows that it was found. There is nothing to carry home.</summary>
sealed class DiggingDetailProvider : IRewardProvider
{
    public bool Gives(Reward reward) => reward.Type == RewardType.DiggingDetail;
    public void ApplyImmediate(Reward reward, float multiplier, string? sourceType) { }
}
