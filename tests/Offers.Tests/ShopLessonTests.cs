using Robot;

namespace Offers.Tests;

public sealed class ShopLessonTests
{
    /// <param name="days">How long the player stays away before.</param>
    [Theory]
    [InlineData(0)]
    [InlineData(5)]
    public void The_shop_opens_with_gems_for_nothing(int days)
    {
        using var game = Begin(level: 0);
        Learn(game);
        ((SimulatedTime)game.Runtime.Clock.Provider).Advance(TimeSpan.FromDays(days));
        var gems = Gems(game);
        game.Level!.Get<MLevelStats>().Stats.SetStationLevel(StationType.GasStation, 45);
        game.Play(2);
        Learn(game);
        Assert.True(Gems(game) >= gems + 8);
        Assert.False(game.Level!.Get<FreeGems>().IsAvailable);
        // The first offer has followed.
        Assert.Equal((true, false), (game.Level!.Get<ComboPack>().IsOnSale, game.Level!.Get<ComboPack>().WantsAttention));
    }

    [Fact]
    public void Whoever_has_already_been_in_the_shop_is_not_sent_there_again()
    {
        using var game = Begin(level: 0);
        Learn(game);
        game.Level!.Get<MLevelStats>().Stats.SetStationLevel(StationType.GasStation, 45);
        game.Level!.Get<FreeGems>().Take(game.Level!.Get<MUI>().GetWindow<GameScreen>().Node);
        for (var i = 0; i < 60; i++)
        {
            game.Play(1);
            Assert.Null(game.Level!.Get<MUI>().Open<ShopScreen>());
        }
    }

    [Fact]
    public void Whoever_gets_his_first_booster_learns_to_use_it()
    {
        using var game = Begin(level: 4);
        var boosters = game.Level!.Get<ShopOfferController>();
        boosters.AddOffer(OfferMultiplierType.x2_10, 1, ("pack", "pack"));
        Learn(game, () => boosters.Multiplier > 1);
        Assert.Equal(2, boosters.Multiplier);
    }

    /// <summary>The boosters came in a pack. Players who have started one before aren't led there at all.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Nobody_has_to_start_a_booster_that_he_keeps_for_later(bool hasStarted)
    {
        using var game = Begin(level: 2, "EvidenceTutorialEnded");
        Learn(game);
        var boosters = game.Level!.Get<ShopOfferController>();
        boosters.AddOffer(OfferMultiplierType.x3_20, 2, ("pack", "pack"));
        if (hasStarted)
            boosters.ActivateOffer(OfferMultiplierType.x3_20);
        Wait();
        var (ui, pupil) = (game.Level!.Get<MUI>(), new Pupil(game));
        Assert.Equal(!hasStarted, pupil.IsTaught);
        if (hasStarted)
            return;

        Patience.Until(() => ui.Open<ShopScreen>() is not null, pupil.Step, 50);
        game.Play(9);
        pupil.Tap(ui.Open<ShopScreen>()!.Node.All<WindowFrame>().Single().CloseButton);
        game.Play(1);
        Assert.False(pupil.IsTaught);
        game.Restart();
        game.EnterLevel();
        Wait();
        Assert.Equal((false, 2), (new Pupil(game).IsTaught, game.Level!.Get<ShopOfferController>().GetAmountInInventory(OfferMultiplierType.x3_20)));

        void Wait()
        {
            ((SimulatedTime)game.Runtime.Clock.Provider).Advance(TimeSpan.FromMinutes(5));
            game.Play(40);
        }
    }

    [Fact]
    public void Whoever_knows_Lily_is_shown_the_free_chest_of_the_day()
    {
        using var game = Begin(level: 1, PrefKeys.ManagerUpgradeTutorialEnded, PrefKeys.ManagerLilyTutorialEnded);
        Learn(game);
        Assert.False(game.Level!.Get<ManagerFreeChestController>().IsFreeChestAvailable);
        Assert.True(PrefsManager.GetBool(ShopKeys.FreeChestLessonEnded));
    }

    [Fact]
    public void The_first_exit_of_the_endless_road_is_taken_together()
    {
        using var game = Begin(level: 2);
        var offer = game.Level!.Get<EndlessOffer>();
        Assert.Equal((true, false), (offer.IsOnSale, offer.WantsAttention));
        var ui = game.Level!.Get<MUI>();
        ui.GetWindow<GameScreen>().ColumnOf(GameScreenScrollElementType.EndlessOffer).Shown.Single(shown => shown.Type == GameScreenScrollElementType.EndlessOffer).Button.Click();
        Assert.Null(ui.Open<EndlessOfferWindow>());
        Learn(game);
        Assert.Equal((1, true), (offer.Step, PrefsManager.GetBool(EndlessKeys.LessonEnded)));
    }

    static GameHost Begin(int level, params string[] learnt)
    {
        var save = Newcomer.SaveOn(level);
        foreach (var lesson in learnt)
            save.SetBool(lesson, true);
        save.SetInt(PrefKeys.NewCardsShownLevel, level);
        save.SetInt(PrefKeys.OverallLevelNumber, level);
        GameHost game = new(save, seed: 1, isWatched: false, withTutorials: true);
        game.EnterLevel();
        game.Play(5);
        return game;
    }

    /// <summary>Plays one lesson after the other, with the pauses between them, until none is left.</summary>
    static void Learn(GameHost game, Func<bool>? knowsEnough = null)
    {
        var pupil = new Pupil(game);
        do
        {
            pupil.Attend();
            ((SimulatedTime)game.Runtime.Clock.Provider).Advance(TimeSpan.FromMinutes(5));
            game.Play(32);
        }
        while (pupil.IsTaught && knowsEnough?.Invoke() != true);
    }

    static int Gems(GameHost game) => game.Level!.Get<GameStats>().Get(RewardId.CurrencyGem).CurrentAmount;
}
