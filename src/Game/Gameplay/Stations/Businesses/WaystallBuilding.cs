using System.Numerics;
using R3;

namespace Game;

/// <summary>A business on the level: its places for cars, its queue and the people who work there.</summary>
public sealed class WaystallBuilding : BaseInfo<WaystallBuilding>, ICarDestination
{
    readonly WaystallStation[] _stations;
    MIncome _income;
    int _capacity;

    public WaystallBuilding(Site site)
    {
        Site = site;
        Queue = new(site.Queue);
        Activity = StationActivity.Of(site);
        _stations = [.. site.Spots.Select((spot, index) => new WaystallStation(this, index, spot))];
    }

    public Site Site { get; }
    public StationId Station => Site.Plot.Business;
    public Building Building { get; private set; }
    public ServiceKind Service => ServiceKind.Of(Station.Type);
    public WaystallQueue Queue { get; }

    /// <summary>In the order in which they open.</summary>
    public IReadOnlyList<WaystallStation> Stations => _stations;

    /// <summary>What served cars do before they leave, if anything.</summary>
    public StationActivity? Activity { get; }

    /// <summary>Everybody who was hired for this business.</summary>
    public List<EmployeeInfo> UniqueEmployees { get; } = [];

    public bool HasWorkers => UniqueEmployees.Count > 0;

    public WaystallBuildingSafeData Safe { get; } = new();

    /// <summary>Served cars on their way off the level.</summary>
    public HashSet<TrafficCar> CarsMovingOut { get; } = [];

    public bool LeftBubble => Site.Plot.Side == RoadSide.East;

    /// <summary>Cars that are sent here and have not left their place yet.</summary>
    public int Visitors { get; internal set; }

    /// <summary>One car more than there are places can wait in the driveway without being in anybody's way.</summary>
    public bool HasRoom => Visitors < _capacity;

    /// <summary>Whether a worker is at work on any of the places.</summary>
    public bool IsServing => Array.Exists(_stations, static station => station.IsServing);

    /// <summary>Whether a waiting car should show that nobody works here.</summary>
    public bool IsEligibleForNoWorkerIcon => !UniqueEmployees.Exists(employee => employee.IsUnpacked.Value);

    /// <summary>A place that the car could drive to at once. A car that belongs to one place waits for that, unless it isn't open yet.</summary>
    public WaystallStation? FindFreeStation(TrafficCar car)
    {
        if (car.Kind.FixedPath is { Station: var index } && _stations.ElementAtOrDefault(index) is { IsUnlocked.CurrentValue: true } own)
            return own.Free ? own : null;
        return Array.Find(_stations, static station => station.Free);
    }

    /// <summary>The free worker with the shortest way to a place.</summary>
    public EmployeeInfo? FindFreeWorker(WaystallStation station) => UniqueEmployees.Where(static employee => employee.IsFree)
        .MinBy(employee => Vector3.DistanceSquared(employee.Transform.Position, station.WorkerPoint));

    /// <summary>What one service brings now.</summary>
    public SafeDouble Income => Building.CurrentIncome * _income.GetMultiplier(Station);

    public void Construct(MLevelStats levelStats, LevelBalanceService balance, IPriceValueCalculator prices, IIncomeValueCalculator incomes, MIncome income,
        IEnumerable<IBuildingGemsPriceCalculator> gems)
    {
        _income = income;
        Building = new(Station, Site.Number, levelStats, balance, prices, incomes, gems.Only());
        Lifetime.Own(Building.ReactiveCurrentLvl.Subscribe(_ =>
        {
            _capacity = Building.IsOpen ? Math.Min(Building.OpenStations, Stations.Count) + 1 : 0;
            for (var i = 0; i < Stations.Count; i++)
                Stations[i].Unlock(i < Building.OpenStations);
        }));
    }
}
