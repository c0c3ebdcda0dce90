using R3;
using Robot;

namespace Game.Tests;

public class VisitTests
{
    static readonly string[] Visit =
    [
        "goes to the business", "ends the queue", "is sent to a place", "arrives", "is served", "pays", "is collected",
        "lets another come", "has left", "is gone",
    ];

    /// <summary>Follows one car from where it appears until it is gone, with all that is shown of its service.</summary>
    [Theory]
    [InlineData(StationType.GasStation), InlineData(StationType.Toilet), InlineData(StationType.CarWash), InlineData(StationType.CarService)]
    [InlineData(StationType.PawnShop), InlineData(StationType.Burgers), InlineData(StationType.Motel), InlineData(StationType.TireService)]
    [InlineData(StationType.Laundry), InlineData(StationType.ShootingRange), InlineData(StationType.ChargingStation), InlineData(StationType.Cinema)]
    [InlineData(StationType.Casino), InlineData(StationType.Taco)]
    public void Every_business_leads_a_car_through_its_whole_visit(StationType type)
    {
        using var drill = new BusinessDrill(new("one", Land.Nevada, [new(type, RoadSide.East, 0)]), dressed: true);
        TrafficCar? followed = null;
        var events = new List<string>();
        var processor = drill.Services.Get<StationProcessor>();
        drill.Services.Get<SWaystallBuilding>().StationTypeFoundFor.Take(1).Subscribe(car =>
        {
            followed = car;
            events.Add(Visit[0]);
            car.RoadEnded.Subscribe(_ => events.Add(car.CurrentRoadType switch
            {
                TrafficRoadType.Queue => Visit[1],
                TrafficRoadType.ToStation => Visit[3],
                _ => Visit[8],
            })).AddTo(car.LifetimeDisposables);
            car.MovedToStation.Subscribe(_ => events.Add(Visit[2])).AddTo(car.LifetimeDisposables);
            processor.CarServing.Where(served => served == car).Subscribe(_ => events.Add(Visit[4])).AddTo(car.LifetimeDisposables);
            processor.IncomeGranted.Where(served => served.Car == car).Subscribe(_ => events.Add(Visit[5])).AddTo(car.LifetimeDisposables);
            car.CanCollectIncome.Subscribe(_ => events.Add(Visit[6])).AddTo(car.LifetimeDisposables);
            car.CanSpawnNewCar.Subscribe(_ => events.Add(Visit[7])).AddTo(car.LifetimeDisposables);
            car.Done.Take(1).Subscribe(_ => events.Add(Visit[9]));
        });
        drill.OpenAll(level: 1, workers: 1, visitors: 1);

        for (var second = 0; second < 90 && !events.Contains(Visit[9]); second++)
        {
            drill.Game.Play(1);
            drill.TapPins();
        }

        Assert.Equal(Visit, events);
        // The next visitor uses the same car, which has to be empty.
        Assert.Equal(0, followed!.Cargo.Count);
    }

    [Fact]
    public void Drivers_carry_something_both_ways()
    {
        using var drill = new BusinessDrill(new("one", Land.Nevada, [new(StationType.Laundry, RoadSide.East, 0)]), dressed: true);
        drill.OpenAll(level: 1, workers: 1, visitors: 1);
        Patience.Until(() => drill.Level.Node.Find("driver") is { IsActive: true }, () => drill.Game.Step(), 3600);
        var driver = drill.Level.Node.Find("driver")!;

        foreach (var isServed in new[] { false, true })
        {
            Patience.Until(() => drill.Businesses[0].Safe.Pins.Count > 0 == isServed && driver.Require<CharacterInfo>().Walker is not null, () => drill.Game.Step(), 3600);
            drill.Game.Play(.5);
            Assert.Equal("Carry", driver.Require<Animator>().StateOf());
        }
    }

    /// <summary>Scenes of the story hide the places of some businesses.</summary>
    [Fact]
    public void A_meal_flies_on_to_its_car_while_the_place_is_hidden()
    {
        using var drill = new BusinessDrill(new("one", Land.Nevada, [new(StationType.Burgers, RoadSide.East, 0)]), dressed: true);
        drill.OpenAll(level: 1, workers: 1, visitors: 1);
        var station = drill.Businesses[0].Stations[0];
        var place = station.Show!.Node;
        Patience.Until(() => place.Children.Any(meal => meal.Transform.LocalScale.X is > 0 and < 1), () => drill.Game.Play(.1), 600);

        place.ActiveSelf = false;
        drill.Game.Play(1);

        Assert.Equal((0, 1), (place.Children.Count, station.CurrentCar!.Cargo.Count));
    }

