namespace Game;

public static class LootBoxTypeExt
{
    /// <summary>The legendary chest of an event, or none.</summary>
    public static LootBoxType GetLegendaryChestType(this LevelEventType type) =>
        BaseLootBoxConfig.LootBoxData.Values.OfType<EventLegendaryLootBoxData>().FirstOrDefault(chest => chest.Event == type)?.LootBoxType ?? LootBoxType.none;

    public static Reward AsReward(this LootBoxType type, RewardSource source, int amount = 1) =>
        new(RewardIdHelper.Chests[type], RewardType.Chest, amount, source);

    public static string GetAnalyticsName(this LootBoxType type) => $"{type}".Replace("fuel_chest_", "fuel_");
}
