using Robot;

namespace Events.Tests;

public sealed class LevelEventCheckTests
{
    [Fact]
    public void What_an_event_lacks_is_named_when_the_game_starts()
    {
        var fair = new TankFair().Event;
        _ = new LevelEventCheck([fair]);
        var faulty = fair with
        {
            Plan = fair.Plan with { Plots = [.. fair.Plan.Plots.Reverse()] },
            Pass = fair.Pass with { AtBar = new(new(DialogueAlign.Left, DialoguePlayerType.Dolly), "tank_fair_forgotten") },
        };
        var faults = Assert.Throws<InvalidOperationException>(() => new LevelEventCheck([faulty])).Message.Split('\n');
        Assert.Collection(faults, fault => Assert.Contains("TankShootingRange, TankSlalom", fault), fault => Assert.Contains("tank_fair_forgotten", fault));
    }
}
