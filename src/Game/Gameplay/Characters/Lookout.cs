using System.Numerics;
using Engine;

namespace Game;

/// <summary>
/// People and cars take turns on the ways through a lot. A car sets off only when nobody crosses its way, and nobody steps onto a way
/// that a car has set off on. Once under way, a car never waits for people, so nobody can wait for anybody forever.
/// </summary>
public sealed class Lookout(Infos infos, ICurrentLevel level)
{
    /// <summary>From the middle of a way to where people wait beside it.</summary>
    const float Kerb = 1.2f;

    /// <summary>From the middle of a person to the side of a car.</summary>
    const float Apart = .2f;

    /// <summary>What somebody who stands beside a car needs, how far he steps aside for that at most, and from where on he minds the car.</summary>
    const float Shoulder = .3f, Aside = .6f, Near = 4;

    /// <summary>Metres that a car drives on a lot, and those that it needs at once.</summary>
    const float Drive = 14, Soon = 5;

    /// <summary>Metres before the end of the queue from where a car that has a place won't halt any more.</summary>
    const float Arriving = 5;

    /// <summary>Metres before the kerb where people halt: cars that turn into their places swing out.</summary>
    const float Stop = .5f;

    /// <summary>Seconds that a standing car takes to set off, in which people still get out of its way.</summary>
    const float Start = .25f;

    const float Step = .5f;

    readonly Dictionary<StationId, Crowd> _crowds = [];
    long _frame = -1;

    /// <summary>
    /// Whether somebody may take his next step. He waits at the kerb; and farther on only if he was called elsewhere on his way, and
    /// would now run into a car that has set off since.
    /// </summary>
    public bool MayStep(NavAgent walker)
    {
        var place = walker.Transform.Position;
        if (FindLot(place) is not { } site)
            return true;
        var isAtKerb = !IsOnWay(site, place) && IsOnWay(site, walker.Ahead(Stop));
        foreach (var car in CrowdAt(site.Plot.Business).Cars)
            if (car.CarMotionType == CarMotionType.Moving && (isAtKerb && IsInWay(car, walker, site) || RunsInto(walker, car)))
                return false;
        return true;
    }

    /// <summary>Whether nobody crosses the way that a car is about to drive.</summary>
    internal bool IsClear(TrafficCar car, Site site, IReadOnlyList<TravelPathParameter> road)
    {
        foreach (var person in CrowdAt(site.Plot.Business).People)
            if (person.Walker is { } walker && IsOnWay(site, walker.Transform.Position) && Crosses(walker, site, car.Kind, road, 0, car.HasServed ? Start * walker.Speed : 0))
                return false;
        return true;
    }

    /// <summary>Where somebody stands aside of the cars around his post, or in the middle between two.</summary>
    public Vector3 FindRoom(Vector3 post, StationId business)
    {
        const int rounds = 8;
        var (place, cars) = (post, CrowdAt(business).Cars);
        for (var round = 0; round < rounds; round++)
        {
            var push = Vector3.Zero;
            foreach (var car in cars)
                if (car.MovableTransform is var body && Vector3.DistanceSquared(body.Position, place) < Near * Near
                    && Shoulder - car.Kind.Distance(body.Position, body.Rotation, place) is > 0 and var depth)
                    push += body.Right * (depth * MathF.Sign(Vector3.Dot(place - body.Position, body.Right)) / 2);
            if (push.LengthSquared() < 1e-4f)
                break;
            place += push with { Y = 0 };
        }
        var aside = place - post;
        return post + aside * Math.Min(1, Aside / Math.Max(aside.Length(), Aside));
    }

    bool IsInWay(TrafficCar car, NavAgent walker, Site site) => car.CurrentRoadType == TrafficRoadType.Queue
        ? car.LeftRoadDistance < Arriving && car.MayDriveOn?.Invoke() == true
        : !car.IsBackOnLane && Crosses(walker, site, car.Kind, car.CurrentRoad, car.CurrentTravelledRoadDistance, Stop);

    /// <summary>Whether he would step before a car out of a place that it doesn't touch.</summary>
    static bool RunsInto(NavAgent walker, TrafficCar car) => car.CurrentRoadType != TrafficRoadType.Queue && !car.IsBackOnLane
        && Sweeps(car.Kind, car.CurrentRoad, car.CurrentTravelledRoadDistance, walker.Ahead(Step), apart: 0, Soon)
        && !Sweeps(car.Kind, car.CurrentRoad, car.CurrentTravelledRoadDistance, walker.Transform.Position, apart: 0, Soon);

    /// <summary>Whether somebody has to get across a road on his way over the driveway, once he has walked some metres.</summary>
    static bool Crosses(NavAgent walker, Site site, CarKind car, IReadOnlyList<TravelPathParameter> road, float from, float walked)
    {
        for (var metres = walked; metres < 2 * Lot.Width; metres += Step)
        {
            var place = walker.Ahead(metres);
            if (Sweeps(car, road, from, place))
                return true;
            if (metres > walked && !IsOnWay(site, place))
                return false;
        }
        return false;
    }

    /// <summary>Whether a car touches whoever stands at a point, while it drives on from a place of its road until it has left the lot.</summary>
    static bool Sweeps(CarKind car, IReadOnlyList<TravelPathParameter> road, float from, Vector3 point, float apart = Apart, float drive = Drive)
    {
        var (start, end) = (0f, from + drive);
        foreach (var leg in road)
        {
            for (var distance = Math.Max(from - start, 0); distance < leg.Path.Length + Step && start + distance < end; distance += Step)
            {
                var middle = leg.Path.PointAt(distance);
                // So far it surely can't get there yet.
                if (Vector3.Distance(middle, point) - car.Reach - apart is > Step and var away)
                    distance += MathF.Floor(away / Step - 1) * Step;
                else if (car.Distance(middle, leg.Path.RotationAt(distance, backwards: leg.Backwards), point) < apart)
                    return true;
            }
            start += leg.Path.Length;
        }
        return false;
    }

    /// <summary>Those at a business, as they were when the frame began: with many of them, nobody has to look at the people and cars of all others.</summary>
    Crowd CrowdAt(StationId business)
    {
        if (_frame != Runtime.Current.Clock.Frame)
            Gather();
        return _crowds.TryGetValue(business, out var crowd) ? crowd : _crowds[business] = new();
    }

    void Gather()
    {
        _frame = Runtime.Current.Clock.Frame;
        foreach (var crowd in _crowds.Values)
            crowd.Clear();
        foreach (var car in infos.All<TrafficCar>())
            if (car.Station is { } business)
                CrowdAt(business).Cars.Add(car);
        foreach (var person in infos.All<CharacterInfo>())
            if (person.MindsTraffic && FindLot(person.Transform.Position) is { } site)
                CrowdAt(site.Plot.Business).People.Add(person);
    }

    Site? FindLot(Vector3 point) => level.Level.Map.FindLot(point, around: 1);

    static bool IsOnWay(Site site, Vector3 point) => point.Z - site.Center.Z is var south
        && (Math.Abs(south - site.Parking.North) < Kerb || Math.Abs(south - site.Parking.South) < Kerb);

    sealed class Crowd
    {
        public List<TrafficCar> Cars { get; } = [];
        public List<CharacterInfo> People { get; } = [];

        public void Clear()
        {
            Cars.Clear();
            People.Clear();
        }
    }
}
