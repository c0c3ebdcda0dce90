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

    /// <summary>Rounds of the campaign that have numbers of their own. Later ones go on with the last.</summary>
    const int Loops = 2;

    /// <summary>
    /// The level of the common card that the stations of each level ask for, in turns, through all rounds. Renovations come
    /// on top. Alex leaves the first level just good enough for the second one's gas station.
    /// </summary>
    static readonly int[][] Asked =
    [
        [1], [2, 3, 3, 3], [3], [3, 2, 3], [3, 2, 3], [3],
        [5, 6], [6], [6], [4, 5], [5], [5],
    ];

    public static object ToDocument() => new
    {
        List = Enumerable.Range(0, Loops).Select(loop => new { List = Campaign.Levels.Select((plan, index) => Level(plan, loop * Campaign.Levels.Count + index)) }),
    };

    /// <summary>The very first level has no renovation: its second column is for stations whose manager has come.</summary>
    /// <param name="number">The level, counted through all rounds.</param>
    public static double GetCoefficient(int number, int station, bool renovated) => number == 0 && !renovated ? 1 : Profit(GetAsked(number, station, renovated));

    static int GetAsked(int number, int station, bool renovated) => Asked[number][station % Asked[number].Length] + (renovated && number > 0 ? Renovated : 0);

    static object Level(LevelPlan plan, int number) => new
    {
        _managerCoefficientHolder = new
        {
            _renovatedMainCoefficient = plan.Plots.Select((_, station) => GetCoefficient(number, station, renovated: true)),
            _nonRenovatedMainCoefficient = plan.Plots.Select((_, station) => GetCoefficient(number, station, renovated: false)),
        },
        _levelAutomatisationConfig = new
        {
            Pairs = plan.Plots.Select((plot, station) => new
            {
                StationType = plot.Business.Type, LevelRequirement = GetAsked(number, station, renovated: false), RarityRequirement = ManagerRarity.Common,
                LevelRequirementRenovated = GetAsked(number, station, renovated: true), RarityRequirementRenovated = ManagerRarity.Common,
            }),
        },
    };

    /// <summary>
    /// The managers' part of the game's balance. Levels get dear quickly, so that luck with chests changes little, and the
    /// crew of a player who spends nothing is about the one that stations ask for.
    /// </summary>
    public static object ToGameDocument() => new
    {
        _version = 1,
        _managerCardUpgradePrice = ByRarity(rarity => ByLevel(level => Round(30 * Math.Pow(2, (int)rarity) * Math.Pow(level, 1.5), 5))),
        _managerCardUpgradeDuplicates = ByRarity(rarity => ByLevel(level => Round(new[] { 2, 1.45, 1, .6, .4 }[(int)rarity] * Math.Pow(level, 1.7), 1))),
        _managerCardProfits = ByRarity(rarity => rarity < ManagerRarity.Legendary ? [.. Levels.Select(level => Profit(level + 1, rarity))] : LegendaryProfits),
        _managerStationBoostMultipliers = Levels.Select(level => level + 2),
        _missingManagerCardCoefficient = ByRarity(rarity => new[] { 8, 20, 50, 150, 300 }[(int)rarity]),
        _missingBourbonCoefficient = .3,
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
