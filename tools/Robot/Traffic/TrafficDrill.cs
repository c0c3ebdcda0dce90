using System.Numerics;
using Engine;
using Game;
using R3;

namespace Robot;

/// <summary>Plays the traffic of a level and watches that no car drives into another and none gets stuck.</summary>
public sealed class TrafficDrill : BusinessDrill
{
    /// <summary>Metres by which cars may touch at their corners, as bumpers are round.</summary>
    const float Round = .2f;

    readonly Dictionary<TrafficCar, (Vector3 Place, double Since)> _still = [];
    readonly HashSet<StationType> _closed = [];

    /// <summary>All businesses stand at their highest level and collect by themselves.</summary>
    /// <param name="dressed">Whether everything is drawn, for people who watch.</param>
    public TrafficDrill(LevelPlan plan, int visitors, Runtime? game = null, bool dressed = false, int workers = 4) : base(plan, game, dressed)
    {
        OpenAll(level: 100, workers, visitors);
        foreach (var business in Businesses)
            business.Building.Stat.AutoCollect.Value = true;
        Services.Get<QuestEvents>().VisitorServed.Subscribe(_ => Served++);
    }

    /// <summary>Frames per second while the traffic is watched; a multiple of ten.</summary>
    public int FramesPerSecond { get; init; } = 60;

    public int Served { get; private set; }
    public IReadOnlyList<TrafficCar> Cars => Services.Get<Infos>().All<TrafficCar>();

    /// <summary>All cars on the road, including those that only drive past.</summary>
    IEnumerable<TrafficCar> OnTheRoad => Services.Get<TrafficService>().Paths.Order.SelectMany(node => node.Cars);

    /// <summary>Plays on and tells what went wrong.</summary>
    /// <param name="patience">Seconds that a car may stand on the road.</param>
    public IEnumerable<string> Watch(double seconds, double patience = 60)
    {
        for (var played = 0d; played < seconds; played += .1)
        {
            for (var frame = 0; frame < FramesPerSecond / 10; frame++)
                Game.Step(1d / FramesPerSecond);
            // Below the ground cars are out of sight and may be anywhere.
            var cars = OnTheRoad.Where(car => car.MovableTransform.Position.Y > -1).ToArray();
            for (var i = 0; i < cars.Length; i++)
                for (var j = i + 1; j < cars.Length; j++)
                    if (Touch(cars[i], cars[j]))
                        yield return $"{Game.Clock.Time:0.0}: {Describe(cars[i])} drives into {Describe(cars[j])}";
            foreach (var accident in WatchPeople(cars))
                yield return accident;
            foreach (var car in cars)
            {
                var place = car.MovableTransform.Position;
                if (!_still.TryGetValue(car, out var still) || still.Place != place || car.CarMotionType != CarMotionType.Moving)
                    _still[car] = (place, Game.Clock.Time);
                else if (Game.Clock.Time - still.Since > patience)
                {
                    _still[car] = (place, Game.Clock.Time);
                    yield return $"{Game.Clock.Time:0.0}: {Describe(car)} is stuck";
                }
            }
        }
    }

    /// <summary>How deep workers, and people who came by car, got into cars.</summary>
    public Bruises Workers { get; } = new();
    public Bruises Drivers { get; } = new();

    IEnumerable<string> WatchPeople(TrafficCar[] cars)
    {
        var workers = Services.Get<Infos>().All<EmployeeInfo>().Select(employee => employee.CharacterInfo).ToHashSet();
        foreach (var person in Services.Get<Infos>().All<CharacterInfo>())
        {
            // People who get into a car or out of it are small meanwhile, and don't count.
            if (person.Transform.LocalScale.X < 1.2f)
                continue;
            var site = Level.Map.Sites.MinBy(site => Vector3.Distance(site.Center, person.Transform.Position))!;
            foreach (var car in cars)
            {
                if (Vector3.Distance(car.MovableTransform.Position, person.Transform.Position) > 5)
                    continue;
                if ((workers.Contains(person) ? Workers : Drivers).Look(person, car, site, .1))
                    yield return $"{Game.Clock.Time:0.0}: {Describe(car)} runs somebody over";
            }
        }
    }

