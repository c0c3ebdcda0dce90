using System.Numerics;
using Robot;

namespace Game.Tests;

/// <summary>Single cars on roads of the test's own, far from the level's.</summary>
public sealed class FollowingTests : IDisposable
{
    static readonly CarKind Sedan = new(Cars.Sedan);

    readonly TrafficDrill _drill = new(new("one", Land.Nevada, [new(StationType.GasStation, RoadSide.West, 0)]) { HasPassingTraffic = false }, visitors: 0);
    readonly MCarsPool _pool = new();

    public FollowingTests() => _drill.Level.Node.Add(new Node("test cars") { _pool });

    public void Dispose() => _drill.Dispose();

    [Fact]
    public void A_car_in_the_other_branch_closes_the_fork_but_not_the_way_up_to_it()
    {
        TravelPathParameter stem = new(Way(0, 60)), straight = new(Way(60, 100));
        var aside = new TravelPathParameter(new PathPen(At(60), Vector3.UnitZ).To(At(68) + Vector3.UnitX * 8, Vector3.UnitX).Done());
        var turning = Send(stem, aside);
        Until(() => turning.ParameterIndex == 1);
        turning.ForceStop();

        var car = Send(stem, straight);
        _drill.Game.Play(10);
        Assert.InRange(car.CurrentTravelledRoadDistance, 50, 60 - Sedan.Front - Sedan.Back + .3f);

        turning.ReturnMotion();
        Until(() => car.CarMotionType == CarMotionType.Chill);
    }

    [Fact]
    public void Cars_that_appear_in_one_place_leave_it_in_their_order_and_keep_apart_when_the_first_stops_dead()
    {
        var road = new TravelPathParameter(Way(0, 200));
        TrafficCar[] cars = [Send(road), Send(road), Send(road)];
        _drill.Game.Play(6);
        Assert.All(cars, car => Assert.Equal(Sedan.TopSpeed, car.CurrentSpeed, tolerance: .3f));

        cars[0].ForceStop();
        _drill.Game.Play(3);
        Assert.All(cars.Zip(cars[1..]), pair => Assert.Equal(Sedan.FrontOffset + Sedan.BackOffset + 2,
            pair.First.CurrentTravelledRoadDistance - pair.Second.CurrentTravelledRoadDistance, tolerance: .05f));
    }

    [Theory, InlineData("section"), InlineData("barrier"), InlineData("junction")]
    public void A_car_that_is_sent_elsewhere_frees_what_it_held_on_the_legs_ahead(string guard)
    {
        var (section, barrier, approach) = (new SemaphoreObject(), new BarrierObject(), new TravelPathParameter(Way(0, 30, x: 10)));
        var junction = new Junction(approach);
        var (held, closed) = guard switch
        {
            "section" => (new TravelPathParameter(Way(30, 40)) { Semaphore = section }, new TravelPathParameter(Way(30, 40, x: 10)) { Semaphore = section }),
            "barrier" => (new(Way(30, 40)) { Barrier = barrier }, new(Way(30, 40, x: 10)) { Barrier = barrier, SlaveBarrier = true }),
            _ => (new(Way(30, 40)) { Joins = junction }, new(Way(30, 40, x: 10)) { Crosses = junction }),
        };
        _drill.Services.Get<TrafficService>().Paths.Connect([approach, closed]);
        var holder = Send(new(Way(0, 30)), held);
        Until(() => holder.CurrentTravelledRoadDistance > 29);
        holder.ForceStop();
        var waiter = Send(approach, closed);
        _drill.Game.Play(10);
        Assert.Equal(30, waiter.CurrentTravelledRoadDistance, tolerance: .2f);

        holder.AddTravelPath([new(Way(0, 30, x: 20))], TrafficRoadType.FromStation);
        Until(() => waiter.CarMotionType == CarMotionType.Chill);
    }

    [Fact]
    public void Who_takes_a_section_that_was_cleared_by_force_no_longer_waits_for_it()
    {
        var section = new SemaphoreObject();
        TrafficCar[] cars = [.. Enumerable.Range(0, 3).Select(_ => _pool.GetPooledCar(Sedan))];
        Array.ForEach(cars, section.TryAddCarToQueue);

        section.ForceClearFrom(cars[0]);
        section.TryAddCarToQueue(cars[1]);
        section.TryRelease(cars[1]);

        Assert.Equal([cars[2]], section.GetCars());
    }

    [Fact]
    public void A_car_that_a_scene_left_standing_drives_again_on_its_next_visit()
    {
        var road = new TravelPathParameter(Way(0, 30));
        var car = Send(road);
        car.ForceStop();
        _pool.ReturnCar(car);

        Assert.Same(car, Send(road));
        Until(() => car.CarMotionType == CarMotionType.Chill);
    }

    TrafficCar Send(params TravelPathParameter[] road)
    {
        _drill.Services.Get<TrafficService>().Paths.Connect(road);
        var car = _pool.GetPooledCar(Sedan, isPassing: true);
        car.Node.ActiveSelf = true;
        car.AddTravelPath(road, TrafficRoadType.FromStation);
        return car;
    }

    void Until(Func<bool> isDone) => Patience.Until(isDone, () => _drill.Game.Step(), 1200);

    static Vector3 At(float z, float x = 0) => new(500 + x, 0, z);
    static BezierPath Way(float from, float to, float x = 0) => new PathPen(At(from, x), Vector3.UnitZ).Straight(At(to, x)).Done();
}
