namespace Events.Tests;

public sealed class MainBuildingTests
{
    [Fact]
    public void Big_Slurp_hears_who_taps_on_it()
    {
        using var player = new Newcomer(Newcomer.SaveOn(1));
        player.Get<MSceneLoader>().LoadLevelEventLevel(player.Game.Root!.All<IEventLevel>().Single(level => level.Plan == Swamp.Plan));
        player.Game.EnterLevel();
        player.HearTheNews();

        var (house, taps) = (player.Get<ICurrentLevel>().Level.MainBuilding!, 0);
        house.Tapped += () => taps++;
        player.Tap(house.Middle);
        Assert.Equal(1, taps);
    }
}