    /// <summary>
    /// Closes and opens businesses every minute, now and then allows one more visitor, and checks each time that the level
    /// is full. In the end everybody who is there has to get served and away.
    /// </summary>
    public List<string> PlayAtRandom(int minutes, int seed)
    {
        var random = new Random(seed);
        var problems = new List<string>();
        for (var minute = 0; minute < minutes; minute++)
        {
            // In the first third, all businesses are open.
            Open(() => minute < minutes / 3 || random.Next(4) > 0);
            if (minute % 20 == 10)
                Stats.AddVisitors(1);
            problems.AddRange(Watch(60, patience: 180));
            // Whoever vanishes at his place has let the next one come before.
            if (Cars.Count(car => !car.HasServed || car.CurrentRoadType == TrafficRoadType.ToStation && car.Stunts.Transform.LocalPosition.Z == 0) is var present
                && present != Stats.VisitorAmount.CurrentValue)
                problems.Add($"{Game.Clock.Time:0.0}: {present} visitors instead of {Stats.VisitorAmount}");
        }
        Open(() => true);
        var last = Cars.Select(car => car.Node.Name).ToHashSet();
        for (var minute = 0; minute < 10 && Cars.Any(car => last.Contains(car.Node.Name)); minute++)
            problems.AddRange(Watch(60, patience: 180));
        return [.. problems, .. Cars.Where(car => last.Contains(car.Node.Name)).Select(car => $"{Describe(car)} never leaves")];
    }

    /// <summary>Opens or closes each business. A closed one gets no cars, and those that are there aren't served.</summary>
    void Open(Func<bool> isOpen)
    {
        var (router, service) = (Services.Get<SWaystallBuilding>(), Services.Get<StationProcessor>());
        foreach (var type in Businesses.Select(business => business.Station.Type))
            if (isOpen())
            {
                if (!_closed.Remove(type))
                    continue;
                router.ResumeSpawnToStation(type);
                service.ResumeCurrentProcessing(type);
            }
            else if (_closed.Add(type))
            {
                router.StopSpawnToStation(type);
                service.BreakCurrentProcessing(type);
            }
    }

    static string Describe(TrafficCar car)
    {
        var place = car.MovableTransform.Position;
        return $"{car.Node.Name} ({car.Kind.Model.Name}, {car.CurrentRoadType} {car.Station}, "
            + FormattableString.Invariant($"leg {car.ParameterIndex} at {car.CurrentTravelledPathDistance:0.0}, {place.X:0.0} {place.Z:0.0})");
    }

    static bool Touch(TrafficCar a, TrafficCar b)
    {
        var apart = b.MovableTransform.Position - a.MovableTransform.Position;
        if (apart.Length() > Math.Max(a.Kind.Back, a.Kind.Front) + Math.Max(b.Kind.Back, b.Kind.Front) + 1)
            return false;
        return Bodies(a).Any(one => Bodies(b).Any(other => !IsBetween(one, other) && !IsBetween(other, one)));
    }

    /// <summary>What a car or its trailer covers of the ground, measured from its own origin.</summary>
    record Body(Transform At, float Front, float Back, float Side);

    static Body[] Bodies(TrafficCar car)
    {
        var own = new Body(car.MovableTransform, car.Kind.Front - Round, car.Kind.Coupling - Round, car.Kind.Width / 2 - Round);
        return car.Trailer is { } trailer ? [own, own with { At = trailer.Transform, Front = 0, Back = car.Kind.Back - car.Kind.Coupling - Round }] : [own];
    }

    /// <summary>Whether a side of the first body has the second one wholly on its other side.</summary>
    static bool IsBetween(Body a, Body b)
    {
        var (nose, tail, right) = (b.At.Position + b.At.Forward * b.Front, b.At.Position - b.At.Forward * b.Back, b.At.Right * b.Side);
        var (min, max) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
        foreach (var corner in (Span<Vector3>)[nose + right, nose - right, tail + right, tail - right])
        {
            var seen = new Vector2(Vector3.Dot(corner - a.At.Position, a.At.Right), Vector3.Dot(corner - a.At.Position, a.At.Forward));
            (min, max) = (Vector2.Min(min, seen), Vector2.Max(max, seen));
        }
        return min.Y > a.Front || max.Y < -a.Back || min.X > a.Side || max.X < -a.Side;
    }
}
