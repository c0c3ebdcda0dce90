using System.Numerics;
using Engine;
using Game;

namespace Robot;

/// <summary>Plays the traffic of a level and watches that no car drives into another and none gets stuck.</summary>
public sealed class TrafficDrill : IDisposable
{
    /// <summary>Bumpers are round: that much of a touch at the corners is none.</summary>
    const float Round = .2f;

    readonly Scope _scope;
    readonly Dictionary<TrafficCar, (Vector3 Place, double Since)> _still = [];

    /// <param name="dressed">For watching with one's own eyes.</param>
    public TrafficDrill(LevelPlan plan, int visitors, Runtime? game = null, bool dressed = false)
    {
        Game = game ?? new(seed: 1);
        Level = LevelBuilder.Build(plan, dressed);
        _scope = Scope.Create(new Linker(), services =>
        {
            new TrafficModule().Gameplay(services);
            services.Instance<ILevelFacts>(new Place(Level)).Instance(LevelKeys.Core).Single<MLevelStats>()
                .Single<SimpleBusinesses>(typeof(ICarRouter), typeof(BaseSystem)).AddVisitors();
        });
        Game.Scenes.Active.Injector = _scope;
        Game.Scenes.Active.Add(Level);
        Stats.Stats.AddVisitors(visitors - 1);
        WakeOrder.Run<GameplayStep>(_scope, default).Detach();
        foreach (var segment in Level.RoadSegments)
            segment.Open(withEffect: false);
    }

    public Runtime Game { get; }
    public Level Level { get; }
    public SimpleBusinesses Businesses => _scope.Get<SimpleBusinesses>();
    public SCarsSpawner Spawner => _scope.Get<SCarsSpawner>();
    public MLevelStats Stats => _scope.Get<MLevelStats>();
    public IReadOnlyList<TrafficCar> Cars => _scope.Get<Infos>().All<TrafficCar>();

    /// <summary>Those who only drive by, too.</summary>
    IEnumerable<TrafficCar> OnTheRoad => _scope.Get<TrafficService>().Paths.Order.SelectMany(node => node.Cars);

    /// <summary>Plays on and tells what went wrong.</summary>
    /// <param name="patience">Seconds that a car may stand on the road.</param>
    public IEnumerable<string> Watch(double seconds, double patience = 60)
    {
        for (var played = 0d; played < seconds; played += .1)
        {
            for (var frame = 0; frame < 6; frame++)
                Game.Step();
            // Below the ground cars are out of sight and may be anywhere.
            var cars = OnTheRoad.Where(car => car.MovableTransform.Position.Y > -1).ToArray();
            for (var i = 0; i < cars.Length; i++)
                for (var j = i + 1; j < cars.Length; j++)
                    if (Touch(cars[i], cars[j]))
                        yield return $"{Game.Clock.Time:0.0}: {Describe(cars[i])} drives into {Describe(cars[j])}";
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

    /// <summary>Closes and opens businesses every minute, and in the end checks that the level fills up again.</summary>
    public List<string> PlayAtRandom(int minutes, int seed)
    {
        var random = new Random(seed);
        var problems = new List<string>();
        for (var minute = 0; minute < minutes; minute++)
        {
            foreach (var business in Businesses.All)
                business.IsOpen = random.Next(4) > 0;
            problems.AddRange(Watch(60, patience: 180));
        }
        Stats.Stats.AddVisitors(2);
        foreach (var business in Businesses.All)
            business.IsOpen = true;
        problems.AddRange(Watch(60, patience: 180));
        if (Businesses.Present != Stats.Stats.VisitorAmount.CurrentValue)
            problems.Add($"{Businesses.Present} visitors instead of {Stats.Stats.VisitorAmount}");
        return problems;
    }

    public void Dispose()
    {
        _scope.Dispose();
        Game.Dispose();
    }

    static string Describe(TrafficCar car)
    {
        var place = car.MovableTransform.Position;
        return FormattableString.Invariant($"{car.Node.Name} ({car.Kind.Model.Name}, {car.CurrentRoadType} {car.Station}, leg {car.ParameterIndex} at {car.CurrentTravelledPathDistance:0.0}, {place.X:0.0} {place.Z:0.0})");
    }

    static bool Touch(TrafficCar a, TrafficCar b)
    {
        var apart = b.MovableTransform.Position - a.MovableTransform.Position;
        if (apart.LengthSquared() > 64)
            return false;
        return !IsBetween(a, b) && !IsBetween(b, a);
    }

    /// <summary>Whether a side of the first car has the second one wholly on its other side.</summary>
    static bool IsBetween(TrafficCar a, TrafficCar b)
    {
        var corners = Corners(b);
        var (forward, right) = (a.MovableTransform.Forward, a.MovableTransform.Right);
        var (ahead, aside) = (corners.Select(corner => Vector3.Dot(corner - a.MovableTransform.Position, forward)), corners.Select(corner => Vector3.Dot(corner - a.MovableTransform.Position, right)));
        return ahead.Min() > a.Kind.Front - Round || ahead.Max() < Round - a.Kind.Back
            || aside.Min() > a.Kind.Width / 2 - Round || aside.Max() < Round - a.Kind.Width / 2;
    }

    static Vector3[] Corners(TrafficCar car)
    {
        var (middle, forward, right) = (car.MovableTransform.Position, car.MovableTransform.Forward, car.MovableTransform.Right * (car.Kind.Width / 2 - Round));
        var (nose, tail) = (middle + forward * (car.Kind.Front - Round), middle - forward * (car.Kind.Back - Round));
        return [nose + right, nose - right, tail + right, tail - right];
    }

    /// <summary>A level without an economy.</summary>
    sealed record Place(Level Level) : ILevelFacts
    {
        public string UniqueID => Level.Plan.Id;
        public IReadOnlyList<StationId> Stations => [.. Level.Sites.Select(site => site.Plot.Business)];
        public SafeDouble StartMoney => SafeDouble.Zero;
        public int MaxBuildingsLevel => 100;
        public SafeDouble LeastInvestment => SafeDouble.Zero;
        public IReadOnlyList<LevelUpgradeInfo> Upgrades => [];
    }
}
