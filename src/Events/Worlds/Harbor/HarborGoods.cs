using LiveOps;

namespace Events;

/// <summary>What only the harbor gives.</summary>
sealed class HarborGoods : EventGoods
{
    protected override IEnumerable<EventCoin> Coins =>
    [
        new(RewardId.CurrencySlotMachineTokenMafia, Rare(HarborIcons.Chip, "harbor_chips"),
            new("mafia_slot_machine_token", ItemType.MafiaSlotMachineToken, typeof(LevelEventPrefKeyAttribute)) { MailName = "Mafia Slot Machine Token" }),
        new(RewardId.CurrencyManagerCurrencyMafia, Rare(Icon.Favour, "Crime_Manager_Currency"),
            new("mafiaManagerCurrency", ItemType.MafiaManagerCurrency, typeof(LevelEventPrefKeyAttribute), Context: RewardContext.LevelEventMafia)
            {
                Wage = ManagerResourceType.MafiaUpgradeResource,
                Investor = new("crime_investor", "Crime_Investor_Desc", HeaderLook.Red, new("Cousin Sal")
                {
                    Skin = SkinTone.Peach, Head = new(1.06f, .05f), Mood = Mood.Smirk, Marks = FaceMarks.Stubble,
                    Hair = Hair.Slick, HairColor = 0x2A1B1C, Hat = Hat.Fedora, HatColor = 0xF4F1EA, HatBand = 0x2A2F45, Extras = [Extra.PencilMoustache],
                    Outfit = Outfit.Suit, Top = 0xF4F1EA, Accent = 0x2A2F45, Pants = 0xF4F1EA, Shoes = 0x2A2F45,
                }),
            }),
    ];

    protected override IEnumerable<LootBoxData> Chests =>
    [
        .. OfLevel("mafia", RewardContext.LevelEventMafia),
        new EventLegendaryLootBoxData(LootBoxType.mafia_legendary, "chest_mafia_legendary", LevelEventType.EmpireOfCrime, "manager_legendary_4"),
    ];
}
