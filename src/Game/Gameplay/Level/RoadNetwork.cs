using System.Numerics;

namespace Game;

/// <summary>
/// All ways of a level. Cars keep to the right: those for the west side come from the north and leave to the south, those
/// for the east side the other way round. Where the road is one-way, both come from the north. So nobody crosses the road, and
/// every car that waits can be sure that those before it drive off.
/// </summary>
sealed partial class RoadNetwork
{
    const float RoadHeight = .06f;

    /// <summary>Metres from where a car begins to turn to the middle of the driveway.</summary>
    const float Turn = 5;

    /// <summary>
    /// The same for a place on a lot. Cars turn early and then go straight, and leave the same way, so that whoever stands between two
    /// of them is hardly touched.
    /// </summary>
    const float BayTurn = 2.4f, Straight = 3.5f;

    /// <summary>Metres of the lane before and after a way out that a car coming out of it needs for itself.</summary>
    const float Before = 4.2f, After = 4.2f;

    /// <summary>Where the nose of a car waiting for a free place doesn't block the others.</summary>
    public const float Waiting = 5.45f;

    readonly RoadCourse _road;
    readonly List<LevelPath> _paths = [];
    readonly List<IReadOnlyList<TravelPathParameter>> _lanes = [];

    public RoadNetwork(LevelMap map)
    {
        _road = map.Road;
        // Cars appear out of sight below the ground, all in one place, and go on from where the road enters the level.
        Spawn = new(0, -30, map.South);
        foreach (var side in Enum.GetValues<RoadSide>())
        {
            var flow = map.GetFlow(side);
            Connect([.. map.Sites.Where(site => site.Plot.Side == side).OrderBy(site => site.Center.Z * flow)],
                side, flow > 0 ? map.RoadNorth : map.South, flow > 0 ? map.South : map.RoadNorth);
        }
    }

    public Vector3 Spawn { get; }
    public IReadOnlyList<LevelPath> Paths => _paths;

    /// <summary>The way of those who only drive by, in each direction.</summary>
    public IReadOnlyList<IReadOnlyList<TravelPathParameter>> Lanes => _lanes;

    /// <summary>Divides a lane where cars leave and join it, and draws the ways through each lot.</summary>
    void Connect(Site[] sites, RoadSide side, float start, float end)
    {
        var entry = new TravelPathParameter(Note(new PathPen(Spawn, -Vector3.UnitZ).Straight(Spawn - Vector3.UnitZ * .5f).Done()));
        var lane = RoadCourse.Lane * (int)side;
        var legs = new List<TravelPathParameter>();
        var ways = new List<(Site Site, int Turn, int Join, Exit Exit)>();
        var z = start;
        foreach (var site in sites)
        {
            Add(site.Center.Z + site.Entry - Turn * site.Flow);
            var turn = legs.Count;
            Add(site.Center.Z + site.Exit - Before * site.Flow);
            var exit = new Exit(lane, new(), new(legs[^1]));
            Add(site.Center.Z + site.Exit + After * site.Flow, exit.Junction);
            ways.Add((site, turn, legs.Count, exit));
        }
        Add(end);
        _lanes.Add([entry, .. legs]);

        foreach (var (site, turn, join, exit) in ways)
        {
            site.Queue = [entry, .. legs[..turn], new(Note(WayIn(site, lane)))];
            site.Spots = [.. site.Parking.Bays.Select((bay, number) => Spot(site, bay, number, exit, legs[join..]))];
            if (site.Plot.Activity == ActivityKind.Jump)
                AddJump(site);
            else if (site.Plot.Activity != ActivityKind.None)
                AddTrack(site, exit, legs[join..]);
        }

        void Add(float to, Junction? junction = null)
        {
            legs.Add(new(Note(new PathPen(_road.At(lane, z, RoadHeight), _road.Direction(z, lane) * Math.Sign(to - z))
                .Along(_road, lane, z, to, RoadHeight).Done())) { Crosses = junction });
            z = to;
        }
    }

