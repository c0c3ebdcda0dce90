namespace Events;

/// <summary>Something that stands beside the road for others to pass: a driver, or the sign of a prize.</summary>
/// <param name="Driver">None for a sign.</param>
/// <param name="Prize">Of the driver's place, or what the sign promises.</param>
/// <param name="Top">From the beginning of the road, when everybody is where he belongs.</param>
sealed record RoadStop(Driver? Driver, LeaderboardPrize? Prize, float Top, float Length)
{
    /// <summary>On the road. Whole pieces of it, so that the kerb runs on.</summary>
    const float RowLength = 2 * RoadSurfaces.Piece, OwnLength = 3 * RoadSurfaces.Piece, SignLength = 3 * RoadSurfaces.Piece;

    public float Bottom => Top + Length;

    /// <summary>Below the last place that a prize is paid for, its sign stands across the road.</summary>
    public static IReadOnlyList<RoadStop> Line(Standings standings, IReadOnlyList<LeaderboardPrize> prizes)
    {
        var (stops, top) = (new List<RoadStop>(), 0f);
        foreach (var driver in standings.Drivers)
        {
            var prize = prizes.Of(driver.Place);
            Add(driver, prize, driver.IsMe ? OwnLength : RowLength);
            if (prize?.To == driver.Place && driver != standings.Drivers[^1])
                Add(null, prize, SignLength);
        }
        return stops;

        void Add(Driver? driver, LeaderboardPrize? prize, float length)
        {
            stops.Add(new(driver, prize, top, length));
            top += length;
        }
    }
}
