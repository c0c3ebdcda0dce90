using Game;
using static Balance.Rewards;

namespace Balance;

/// <summary>The board game: twelve segments of road, and a chest after every second one.</summary>
static class BoardGame
{
    public static IEnumerable<(string Name, object Document)> All =>
    [
        ("board_game_balance", new
        {
            SegmentCost = 100, FuelPerSpin = 10, StartFuel = 50,
            BetMultipliers = new[] { 1, 2, 3 },
            Cells = "5;10;5;15;x2;10;5;20;10;5;15;x2",
            ChestRewards = new object[][]
            {
                [Gems(5), Minutes(2)], [Gems(5), Currency(RewardId.CurrencyHammer, 3)], [Gems(8), Chest(RewardId.ChestCommon)],
                [Gems(8), Currency(RewardId.CurrencyBourbon, 40)], [Gems(10), Chest(RewardId.ChestRare)], [Gems(30), Chest(RewardId.ChestEpic)],
            },
        }),
    ];
}
