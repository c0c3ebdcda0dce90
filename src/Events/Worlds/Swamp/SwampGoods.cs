using LiveOps;

namespace Events;

/// <summary>What only the swamp gives.</summary>
sealed class SwampGoods : EventGoods
{
    protected override IEnumerable<EventCoin> Coins =>
    [
        new(RewardId.CurrencySlotMachineTokenSwamp, Rare(SwampIcons.Tooth, "crocodile_teeth"),
            new("swamp_louisiana_slot_machine_token", ItemType.SwampLouisianaSlotMachineToken, typeof(LevelEventPrefKeyAttribute)) { MailName = "Swamp Slot Machine Token" }),
        new(RewardId.CurrencyManagerCurrencySwamp, Rare(Icon.Gumbo, "SwampManagerCurrencyRewardPreviewLable"),
            new("swampLouisianaManagerCurrency", ItemType.SwampLouisianaManagerCurrency, typeof(LevelEventPrefKeyAttribute), Context: RewardContext.LevelEventSwampLouisiana)
            {
                Wage = ManagerResourceType.SwampLouisianaUpgradeResource,
                Investor = new("swamp_investor", "swamp_investor_desc", HeaderLook.Teal, SwampCrew.MamaRoux) { Scenery = kit => kit.Bayou() },
            }),
    ];

    protected override IEnumerable<LootBoxData> Chests =>
    [
        .. OfLevel("swamp_louisiana", RewardContext.LevelEventSwampLouisiana),
        new EventLegendaryLootBoxData(LootBoxType.swamp_louisiana_legendary, "chest_swamp_louisiana_legendary", LevelEventType.SwampLouisiana, "manager_legendary_3"),
    ];
}
