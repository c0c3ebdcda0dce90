using Robot;

namespace Game.Tests;

public sealed class RenovationLessonTests
{
    [Fact]
    public void The_first_business_that_has_grown_old_is_shown_and_its_window_opened()
    {
        var save = Newcomer.SaveOn(3);
        save.SetInt(PrefKeys.NewCardsShownLevel, 3);
        using var game = new GameHost(save, seed: 1, isWatched: false, withTutorials: true);
        game.EnterLevel();
        game.Play(3);
        var (pupil, stats) = (new Pupil(game), game.Level!.Get<MLevelStats>().Stats);
        pupil.Attend();
        var lesson = game.Level.Get<ManagerRenovationTutorial>();
        var business = game.Level.Get<ICurrentLevel>().Level.Node.All<BuildingComponent>().First(business => business.Building.IsRenovationAvailable);

        stats.SetStationLevel(business.Station.Type, game.Level.Get<LevelBalanceService>().BalanceConfig.GetRenovationLevel(business.Building.StationIndex));
        game.Play(2);
        // The lesson waits until the business has a worker.
        Assert.False(pupil.IsTaught);
        // Meanwhile, the player looks at an attraction. Its window makes room for the lesson, in which it couldn't be left.
        game.Level.Get<MUI>().GetWindow<UIObjectUnlockWindow>().OpenFor(game.Level.Get<ICurrentLevel>().Level.Node.All<UnlockableObjectComponent>().Single());
        stats.AddEmployee(business.Station.Type, 0);
        game.Play(3);
        Assert.Equal((true, null), (pupil.IsTaught, game.Level.Get<MUI>().Open<UIObjectUnlockWindow>()));
        while (lesson.IsNotEnded || game.Level.Get<MUI>().Open<UIBuildingRenovateWindow>() is null)
            pupil.Step();
        // He may take his time: the next lesson, which would close the window, waits.
        var isNextOn = false;
        game.Level.Get<QueuedEventsController>().AddEvent(new(Urgency.Lesson, _ => Task.FromResult(isNextOn = true)));
        stats.SetMoney(new(1e12));
        game.Play(4);
        Assert.False(isNextOn);
        // And he may look at something else meanwhile.
        pupil.Tap(game.Level.Get<MUI>().GetWindow<GameScreen>().SettingsButton.Node);
        game.Play(1);
        game.Level.Get<MUI>().Open<SettingsPopup>()!.Close();
        game.Play(1);
        pupil.Tap(game.Level.Get<MUI>().Open<UIBuildingRenovateWindow>()!.BuyButton);
        Assert.True(business.Building.IsRenovated);
        pupil.Attend();
        Assert.Equal((false, true), (lesson.IsDue, isNextOn));
    }
}
