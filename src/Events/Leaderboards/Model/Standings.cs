using LiveOps;

namespace Events;

/// <summary>The ranking, from the first driver to the last.</summary>
public sealed record Standings(IReadOnlyList<Driver> Drivers, Driver Me)
{
    /// <summary>Null when the player isn't in the ranking.</summary>
    /// <param name="me">The player with his newest score, since the backend's may be some minutes old.</param>
    public static Standings? Of(IReadOnlyList<LeaderboardUserDto> rows, Driver me)
    {
        if (rows.All(row => row.UsrId != me.Id))
            return null;
        var places = rows.Select(row => row.Place).Order();
        var drivers = rows.OrderBy(row => row.Place)
            .Select(row => row.UsrId == me.Id ? me : new Driver(row.UsrId, row.Nick, row.Place, row.Score, PublicProfile.From(row.PublicProfile)))
            .OrderByDescending(driver => driver.Score)
            .Zip(places, (driver, place) => driver with { Place = place }).ToArray();
        return new(drivers, drivers.First(driver => driver.IsMe));
    }

    /// <summary>How many points the player still needs for a prize; 0 when he has it, or a better one.</summary>
    public double PointsTo(LeaderboardPrize prize) =>
        Me.Place <= prize.To ? 0 : Drivers.Last(driver => driver.Place <= prize.To).Score - Me.Score + 1;
}
