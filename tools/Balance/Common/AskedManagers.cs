using Game;

namespace Balance;

/// <summary>
/// Stations ask for better managers from level to level, and cost as much more as those managers earn. So managers never
/// make a station dearer than it is worth.
/// </summary>
static class AskedManagers
{
    /// <summary>By how many levels a renovated station asks for a better manager.</summary>
    const int Renovated = 2;

    /// <summary>A rare manager earns as much as a common one who is this many levels higher.</summary>
    const int Rarer = 2;

    /// <summary>
    /// The level of the common card that each station asks for, level by level through two rounds; later ones go on with the
    /// second. They follow the crew that the robot raises from his chests with <c>--crew found</c>: where he is too slow,
    /// a station has to ask for less.
    /// </summary>
    static readonly int[][] Levels =
    [
        [1, 1, 1],
        [2, 3, 3, 2],
        [3, 3, 3, 3, 3],
        [3, 2, 2, 2, 2],
        [3, 2, 2, 2, 2, 3],
        [3, 3, 3, 2, 2, 3, 2],

        [4, 3, 3, 3, 3],
        [4, 4, 3, 3, 3],
        [4, 4, 4, 3, 3, 4],
        [5, 4, 4, 4, 4, 4],
        [5, 4, 4, 4, 4, 4, 4],
        [5, 5, 5, 5, 4, 5, 4, 4],

        [5, 5, 5, 5, 5, 5],
        [5, 5, 5, 5, 5, 5],
        [6, 5, 5, 5, 5, 5, 5],
        [6, 5, 6, 5, 5, 5, 5],
        [6, 6, 6, 6, 6, 5, 5],
        [6, 6, 6, 6, 6, 6, 6, 6],

        .. Campaign.Levels.Select((level, index) => Enumerable.Repeat(7 + index / 6, level.Plots.Count).ToArray()),
    ];

    public static object ToDocument() =>
        new { List = Enumerable.Range(0, Levels.Length).Chunk(Campaign.Levels.Count).Select(round => new { List = round.Select(Of) }) };

    /// <summary>
    /// How much a station's manager multiplies its income by. On the very first level there is no renovation: there, "renovated" stands for a
    /// station whose manager has come.
    /// </summary>
    /// <param name="number">The level, counted through all rounds.</param>
    public static double GetCoefficient(int number, int station, bool renovated) =>
        number == 0 && !renovated ? 1 : CardNumbers.GetProfits(GetRarity(number, station))[GetLevel(number, station, renovated) - 1];

    static int GetLevel(int number, int station, bool renovated) =>
        Levels[number][station] + (renovated && number > 0 ? Renovated : 0) - (GetRarity(number, station) == ManagerRarity.Rare ? Rarer : 0);

    /// <summary>Each trade has two common managers. A third business of that trade asks for a rare one.</summary>
    static ManagerRarity GetRarity(int number, int station)
    {
        var trades = Campaign.Level(number).Plots.Select(plot => ManagersConfig.GetCorrespondingType(plot.Business.Type)).ToList();
        return trades.Take(station).Count(trade => trade == trades[station]) < 2 ? ManagerRarity.Common : ManagerRarity.Rare;
    }

    static object Of(int number)
    {
        var plots = Campaign.Level(number).Plots;
        return new
        {
            _managerCoefficientHolder = new
            {
                _renovatedMainCoefficient = plots.Select((_, station) => GetCoefficient(number, station, renovated: true)),
                _nonRenovatedMainCoefficient = plots.Select((_, station) => GetCoefficient(number, station, renovated: false)),
            },
            _levelAutomatisationConfig = new
            {
                Pairs = plots.Select((plot, station) => new
                {
                    StationType = plot.Business.Type,
                    LevelRequirement = GetLevel(number, station, renovated: false), RarityRequirement = GetRarity(number, station),
                    LevelRequirementRenovated = GetLevel(number, station, renovated: true), RarityRequirementRenovated = GetRarity(number, station),
                }),
            },
        };
    }
}