    [Fact]
    public void A_car_that_a_scene_has_hidden_comes_back_with_its_boxes_and_its_smoke()
    {
        using var drill = new BusinessDrill(new("two", Land.Nevada, [new(StationType.CarService, RoadSide.East, 0), new(StationType.PawnShop, RoadSide.West, 0)]), dressed: true);
        drill.OpenAll(level: 1, workers: 1, visitors: 4);
        Patience.Until(() => drill.Businesses.All(business => business.Visitors > 0), () => drill.Game.Step(), 600);
        var cars = drill.Services.Get<Infos>().All<TrafficCar>().Where(car => car.Station is not null).ToList();
        (int, bool)[] Burdens() => [.. cars.Select(car => (car.Cargo.Count, car.Trouble.Node.All<ParticleSystem>().Any(smoke => smoke.IsEmitting)))];
        var before = Burdens();

        foreach (var isSeen in new[] { false, true })
            cars.ForEach(car => car.MovableTransform.Node.ActiveSelf = isSeen);

        Assert.Equal(before, Burdens());
        Assert.Contains(before, car => car.Item1 > 0);
        Assert.Contains(before, car => car.Item2);
    }

    /// <summary>A scene may hide the cars, and shows the road where they wait.</summary>
    [Theory, InlineData(true), InlineData(false)]
    public void Whoever_waits_too_long_gets_angry_where_he_is_seen(bool isSeen)
    {
        using var drill = new BusinessDrill(new("one", Land.Nevada, [new(StationType.GasStation, RoadSide.West, 0)]), dressed: true);
        drill.Services.Get<SWaystallBuilding>().StopQueue(StationType.GasStation);
        drill.OpenAll(level: 1, workers: 1, visitors: 1);
        drill.Game.Play(8);
        drill.Services.Get<Infos>().All<TrafficCar>()[0].MovableTransform.Node.ActiveSelf = isSeen;
        var faces = 0;
        for (var second = 0; second < 40; second++)
        {
            drill.Game.Play(1);
            faces += drill.Level.Node.All<ParticleSystem>().Count(effect => effect.Sprite == Emoji.Angry);
        }
        Assert.Equal(isSeen, faces > 0);
    }

    [Fact]
    public void Nobody_is_served_without_a_worker_and_nobody_leaves_before_the_money_is_taken()
    {
        using var drill = new BusinessDrill(new("one", Land.Nevada, [new(StationType.GasStation, RoadSide.West, 0)]));
        var station = drill.Businesses[0].Stations[0];
        drill.OpenAll(level: 1, workers: 0, visitors: 1);
        drill.Game.Play(60);
        Assert.False(station.CurrentCar!.ServingStarted);

        drill.OpenAll(level: 1, workers: 1, visitors: 1);
        drill.Game.Play(60);
        var car = station.CurrentCar;
        Assert.True(car.HasServed);

        drill.TapPins();
        drill.Game.Play(1);
        Assert.Null(station.CurrentCar);
    }

    [Fact]
    public void Scenes_can_hold_queue_and_service_and_let_them_go_on()
    {
        using var drill = new BusinessDrill(new("one", Land.Nevada, [new(StationType.GasStation, RoadSide.West, 0)]));
        var (router, processor, business) = (drill.Services.Get<SWaystallBuilding>(), drill.Services.Get<StationProcessor>(), drill.Businesses[0]);
        router.StopQueue(StationType.GasStation);
        drill.OpenAll(level: 1, workers: 1, visitors: 1);
        drill.Game.Play(40);
        Assert.Equal((1, true), (business.Queue.QueuedAmount, business.Stations[0].Free));

        var serving = processor.CarServing.FirstAsync();
        router.LaunchQueue(StationType.GasStation);
        Patience.Until(() => serving.IsCompleted, () => drill.Game.Step(), 10_000);
        processor.BreakCurrentProcessing(StationType.GasStation);
        var worker = business.UniqueEmployees[0].CharacterInfo;
        worker.GoTo(business.Site.Center, null, default).Detach();
        drill.Game.Play(60);
        Assert.Empty(business.Safe.Pins);

        processor.ResumeCurrentProcessing(StationType.GasStation);
        drill.Game.Play(15);
        Assert.Single(business.Safe.Pins);
    }
}
