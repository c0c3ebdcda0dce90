using System.Numerics;
using Engine;
using R3;

namespace Game;

/// <summary>Puts the money of served cars over their roofs, and into the player's hands.</summary>
public sealed class SStationIncome : BaseSystem
{
    static readonly Vector3 OverRoof = new(0, 1.7f, 0);

    readonly MLevelStats _levelStats;
    readonly QuestEvents _questEvents;
    readonly Dictionary<WaystallStation, CarStationCollectionPin> _signs = [];
    readonly Subject<IncomePin> _collected = new();

    public SStationIncome(Infos infos, Linker lifetime, StationProcessor processor, MLevelStats levelStats, QuestEvents questEvents) : base(infos, lifetime)
    {
        (_levelStats, _questEvents) = (levelStats, questEvents);
        lifetime.Own(processor.IncomeGranted.Subscribe(served => AddIncome(served.Station, served.Car)));
        Follow<WaystallBuilding>(OnInfoRegistered);
    }

    /// <summary>Income has reached the level's money.</summary>
    public Observable<IncomePin> Collected => _collected;

    void OnInfoRegistered(WaystallBuilding building)
    {
        var kit = new Kit();
        foreach (var station in building.Stations)
        {
            var sign = _signs[station] = CarStationCollectionPin.Make(kit);
            sign.Clicked += () => CollectByHand(station);
            building.Node.Add(sign.Node);
        }
    }

    void AddIncome(WaystallStation station, TrafficCar car)
    {
        station.Building.Safe.AddPin(new(station, car, station.Income));
        _signs[station].Show(car.MovableTransform.Position + OverRoof);
    }

    void CollectByHand(WaystallStation station)
    {
        if (station.Building.Safe.Pins.FirstOrDefault(pin => pin.Station == station) is not { } pin)
            return;
        _questEvents.OnHandCollected();
        Collect(pin);
    }

    void Collect(IncomePin pin)
    {
        if (!pin.Station.Building.Safe.Take(pin))
            return;
        _signs[pin.Station].Hide();
        _levelStats.Stats.AddMoney(pin.Amount);
        _collected.OnNext(pin);
        pin.Car.OnIncomeCollected();
    }
}
