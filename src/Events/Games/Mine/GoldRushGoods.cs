using LiveOps;

namespace Events;

/// <summary>The currencies and the chest that only the mine gives.</summary>
sealed class GoldRushGoods : EventGoods
{
    protected override IEnumerable<EventCoin> Coins =>
    [
        new(RewardId.CurrencyGoldNugget, new(MineIcons.Nugget, "game_nuggets"),
            new("goldNuggets", ItemType.GoldNuggetReward, typeof(GoldRushPrefKeyAttribute), Context: RewardContext.GoldRush)),
        new(RewardId.CurrencyDrill, Rare(MineIcons.Drill, "game_drills"), new("drills", ItemType.DrillReward, typeof(GoldRushPrefKeyAttribute), Context: RewardContext.GoldRush)),
    ];

    protected override IEnumerable<LootBoxData> Chests =>
    [
        new ManagerLootBoxData(LootBoxType.gold_rush_rare, "chest_gold_rush", ChestLook.Blue),
        new ManagerLootBoxData(LootBoxType.gold_rush_epic, "chest_gold_rush_big", ChestLook.Violet),
    ];
}
