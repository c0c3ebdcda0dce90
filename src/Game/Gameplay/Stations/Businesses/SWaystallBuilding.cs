using R3;

namespace Game;

/// <summary>Sends every car to a business and leads it through its visit.</summary>
public sealed class SWaystallBuilding : BaseSystem, ICarRouter
{
    readonly List<WaystallBuilding> _buildings = [];
    readonly List<TrafficCar> _unassigned = [];
    readonly Holds<StationType> _lockedForCars = new(), _lockedQueues = new();
    readonly Subject<TrafficCar> _stationTypeFoundFor = new();
    readonly StationProcessor _processor;
    readonly TimeScaleService _time;
    readonly QuestEvents _questEvents;
    readonly Lookout _people;
    readonly ICarVisits[] _visits;
    readonly Predicate<WaystallBuilding> _canTakeCars;

    public SWaystallBuilding(Infos infos, Linker lifetime, StationProcessor processor, TimeScaleService time,
        QuestEvents questEvents, Lookout people, IEnumerable<ICarVisits> visits)
        : base(infos, lifetime)
    {
        (_processor, _time, _questEvents, _people, _visits) = (processor, time, questEvents, people, [.. visits]);
        _canTakeCars = CanTakeCars;
        Follow<TrafficCar>(_unassigned.Add, car => _unassigned.Remove(car));
        Follow<WaystallBuilding>(_buildings.Add, building => _buildings.Remove(building));
        lifetime.Own(Runtime.Current.Loop.On(Phase.Update, Assign, nameof(SWaystallBuilding)));
    }

    /// <summary>A business was chosen for a car, which is about to join its queue.</summary>
    public Observable<TrafficCar> StationTypeFoundFor => _stationTypeFoundFor;

    public StationType GetPredefinedStationType()
    {
        var open = _buildings.Where(building => building.Building.IsOpen).ToList();
        return (Least(open.Where(CanTakeCars)) ?? Least(open) ?? _buildings.FirstOrDefault())?.Station.Type ?? StationType.GasStation;
    }

    /// <summary>Whether a business of another kind takes cars. Then no car is lost while this one takes none.</summary>
    public bool HasOtherAvailableStation(StationType type) =>
        _buildings.Exists(building => building.Station.Type != type && building.Building.IsOpen && building.HasWorkers && !_lockedForCars.Contains(building.Station.Type));

    /// <summary>No new car is sent to the business, except for orders, until everybody who called this has called <see cref="ResumeSpawnToStation"/>.</summary>
    public void StopSpawnToStation(StationType type) => _lockedForCars.Add(type);
    public void ResumeSpawnToStation(StationType type) => _lockedForCars.Remove(type);

    /// <summary>Cars wait in the queue of the business until everybody who called this has called <see cref="LaunchQueue"/>.</summary>
    public void StopQueue(StationType type) => _lockedQueues.Add(type);
    public void LaunchQueue(StationType type) => _lockedQueues.Remove(type);

    void Assign()
    {
        // Most of the time all businesses are full. Then the cars that wait out of sight aren't looked at.
        var hasRoom = _unassigned.Count > 0 && _buildings.Exists(_canTakeCars);
        for (var i = 0; i < _unassigned.Count; i++)
        {
            var car = _unassigned[i];
            if (!hasRoom && !car.IsOrderCar || Choose(car) is not { } building)
                continue;
            _unassigned.RemoveAt(i--);
            Visit(car, building).Detach();
        }
    }

    WaystallBuilding? Choose(TrafficCar car) => Least(car.IsOrderCar
        ? _buildings.Where(building => building.Station == car.OrderStation && building.HasRoom)
        : _buildings.Where(building => CanTakeCars(building) && car.Kind.CanMoveTo(building.Station.Type)
            && (car.Kind.FixedPath is not { } path || path.Building == building.Site.Number)
            && Array.TrueForAll(_visits, visits => visits.CanVisit(car, building.Station.Type))));

    bool CanTakeCars(WaystallBuilding building) =>
        building.HasRoom && !_lockedForCars.Contains(building.Station.Type) && (building.HasWorkers || CanSpareCar(building));

