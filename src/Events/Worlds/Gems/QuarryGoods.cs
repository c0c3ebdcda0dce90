using LiveOps;

namespace Events;

/// <summary>What only the quarry gives.</summary>
sealed class QuarryGoods : EventGoods
{
    protected override IEnumerable<EventCoin> Coins =>
    [
        new(RewardId.CurrencySlotMachineTokenGemExtraction, Rare(QuarryIcons.Dynamite, "quarry_dynamite"),
            new("gem_extraction_slot_machine_token", ItemType.GemExtractionSlotMachineToken, typeof(LevelEventPrefKeyAttribute)) { MailName = "Gem Extraction Slot Machine Token" }),
        new(RewardId.CurrencyManagerCurrencyGemExtraction, Rare(Icon.LampOil, "Gem_Manager_Currency"),
            new("gemExtractionManagerCurrency", ItemType.GemExtractionManagerCurrency, typeof(LevelEventPrefKeyAttribute), Context: RewardContext.LevelEventGemExtraction)
            {
                Wage = ManagerResourceType.GemExtractionUpgradeResource,
                Investor = new("gem_investor", "Gem_Investor_Desc", HeaderLook.Blue, new("Old Wick")
                {
                    Skin = SkinTone.Rose, Head = new(1.03f, .06f), Marks = FaceMarks.Wrinkles | FaceMarks.BushyBrows,
                    Hair = Hair.Rim, HairColor = 0xEDE8E2, Hat = Hat.HardHat, HatColor = 0xFFC62E, Extras = [Extra.Beard],
                    Outfit = Outfit.Overalls, Top = 0xE8592F, Accent = 0x6A4226,
                }),
            }),
    ];

    protected override IEnumerable<LootBoxData> Chests => OfLevel("gem_extraction", RewardContext.LevelEventGemExtraction);
}
