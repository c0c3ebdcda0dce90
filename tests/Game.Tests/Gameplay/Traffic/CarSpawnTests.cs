using R3;
using Robot;
using static Game.StationType;

namespace Game.Tests;

public sealed class CarSpawnTests
{
    static readonly LevelPlan Two = new("two", Land.Nevada, [new(Toilet, RoadSide.West, 0), new(GasStation, RoadSide.East, 0)]);
    static readonly LevelPlan One = Two with { Plots = [Two.Plots[0]] };

    [Theory]
    [InlineData("avoids it", "No car fits Toilet", false), InlineData("belongs elsewhere", "No car fits Toilet", false)]
    [InlineData("passes elsewhere", "No passing car fits the level", true), InlineData("driver avoids it", "No driver goes to Toilet", true)]
    public void When_nobody_fits_that_is_reported_and_the_level_goes_on(string who, string error, bool isServed)
    {
        var elsewhere = CarsConfig.Only(new(Cars.Sedan) { StationTypesRequired = new HashSet<StationType> { Casino } });
        var plan = who switch
        {
            "avoids it" => One with { Visitors = CarsConfig.Only(new(Cars.Sedan) { StationTypesBlackList = [Toilet] }) },
            "belongs elsewhere" => One with { Visitors = elsewhere },
            "passes elsewhere" => One with { Passing = elsewhere },
            _ => One with { Drivers = [new(Crowd.Drivers[0]) { StationTypesBlackList = [Toilet] }] },
        };
        using var drill = new TrafficDrill(plan, visitors: 2);
        using var log = new ErrorLog();

        drill.Game.Play(60);

        Assert.Equal((true, isServed), (log.Errors.Contains(error), drill.Served > 0));
    }

    [Theory]
    [InlineData(Burgers, 4, 10, 4), InlineData(ChargingStation, 2, 10, 4), InlineData(ChargingStation, 4, 9, 17), InlineData(ChargingStation, 4, 10, 34)]
    public void Cyber_cars_flock_to_a_level_where_they_can_charge(StationType first, int open, int level, double weight)
    {
        StationType[] types = [first, Toilet, Taco, Motel];
        using var drill = new BusinessDrill(new("four", Land.Nevada, [.. types.Select((type, row) => new Plot(type, RoadSide.West, row))]));
        foreach (var type in types[..open])
            drill.Stats.SetStationLevel(type, level);
        var others = CarsConfig.Highway.Pairs.Where(pair => pair.Kind.CarType != CarType.Cyber).Sum(pair => pair.Weight);

        var drawn = Enumerable.Range(0, 10_000).Count(_ => CarsConfig.Highway.GetCar(drill.Stats)!.CarType == CarType.Cyber);

        Assert.Equal(weight / (weight + others), drawn / 10_000d, tolerance: .015);
    }

    [Fact]
    public void All_kinds_of_car_come_in_all_their_colours_and_keep_away_from_what_they_avoid()
    {
        using var drill = new TrafficDrill(Two with { Plots = [.. Two.Plots, new(CarWash, RoadSide.West, 1)] }, visitors: 14);
        var visits = new List<(CarKind Kind, CarSubtype Color, StationType Station)>();
        drill.Services.Get<StationProcessor>().CarServing.Subscribe(car => visits.Add((car.Kind, car.Recolorer.CurrentColor, car.Station!.Value.Type)));

        drill.Game.Play(600);

        Assert.Equal(CarsConfig.Highway.Pairs.Count, visits.DistinctBy(visit => visit.Kind).Count());
        Assert.Equal(9, visits.DistinctBy(visit => visit.Color).Count());
        Assert.DoesNotContain(visits, visit => !visit.Kind.CanMoveTo(visit.Station) || visit is { Kind.CarType: CarType.Bus, Color: not CarSubtype.Yellow });
    }

    [Fact]
    public void A_car_on_a_fixed_path_always_goes_to_its_own_place()
    {
        using var drill = new TrafficDrill(Two with { Visitors = CarsConfig.Only(new(Cars.Sedan) { FixedPath = (1, 2) }) }, visitors: 2);
        var places = new HashSet<(StationId?, int)>();
        drill.Services.Get<StationProcessor>().CarServing.Subscribe(car => places.Add((car.Station, car.StationIndex)));

        Assert.Empty(drill.Watch(90));

        Assert.Equal([(GasStation, 2)], places);
        Assert.True(drill.Served > 4);
    }

    [Fact]
    public void A_car_that_comes_for_an_order_brings_its_driver_and_is_not_replaced()
    {
        using var drill = new TrafficDrill(Two, visitors: 2);
        drill.Game.Play(1);
        drill.Services.Get<SWaystallBuilding>().StopSpawnToStation(Toilet);
        var guest = new VisitorKind(Crowd.Drivers[0] with { Name = "before" })
        {
            StationTypesBlackList = [Toilet], Afterwards = new(Crowd.Drivers[1] with { Name = "afterwards" }),
        };

        var car = drill.Services.Get<SCarsSpawner>().SpawnOrderCar(null, Toilet, guest)!;

        foreach (var name in new[] { "before", "afterwards" })
            Patience.Until(() => drill.Level.Node.Find(name) is { ActiveSelf: true }, () => drill.Game.Step(), 3600);
        Assert.Equal(Toilet, car.Station);
        Assert.False(drill.Level.Node.Find("before")!.ActiveSelf);
        drill.Game.Play(60);
        Assert.Equal(2, drill.Cars.Count(other => other.CurrentRoadType != TrafficRoadType.FromStation));
    }

    [Fact]
    public void Passing_traffic_that_a_scene_stopped_comes_again_with_the_truck_that_was_asked_for()
    {
        using var drill = new TrafficDrill(One, visitors: 0);
        var (lane, truck) = (drill.Level.Node.Require<SideLaneTraffic>(), new CarKind(Cars.AdTruck));
        var delivered = new List<CarKind>();
        drill.Game.Play(10);
        lane.CanSpawn = false;
        lane.RequestAdTruck(truck, car => delivered.Add(car.Kind));
        drill.Game.Play(40);
        Assert.Empty(lane.Cars);

        lane.CanSpawn = true;
        drill.Game.Play(30);

        Assert.NotEmpty(lane.Cars);
        Assert.Equal([truck], delivered);
    }

    [Fact]
    public void Businesses_that_are_known_by_an_id_only_get_their_cars_like_any_other()
    {
        var plan = One with
        {
            Plots = [.. Enumerable.Range(0, 2).Select(row => new Plot(new(Dynamic, $"stall {row}"), RoadSide.West, row) { Model = Buildings.Taco })],
        };

        Assert.All(FlowDrill.ServedAMinute(plan, visitors: 4, seconds: 4, minutes: 2), cars => Assert.True(cars > 4));
    }
}