    /// <summary>
    /// Whether a business without workers may get a car, which then waits until somebody is hired. First, each business with workers needs a
    /// car, or nothing would earn the money for the new worker. With no workers at all, only the first business can afford one.
    /// </summary>
    bool CanSpareCar(WaystallBuilding unstaffed) => _buildings.Exists(static building => building.HasWorkers)
        ? !_buildings.Exists(static building => building is { HasWorkers: true, Visitors: 0 })
        : unstaffed.Site.Number == 0;

    /// <summary>Any of those with the fewest visitors.</summary>
    static WaystallBuilding? Least(IEnumerable<WaystallBuilding> buildings)
    {
        var quietest = buildings.GroupBy(building => building.Visitors).MinBy(group => group.Key)?.ToList();
        return quietest?[Runtime.Current.Random.Range(0, quietest.Count)];
    }

    async Task Visit(TrafficCar car, WaystallBuilding building)
    {
        building.Visitors++;
        car.SetStation(building);
        _stationTypeFoundFor.OnNext(car);
        var station = await Queue(car, building);

        var paid = car.CanCollectIncome.FirstAsync(Lifetime.Token);
        await _processor.Process(station, car, arrival: Approach(car, station));
        await paid;
        building.Activity?.LineUp(car);
        if (!MayLeave(car, building))
            await Wait.Until(() => MayLeave(car, building), Lifetime.Token);
        building.Activity?.Take(car);
        building.Visitors--;

        station.CurrentCar = null;
        building.CarsMovingOut.Add(car);
        await _time.ScaledDelay(car.Kind.AfterServingDelay, Lifetime.Token);
        _questEvents.OnVisitorServed();
        car.OnLeaving();
        if (building.Activity is { } activity)
            await Perform(activity, car, station);
        if (car.Kind.Warps)
            await car.Stunts.WarpOutCar(Lifetime.Token);
        else
            await Drive(car, station.FromStationPath, TrafficRoadType.FromStation);
        building.CarsMovingOut.Remove(car);
        car.OnDone();
    }

    async Task<WaystallStation> Queue(TrafficCar car, WaystallBuilding building)
    {
        var arrived = car.RoadEnded.FirstAsync(Lifetime.Token);
        building.Queue.AddCarToQueue(car);
        var wayOn = car.WayOn = () => building.FindFreeStation(car) is { } free && !_lockedQueues.Contains(building.Station.Type) && _people.IsClear(car, free)
            ? FirstWay(free)[0] : null;
        await arrived;
        building.Queue.Arrive(car);

        if (wayOn() is null)
            await Wait.Until(() => wayOn() is not null, Lifetime.Token);
        var station = building.FindFreeStation(car)!;
        station.CurrentCar = car;
        building.Queue.Leave(car);
        car.SetStationIndex(station.Index);
        car.OnMovedToStation(building);
        return station;
    }

    bool MayLeave(TrafficCar car, WaystallBuilding building) => car.CanMoveFromStation && building.Activity?.IsFreeFor(car) != false;

    static IReadOnlyList<TravelPathParameter> FirstWay(WaystallStation station) =>
        station.Building.Site.Plot.Activity == ActivityKind.Jump ? station.ToActivityPath : station.ToStationPath;

    async Task Approach(TrafficCar car, WaystallStation station)
    {
        if (station.Building.Site.Plot.Activity == ActivityKind.Jump)
        {
            await Drive(car, station.ToActivityPath, TrafficRoadType.ToActivity);
            await car.Stunts.JumpCar(Lifetime.Token);
        }
        await Drive(car, station.ToStationPath, TrafficRoadType.ToStation);
    }

    async Task Perform(StationActivity activity, TrafficCar car, WaystallStation station)
    {
        car.LocalMaxSpeedCoefficient = StationActivity.Pace;
        await activity.Perform(car, Drive(car, station.ToActivityPath, TrafficRoadType.ToActivity), Lifetime.Token);
        car.LocalMaxSpeedCoefficient = 1;
    }

    async Task Drive(TrafficCar car, IReadOnlyList<TravelPathParameter> road, TrafficRoadType type)
    {
        var ended = car.RoadEnded.FirstAsync(Lifetime.Token);
        car.AddTravelPath(road, type);
        car.MaySetOff = () => _people.IsClear(car);
        await ended;
    }
}
