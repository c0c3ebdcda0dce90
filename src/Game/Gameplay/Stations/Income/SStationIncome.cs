using System.Numerics;
using R3;

namespace Game;

/// <summary>Puts the money of served cars over their roofs, and into the player's hands.</summary>
public sealed class SStationIncome : BaseSystem
{
    /// <summary>Seconds that a pin is seen when nobody has to tap it.</summary>
    const float AutoCollectDelay = .6f;

    static readonly Vector3 OverRoof = new(0, 1.8f, 0);

    readonly LevelStats _stats;
    readonly QuestEvents _questEvents;
    readonly TimeScaleService _time;
    readonly WorldUIService? _worldUi;
    readonly StationSounds _sounds;
    readonly IVisitIncomeFactor[] _factors;
    readonly IAutomatisationDependentHelper? _managers;
    readonly ICurrentLevel _level;
    readonly Dictionary<WaystallStation, CarStationCollectionPin> _signs = [];
    readonly Subject<IncomePin> _collected = new(), _handCollected = new();
    bool _autoCollectionLocked, _collectionLocked;

    public SStationIncome(Infos infos, Linker lifetime, StationProcessor processor, MLevelStats levelStats, QuestEvents questEvents, TimeScaleService time,
        IEnumerable<WorldUIService> worldUi, StationSounds sounds, IEnumerable<IVisitIncomeFactor> factors,
        IEnumerable<IAutomatisationDependentHelper> managers, ICurrentLevel level) : base(infos, lifetime)
    {
        (_stats, _questEvents, _time, _worldUi, _sounds) = (levelStats.Stats, questEvents, time, worldUi.Only(), sounds);
        (_factors, _managers, _level) = ([.. factors], managers.Only(), level);
        lifetime.Own(processor.IncomeGranted.Subscribe(served => AddIncome(served.Station, served.Car)));
        Follow<WaystallBuilding>(OnInfoRegistered);
    }

    LocalMoney Money => _level.Level.Plan.Money;

    /// <summary>Income has reached the level's money.</summary>
    public Observable<IncomePin> Collected => _collected;

    /// <summary>The same, but only for income that was collected by a tap.</summary>
    public Observable<IncomePin> HandCollected => _handCollected;

    /// <summary>Whether the business collects its income without taps.</summary>
    public bool CanAutoCollect(WaystallBuilding building) =>
        building.Building.Stat.AutoCollect.Value || _managers?.IsAutomatisatedByManager(building.Station) == true;

    public WaystallBuilding? GetBuilding(StationType type) => Infos.All<WaystallBuilding>().FirstOrDefault(building => building.Station.Type == type);
    public bool CanCollectSafe(StationType type) => GetBuilding(type) is { Safe.Pins.Count: > 0 };

    /// <summary>Nothing is collected by itself until <see cref="UnlockAutoCollection"/>.</summary>
    public void LockAutoCollection() => _autoCollectionLocked = true;

    public void UnlockAutoCollection()
    {
        _autoCollectionLocked = false;
        foreach (var building in Infos.All<WaystallBuilding>())
            CollectAutomatically(building);
    }

    /// <summary>Taps collect nothing until <see cref="UnlockCollection"/>.</summary>
    public void LockCollection() => _collectionLocked = true;
    public void UnlockCollection() => _collectionLocked = false;

    /// <summary>Collects everything that waits at a business, as taps would do.</summary>
    public void ForceHandCollect(WaystallBuilding building)
    {
        foreach (var pin in building.Safe.Pins.ToArray())
            CollectByHand(pin);
    }

    /// <summary>Collects everything that waits at a business, and credits no tap to the player.</summary>
    public void CollectSafeForTutorial(WaystallBuilding building)
    {
        foreach (var pin in building.Safe.Pins.ToArray())
            Collect(pin);
    }

    /// <summary>Money that doesn't come from a car can be shown the same way.</summary>
    /// <param name="car">Who has paid it.</param>
    public void SpawnEffect(SafeDouble amount, Vector3 place, TrafficCar? car = null)
    {
        if (!Runtime.Current.Display.IsWatched || _time.LockStationUI || _worldUi is { CanShowFX: false } || Infos.All<WaystallBuilding>() is not [var any, ..])
            return;
        Fx.Play(any.Node, Fx.Fountain(Money.Coin, 7, 1.15f), place + new Vector3(0, .9f, 0));
        var badge = car is null ? "" : string.Concat(_factors.Select(factor => factor.GetBadge(car)));
        IncomeParticle.Play(any.Node, $"+{Money.Write(amount)}{badge}", place + new Vector3(0, .6f, .3f));
    }

    void OnInfoRegistered(WaystallBuilding building)
    {
        var kit = new Kit();
        foreach (var station in building.Stations)
        {
            var sign = _signs[station] = CarStationCollectionPin.Make(kit, Money.Coin);
            sign.Clicked += () =>
            {
                if (!_collectionLocked)
                    CollectByHand(building.Safe.Pins.First(pin => pin.Station == station));
            };
            building.Node.Add(sign.Node);
        }
        Observable.Merge(building.Building.Stat.AutoCollect.AsUnitObservable(), building.Building.Stat.AssignedManagers.Changes.Any,
            _managers?.Changed ?? Observable.Empty<Unit>())
            .Subscribe(_ => CollectAutomatically(building)).AddTo(building.LifetimeDisposables);
    }

    void AddIncome(WaystallStation station, TrafficCar car)
    {
        var amount = _factors.Aggregate(station.Income, (income, factor) => income * factor.GetFactor(station, car).AsSafeDouble());
        var pin = new IncomePin(station, car, amount);
        station.Building.Safe.AddPin(pin);
        _stats.UncollectedMoney += amount;
        _signs[station].Show(car.MovableTransform.Position + OverRoof);
        CollectSoon(pin).Detach();
    }

    void CollectAutomatically(WaystallBuilding building)
    {
        foreach (var pin in building.Safe.Pins)
            CollectSoon(pin).Detach();
    }

    async Task CollectSoon(IncomePin pin)
    {
        if (!CanAutoCollect(pin.Station.Building))
            return;
        await _time.ScaledDelay(AutoCollectDelay, Lifetime.Token);
        if (!_autoCollectionLocked)
            Collect(pin);
    }

    void CollectByHand(IncomePin pin)
    {
        if (!Collect(pin))
            return;
        _questEvents.OnHandCollected();
        _handCollected.OnNext(pin);
    }

    bool Collect(IncomePin pin)
    {
        if (!pin.Station.Building.Safe.Take(pin))
            return false;
        _signs[pin.Station].Hide();
        _stats.UncollectedMoney -= pin.Amount;
        _stats.AddMoney(pin.Amount);
        _sounds.Play(Effects.Coin, pin.Station.CarPoint);
        SpawnEffect(pin.Amount, pin.Car.MovableTransform.Position + OverRoof, pin.Car);
        _collected.OnNext(pin);
        pin.Car.OnIncomeCollected();
        return true;
    }
}
