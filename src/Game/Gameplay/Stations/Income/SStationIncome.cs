using System.Numerics;
using Engine;
using R3;

namespace Game;

/// <summary>Puts the money of served cars over their roofs, and into the player's hands.</summary>
public sealed class SStationIncome : BaseSystem
{
    /// <summary>Seconds that a pin is seen when nobody has to tap it.</summary>
    const float AutoCollectDelay = .6f;

    static readonly Vector3 OverRoof = new(0, 1.8f, 0);

    readonly MLevelStats _levelStats;
    readonly QuestEvents _questEvents;
    readonly TimeScaleService _time;
    readonly Dictionary<WaystallStation, CarStationCollectionPin> _signs = [];
    readonly Subject<IncomePin> _collected = new();

    public SStationIncome(Infos infos, Linker lifetime, StationProcessor processor, MLevelStats levelStats, QuestEvents questEvents, TimeScaleService time) : base(infos, lifetime)
    {
        (_levelStats, _questEvents, _time) = (levelStats, questEvents, time);
        lifetime.Own(processor.IncomeGranted.Subscribe(served => AddIncome(served.Station, served.Car)));
        Follow<WaystallBuilding>(OnInfoRegistered);
    }

    /// <summary>Income has reached the level's money. Coins can fly from the car to wherever the money is counted.</summary>
    public Observable<IncomePin> Collected => _collected;

    /// <summary>Whether the business needs no tap.</summary>
    public bool CanAutoCollect(WaystallBuilding building) => building.Building.Stat.AutoCollect.Value;

    /// <summary>Collects everything that waits at a business, as taps would do.</summary>
    public void ForceHandCollect(WaystallBuilding building)
    {
        foreach (var pin in building.Safe.Pins.ToArray())
            CollectByHand(pin);
    }

    void OnInfoRegistered(WaystallBuilding building)
    {
        var kit = new Kit();
        foreach (var station in building.Stations)
        {
            var sign = _signs[station] = CarStationCollectionPin.Make(kit);
            sign.Clicked += () => CollectByHand(building.Safe.Pins.First(pin => pin.Station == station));
            building.Node.Add(sign.Node);
        }
    }

    void AddIncome(WaystallStation station, TrafficCar car)
    {
        var pin = new IncomePin(station, car, station.Income);
        station.Building.Safe.AddPin(pin);
        _signs[station].Show(car.MovableTransform.Position + OverRoof);
        if (CanAutoCollect(station.Building))
            CollectSoon(pin).Detach();
    }

    async Task CollectSoon(IncomePin pin)
    {
        await _time.ScaledDelay(AutoCollectDelay, Lifetime.Token);
        Collect(pin);
    }

    void CollectByHand(IncomePin pin)
    {
        if (Collect(pin))
            _questEvents.OnHandCollected();
    }

    bool Collect(IncomePin pin)
    {
        if (!pin.Station.Building.Safe.Take(pin))
            return false;
        _signs[pin.Station].Hide();
        _levelStats.Stats.AddMoney(pin.Amount);
        _collected.OnNext(pin);
        pin.Car.OnIncomeCollected();
        if (!_time.LockStationUI)
            ShowEffect(pin.Station.Building.Node, pin.Amount, pin.Car.MovableTransform.Position + OverRoof);
        return true;
    }

    static void ShowEffect(Node parent, SafeDouble amount, Vector3 place)
    {
        Fx.Play(parent, Fx.Fountain(Icon.Coin, 7), place + new Vector3(0, .9f, 0));
        IncomeParticle.Play(parent, amount, place + new Vector3(0, .6f, .3f));
    }
}
