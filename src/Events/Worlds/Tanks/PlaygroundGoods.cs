using LiveOps;

namespace Events;

/// <summary>What only the playground gives.</summary>
sealed class PlaygroundGoods : EventGoods
{
    protected override IEnumerable<EventCoin> Coins =>
    [
        new(RewardId.CurrencySlotMachineTokenTanks, Rare(PlaygroundIcons.DogTag, "dog_tags"),
            new("slot_machine_token", ItemType.SlotMachineToken, typeof(LevelEventPrefKeyAttribute), Context: RewardContext.LevelEventTanks) { MailName = "Tanks Slot Machine Token" }),
        new(RewardId.CurrencyManagerCurrencyTanks, Rare(Icon.Rations, "TanksManagerCurrency"),
            new("tanksManagerCurrency", ItemType.TanksManagerCurrency, typeof(LevelEventPrefKeyAttribute), Context: RewardContext.LevelEventTanks)
            {
                Wage = ManagerResourceType.TanksUpgradeResource,
                Investor = new("tanks_investor", "tanks_investor_desc", HeaderLook.Green, new("Sergeant Pantry")
                {
                    Skin = SkinTone.Chestnut, Head = new(1.08f, .04f), Mood = Mood.Grin, Marks = FaceMarks.BushyBrows,
                    Hair = Hair.Short, HairColor = 0x241618, Hat = Hat.PeakedCap, HatColor = 0xB89A5A, Extras = [Extra.Moustache],
                    Outfit = Outfit.Uniform, Top = 0xC8AA66, Accent = 0xE8392F, Pants = 0x8A7444,
                }),
            }),
    ];

    protected override IEnumerable<LootBoxData> Chests =>
    [
        .. OfLevel("tanks", RewardContext.LevelEventTanks),
        new EventLegendaryLootBoxData(LootBoxType.tanks_legendary, "chest_tanks_legendary", LevelEventType.Tanks, "manager_legendary_1"),
    ];
}
