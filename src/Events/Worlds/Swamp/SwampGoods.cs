namespace Events;

/// <summary>What only the swamp gives.</summary>
sealed class SwampGoods : EventGoods
{
    protected override IEnumerable<(RewardId, RewardLook)> Coins =>
    [
        (RewardId.CurrencySlotMachineTokenSwamp, Rare(SwampIcons.Tooth, "crocodile_teeth")),
        (RewardId.CurrencyManagerCurrencySwamp, Rare(Icon.Gumbo, "SwampManagerCurrencyRewardPreviewLable")),
    ];

    protected override IEnumerable<LootBoxData> Chests =>
    [
        .. OfLevel("swamp_louisiana", RewardContext.LevelEventSwampLouisiana),
        new EventLegendaryLootBoxData(LootBoxType.swamp_louisiana_legendary, "chest_swamp_louisiana_legendary", LevelEventType.SwampLouisiana, "manager_legendary_3"),
    ];
}
