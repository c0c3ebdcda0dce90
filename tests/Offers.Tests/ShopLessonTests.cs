using Robot;

namespace Offers.Tests;

public sealed class ShopLessonTests
{
    [Fact]
    public void The_shop_opens_with_gems_for_nothing()
    {
        using var game = Begin(level: 0);
        new Pupil(game).Attend();
        var gems = Gems(game);
        game.Level!.Get<MLevelStats>().Stats.SetStationLevel(StationType.GasStation, 45);
        game.Play(2);
        new Pupil(game).Attend();
        Assert.True(Gems(game) >= gems + 8);
        Assert.False(game.Level!.Get<FreeGems>().IsAvailable);
    }

    [Fact]
    public void Whoever_has_never_had_a_booster_gets_one_and_learns_to_use_it()
    {
        using var game = Begin(level: 4);
        new Pupil(game).Attend();
        Assert.Equal(2, game.Level!.Get<ShopOfferController>().Multiplier);
    }

    [Fact]
    public void Whoever_knows_Lily_is_shown_the_free_chest_of_the_day()
    {
        using var game = Begin(level: 1, PrefKeys.ManagerUpgradeTutorialEnded, PrefKeys.ManagerLilyTutorialEnded);
        new Pupil(game).Attend();
        Assert.False(game.Level!.Get<ManagerFreeChestController>().IsFreeChestAvailable);
        Assert.Equal(1, PrefsManager.GetInt(ShopKeys.FreeChestLessonEnded));
    }

    [Fact]
    public void The_first_exit_of_the_endless_road_is_taken_together()
    {
        using var game = Begin(level: 2);
        new Pupil(game).Attend();
        var offer = game.Level!.Get<EndlessOffer>();
        offer.Begin();
        game.Play(3);
        new Pupil(game).Attend();
        Assert.Equal((1, 1), (offer.Step, PrefsManager.GetInt(EndlessKeys.LessonEnded)));
    }

    static GameHost Begin(int level, params string[] learnt)
    {
        var save = Newcomer.SaveOn(level);
        foreach (var lesson in learnt)
            save.SetInt(lesson, 1);
        save.SetInt(PrefKeys.NewCardsShownLevel, level);
        GameHost game = new(save, seed: 1, isWatched: false, withTutorials: true);
        game.EnterLevel();
        game.Play(5);
        return game;
    }

    static int Gems(GameHost game) => game.Level!.Get<GameStats>().Get(RewardId.CurrencyGem).CurrentAmount;
}
