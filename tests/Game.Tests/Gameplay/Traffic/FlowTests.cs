using Robot;

namespace Game.Tests;

public sealed class FlowTests
{
    /// <summary>On that level, four businesses share one lane, and the cars of each pass all those behind it.</summary>
    [Fact]
    public void On_the_busiest_level_no_business_starves_and_the_last_visitors_still_pay()
    {
        const int seconds = 5, minutes = 4;
        var plan = Campaign.Levels[5];
        var full = FlowDrill.ServedAMinute(plan, FlowDrill.Room * plan.Plots.Count, seconds, minutes);
        var fewer = FlowDrill.ServedAMinute(plan, (FlowDrill.Room - 1) * plan.Plots.Count, seconds, minutes);

        Assert.All(full.Zip(FlowDrill.Alone(plan, seconds, minutes)), cars => Assert.InRange(cars.First / cars.Second, .7, 1.1));
        Assert.True(full.Sum() > 1.05 * fewer.Sum());
    }
}
