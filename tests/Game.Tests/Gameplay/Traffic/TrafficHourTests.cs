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
}
