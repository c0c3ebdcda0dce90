namespace Game;

/// <summary>Gives the legendary chests of events, and shows and sets what they count.</summary>
sealed class LegendaryChestsDebugPage(LegendaryDrop drop, EventLegendaryChestsService shop, RewardService rewards) : IDebugPage
{
    public string Name => "Legendary chests";

    public IEnumerable<DebugCommand> More => Events.Select(type =>
        DebugCommand.Of($"Give the chest of {type}", () => rewards.ApplyReward(type.GetLegendaryChestType().AsReward(RewardSource.DebugMenu)).Detach()));

    static IEnumerable<LevelEventType> Events => Enum.GetValues<LevelEventType>().Where(type => type.GetLegendaryChestType() != LootBoxType.none);

    [DebugAction("Opened in vain", "And how likely the next one holds its manager.")]
    public string Describe() => string.Join(", ", Events.Select(type => $"{type} {drop.GetOpenings(type)} ({drop.GetChancePercent(type)} %)"));

    [DebugAction("Set opened in vain", "For all events.")]
    public string SetOpenings(int amount)
    {
        foreach (var type in Events)
            drop.SetOpenings(type, Math.Max(0, amount));
        return Describe();
    }

    [DebugAction("Set bought", "Of those that the shop sells while their event runs.")]
    public string SetPurchases(int amount) => shop.TrySetShopPurchases(Math.Max(0, amount)) ? "" : "no such event is running";
}
