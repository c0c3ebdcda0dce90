using LiveOps;
using R3;

namespace Game.Tests;

public class GemBoosterTests
{
    static readonly Reward Gems = new(RewardId.CurrencyGem, RewardType.Currency, 10);

    [Fact]
    public void Boosters_double_all_gems_add_up_and_stand_still_while_they_are_held()
    {
        using var player = new Newcomer();
        var (booster, rewards, gems) = (player.Get<GemBooster>(), player.Get<RewardService>(), player.Get<GameStats>().Get(RewardId.CurrencyGem));
        var used = 0;
        player.Get<QuestEvents>().GemMultiplicatorUsed.Subscribe(_ => used++);
        rewards.ApplyRewardImmediate(new(RewardId.GemBooster, RewardType.GemBooster, 2));
        player.Game.Play(1);

        player.Tap(player.Ui.Canvas.Node.All<RoundButton>().Single(button => button.Icon == Icon.GemBooster));
        player.TapTwice(player.Open<GemBoosterPopup>()!.Node.All<Label>().Single(label => label.Text == "ACTIVATE").Node);
        Assert.Equal((1, 1), (used, booster.Amount));
        player.Tap("ADD TIME");
        player.Tap("ADD TIME");
        Assert.Equal((2, 0, 60), (used, booster.Amount, Math.Round(booster.Remaining.TotalMinutes)));

        using (player.Get<IncomeBoostersPauseService>().Pause())
            Pass(player, minutes: 100);
        Pass(player, minutes: 59);
        rewards.ApplyRewardImmediate(Gems);
        rewards.ApplyRewardImmediate(Reward.CreateFixedAmount(RewardId.CurrencyGem, RewardType.Currency, 10, RewardSource.None).AsBought());
        Assert.Equal(20 + 20, gems.CurrentAmount);
        Pass(player, minutes: 1);
        rewards.ApplyRewardImmediate(Gems);
        Assert.Equal(50, gems.CurrentAmount);
    }

    [Theory]
    [InlineData(10, 20)]
    [InlineData(-1, 10)]
    public void A_booster_runs_on_while_the_game_is_closed(int minutesLeft, int worth)
    {
        using var player = new Newcomer();
        player.Get<GemBooster>().AddAmount(2, "test");
        player.Get<GemBooster>().TryActivate();
        player.Pass(GemBooster.MaxDuration - TimeSpan.FromMinutes(minutesLeft));
        player.Reload();
        Assert.Equal((1, worth), (player.Get<GemBooster>().Amount, Gems.GetIntAmount()));
    }

    [Fact]
    public void Summer_time_takes_nothing_from_a_booster()
    {
        var time = new SimulatedTime(new(2024, 3, 10, 6, 50, 0, TimeSpan.Zero), TimeZoneInfo.FindSystemTimeZoneById("America/New_York"));
        using var game = new GameHost(Newcomer.SaveOn(2), time, seed: 1, isWatched: false);
        game.EnterLevel();
        var booster = game.Level!.Get<GemBooster>();
        booster.AddAmount(1, "test");
        booster.TryActivate();
        time.Advance(TimeSpan.FromMinutes(15));
        game.Play(1.1);
        Assert.InRange(booster.Remaining.TotalMinutes, 14.9, 15);
    }

    [Fact]
    public void A_payment_brings_as_many_gems_as_its_window_names_though_the_booster_ends_meanwhile()
    {
        using var player = new Newcomer();
        player.Get<GemBooster>().AddAmount(1, "test");
        player.Get<GemBooster>().TryActivate();
        player.Get<MIAPManager>().BuyProductAsync(TestShop.Gems100).Detach();
        player.Game.Play(.3);
        var texts = Runtime.Current.Scenes.All<StoreSheet>().Single().Node.All<Label>().Select(label => label.Text).ToList();
        Assert.Contains("200", texts);
        Assert.DoesNotContain("product_gems_100".Localized(), texts);
        Pass(player, GemBooster.MaxDuration.TotalMinutes);
        TestShop.Answer(TestCard.Good);
        player.Game.Play(3);
        Assert.Equal(200, player.Get<GameStats>().Get(RewardId.CurrencyGem).CurrentAmount);
    }

    /// <summary>The save moves to another machine, which has the right time and knows nothing of the wrong one.</summary>
    [Fact]
    public void A_clock_that_was_a_year_ahead_makes_no_booster_longer()
    {
        var save = new MemoryStore();
        using (var player = new Newcomer(save))
        {
            player.Pass(TimeSpan.FromDays(365));
            player.Get<GemBooster>().AddAmount(1, "test");
            player.Get<GemBooster>().TryActivate();
        }
        save.Delete(PrefKeys.FairClock);
        using var next = new Newcomer(save);
        Assert.InRange(next.Get<GemBooster>().Remaining.TotalMinutes, 1, GemBooster.MaxDuration.TotalMinutes);
    }

    static void Pass(Newcomer player, double minutes)
    {
        player.Pass(TimeSpan.FromMinutes(minutes));
        player.Game.Play(1.1);
    }
}
