namespace Events;

/// <summary>What only Star City gives.</summary>
sealed class StarCityGoods : EventGoods
{
    protected override IEnumerable<(RewardId, RewardLook)> Coins =>
    [
        (RewardId.CurrencySlotMachineTokenStarCity, Rare(StarCityIcons.CabToken, "cab_tokens")),
        (RewardId.CurrencyManagerCurrencyStarCity, Rare(Icon.SpaceFood, "StarCityManagerCurrency")),
    ];

    protected override IEnumerable<LootBoxData> Chests =>
    [
        .. OfLevel("star_city", RewardContext.LevelEventStarCity),
        new EventLegendaryLootBoxData(LootBoxType.star_city_legendary, "chest_star_city_legendary", LevelEventType.StarCity, "manager_legendary_2"),
    ];
}
