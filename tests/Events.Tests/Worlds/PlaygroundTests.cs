using Robot;

namespace Events.Tests;

public sealed class PlaygroundTests
{
    [Fact]
    public void Tanks_come_and_go_without_touching_or_getting_stuck()
    {
        using var drill = new TrafficDrill(Playground.Plan, visitors: 4 * Playground.Plan.Plots.Count);
        drill.Level.Node.Add(new NextPlease());
        Assert.Empty(drill.PlayAtRandom(minutes: 20, seed: 1));
    }
}
