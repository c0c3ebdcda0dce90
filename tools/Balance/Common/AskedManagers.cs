using Game;
using static Game.ManagerRarity;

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
    /// The card that each station asks for, level by level through two rounds; later ones go on with the second. They follow
    /// the crew that the robot raises from his chests: where he is too slow, a station has to ask for less.
    /// </summary>
    static readonly (ManagerRarity Rarity, int[] Levels)[] Asked =
    [
        (Common, [1, 1, 1]),
        (Common, [2, 3, 3, 2]),
        (Common, [3, 3, 3, 3, 3]),
        (Common, [3, 2, 2, 2, 2]),
        (Common, [3, 2, 2, 2, 2, 3]),
        (Common, [3, 3, 3, 2, 2, 3, 2]),

        (Rare, [3, 3, 3, 3, 3]),
        (Rare, [3, 3, 3, 3, 3]),
        (Rare, [4, 4, 4, 4, 4, 4]),
        (Rare, [4, 4, 4, 4, 4, 4]),
        (Rare, [5, 5, 5, 5, 5, 5, 5]),
        (Rare, [6, 6, 6, 6, 6, 6, 6, 6]),

        (Epic, [5, 5, 5, 5, 5, 5]),
        (Epic, [5, 5, 5, 5, 5, 5]),
        (Epic, [6, 6, 6, 6, 6, 6, 6]),
        (Epic, [6, 6, 6, 6, 6, 6, 6]),
        (Epic, [7, 7, 7, 7, 7, 7, 7]),
        (Epic, [8, 8, 8, 8, 8, 8, 8, 8]),

        .. Enumerable.Range(0, Campaign.Levels.Count).Select(index => (Epic, Enumerable.Repeat(8 + index / 2, Campaign.Level(index).Plots.Count).ToArray())),
    ];

    public static object ToDocument() =>
        new { List = Enumerable.Range(0, Asked.Length).Chunk(Campaign.Levels.Count).Select(round => new { List = round.Select(Of) }) };

    /// <summary>The very first level has no renovation: its second column is for stations whose manager has come.</summary>
    /// <param name="number">The level, counted through all rounds.</param>
    public static double GetCoefficient(int number, int station, bool renovated) =>
        number == 0 && !renovated ? 1 : CardNumbers.GetProfits(GetRarity(number, station))[GetLevel(number, station, renovated) - 1];

    static int GetLevel(int number, int station, bool renovated) => Asked[number].Levels[station] + (renovated && number > 0 ? Renovated : 0);

    /// <summary>Each trade has two managers of a rarity. A third business of that trade makes do with one who is less rare.</summary>
    static ManagerRarity GetRarity(int number, int station)
    {
        var trades = Campaign.Level(number).Plots.Select(plot => ManagersConfig.GetCorrespondingType(plot.Business.Type)).ToList();
        return Asked[number].Rarity - trades.Take(station).Count(trade => trade == trades[station]) / 2;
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
