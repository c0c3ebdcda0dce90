using Robot;

namespace Features.Tests;

public sealed class LessonPauseTests
{
    [Fact]
    public void The_second_of_two_new_things_waits_for_its_lesson_also_across_a_restart()
    {
        using var log = new ErrorLog();
        var save = Newcomer.SaveOn(1);
        save.SetInt(PrefKeys.OverallLevelNumber, 1);
        // The offer that answers to the third business has been there.
        save.SetString("Lvl2ManagerOfferTimerKey", """{ "Begun": 1 }""");
        using var game = new GameHost(save, seed: 1,
            modules: [.. GameModules.In().Where(module => module is not ITutorialModule or DailyRewardLessonModule or OrdersLessonsModule)],
            isWatched: false, withTutorials: true);
        game.EnterLevel();
        new Pupil(game).Attend();
        var steps = new List<TutorialKey>();
        game.Level!.Get<BaseTutorialService>().Tutorials.OfType<DailyRewardTutorial>().Single().StepCompleted += steps.Add;
        foreach (var business in new[] { StationType.CarService, StationType.Toilet })
            game.Level!.Get<MLevelStats>().Stats.SetStationLevel(business, 15);
        Assert.True(IsTaught());
        Assert.Equal([TutorialKey.DailyRewardsScreenOpened, TutorialKey.DailyRewardsFirstRewardGot], steps);
        // The first reward is doubled without a commercial.
        Assert.Equal((false, 20), (game.Level!.Get<DailyRewardService>().CanClaim, game.Level!.Get<GameStats>().Get(RewardId.CurrencyGem).CurrentAmount));
        Assert.True(game.Level!.Get<OrdersActivator>().AreRecipesOpen);

        Assert.False(IsTaught());
        game.Restart();
        game.EnterLevel();
        Assert.False(IsTaught());
        Assert.Equal(0, Pieces());

        game.Play(5 * 60);
        Assert.True(IsTaught());
        Assert.Equal(2, Pieces());
        Assert.Empty(log.Errors);

        bool IsTaught()
        {
            game.Play(32);
            var pupil = new Pupil(game);
            var isTaught = pupil.IsTaught;
            pupil.Attend();
            return isTaught;
        }

        int Pieces() => game.Level!.Get<OrdersCollection>().GetFragments(game.Level!.Get<FuelOrdersBalanceProvider>().GetRecipe("Common_2")!).Sum();
    }
}
