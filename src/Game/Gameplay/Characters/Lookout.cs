using System.Numerics;

namespace Game;

/// <summary>
/// People and cars take turns on the ways through a lot. A car sets off only when everybody can get out of its way, and somebody who
/// would run into a car that drives lets it pass. Cars that drive never wait for people, and people hardly wait for cars that stand.
/// Where a person and a car wait for each other, the car has the right of way and the person steps aside, so nobody waits forever.
/// </summary>
public sealed class Lookout(Infos infos, ICurrentLevel level)
{
    /// <summary>Metres from the middle of a person to the side of a car: what people should have, and the least that they put up with.</summary>
    const float Apart = .3f, Close = .05f;

    /// <summary>The room that somebody beside a car needs, how far he steps aside for it at most, and the distance from which on he minds the car.</summary>
    const float Shoulder = .3f, Aside = .6f, Near = 4;

    /// <summary>The room that somebody needs whom the story leads past others, and how many metres before and behind him.</summary>
    const float Elbows = .55f, Before = 1.2f, Behind = .4f;

    /// <summary>Metres before the end of the queue from where on a car looks whether it can drive on.</summary>
    const float Arriving = 12;

    /// <summary>Metres of room that somebody must gain by waiting where he stands. Otherwise he goes on.</summary>
    const float Better = .1f;

    /// <summary>
    /// Seconds for which people wait for a car that has halted in their way, and how many of them they must have made up for before they
    /// wait for one again: nobody stops half way past it.
    /// </summary>
    const float Patience = 12, Resolve = 6;

    /// <summary>Metres beside the middle of a driveway that cars need to turn.</summary>
    const float Swing = 2.4f;

    readonly Dictionary<StationId, Crowd> _crowds = [];
    readonly Forecast _next = new();
    long _frame = -1;

    /// <summary>Whether somebody may take the next step. People wait if a car would touch them on their way, unless it comes as close where they stand.</summary>
    public bool MayStep(NavAgent walker)
    {
        if (FindLot(walker.Transform.Position) is not { } site)
            return true;
        var crowd = CrowdAt(site.Plot.Business);
        if (!crowd.Looks)
            return !walker.IsWaiting;
        return !IsInWay(crowd.Moving, walker) && (walker.Lateness > (walker.IsWaiting ? Patience : Patience - Resolve) || !IsInWay(crowd.Halted, walker));
    }

    static bool IsInWay(List<Forecast> cars, NavAgent walker)
    {
        foreach (var car in cars)
            if (IsInWay(car, walker))
                return true;
        return false;
    }

    static bool IsInWay(Forecast car, NavAgent walker) =>
        car.Distance(walker, goesOn: true, Apart) is < Close and var onTheWay && car.Distance(walker, goesOn: false, Apart) > onTheWay + Better;

    /// <summary>Whether somebody is on the way across a driveway. Cars rely on people not turning back there.</summary>
    public bool IsCrossing(CharacterInfo person) => person.Walker is { } walker && walker.Transform.Position is var place && FindLot(place) is { } site
        && (Math.Abs(place.Z - site.Center.Z - site.Parking.North) < Swing || Math.Abs(place.Z - site.Center.Z - site.Parking.South) < Swing);

    /// <summary>Whether a car that stands may drive on.</summary>
    internal bool IsClear(TrafficCar car) =>
        car.IsBackOnLane || CrowdAt(car.Station!.Value).Looks && IsClear(car, car.CurrentRoad, car.CurrentTravelledRoadDistance);

    /// <summary>Whether a car that comes out of the queue may go on to its place.</summary>
    internal bool IsClear(TrafficCar car, WaystallStation place) =>
        car.LeftRoadDistance > Arriving || IsClear(car, place.ToStationPath, -car.LeftRoadDistance);

    /// <summary>Whether everybody can get out of the way of a car: by going on, or by letting it pass.</summary>
    bool IsClear(TrafficCar car, IReadOnlyList<TravelPathParameter> road, float from)
    {
        var crowd = CrowdAt(car.Station!.Value);
        _next.Look(car, road, from, stops: !car.HasServed);
        var isClear = true;
        foreach (var person in crowd.People)
            if (person.Walker is { } walker && (walker.IsWaiting || _next.Distance(walker, goesOn: true, Apart) < Apart)
                && (_next.Distance(walker, goesOn: false, Apart) < Close || crowd.Moving.Exists(other => other.Distance(walker, goesOn: false, Apart) < Close)))
            {
                isClear = false;
                // They wait for each other: the car has the right of way.
                if (walker.IsWaiting && crowd.Halted.Contains(car.Forecast) && IsInWay(car.Forecast, walker))
                    walker.StepAside(_next.Beside(walker.Transform.Position, Apart));
            }
        if (isClear)
            crowd.LookUp();
        return isClear;
    }

