namespace Events.Tests;

public sealed class MainBuildingTests
{
    /// <summary>On the way there, one meets all that the world shows of itself.</summary>
    [Theory, InlineData("tanks_playground"), InlineData("star_city"), InlineData("swamp"), InlineData("event_harbor"), InlineData("gem_quarry")]
    public void The_main_building_of_every_world_hears_who_taps_on_it(string world)
    {
        using var player = new Newcomer(Newcomer.SaveOn(1));
        player.Get<MSceneLoader>().LoadLevelEventLevel(player.Game.Root!.All<IEventLevel>().Single(level => level.Id == world));
        player.Game.EnterLevel();
        player.HearTheNews();

        var (house, taps) = (player.Get<ICurrentLevel>().Level.MainBuilding!, 0);
        house.Tapped += () => taps++;
        player.Tap(house.Middle);
        Assert.Equal(1, taps);
    }
}
