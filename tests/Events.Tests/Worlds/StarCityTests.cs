using Robot;

namespace Events.Tests;

public sealed class StarCityTests
{
    [Theory, InlineData(1, 6), InlineData(2, 24)]
    public void Saucers_come_and_go_without_touching_or_getting_stuck(int seed, int visitors)
    {
        using var drill = new TrafficDrill(StarCity.Plan, visitors);

        Assert.Empty(drill.PlayAtRandom(minutes: 20, seed));
        Assert.True(drill.Served > visitors * 40, $"{drill.Served} served");
    }
}
