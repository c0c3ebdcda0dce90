namespace Events;

/// <summary>What only the playground gives.</summary>
sealed class PlaygroundGoods : EventGoods
{
    protected override IEnumerable<(RewardId, RewardLook)> Coins =>
    [
        (RewardId.CurrencySlotMachineTokenTanks, Rare(PlaygroundIcons.DogTag, "dog_tags")),
        (RewardId.CurrencyManagerCurrencyTanks, Rare(Icon.Rations, "TanksManagerCurrency")),
    ];

    protected override IEnumerable<LootBoxData> Chests =>
    [
        .. OfLevel("tanks", RewardContext.LevelEventTanks),
        new EventLegendaryLootBoxData(LootBoxType.tanks_legendary, "chest_tanks_legendary", LevelEventType.Tanks, "manager_legendary_1"),
    ];
}