    /// <summary>Where somebody stands clear of the cars around a post, or in the middle between two, and of people of the story, who go straight on.</summary>
    public Vector3 FindRoom(Vector3 post, StationId business)
    {
        const int rounds = 8;
        var (place, crowd) = (post, CrowdAt(business));
        for (var round = 0; round < rounds; round++)
        {
            var push = Vector3.Zero;
            foreach (var car in crowd.Cars)
                if (car.MovableTransform is var body && Vector3.DistanceSquared(body.Position, place) < Near * Near)
                    push += (crowd.Moving.Contains(car.Forecast) ? car.Forecast.Push(place, Shoulder) : car.Kind.Push(body.Position, body.Rotation, place, Shoulder)) / 2;
            foreach (var actor in crowd.Actors)
                push += Push(actor, place);
            if (push.LengthSquared() < 1e-4f)
                break;
            place += push;
        }
        var aside = place - post;
        return post + aside * Math.Min(1, Aside / Math.Max(aside.Length(), Aside));
    }

    /// <summary>The way to the side of somebody who is walking, for whoever stands in his way.</summary>
    static Vector3 Push(CharacterInfo actor, Vector3 place)
    {
        var (ahead, side) = (actor.Transform.Forward, actor.Transform.Right);
        var (way, aside) = (Vector3.Dot(place - actor.Transform.Position, ahead), Vector3.Dot(place - actor.Transform.Position, side));
        return way is > -Behind and < Before && Math.Abs(aside) < Elbows ? side * ((aside < 0 ? -Elbows : Elbows) - aside) : default;
    }

    /// <summary>The people and cars at a business when the frame began. Sorted like this, nobody has to look at those of all other businesses.</summary>
    Crowd CrowdAt(StationId business)
    {
        if (_frame != Runtime.Current.Clock.Frame)
            Gather();
        return _crowds.TryGetValue(business, out var crowd) ? crowd : _crowds[business] = new();
    }

    void Gather()
    {
        var clock = Runtime.Current.Clock;
        _frame = clock.Frame;
        foreach (var crowd in _crowds.Values)
            crowd.Begin(clock.Delta);
        foreach (var car in infos.All<TrafficCar>())
            if (car.Station is { } business)
                CrowdAt(business).Add(car);
        // Where nobody watches, workers needn't make room for people of the story.
        var isWatched = Runtime.Current.Display.IsWatched;
        foreach (var person in infos.All<CharacterInfo>())
            if ((person.MindsTraffic || isWatched && person.State.CurrentValue == CharacterState.Walking) && FindLot(person.Transform.Position) is { } site)
                (person.MindsTraffic ? CrowdAt(site.Plot.Business).People : CrowdAt(site.Plot.Business).Actors).Add(person);
    }

    Site? FindLot(Vector3 point) => level.Level.Map.FindLot(point, around: 1);

    sealed class Crowd
    {
        /// <summary>Metres from where a car was served up to which it hasn't left yet.</summary>
        const float AtPlace = .5f;

        /// <summary>Seconds between two looks.</summary>
        const float Glance = .06f;

        float _sinceLook;

        public List<TrafficCar> Cars { get; } = [];
        public List<CharacterInfo> People { get; } = [];

        /// <summary>People of the story who are walking.</summary>
        public List<CharacterInfo> Actors { get; } = [];

        /// <summary>The forecasts of cars that are on their way over the lot, and of those that had to halt there.</summary>
        public List<Forecast> Moving { get; } = [];
        public List<Forecast> Halted { get; } = [];

        /// <summary>Whether people and cars look around in this frame. They do so a few times a second, which saves time.</summary>
        public bool Looks { get; private set; } = true;

        /// <summary>A car sets off, so everybody looks around in the next frame.</summary>
        public void LookUp() => _sinceLook = Glance;

        public void Begin(float delta)
        {
            _sinceLook += delta;
            Looks = _sinceLook > Glance;
            Cars.Clear();
            People.Clear();
            Actors.Clear();
            if (!Looks)
                return;
            _sinceLook = 0;
            Moving.Clear();
            Halted.Clear();
        }

        public void Add(TrafficCar car)
        {
            Cars.Add(car);
            if (!Looks)
                return;
            if (car.CarMotionType != CarMotionType.Moving || car.CurrentRoadType == TrafficRoadType.Queue || car.IsBackOnLane
                || car.IsStanding && car.CurrentTravelledRoadDistance < AtPlace)
                return;
            car.Forecast.Look(car, car.CurrentRoad, car.CurrentTravelledRoadDistance, stops: !car.HasServed, halts: car.IsStanding);
            (car.IsStanding ? Halted : Moving).Add(car.Forecast);
        }
    }
}
