using Robot;

namespace Events.Tests;

public sealed class SwampTests
{
    /// <summary>Here the lanes part around an island, and lots lie beside it.</summary>
    [Fact]
    public void Whoever_comes_by_boat_is_served_and_gets_home()
    {
        using var drill = new TrafficDrill(Swamp.Plan, visitors: 26);
        Assert.Empty(drill.PlayAtRandom(minutes: 20, seed: 3));
        Assert.True(drill.Served > 1000);
    }
}
