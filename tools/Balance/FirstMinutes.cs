using Game;
using static Game.LevelUpgradeType;

namespace Balance;

/// <summary>On the very first level something new has to happen every minute or two. Once the lessons thin out, upgrades see to that.</summary>
static class FirstMinutes
{
    /// <summary>Less than on other levels: a new player should see the star of level 50 in his first sitting.</summary>
    public const double FirstHalfShare = .18;

    /// <summary>The gas station's level for which the rest room is priced. Before it, the player meets two managers in a row.</summary>
    public const int ThirdStation = 36;

    const int Gas = 0, Wash = 1, Toilet = 2;

    /// <summary>Which upgrade is due at which level of the stations. They stand closer where levels come slowly.</summary>
    static readonly (int Level, LevelUpgradeType Type, int Station, int Ordinal)[] Due =
    [
        (39, change_st_profit, Toilet, 0), (42, mult_all_profit, Gas, 0), (46, change_st_speed, Wash, 0), (48, unlock_road_segment, Gas, 0),
        (57, change_st_speed, Toilet, 0), (60, accel_empoyees, Gas, 0), (62, change_st_profit, Gas, 1), (65, accel_empoyees, Gas, 1),
        (67, change_st_speed, Gas, 1), (71, change_st_profit, Wash, 1), (77, change_st_speed, Wash, 1), (83, change_st_profit, Toilet, 1),
        (85, change_st_speed, Toilet, 1), (86, mult_all_profit, Gas, 1),
    ];

    /// <summary>Each costs what a level of a station costs when it is due, so that it is bought just then.</summary>
    public static void Spread(List<Offer> offers, Func<int, double> priceOfLevel)
    {
        // There would be too few without a second speed for each station.
        offers.AddRange(new[] { Gas, Wash, Toilet }.Select(station => new Offer(change_st_speed, station, 0, 0, 1.25f)));
        foreach (var (level, type, station, ordinal) in Due)
        {
            var index = offers.Index().Where(offer => offer.Item.Type == type && offer.Item.Station == station).ElementAt(ordinal).Index;
            offers[index] = offers[index] with { AtLevel = level, Price = priceOfLevel(level) };
        }
    }
}
