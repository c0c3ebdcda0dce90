using System.Numerics;
using R3;

namespace Game;

/// <summary>Keeps the level full of visitors: one car for each that the level allows, and a new one for each that leaves.</summary>
public sealed class SCarsSpawner : BaseSystem
{
    static readonly Logger Log = Logger.For<SCarsSpawner>();

    readonly ICurrentLevel _level;
    readonly MLevelStats _stats;
    readonly ICarRouter _router;
    readonly ICarCollection? _collection;
    readonly VisitorLimitCalculator _limit;
    readonly MCarsPool _pool = new();
    int _present, _visitorAmount, _owed, _number, _stops;

    public SCarsSpawner(Infos infos, Linker lifetime, ICurrentLevel level, MLevelStats stats,
        ICarRouter router, IEnumerable<ICarCollection> collections) : base(infos, lifetime)
    {
        (_level, _stats, _router, _collection) = (level, stats, router, collections.Only());
        _limit = new(stats);
        Follow<TrafficCar>(OnInfoRegistered, car => _collection?.OnCarLeft(car));
    }

    /// <summary>Follows the visitor amount of the level from the next frame on. A lower amount sends nobody away.</summary>
    public async Task StartCarSpawn()
    {
        await Wait.NextFrame(Lifetime.Token);
        _level.Level.Node.Add(new Node("cars") { _pool });
        Lifetime.Own(_stats.Stats.VisitorAmount.Subscribe(amount =>
        {
            var more = amount - _visitorAmount;
            _visitorAmount = amount;
            for (; more > 0; more--)
                SpawnCar();
        }));
    }

    /// <summary>
    /// No new visitors until everybody who called this has called <see cref="ResumeSpawn"/>; those who would have come are counted.
    /// </summary>
    public void StopSpawn() => _stops++;

    public void ResumeSpawn()
    {
        _stops--;
        for (; _stops == 0 && _owed > 0; _owed--)
            SpawnCar();
    }

    public void SpawnCar()
    {
        if (_stops > 0)
        {
            _owed++;
            return;
        }
        var station = _router.GetPredefinedStationType();
        if (_collection?.TryPickCar(station) is { } collected)
            _collection.OnCarSpawned(SpawnCar(collected));
        else if (RandomCar(station) is { } kind)
            SpawnCar(kind);
    }

    public TrafficCar SpawnCar(CarKind kind) => Place(_pool.GetPooledCar(kind));

    /// <summary>A car that comes for an order, in addition to the usual visitors.</summary>
    public TrafficCar? SpawnOrderCar(CarKind? kind, StationType station, VisitorKind? driver = null)
    {
        if ((kind ?? RandomCar(station)) is not { } ordered)
            return null;
        var car = _pool.GetPooledCar(ordered);
        car.MarkAsOrderCar(station);
        car.Driver = driver ?? car.Driver;
        _limit.AddOrderCar();
        // Counted before the car is known to anybody, so that the limit is right when others ask for it, and no longer counted if the car never gets its turn.
        var counted = Disposable.Create(_limit.RemoveOrderCar);
        car.CanSpawnNewCar.Take(1).Subscribe(_ => counted.Dispose()).AddTo(car.LifetimeDisposables);
        counted.AddTo(car.LifetimeDisposables);
        return Place(car);
    }

    void OnInfoRegistered(TrafficCar car)
    {
        _present++;
        car.CanSpawnNewCar.Take(1).Subscribe(_ =>
        {
            _present--;
            if (_present < _limit.GetLimit())
                SpawnCar();
        }).AddTo(car.LifetimeDisposables);
        car.Done.Subscribe(_ => _pool.ReturnCar(car)).AddTo(car.LifetimeDisposables);
    }

    TrafficCar Place(TrafficCar car)
    {
        car.Node.Name = $"traffic car {_number++}";
        car.Node.SetParent(_level.Level.Node, Keep.Local);
        (car.Transform.LocalPosition, car.Transform.LocalRotation) = (_level.Level.SpawnPoint, Quaternion.Identity);
        car.Node.ActiveSelf = true;
        return car;
    }

    /// <summary>Any of the cars that may visit the business, the frequent ones more often.</summary>
    CarKind? RandomCar(StationType station)
    {
        var kind = _level.Level.Plan.Visitors.GetCar(_stats.Stats, kind => kind.CanMoveTo(station));
        if (kind is null)
            Log.Error($"No car fits {station}");
        return kind;
    }
}
