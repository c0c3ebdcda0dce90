using LiveOps;

namespace Events;

/// <summary>The currency and the chests that only the board game gives.</summary>
sealed class BoardGameGoods : EventGoods
{
    protected override IEnumerable<EventCoin> Coins => 
        [new(RewardId.Fuel, new(BoardIcons.Canister, "game_fuel"), new("boardgame_fuel", ItemType.Fuel, typeof(BoardGamePrefKeyAttribute), LogSpend: true, Context: RewardContext.BoardGame))];

    protected override IEnumerable<LootBoxData> Chests =>
    [
        new ListedLootBoxData(LootBoxType.road_common, "chest_road_common", ChestLook.Wooden),
        new ListedLootBoxData(LootBoxType.road_rare, "chest_road_rare", ChestLook.Blue),
        new ListedLootBoxData(LootBoxType.road_epic, "chest_road_epic", ChestLook.Violet),
        new ListedLootBoxData(LootBoxType.road_grand, "chest_road_grand", ChestLook.Red),
    ];
}
