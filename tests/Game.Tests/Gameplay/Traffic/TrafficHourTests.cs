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
        var random = new Random(seed);

        var problems = new List<string>();
        for (var minute = 0; minute < 60; minute++)
        {
            foreach (var business in drill.Businesses.All)
                business.IsOpen = random.Next(4) > 0;
            problems.AddRange(drill.Watch(60, patience: 180));
        }
        Assert.Empty(problems);

        drill.Stats.Stats.AddVisitors(plan.Plots.Count);
        foreach (var business in drill.Businesses.All)
            business.IsOpen = true;
        Assert.Empty(drill.Watch(120));
        Assert.Equal(3 * plan.Plots.Count, drill.Businesses.Present);
    }
}
