using System.Numerics;

namespace Events.Tests;

/// <summary>All that players can do on the highway works in the levels of events, too, with the event's own words and coins.</summary>
public sealed class EventPagesTests
{
    [Fact]
    public void Everybody_who_works_in_an_event_has_a_time_card_however_long_his_name()
    {
        using var player = new Newcomer();
        Assert.All(EventManager.All.Values, manager => new Kit().ManagerSelectCard().Initialize(new(manager.Card)));
    }

    [Theory]
    [InlineData("tanks_playground")]
    [InlineData("star_city")]
    [InlineData("swamp")]
    [InlineData("event_harbor")]
    [InlineData("gem_quarry")]
    public void Each_page_opens_and_what_is_missing_has_its_own_name(string place)
    {
        using var player = new Newcomer(Newcomer.SaveOn(1));
        player.Game.EnterWorld(place);
        player.HearTheNews();

        player.Level.SetMoney(player.Business(0).Building.NextUpgradeCost - new SafeDouble(4));
        player.Tap(player.Business(0).Business.Site.Center);
        player.Tap("BUILD");
        Assert.Equal("You're 4 short", player.Tip);
        player.Press(Key.Escape);

        // The first quest leads to the same window, wherever its lot is.
        player.Get<MCamera>().CameraMover.SetTo(player.Get<ICurrentLevel>().Level.Sites[^1].Center);
        player.Tap(player.Ui.GetWindow<GameScreen>().LevelQuestViewContainer.Panels.First(panel => panel.Bound).Button.Node);
        player.Game.Play(2);
        var (panel, screen) = (player.Open<UIBuildingUnlockWindow>()!.Node.All<LotPopup>().Single().Panel, player.Ui.Canvas);
        foreach (var corner in new[] { new Vector2(-.5f, 0), new(.5f, 1) })
        {
            var seen = screen.From(panel, corner * panel.Size) / screen.Size;
            Assert.InRange(Math.Max(Math.Abs(seen.X), Math.Abs(seen.Y)), 0, .5f);
        }
        player.Press(Key.Escape);

        player.Tap("UPGRADES");
        player.WaitFor<LevelUpgradeScreen>();
        player.Tap("CREW");
        // Managers who weren't found yet are in the chests of the event's own shop.
        player.Tap(player.WaitFor<ManagersScreen>().Node.All<ManagerUINotFoundCard>(includeInactive: false).First());
        player.Tap("CHESTS");
        player.Close<EventShopScreen>();
        player.Tap("PLAY");
        Patience.Until(() => player.Ui.OpenedWindows is [GameScreen], () => player.Game.Play(.5f), 10);
    }

    [Theory, InlineData(1024, 768), InlineData(1280, 1024)]
    public void Settings_and_the_way_home_are_within_reach_in_a_window_that_is_little_wider_than_high(int width, int height)
    {
        using var player = new Newcomer(Newcomer.SaveOn(1));
        player.Game.Runtime.Screen.Resize(width, height);
        VisitSettings();
        player.Game.EnterWorld("tanks_playground");
        player.HearTheNews();
        VisitSettings();
        player.Tap(player.Ui.GetWindow<LevelEventGameScreen>().ExitButton.Node);
        player.Game.EnterLevel();
        Assert.Null(player.Game.Root!.Get<Whereabouts>().Event);

        void VisitSettings()
        {
            // The name of the place is shown first.
            player.Game.Play(6);
            player.Tap(player.Ui.GetWindow<GameScreen>().SettingsButton);
            player.Close<SettingsPopup>();
        }
    }

    [Fact]
    public void The_hosts_of_a_shop_stand_where_they_stood_after_the_game_was_wide_for_a_while()
    {
        using var player = new Newcomer(Newcomer.SaveOn(1));
        player.Game.EnterWorld("tanks_playground");
        player.Ui.ShowWindowByFade<EventShopScreen>();
        var view = player.WaitFor<EventShopScreen>().Node.All<ShopGround>().Single().Node.All<ModelView>().First();
        var before = view.Middle;
        player.Game.Runtime.Screen.Resize(1280, 720);
        player.Game.Play(.1f);
        player.Game.Runtime.Screen.Resize(720, 1280);
        player.Game.Play(.1f);
        Assert.Equal(before, view.Middle);
    }

    [Fact]
    public void What_is_in_the_next_chest_of_a_pass_is_told_for_a_moment()
    {
        using var player = new Newcomer(Newcomer.SaveOn(1));
        player.Game.EnterWorld("swamp");
        player.HearTheNews();
        var (next, track) = (player.Ui.Canvas.Node.All<NextStep>().Single(), player.Get<EventPasses>()[player.Get<LevelEvents>().Here!].Track!);
        var chest = track.Steps.Index().First(step => step.Index > 0 && BaseLootBoxConfig.Find(track.GetReward(new(step.Index, 0))) is not null).Index;
        track.Earn(track.Steps[chest - 1].From - track.Score);
        track.Note([.. Enumerable.Range(0, chest).Select(step => new TrackPlace(step, 0))]);

        player.Tap(next.Node);
        Assert.True(IsTold());
        player.Game.Play(5);
        Assert.False(IsTold());

        bool IsTold() => next.Node.All<Label>(includeInactive: false).Any(label => label.Text == "Inside:");
    }
}
