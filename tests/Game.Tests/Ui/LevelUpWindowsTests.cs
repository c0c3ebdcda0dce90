using R3;

namespace Game.Tests;

public sealed class LevelUpWindowsTests
{
    [Fact]
    public void Too_early_the_way_on_says_what_is_missing_and_its_map_is_a_page_like_any_other()
    {
        using var player = new Newcomer();
        player.Tap("LEVEL UP");
        player.Tap("LEVEL UP");
        Assert.StartsWith("Bring every business", player.Tip);

        player.Tap(player.Open<LevelUpPopup>()!.Node.Find(Icon.Map.Name)!);
        player.Close<MapPopup>();
        player.Tap(player.Open<LevelUpPopup>()!.Node.Find(Icon.Map.Name)!);
        player.Tap("UPGRADES");
        player.Close<LevelUpgradeScreen>();
        Assert.Equal((0, false), (player.Get<GameStats>().LevelNumber, player.Get<QueuedEventsController>().HasCurrentEvent));
    }

    [Fact]
    public void Whom_a_scene_keeps_in_a_finished_level_sees_a_padlock_on_the_way_on()
    {
        using var player = new Newcomer();
        var (exit, button) = (player.Get<LevelExit>(), player.Get<LevelUpPresenter>().Button.Node);
        using (exit.Keep())
        {
            exit.Follow(Observable.Return(true));
            Assert.Single(button.All<AnimatableLock>(includeInactive: false));
            player.Tap("LEVEL UP");
            Assert.Contains("still has a line", player.Tip);
            player.Game.Play(5);
            player.Tap("MAP");
            player.Tap(player.Open<MapPopup>()!.Node.All<KitButton>().Single(way => way.Look == Look.Orange).Node);
            player.Game.Play(1);
            Assert.Contains("still has a line", player.Tip);
        }
        player.Game.Play(1);
        Assert.Empty(button.All<AnimatableLock>(includeInactive: false));
    }

    /// <summary>It would flash up between the rewards, their chest and the map of the way.</summary>
    [Fact]
    public void Whoever_moves_on_has_seen_the_last_of_the_old_road()
    {
        using var player = new Newcomer(Newcomer.SaveOn(2));
        var ui = player.Ui;
        player.Get<LevelUpPresenter>().LevelUp().Detach();
        player.WaitFor<RewardsScreen>();
        Patience.Until(() => player.Game.Level?.Get<MUI>() != ui, () =>
        {
            Assert.True(ui.IsWorldCovered.CurrentValue);
            ui.TapAnywhere();
            player.Game.Runtime.Step();
        }, 3000);
    }

    [Fact]
    public void The_map_counts_the_stops_of_this_round_and_tells_of_each()
    {
        using var player = new Newcomer(Saved(level: 14, state: 2));
        player.HearTheNews();
        player.Tap("MAP");
        var map = player.Open<MapPopup>()!;
        Assert.Equal(["15", "16", "17", "18"], Texts(map).Where(text => int.TryParse(text, out _)));
        Assert.Contains("NOTHING TO SEE", Texts(map));
        player.Tap(map.Node.Find("stop 1")!);
        Assert.Contains("Been there, built that", Texts(map));
        player.Tap("16");
        Assert.Contains("Further down the road", Texts(map));
        player.Tap("HIGHWAY");
        Assert.Null(player.Open<MapPopup>());
    }

    [Fact]
    public void On_the_map_a_new_stop_is_uncovered_before_the_players_eyes_and_only_once()
    {
        using var player = new Newcomer(Saved(level: 14, state: 2));
        player.HearTheNews();
        Assert.NotNull(Sheet());
        player.Game.Play(4);
        Assert.Null(player.Open<MapPopup>()!.Node.All<ModelView>().Single().Model.Find("sheet"));
        player.Tap("HIGHWAY");
        Assert.Null(Sheet());

        Node? Sheet()
        {
            player.Tap("MAP");
            return player.Open<MapPopup>()!.Node.All<ModelView>().Single().Model.Find("sheet");
        }
    }

    [Fact]
    public void A_save_that_lags_a_state_behind_is_invited_until_it_goes_and_gets_one_present()
    {
        using var player = new Newcomer(Saved(level: 8, state: 0));
        var gems = player.Get<GameStats>().Get(RewardId.CurrencyGem);
        player.HearTheNews();
        player.Tap("NOW OPEN: OREGON!");
        player.Close<NewLevelAnnouncementPopup>();
        player.Game.Play(1);
        player.Tap("NOW OPEN: OREGON!");

        var before = gems.CurrentAmount;
        var go = player.Open<NewLevelAnnouncementPopup>()!.Node.All<KitButton>().Single(button => button.Look == Look.Orange);
        player.Level.SetStationLevel(player.Business(0).Station, 9);
        go.Click();
        go.Click();
        player.Game.Play(.3);
        // There may be four more gems, from the map.
        Assert.Contains(gems.CurrentAmount - before, new[] { 15, 19 });
        player.Game.EnterLevel();
        player.Game.Play(6);
        Assert.Equal((8, 1), (player.Get<GameStats>().LevelNumber, player.Get<GameStats>().StateNumber));
        Assert.Equal(9, player.Level.GetStat(player.Business(0).Station).UpgradedLevelNumber.CurrentValue);
        Assert.DoesNotContain("NOW OPEN: OREGON!", Texts(player.Open<GameScreen>()!));
    }

    static MemoryStore Saved(int level, int state)
    {
        var save = new MemoryStore();
        save.SetInt(PrefKeys.LevelNumber, level);
        save.SetInt(PrefKeys.OverallLevelNumber, level);
        save.SetInt(PrefKeys.StateNumber, state);
        return save;
    }

    static IEnumerable<string> Texts(Window window) => window.Node.All<Label>(includeInactive: false).Select(label => label.Text);
}
