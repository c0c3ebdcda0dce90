using Robot;

namespace Game.Tests;

public sealed class TrafficHourTests
{
    /// <summary>Any businesses along any road, closed and opened at random.</summary>
    [Theory, InlineData(1), InlineData(6), InlineData(9), InlineData(12), InlineData(17)]
    public void Cars_come_and_go_for_an_hour_without_touching_or_getting_stuck(int seed)
    {
        var plan = RandomPlans.Make(seed);
        using var drill = new TrafficDrill(plan, visitors: 2 * plan.Plots.Count);
        Assert.Empty(drill.PlayAtRandom(minutes: 60, seed));
    }
}
