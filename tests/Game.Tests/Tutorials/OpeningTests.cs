using Robot;

namespace Game.Tests;

public class OpeningTests
{
    [Theory]
    [InlineData(720, 1280)]
    [InlineData(500, 1300)]
    [InlineData(1600, 900)]
    public void A_player_who_taps_where_he_is_told_ends_with_a_working_gas_station(int width, int height)
    {
        using var game = Begin();
        game.Runtime.Screen.Resize(width, height);
        var (level, steps) = (game.Level!, new List<TutorialKey>());
        level.Get<StartTutorial>().StepCompleted += steps.Add;

        new Pupil(game).Attend();

        Assert.Equal([TutorialKey.FirstStationUnlocked, TutorialKey.FirstQuestClaimed, TutorialKey.FirstStationUpgraded, TutorialKey.SecondQuestClaimed, TutorialKey.EmployeeBought], steps);
        var stats = level.Get<MLevelStats>().Stats;
        var station = stats.GetStat(StationType.GasStation);
        Assert.Equal((3, 1, 1), (station.UpgradedLevelNumber.Value, station.EmployeeIndices.Count, stats.VisitorAmount.CurrentValue));
        AssertIsFree(game);
    }

    [Fact]
    public void Wherever_the_game_is_killed_nobody_is_stuck_and_nothing_is_paid_twice()
    {
        var restarts = RestartDrill.Run(minutes: 0).ToList();
        Assert.All(restarts, restart => Assert.Empty(restart.Problems));
        Assert.InRange(restarts.Count, 14, 100);
    }

    [Fact]
    public void While_he_is_led_no_other_button_answers()
    {
        using var game = Begin();
        var pupil = new Pupil(game);
        pupil.Tapping += _ => Assert.InRange(game.Runtime.Ui.Canvases.SelectMany(canvas => canvas.Node.All<Button>())
            .Count(button => button.CanClick && button.Node.Name != "tap" && button != game.Level!.Get<MUI>().GetWindow<GameScreen>().SettingsButton), 0, 1);
        pupil.Attend();
    }

    [Fact]
    public void While_June_serves_the_first_customer_the_gear_opens_the_settings_and_the_opening_goes_on_after_them()
    {
        using var game = Begin();
        var (pupil, ui, wasOpen) = (new Pupil(game), game.Level!.Get<MUI>(), false);
        pupil.Waiting += LookAtSettings;
        pupil.Attend();

        Assert.True(wasOpen);
        AssertIsFree(game);

        void LookAtSettings()
        {
            if (ui.GetWindow<GameScreen>().IsHidden)
                return;
            pupil.Waiting -= LookAtSettings;
            Assert.False(game.Level!.Get<SStationIncome>().CanCollectSafe(StationType.GasStation));
            pupil.Tap(ui.GetWindow<GameScreen>().SettingsButton.Node);
            game.Play(.5);
            wasOpen = ui.Open<SettingsPopup>() is not null;
        }
    }

    [Fact]
    public void The_reward_for_the_first_worker_can_be_taken_while_he_says_hello()
    {
        using var game = Begin();
        var (pupil, station) = (new Pupil(game), game.Level!.Get<ICurrentLevel>().Level.BuildingOf(StationType.GasStation));
        while (station.Building.Stat.EmployeeIndices.Count == 0 || station.Business.IsEligibleForNoWorkerIcon)
            pupil.Step();
        game.Play(1);
        var panel = game.Level!.Get<MUI>().GetWindow<GameScreen>().LevelQuestViewContainer.GetActivePanel()!;
        var quest = panel.Quest!;
        pupil.Tap(panel.Button.Node);

        Assert.True(game.Level!.Get<StartTutorial>().IsPlaying);
        Assert.True(quest.WasRewardGot);
    }

    [Fact]
    public void A_lesson_that_cannot_go_on_lets_the_player_go()
    {
        using var game = Begin();
        var pupil = new Pupil(game);
        // What the first quest pays is enough for one upgrade, not for two.
        game.Level!.Get<StartTutorial>().StepCompleted += step =>
        {
            if (step == TutorialKey.FirstQuestClaimed)
                game.Level!.Get<MLevelStats>().Stats.SetMoney(SafeDouble.Zero);
        };
        pupil.Attend();
        game.Level!.Get<MUI>().GoBack();

        Assert.Equal(1, game.Level!.Get<MLevelStats>().Stats.VisitorAmount.CurrentValue);
        AssertIsFree(game);
    }

    [Fact]
    public void Who_has_left_the_opening_and_spent_everything_can_still_build_and_hire()
    {
        var save = new MemoryStore();
        save.SetBool(PrefKeys.StartTutorial0Ended, true);
        using var game = Begin(save);
        var (stats, station) = (game.Level!.Get<MLevelStats>().Stats, game.Level!.Get<ICurrentLevel>().Level.BuildingOf(StationType.GasStation));
        for (var step = 0; step < 3; step++)
        {
            stats.SetMoney(SafeDouble.One);
            game.Play(.1);
            station.BuyNextStep();
        }

        Assert.Equal((1, 1, SafeDouble.One), (station.Building.CurrentLvl, station.Building.Stat.EmployeeIndices.Count, stats.Money.CurrentValue));
    }

    static GameHost Begin(MemoryStore? save = null)
    {
        var game = new GameHost(save ?? new(), seed: 1, isWatched: false, withTutorials: true);
        game.EnterLevel();
        return game;
    }

    static void AssertIsFree(GameHost game)
    {
        game.Play(1);
        var ui = game.Level!.Get<MUI>();
        Assert.False(game.Level!.Get<MCamera>().CameraMover.Locked);
        Assert.IsType<CoreGameScreen>(Assert.Single(ui.OpenedWindows));
        var tab = game.Level!.Get<UpgradeMenuButton>().Tab;
        new Pupil(game).Tap(tab.Node);
        Assert.IsType<LevelUpgradeScreen>(ui.OpenedWindows[^1]);
    }
}
