using Game;

namespace Balance;

/// <summary>
/// Stations ask for better managers from level to level, and cost as much more as those managers earn. So managers never
/// make a station dearer than it is worth.
/// </summary>
static class AskedManagers
{
    /// <summary>Levels that a renovated station asks for beyond those before.</summary>
    const int Renovated = 2;

    /// <summary>
    /// The level of the common card that each station asks for, level by level through two rounds; later ones go on with the
    /// second. They follow the crew that the robot raises from his chests with <c>--crew common</c>: where he is too slow,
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

        [5, 5, 5, 5, 5],
        [5, 5, 5, 5, 5],
        [5, 5, 5, 5, 5, 5],
        [5, 5, 5, 5, 5, 5],
        [5, 5, 5, 5, 5, 5, 5],
        [5, 5, 5, 5, 5, 5, 5, 5],
        [5, 5, 5, 5, 5, 5],
        [5, 5, 5, 5, 5, 5],
        [5, 5, 5, 5, 5, 5, 5],
        [5, 5, 5, 5, 5, 5, 5],
        [5, 5, 5, 5, 5, 5, 5],
        [5, 5, 5, 5, 5, 5, 5, 5],
    ];

    public static object ToDocument() =>
        new { List = Enumerable.Range(0, Levels.Length).Chunk(Campaign.Levels.Count).Select(round => new { List = round.Select(Of) }) };

    /// <summary>The very first level has no renovation: its second column is for stations whose manager has come.</summary>
    /// <param name="number">The level, counted through all rounds.</param>
    public static double GetCoefficient(int number, int station, bool renovated) =>
        number == 0 && !renovated ? 1 : CardNumbers.GetProfits(ManagerRarity.Common)[GetLevel(number, station, renovated) - 1];

    static int GetLevel(int number, int station, bool renovated) => Levels[number][station] + (renovated && number > 0 ? Renovated : 0);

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
                    LevelRequirement = GetLevel(number, station, renovated: false), RarityRequirement = ManagerRarity.Common,
                    LevelRequirementRenovated = GetLevel(number, station, renovated: true), RarityRequirementRenovated = ManagerRarity.Common,
                }),
            },
        };
    }
}
