using Robot;

namespace Events.Tests;

public sealed class HarborTests
{
    [Fact]
    public void Everybody_is_served_and_gets_home()
    {
        using var drill = new TrafficDrill(Harbor.Plan, visitors: 4 * Harbor.Plan.Plots.Count);

        Assert.Empty(drill.PlayAtRandom(minutes: 20, seed: 4));
        Assert.True(drill.Served > 1000);
    }
}
