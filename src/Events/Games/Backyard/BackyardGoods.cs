using LiveOps;

namespace Events;

/// <summary>The currency and the chests that only Victor's garden gives.</summary>
sealed class BackyardGoods : EventGoods
{
    protected override IEnumerable<EventCoin> Coins => 
        [new(RewardId.CurrencyShovel, new(BackyardIcons.Shovel, "game_shovels"), new("shovels", ItemType.Shovel, typeof(VictorBackyardPrefKeyAttribute), Context: RewardContext.VictorBackyard))];

    protected override IEnumerable<LootBoxData> Chests =>
    [
        new ListedLootBoxData(LootBoxType.victor_chest_1, "chest_victor_1", ChestLook.Wooden),
        new ListedLootBoxData(LootBoxType.victor_chest_2, "chest_victor_2", ChestLook.Blue),
        new ListedLootBoxData(LootBoxType.victor_chest_3, "chest_victor_3", ChestLook.Violet) { Rarity = RarityLook.Rare },
        new ListedLootBoxData(LootBoxType.victor_chest_4, "chest_victor_4", ChestLook.Red) { Rarity = RarityLook.Epic },
        new ListedLootBoxData(LootBoxType.victor_chest_5, "chest_victor_5", ChestLook.First),
    ];
}
