using Game;

namespace Balance;

/// <summary>
/// Stations ask for better managers from level to level, and cost as much more as those managers earn. So managers never
/// make a station dearer than it is worth.
/// </summary>
static class ManagerNumbers
{
    /// <summary>Levels that a renovated station asks for beyond those before.</summary>
    const int Renovated = 2;

    /// <summary>
    /// The level of the common card that the stations of each level ask for, in turns. Renovations begin on the fourth level
    /// and ask for more, so it starts lower again.
    /// </summary>
    static readonly int[][] Asked = [[1], [2, 2, 3, 2], [3], [2, 2, 2, 3], [2, 3], [3]];

    public static object ToDocument(IReadOnlyList<LevelPlan> levels) => new { List = new[] { new { List = levels.Select(Level) } } };

    /// <summary>The first level has no renovation: its second column is for stations whose manager has come.</summary>
    public static double GetCoefficient(int index, int station, bool renovated) => index == 0 && !renovated ? 1 : Profit(GetAsked(index, station, renovated));

    static int GetAsked(int index, int station, bool renovated) => Asked[index][station % Asked[index].Length] + (renovated && index > 0 ? Renovated : 0);

    static object Level(LevelPlan plan, int index) => new
    {
        _managerCoefficientHolder = new
        {
            _renovatedMainCoefficient = plan.Plots.Select((_, station) => GetCoefficient(index, station, renovated: true)),
            _nonRenovatedMainCoefficient = plan.Plots.Select((_, station) => GetCoefficient(index, station, renovated: false)),
        },
        _levelAutomatisationConfig = new
        {
            Pairs = plan.Plots.Select((plot, station) => new
            {
                StationType = plot.Business.Type, LevelRequirement = GetAsked(index, station, renovated: false), RarityRequirement = ManagerRarity.Common,
                LevelRequirementRenovated = GetAsked(index, station, renovated: true), RarityRequirementRenovated = ManagerRarity.Common,
            }),
        },
    };

    /// <summary>The managers' part of the game's balance.</summary>
    public static object ToGameDocument() => new
    {
        _version = 1,
        _managerCardUpgradePrice = ByRarity(rarity => ByLevel(level => Round(20 * Math.Pow(1.5, (int)rarity) * Math.Pow(1.3, level - 1), 5))),
        _managerCardUpgradeDuplicates = ByRarity(rarity => ByLevel(level => Round(2 * Math.Pow(.7, (int)rarity) * Math.Pow(1.26, level - 1), 1))),
        _managerCardProfits = ByRarity(rarity => rarity < ManagerRarity.Legendary ? [.. Levels.Select(level => Profit(level + 1, rarity))] : LegendaryProfits),
        _managerStationBoostMultipliers = Levels.Select(level => level + 2),
        _missingManagerCardCoefficient = ByRarity(rarity => new[] { 5, 12, 30, 90, 180 }[(int)rarity]),
        _missingBourbonCoefficient = .1,
        _chestShopPrices = new[] { new { _k = LootBoxType.rare, _v = 80 }, new { _k = LootBoxType.epic, _v = 250 }, new { _k = LootBoxType.Legendary, _v = 600 } },
        _legendaryDrop = new { _baseChance = .05, _growthStartOpening = 5, _chanceGrowth = .1, _guaranteedAtOpening = 10, _persistentBetweenEvents = true, _chestsLimit = 10 },
        _managerParameters = LootNumbers.ToDocument(),
    };

    /// <summary>As cards are counted: from 0.</summary>
    static IEnumerable<int> Levels => Enumerable.Range(0, 20);

    static readonly double[] LegendaryProfits =
        [10, 50, 250, 800, 2000, 5000, 12000, 25000, 60000, 150000, 225000, 337500, 506250, 759375, 1139063, 1708594, 2562891, 3844336, 4805420, 6006775];

    static object ByRarity<T>(Func<ManagerRarity, T> number) => Enum.GetValues<ManagerRarity>().Select(rarity => new { _k = rarity, _v = number(rarity) });

    /// <summary>What brings a card to each level. The first is the card itself.</summary>
    static IEnumerable<int> ByLevel(Func<int, int> number) => Levels.Select(level => level == 0 ? 0 : number(level));

    static int Round(double value, int step) => Math.Max(1, (int)Math.Round(value / step)) * step;

    /// <summary>What a manager multiplies, by the level on his card.</summary>
    static double Profit(int level, ManagerRarity rarity = ManagerRarity.Common) => rarity switch
    {
        ManagerRarity.Common => Math.Round(2 * Math.Pow(1.35, level - 1), 2),
        ManagerRarity.Rare => Math.Round(3 * Math.Pow(1.5, level - 1), 2),
        _ => Math.Round(5 * Math.Pow(1.6, level - 1), 2),
    };
}
