using Game;
using static Balance.Rewards;

namespace Balance;

/// <summary>The board game: three roads of four segments, and a chest after every second one.</summary>
static class BoardGame
{
    public static IEnumerable<(string Name, object Document)> All =>
    [
        ("board_game_balance", new
        {
            // A player with 650 fuel drives some 9000 miles.
            SegmentCost = 1000, FuelPerSpin = 10, StartFuel = 230,
            BetMultipliers = new[] { 1, 2, 3 },
            Cells = "x2;10;x3;x2;20;x3;x5;15;x2;x4;25;x3;x2;10;x2;x4",
            ChestRewards = new object[][]
            {
                [Gems(5), Minutes(2)], [Gems(5), Currency(RewardId.CurrencyHammer, 3)], [Gems(8), Chest(RewardId.ChestCommon)],
                [Gems(8), Currency(RewardId.CurrencyBourbon, 40)], [Gems(10), Chest(RewardId.ChestRare)], [Gems(30), Chest(RewardId.ChestEpic)],
            },
        }),
    ];
}
