namespace Events;

/// <summary>What only the quarry gives.</summary>
sealed class QuarryGoods : EventGoods
{
    protected override IEnumerable<(RewardId, RewardLook)> Coins =>
    [
        (RewardId.CurrencySlotMachineTokenGemExtraction, Rare(QuarryIcons.Dynamite, "quarry_dynamite")),
        (RewardId.CurrencyManagerCurrencyGemExtraction, Rare(Icon.LampOil, "Gem_Manager_Currency")),
    ];

    protected override IEnumerable<LootBoxData> Chests => OfLevel("gem_extraction", RewardContext.LevelEventGemExtraction);
}
