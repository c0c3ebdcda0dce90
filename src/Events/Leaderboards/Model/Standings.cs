using LiveOps;

namespace Events;

/// <summary>Who leads, from the first to the last.</summary>
public sealed record Standings(IReadOnlyList<Driver> Drivers, Driver Me)
{
    /// <summary>Null when the player isn't among them.</summary>
    /// <param name="me">As he is now: what the backend knows of him may be some minutes old.</param>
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

    /// <summary>The points that still part the player from a prize; 0 when he has it, or a better one.</summary>
    public double PointsTo(LeaderboardPrize prize) =>
        Me.Place <= prize.To ? 0 : Drivers.Last(driver => driver.Place <= prize.To).Score - Me.Score + 1;
}
