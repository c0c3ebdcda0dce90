namespace Events;

/// <summary>What only the mine gives.</summary>
sealed class GoldRushGoods : EventGoods
{
    protected override IEnumerable<(RewardId, RewardLook)> Coins =>
        [(RewardId.CurrencyGoldNugget, new(MineIcons.Nugget, "game_nuggets")), (RewardId.CurrencyDrill, Rare(MineIcons.Drill, "game_drills"))];

    protected override IEnumerable<LootBoxData> Chests =>
    [
        new ManagerLootBoxData(LootBoxType.gold_rush_rare, "chest_gold_rush", ChestLook.Blue),
        new ManagerLootBoxData(LootBoxType.gold_rush_epic, "chest_gold_rush_big", ChestLook.Violet),
    ];
}
