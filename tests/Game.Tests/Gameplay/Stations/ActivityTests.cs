using R3;
using Robot;

namespace Game.Tests;

public class ActivityTests
{
    [Theory]
    [InlineData(ActivityKind.Jump), InlineData(ActivityKind.Ride), InlineData(ActivityKind.Bridge), InlineData(ActivityKind.Drift)]
    [InlineData(ActivityKind.ShootingRange), InlineData(ActivityKind.LongShootingRange)]
    public void Cars_take_turns_on_a_track_without_touching_or_getting_stuck(ActivityKind activity)
    {
        using var drill = new TrafficDrill(RandomPlans.ProvingGround(activity), visitors: 8);

        Assert.Empty(drill.PlayAtRandom(minutes: 6, seed: 1));
        Assert.InRange(drill.Served, 30, 300);
    }

    [Fact]
    public void More_cars_are_served_where_the_next_may_follow_before_the_track_is_empty()
    {
        var plan = RandomPlans.ProvingGround(ActivityKind.Drift);
        var busy = plan with { Plots = [.. plan.Plots.Select(plot => plot with { TrackGap = 24 })] };

        Assert.InRange(FlowDrill.ServedAMinute(plan, visitors: 5, seconds: 4, only: plan.Plots[0])[0], 4, 7);
        Assert.InRange(FlowDrill.ServedAMinute(busy, visitors: 5, seconds: 4, only: busy.Plots[0])[0], 8, 20);
    }

    [Fact]
    public void A_car_breaks_in_its_jump_and_is_mended_at_its_place()
    {
        using var drill = new TrafficDrill(RandomPlans.ProvingGround(ActivityKind.Jump), visitors: 1);
        drill.Services.Get<SWaystallBuilding>().StopSpawnToStation(StationType.CarService);
        var serving = drill.Services.Get<StationProcessor>().CarServing.FirstAsync(TestContext.Current.CancellationToken);
        drill.Game.Play(1);
        var car = drill.Cars.Single();
        Assert.False(car.Trouble.IsBroken);

        Assert.True(Happens(drill, () => serving.IsCompleted));
        Assert.True(car.Trouble.IsBroken);
        Assert.True(Happens(drill, () => car.HasServed));
        Assert.False(car.Trouble.IsBroken);
    }

    [Theory, InlineData(ActivityKind.ShootingRange), InlineData(ActivityKind.LongShootingRange)]
    public void A_tank_knocks_a_target_down_while_the_range_is_its_own(ActivityKind activity)
    {
        using var drill = new TrafficDrill(RandomPlans.ProvingGround(activity), visitors: 8);
        var range = drill.Businesses[0].Activity!;
        var targets = range.Node.All<ShootingRangeTarget>().ToList();

        Assert.True(Happens(drill, () => range.Busy));
        drill.Game.Play(3);
        Assert.True(range.Busy);
        Assert.Single(drill.Businesses[0].CarsMovingOut);
        Assert.True(Happens(drill, () => targets.Exists(target => target.IsDown)));
        Assert.True(Happens(drill, () => !targets.Exists(target => target.IsDown)));
    }

    [Fact]
    public void Tanks_get_the_range_in_the_order_in_which_they_were_served()
    {
        using var drill = new TrafficDrill(RandomPlans.ProvingGround(ActivityKind.ShootingRange), visitors: 8);
        var business = drill.Businesses[0];
        var (served, gone) = (new List<string>(), new List<string>());
        drill.Services.Get<StationProcessor>().IncomeGranted.Where(visit => visit.Station.Building == business).Subscribe(visit => served.Add(visit.Car.Node.Name));

        Assert.True(Happens(drill, () =>
        {
            gone.AddRange(business.CarsMovingOut.Select(car => car.Node.Name).Except(gone));
            return gone.Count == 10;
        }));
        Assert.Equal(served[..gone.Count], gone);
    }

    [Fact]
    public void With_all_targets_down_a_tank_drives_by_and_the_next_gets_its_turn()
    {
        using var drill = new TrafficDrill(RandomPlans.ProvingGround(ActivityKind.ShootingRange), visitors: 8);
        var range = drill.Businesses[0].Activity!;
        var targets = range.Node.All<ShootingRangeTarget>().ToList();
        var gone = new HashSet<TrafficCar>();

        Assert.True(Happens(drill, () =>
        {
            targets.ForEach(target => target.GetHit());
            gone.UnionWith(drill.Businesses[0].CarsMovingOut.Where(car => car.IsBackOnLane));
            return gone.Count == 2;
        }));
    }

    [Fact]
    public void Cars_that_warp_are_seen_for_their_whole_visit_and_come_again()
    {
        var plan = new LevelPlan("warp", Land.Nevada, [new(StationType.GasStation, RoadSide.West, 0)]) { Visitors = CarsConfig.Only(new(Cars.Sedan) { Warps = true }) };
        using var drill = new TrafficDrill(plan, visitors: 3);
        var sizes = new HashSet<float>();
        drill.Services.Get<StationProcessor>().CarServing.Subscribe(car =>
        {
            sizes.Add(car.Stunts.Transform.LocalScale.X);
            // Its driver's delight pops up over it then.
            car.CanSpawnNewCar.Take(1).Subscribe(_ => sizes.Add(car.Stunts.Transform.LocalScale.X));
        });

        Assert.Empty(drill.PlayAtRandom(minutes: 3, seed: 1));
        Assert.Equal([1], sizes);
    }

    static bool Happens(TrafficDrill drill, Func<bool> condition)
    {
        for (var frame = 0; frame < 60 * 90 && !condition(); frame++)
            drill.Game.Step();
        return condition();
    }
}
