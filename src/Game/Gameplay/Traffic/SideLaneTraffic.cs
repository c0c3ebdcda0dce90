using R3;

namespace Game;

/// <summary>
/// Those who only drive by: trucks, boats in tow, families on their way to somewhere else. They keep the road alive while a level
/// has few visitors, and stay away when it is full.
/// </summary>
public sealed class SideLaneTraffic : Component
{
    /// <summary>Cars on a lane from which on no car that only drives by joins it.</summary>
    const int Busy = 7;

    static readonly Logger Log = Logger.For<SideLaneTraffic>();
    static readonly (float Shortest, float Longest) SpawnDelay = (2.5f, 7);

    readonly MCarsPool _pool = new();
    readonly List<TrafficCar> _cars = [];
    TimeScaleService _time;
    MLevelStats _stats;
    Linker _lifetime;
    CarKind? _adTruck;
    Action<TrafficCar>? _onAdTruck;

    /// <summary>While false, nobody new comes; those on the road drive on.</summary>
    public bool CanSpawn { get; set; } = true;
    public IReadOnlyList<TrafficCar> Cars => _cars;

    public void Construct(TimeScaleService time, MLevelStats stats, Linker lifetime) => (_time, _stats, _lifetime) = (time, stats, lifetime);

    /// <summary>Sends a car of this kind next, and hands it over when it comes.</summary>
    public void RequestAdTruck(CarKind kind, Action<TrafficCar> onSpawned) => (_adTruck, _onAdTruck) = (kind, onSpawned);
    public void CancelAdTruck() => (_adTruck, _onAdTruck) = (null, null);

    protected override void OnStart()
    {
        Node.Add(new Node("passing cars") { _pool });
        foreach (var lane in Node.Require<Level>().Lanes)
            Run(lane).Detach();
    }

    async Task Run(IReadOnlyList<TravelPathParameter> lane)
    {
        while (true)
        {
            await _time.ScaledDelay(Runtime.Current.Random.Range(SpawnDelay.Shortest, SpawnDelay.Longest), _lifetime.Token);
            if (CanSpawn && lane.Sum(leg => leg.Node?.Cars.Count ?? 0) < Busy)
                Spawn(lane);
        }
    }

    void Spawn(IReadOnlyList<TravelPathParameter> lane)
    {
        if ((_adTruck ?? Node.Require<Level>().Plan.Passing.GetCar(_stats.Stats, IsAway)) is not { } kind)
        {
            Log.Error("No passing car fits the level");
            return;
        }
        var car = _pool.GetPooledCar(kind, isPassing: true);
        car.Transform.LocalPosition = Node.Require<Level>().SpawnPoint;
        car.Node.ActiveSelf = true;
        _cars.Add(car);
        _onAdTruck?.Invoke(car);
        CancelAdTruck();
        car.RoadEnded.Take(1).Subscribe(_ =>
        {
            _cars.Remove(car);
            _pool.ReturnCar(car);
        });
        car.AddTravelPath(lane, TrafficRoadType.FromStation);
    }

    bool IsAway(CarKind kind) => !kind.IsOnlyOne || !_cars.Exists(car => car.Kind == kind);
}
