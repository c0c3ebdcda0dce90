namespace Events.Tests;

/// <summary>What one does on the highway can be done in every world of an event, in its own words and coins.</summary>
public sealed class EventPagesTests
{
    [Theory]
    [InlineData("tanks_playground")]
    [InlineData("star_city")]
    [InlineData("swamp")]
    [InlineData("event_harbor")]
    [InlineData("gem_quarry")]
    public void Each_page_opens_and_what_is_missing_has_its_own_name(string place)
    {
        using var player = new Newcomer(Newcomer.SaveOn(1));
        player.Get<MSceneLoader>().LoadLevelEventLevel(player.Game.Root!.All<IEventLevel>().Single(level => level.Id == place));
        player.Game.EnterLevel();
        player.HearTheNews();

        player.Level.SetMoney(player.Business(0).Building.NextUpgradeCost - new SafeDouble(4));
        player.Tap(player.Business(0).Business.Site.Center);
        player.Tap("BUILD");
        Assert.Equal("You're 4 short", player.Tip);
        player.Press(Key.Escape);

        player.Tap("UPGRADES");
        player.WaitFor<LevelUpgradeScreen>();
        player.Tap("CREW");
        player.WaitFor<ManagersScreen>();
        player.Tap("PLAY");
        Patience.Until(() => player.Ui.OpenedWindows is [GameScreen], () => player.Game.Play(.5f), 10);
    }
}
