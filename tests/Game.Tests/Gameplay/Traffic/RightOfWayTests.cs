using Robot;

namespace Game.Tests;

public sealed class RightOfWayTests
{
    /// <summary>A car has stopped on its way out. A pedestrian who wanted to pass behind it has come too close, so each blocks the other.</summary>
    [Fact]
    public void Whoever_waits_for_a_car_that_waits_for_him_steps_aside()
    {
        using var drill = new TrafficDrill(new("one", Land.Nevada, [new(StationType.GasStation, RoadSide.West, 0)]) { HasPassingTraffic = false }, visitors: 1);
        TrafficCar? car = null;
        Until(() => (car = drill.Cars.FirstOrDefault(car => car is { CurrentRoadType: TrafficRoadType.FromStation, CurrentTravelledRoadDistance: > 2 })) is not null);
        car!.ForceStop();
        var (body, kind) = (car.MovableTransform, car.Kind);
        var person = CharacterInfo.Make(new("pedestrian"), mindsTraffic: true);
        drill.Game.Scenes.Active.Add(person.Node);
        person.Transform.Position = body.Position - body.Forward * (kind.Back - .4f) + body.Right * (kind.Width / 2 - .1f);
        var walk = person.GoTo(body.Position - body.Right * 3, null, default);
        drill.Game.Play(1);
        Assert.False(walk.IsCompleted);
        var halted = car.CurrentTravelledRoadDistance;

        car.ReturnMotion();
        drill.Game.Play(1);
        Assert.True(car.CurrentTravelledRoadDistance > halted + 1);
        Until(() => walk.IsCompleted);

        void Until(Func<bool> isSo)
        {
            for (var tenths = 0; !isSo(); tenths++)
            {
                Assert.InRange(tenths, 0, 600);
                drill.Game.Play(.1);
            }
        }
    }
}
