using Robot;

namespace Game.Tests;

public sealed class TrafficHourTests
{
    /// <summary>Any businesses along any road, closed and opened at random, on quick machines and on slow ones.</summary>
    [Theory, InlineData(1, 60), InlineData(6, 60), InlineData(9, 60), InlineData(12, 10), InlineData(17, 20)]
    public void Cars_come_and_go_for_an_hour_without_touching_or_getting_stuck(int seed, int fps)
    {
        var plan = RandomPlans.Make(seed);
        using var drill = new TrafficDrill(plan, visitors: 4 * plan.Plots.Count) { FramesPerSecond = fps };
        Assert.Empty(drill.PlayAtRandom(minutes: 60, seed));
    }

    [Theory, InlineData(60), InlineData(20)]
    public void Nobody_stops_dead_from_full_speed(int fps)
    {
        var plan = Campaign.Levels[9];
        using var drill = new TrafficDrill(plan, visitors: 3 * plan.Plots.Count, workers: 2);
        drill.Numbers.Duration = 4;
        drill.Game.Play(20);
        var (speeds, map) = (new Dictionary<TrafficCar, float>(), drill.Level.Map);
        for (var frame = 0; frame < 60 * fps; frame++)
        {
            drill.Game.Step(1d / fps);
            foreach (var car in drill.Cars)
            {
                if (speeds.TryGetValue(car, out var before) && before > 4 && car.MovableTransform.Position.Z is var z && z > map.NorthernLots && z < map.SouthernLots)
                    Assert.True(car.CurrentSpeed > .4f * before, $"{car.Kind.Model.Name} brakes from {before} to {car.CurrentSpeed} m/s at once");
                speeds[car] = car.CurrentSpeed;
            }
        }
    }
}
