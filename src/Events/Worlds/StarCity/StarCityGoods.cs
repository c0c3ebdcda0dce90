using LiveOps;

namespace Events;

/// <summary>What only Star City gives.</summary>
sealed class StarCityGoods : EventGoods
{
    protected override IEnumerable<EventCoin> Coins =>
    [
        new(RewardId.CurrencySlotMachineTokenStarCity, Rare(StarCityIcons.CabToken, "cab_tokens"),
            new("star_city_slot_machine_token", ItemType.StarCitySlotMachineToken, typeof(LevelEventPrefKeyAttribute)) { MailName = "StarCity Slot Machine Token" }),
        new(RewardId.CurrencyManagerCurrencyStarCity, Rare(Icon.SpaceFood, "StarCityManagerCurrency"),
            new("starCityManagerCurrency", ItemType.StarCityManagerCurrency, typeof(LevelEventPrefKeyAttribute), Context: RewardContext.LevelEventStarCity)
            {
                Wage = ManagerResourceType.StarCityUpgradeResource,
                Investor = new("starcity_investor", "starcity_investor_desc", HeaderLook.Purple, new("Doctor Nova")
                {
                    Skin = SkinTone.Honey, Head = new(1, .13f), Feminine = true, Mood = Mood.Happy,
                    Hair = Hair.Bob, HairColor = 0x46D8E8, Extras = [Extra.Antennae, Extra.RoundGlasses],
                    Outfit = Outfit.Uniform, Top = 0xF4F6FF, Accent = 0xFF7A2E, Pants = 0xC3CAD8,
                }),
            }),
    ];

    protected override IEnumerable<LootBoxData> Chests =>
    [
        .. OfLevel("star_city", RewardContext.LevelEventStarCity),
        new EventLegendaryLootBoxData(LootBoxType.star_city_legendary, "chest_star_city_legendary", LevelEventType.StarCity, "manager_legendary_2"),
    ];
}