    BezierPath WayIn(Site site, float lane)
    {
        var z = site.Center.Z + site.Entry - Turn * site.Flow;
        return new PathPen(_road.At(lane, z, RoadHeight), _road.Direction(z, lane) * site.Flow)
            .To(site.At(Lot.Width / 2 + .9f, site.Entry), Away(site)).Straight(site.At(Waiting, site.Entry)).Done();
    }

    Spot Spot(Site site, Bay bay, int number, Exit exit, List<TravelPathParameter> onwards)
    {
        var flow = new Vector3(0, 0, site.Flow);
        var toStation = new PathPen(site.At(Waiting, site.WayIn), Away(site));
        // Right beside the driveway there is less room to turn.
        var turn = Math.Min(BayTurn, Waiting - bay.X);
        if (turn == BayTurn)
            toStation.Straight(site.At(bay.X + turn, site.WayIn));
        toStation.To(Stand(site, bay), flow, turn * .7f, turn == BayTurn ? Straight : Straight * .8f);

        var fromStation = Leave(site, bay, 1);
        if (bay.X + BayTurn < Lot.Width / 2)
            fromStation.Straight(site.At(Lot.Width / 2 + .9f, site.WayOut));

        return new([new(Note(toStation.Done()))], [.. Join(fromStation, site, exit), .. onwards], Stand(site, bay), Rest(site, number));
    }

    /// <summary>Where a worker rests. One who serves at a door stays there, because between the cars he would be in everybody's way.</summary>
    static Vector3 Rest(Site site, int number)
    {
        if (ServiceKind.Of(site.Plot.Business.Type).Errand is { } errand)
            return errand.Post(site, number);
        var rest = LotGround.Of(site).RestingPlaces[number];
        return site.Center + new Vector3(rest.X, Lot.Floor, rest.Y);
    }

    /// <summary>Where a car stands: a little short of the middle of its place, because the tails of those who turn into the road swing past its nose.</summary>
    static Vector3 Stand(Site site, Bay bay) => site.At(bay.X, bay.Z - .05f * site.Flow);

    /// <param name="side">1 turns towards the road, -1 away from it.</param>
    static PathPen Leave(Site site, Bay bay, int side) => new PathPen(Stand(site, bay), new(0, 0, site.Flow))
        .To(site.At(bay.X + BayTurn * side, site.WayOut), -Away(site) * side, Straight, BayTurn * .7f);

    /// <summary>Leads a way into the lane, in two legs: up to the kerb, where a car can wait for a gap, and from there on.</summary>
    TravelPathParameter[] Join(PathPen way, Site site, Exit exit)
    {
        var join = site.Center.Z + site.Exit + After * site.Flow;
        var path = way.To(_road.At(exit.Lane, join, RoadHeight), _road.Direction(join, exit.Lane) * site.Flow).Done();
        var kerb = .1f;
        while (!ReachesLane(kerb + .1f))
            kerb += .1f;
        return
        [
            new(Note(PathPen.Part(path, 0, kerb))) { Semaphore = exit.Way },
            new(Note(PathPen.Part(path, kerb, path.Length))) { Semaphore = exit.Way, Joins = exit.Junction },
        ];

        bool ReachesLane(float distance)
        {
            var (middle, ahead) = (path.PointAt(distance), path.DirectionAt(distance));
            var (nose, side) = (middle + ahead * CarsPathService.HalfLength, Vector3.Cross(ahead, Vector3.UnitY) * CarsPathService.HalfWidth);
            return IsOnLane(nose + side) || IsOnLane(nose - side);
        }

        bool IsOnLane(Vector3 point) => (point.X - _road.At(exit.Lane, point.Z).X) * site.ToRoad > -CarsPathService.HalfWidth;
    }

    static Vector3 Away(Site site) => new(-site.ToRoad, 0, 0);

    LevelPath Note(BezierPath path)
    {
        var noted = new LevelPath(path);
        _paths.Add(noted);
        return noted;
    }

    /// <summary>The way out of a lot, which one car takes at a time, and where it meets the lane so far east of the road's middle.</summary>
    sealed record Exit(float Lane, SemaphoreObject Way, Junction Junction);
}
