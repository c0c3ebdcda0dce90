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
            new("swampLouisianaManagerCurrency", ItemType.SwampLouisianaManagerCurrency, typeof(LevelEventPrefKeyAttribute), Context: RewardContext.LevelEventSwampLouisiana, NeedsManagers: true)
            {
                Wage = ManagerResourceType.SwampLouisianaUpgradeResource,
                Investor = new("swamp_investor", "swamp_investor_desc", HeaderLook.Teal, new("Mama Roux")
                {
                    Skin = SkinTone.Cocoa, Head = new(1.05f, .09f), Feminine = true, Mood = Mood.Grin,
                    Hair = Hair.Curls, HairColor = 0x241618, Hat = Hat.Headwrap, HatColor = 0xFFB02E, Extras = [Extra.Earrings],
                    Outfit = Outfit.Apron, Top = 0x8A4AD8, Accent = 0xFFF0D8,
                }) { Scenery = kit => kit.Bayou() },
            }),
    ];

    protected override IEnumerable<LootBoxData> Chests =>
    [
        .. OfLevel("swamp_louisiana", RewardContext.LevelEventSwampLouisiana),
        new EventLegendaryLootBoxData(LootBoxType.swamp_louisiana_legendary, "chest_swamp_louisiana_legendary", LevelEventType.SwampLouisiana, "manager_legendary_3"),
    ];
}
