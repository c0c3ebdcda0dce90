using Game;
using static Game.LevelUpgradeType;

namespace Balance;

/// <summary>
/// On the very first level something new has to happen every minute or two, and one thing at a time. So each thing costs what
/// a level of a station costs when it is due, and is bought just then. <c>Robot --levels 0 --diary 20</c> shows the outcome.
/// </summary>
static class FirstMinutes
{
    public const int Gas = 0, Wash = 1, Toilet = 2;

    /// <summary>The levels from which on each station's prices expect it to have a manager.</summary>
    public static readonly int[] ManagerLevels = [25, 25, 30];

    /// <summary>The level of the other stations at which each station is due.</summary>
    public static readonly int[] Openings = [0, 19, 39];

    /// <summary>The same for upgrades. They lie closer together where levels come slowly.</summary>
    static readonly (int Level, LevelUpgradeType Type, int Station, int Ordinal)[] Due =
    [
        (16, change_st_speed, Gas, 0), (33, change_st_profit, Gas, 0), (36, unlock_road_segment, Gas, 0), (39, change_st_profit, Wash, 0),
        (42, change_st_speed, Wash, 0), (44, change_st_profit, Toilet, 0), (47, accel_empoyees, Gas, 0), (53, mult_all_profit, Gas, 0),
        (57, change_st_speed, Toilet, 0), (62, change_st_profit, Gas, 1), (68, change_st_profit, Wash, 1), (74, change_st_profit, Toilet, 1),
        (82, accel_empoyees, Gas, 1), (91, mult_all_profit, Gas, 1),
    ];

    /// <summary>
    /// What a quest pays, in seconds of income. The first ones pay well: with one pump, there is nothing to do but wait for the first star.
    /// </summary>
    public static int GetQuestSeconds(int quest) => quest switch { < 2 => 60, < 4 => 120, _ => 30 };

    public static double GetPriceAt(LevelNumbers first, int level) =>
        first.GetUpgradePrice(level, AskedManagers.GetCoefficient(0, Gas, renovated: level >= ManagerLevels[Gas]));

    public static void Spread(LevelNumbers first)
    {
        // The rest room's first two stars cost next to nothing when it opens, so the next step waits for its third. Otherwise Joe would come at the same
        // moment.
        first.Steps[3] = first.Steps[3] with { Stars = first.Steps[3].Stars + 1 };
        foreach (var (level, type, station, ordinal) in Due)
        {
            var offer = first.Offers.Where(offer => offer.Type == type && offer.Station == station).ElementAt(ordinal);
            first.Offers[first.Offers.IndexOf(offer)] = offer with { AtLevel = Math.Min(offer.AtLevel, level), Price = GetPriceAt(first, level) };
        }
    }
}
