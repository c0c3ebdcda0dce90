using Engine;
using R3;

namespace Game;

/// <summary>Sends every car to a business and leads it through its visit.</summary>
public sealed class SWaystallBuilding : BaseSystem, ICarRouter
{
    readonly List<WaystallBuilding> _buildings = [];
    readonly List<TrafficCar> _unassigned = [];
    readonly Subject<TrafficCar> _stationTypeFoundFor = new();
    readonly StationProcessor _processor;
    readonly TimeScaleService _time;
    readonly QuestEvents _questEvents;

    public SWaystallBuilding(Infos infos, Linker lifetime, StationProcessor processor, TimeScaleService time, QuestEvents questEvents) : base(infos, lifetime)
    {
        (_processor, _time, _questEvents) = (processor, time, questEvents);
        Follow<TrafficCar>(_unassigned.Add, car => _unassigned.Remove(car));
        Follow<WaystallBuilding>(_buildings.Add, building => _buildings.Remove(building));
        lifetime.Own(Runtime.Current.Loop.On(Phase.Update, Assign, nameof(SWaystallBuilding)));
    }

    /// <summary>A business was chosen for a car, which is about to join its queue.</summary>
    public Observable<TrafficCar> StationTypeFoundFor => _stationTypeFoundFor;

    public StationType GetPredefinedStationType()
    {
        var open = _buildings.Where(building => building.Building.IsOpen).ToList();
        return (Least(open.Where(HasRoom)) ?? Least(open) ?? _buildings.FirstOrDefault())?.Station.Type ?? StationType.GasStation;
    }

    void Assign()
    {
        for (var i = 0; i < _unassigned.Count; i++)
        {
            var car = _unassigned[i];
            if (Choose(car) is not { } building)
                continue;
            _unassigned.RemoveAt(i--);
            Visit(car, building).Detach();
        }
    }

    WaystallBuilding? Choose(TrafficCar car) => Least(_buildings.Where(building => building.Building.IsOpen && HasRoom(building) &&
        (car.IsOrderCar ? building.Station == car.OrderStation : car.Kind.CanMoveTo(building.Station.Type))));

    /// <summary>One car more than there are places can wait in the driveway without being in anybody's way.</summary>
    static bool HasRoom(WaystallBuilding building) => building.Visitors <= building.Building.OpenStations;

    /// <summary>Any of those with the shortest queue.</summary>
    static WaystallBuilding? Least(IEnumerable<WaystallBuilding> buildings)
    {
        var shortest = buildings.GroupBy(building => building.Visitors).MinBy(group => group.Key)?.ToList();
        return shortest?[Runtime.Current.Random.Range(0, shortest.Count)];
    }

    async Task Visit(TrafficCar car, WaystallBuilding building)
    {
        car.SetStation(building);
        _stationTypeFoundFor.OnNext(car);
        var station = await Queue(car, building);

        await Drive(car, station.ToStationPath, TrafficRoadType.ToStation);
        var collected = car.CanCollectIncome.FirstAsync(Lifetime.Token);
        await _processor.Process(station, car);
        await collected;

        station.CurrentCar = null;
        await _time.ScaledDelay(car.Kind.AfterServingDelay, Lifetime.Token);
        _questEvents.VisitorServed.Execute(Unit.Default);
        car.OnLeaving();
        await Drive(car, station.FromStationPath, TrafficRoadType.FromStation);
        car.OnDone();
    }

    async Task<WaystallStation> Queue(TrafficCar car, WaystallBuilding building)
    {
        var arrived = car.RoadEnded.FirstAsync(Lifetime.Token);
        building.Queue.AddCarToQueue(car);
        await arrived;
        building.Queue.Arrive(car);

        WaystallStation? station = null;
        await Wait.Until(() => (station = building.Stations.FirstOrDefault(station => station.Free)) is not null, Lifetime.Token);
        station!.CurrentCar = car;
        building.Queue.Leave(car);
        car.SetStationIndex(station.Index);
        car.OnMovedToStation(building);
        return station;
    }

    async Task Drive(TrafficCar car, IReadOnlyList<TravelPathParameter> road, TrafficRoadType type)
    {
        var ended = car.RoadEnded.FirstAsync(Lifetime.Token);
        car.AddTravelPath(road, type);
        await ended;
    }
}
