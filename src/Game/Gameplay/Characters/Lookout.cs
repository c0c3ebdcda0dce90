using System.Numerics;
using Engine;

namespace Game;

/// <summary>
/// People and cars take turns on the ways through a lot. A car sets off only when nobody crosses its way, and nobody steps onto a way
/// that a car has set off on. So whoever is on his way never has to halt there, and nobody can wait for anybody forever.
/// </summary>
public sealed class Lookout(Infos infos, ICurrentLevel level)
{
    /// <summary>From the middle of a way to where people wait beside it.</summary>
    const float Kerb = 1.2f;

    /// <summary>From the middle of a person to the side of a car.</summary>
    const float Apart = .2f;

    /// <summary>Metres that a car drives on a lot.</summary>
    const float Drive = 14;

    /// <summary>Metres before the end of the queue from where a car that has a place won't halt any more.</summary>
    const float Arriving = 5;

    /// <summary>Metres before the kerb where people halt: cars that turn into their places swing out.</summary>
    const float Stop = .9f;

    /// <summary>Seconds that a standing car takes to set off, in which people still get out of its way.</summary>
    const float Start = .25f;

    const float Step = .5f;

    /// <summary>Whether somebody may take his next step. Only at the kerb does he ever have to wait.</summary>
    public bool MayStep(NavAgent walker)
    {
        if (FindWay(walker.Ahead(Stop)) is not { } site || FindWay(walker.Transform.Position) is not null)
            return true;
        var cars = infos.All<TrafficCar>();
        for (var i = 0; i < cars.Count; i++)
            if (cars[i] is { CarMotionType: CarMotionType.Moving } car && car.Station == site.Plot.Business && IsInWay(car, walker))
                return false;
        return true;
    }

    /// <summary>Whether nobody crosses the way that a car is about to drive.</summary>
    internal bool IsClear(TrafficCar car, IReadOnlyList<TravelPathParameter> road)
    {
        foreach (var person in infos.All<CharacterInfo>())
            if (person.Walker is { } walker && FindWay(walker.Transform.Position) is { } site && car.Station == site.Plot.Business && Crosses(walker, car.Kind, road, 0, car.HasServed ? Start * walker.Speed : 0))
                return false;
        return true;
    }

    bool IsInWay(TrafficCar car, NavAgent walker) => car.CurrentRoadType == TrafficRoadType.Queue
        ? car.LeftRoadDistance < Arriving && car.MayDriveOn?.Invoke() == true
        : !car.IsBackOnLane && Crosses(walker, car.Kind, car.CurrentRoad, car.CurrentTravelledRoadDistance, 0);

    /// <summary>Whether somebody has to get across a road on his way over the driveway, once he has walked some metres.</summary>
    bool Crosses(NavAgent walker, CarKind car, IReadOnlyList<TravelPathParameter> road, float from, float walked)
    {
        for (var metres = walked; metres < 2 * Lot.Width; metres += Step)
        {
            var place = walker.Ahead(metres);
            if (Sweeps(car, road, from, place))
                return true;
            if (metres > walked && FindWay(place) is null)
                return false;
        }
        return false;
    }

    /// <summary>Whether a car touches whoever stands at a point, while it drives on from a place of its road until it has left the lot.</summary>
    static bool Sweeps(CarKind car, IReadOnlyList<TravelPathParameter> road, float from, Vector3 point)
    {
        var (start, end) = (0f, from + Drive);
        foreach (var leg in road)
        {
            for (var distance = Math.Max(from - start, 0); distance < leg.Path.Length + Step && start + distance < end; distance += Step)
                if (car.Distance(leg.Path.PointAt(distance), leg.Path.RotationAt(distance, backwards: leg.Backwards), point) < Apart)
                    return true;
            start += leg.Path.Length;
        }
        return false;
    }

    /// <summary>The lot on whose driveways a point lies.</summary>
    Site? FindWay(Vector3 point)
    {
        foreach (var site in level.Level.Sites)
            if (Math.Abs(point.X - site.Center.X) < Lot.Width / 2 + 1 && point.Z - site.Center.Z is var south
                && (Math.Abs(south - site.Parking.North) < Kerb || Math.Abs(south - site.Parking.South) < Kerb))
                return site;
        return null;
    }
}
