using Game;
using static Game.ManagerRarity;

namespace Balance;

/// <summary>
/// What a manager brings and costs, level by level from his first. Bourbon, of which every chest holds about the same, runs
/// out before duplicates do, and rarer cards drink more of it: so luck with chests changes little.
/// </summary>
static class CardNumbers
{
    const int Levels = 20;

    public static double[] GetProfits(ManagerRarity rarity) => rarity switch
    {
        Common => Growing(2, 1.35),
        Rare => Growing(3, 1.5),
        Epic => Growing(5, 1.6),
        _ => [.. GameBalanceConfig.DefaultNewLegendaryManagersProfits.Select(profit => (double)profit)],
    };

    /// <summary>A legend's third level outearns all of Nevada many times over, so it costs more than all its chests hold.</summary>
    public static IEnumerable<int> GetBourbon(ManagerRarity rarity) => rarity switch
    {
        Common => Rising(30, 1.6, step: 5),
        Rare => Rising(60, 2, step: 5),
        Epic => Rising(400, 1.1, step: 50),
        Legendary => Rising(1500, 1.2, step: 100),
        _ => Rising(2000, 1.2, step: 100),
    };

    public static IEnumerable<int> GetDuplicates(ManagerRarity rarity) => Rising(new[] { 2, 1.45, 1, .6, .4 }[(int)rarity], 1.7, step: 1);

    /// <summary>What a duplicate costs that the player lacks.</summary>
    public static int GetGems(ManagerRarity rarity) => new[] { 8, 20, 50, 150, 300 }[(int)rarity];

    static double[] Growing(double first, double factor) => [.. Enumerable.Range(0, Levels).Select(level => Math.Round(first * Math.Pow(factor, level), 2))];

    /// <summary>The first level is the card itself, and costs nothing.</summary>
    static IEnumerable<int> Rising(double second, double power, int step) =>
        [0, .. Enumerable.Range(1, Levels - 1).Select(level => Math.Max(1, (int)Math.Round(second * Math.Pow(level, power) / step)) * step)];
}
