using Robot;

namespace Game.Tests;

public sealed class RoadTests
{
    static readonly LevelPlan Plan = new("one", Land.Nevada, [new(StationType.GasStation, RoadSide.West, 0)]) { HasPassingTraffic = false };

    [Theory, InlineData(0), InlineData(1)]
    public void A_road_stays_open_as_long_as_one_of_its_pieces_is(int closedFirst)
    {
        using var drill = new BusinessDrill(Plan);
        LevelRoad[] pieces = [new("twin", _ => true), new("twin", _ => true)];
        foreach (var piece in pieces)
            drill.Level.Node.Add(new Node("piece") { piece });
        pieces[closedFirst].Node.ActiveSelf = false;
        using var roads = new RoadTypeMotionService(drill.Services.Get<ICurrentLevel>());
        roads.OnAwake();
        var path = drill.Level.Paths[1];
        path.Measure(pieces);
        Assert.True(path.IsPointCovered(1));

        pieces[closedFirst].Node.ActiveSelf = true;
        pieces[1 - closedFirst].Node.ActiveSelf = false;
        Assert.True(path.IsPointCovered(1));

        pieces[closedFirst].Node.ActiveSelf = false;
        Assert.False(path.IsPointCovered(1));
    }

    [Fact]
    public void Cars_raise_dust_on_the_way_to_a_lot_until_its_section_is_bought_and_the_window_is_closed()
    {
        using var drill = new TrafficDrill(Plan, visitors: 3);
        var unlocker = drill.Services.Get<RoadSegmentUnlocker>();
        drill.Level.RoadSegments[0].Disable();
        unlocker.IsHeld = true;
        drill.Stats.UnlockSection(0);
        Assert.True(RaiseDust());

        unlocker.IsHeld = false;
        drill.Game.Play(3);
        Assert.False(RaiseDust());

        bool RaiseDust() => Enumerable.Range(0, 30 * 60).Any(_ =>
        {
            drill.Game.Step();
            return drill.Cars.Any(car => car.FakeCar.RaisesDust && car.CurrentSpeed > 0 && car.MovableTransform.Position.Y > -1);
        });
    }
}
