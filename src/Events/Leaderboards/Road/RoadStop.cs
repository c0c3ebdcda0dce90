namespace Events;

/// <summary>Something on the road that the player can pass: a driver, or the sign of a prize.</summary>
/// <param name="Driver">Null for a sign.</param>
/// <param name="Prize">The prize of the driver's place, or the one that the sign promises.</param>
/// <param name="Top">The distance from the beginning of the road, in the final order.</param>
sealed record RoadStop(Driver? Driver, LeaderboardPrize? Prize, float Top, float Length)
{
    /// <summary>How much road each takes: whole pieces, so that the kerb has no gap.</summary>
    const float RowLength = 2 * RoadSurfaces.Piece, OwnLength = 3 * RoadSurfaces.Piece, SignLength = 3 * RoadSurfaces.Piece;

    public float Bottom => Top + Length;

    /// <summary>All drivers, with the sign of each prize below the last place that wins it.</summary>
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
