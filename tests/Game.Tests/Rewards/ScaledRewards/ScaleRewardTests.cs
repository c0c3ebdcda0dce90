using static Game.ScaleRewardsPlacementVariant;

namespace Game.Tests;

public class ScaleRewardTests
{
    static readonly ScaleRewardsConfig Offer = ScaleRewardsConfig.Gems with { ByAds = [(0, 5), (2, 10), (5, 15)], ByLevel = [(1, 5), (4, 8)] };

    [Theory]
    [InlineData(ButtonsWithPopup, 0, 1, 1, "5>10 1/2")]
    [InlineData(ScrollBanners, 9, 2, 1, "10>15 0/3")]
    [InlineData(ButtonsWithPopup, 0, 7, 1, "15>15 0/0")]
    [InlineData(ButtonsWithPopup, 0, 7, 1.5f, "22>22 0/0")]
    [InlineData(JustButtons, 2, 7, 1, "5>8 0/0")]
    [InlineData(JustButtons, 3, 0, 1, "8>8 0/0")]
    [InlineData(None, 3, 7, 1, "5>8 0/0")]
    public void The_amount_grows_with_commercials_or_with_the_level(ScaleRewardsPlacementVariant variant, int level, int watched, float perk, string expected)
    {
        using var player = new Newcomer(null, new Perk(perk));
        var service = player.Get<ScaleRewardService>();
        service.CurrentVariant = variant;
        PrefsManager.SetInt(PrefKeys.LevelNumber, level);
        PrefsManager.SetInt(Offer.CountKey, watched);
        var model = service.GetModel(Offer);
        Assert.Equal(expected, $"{model.CurrentReward.Amount}>{model.NextReward.Amount} {model.WatchedAds}/{model.NeedWatchAds}");
    }

    [Fact]
    public void If_a_server_lets_nothing_grow_the_crews_page_still_pays_for_commercials()
    {
        using var player = new Newcomer(Newcomer.SaveOn(1));
        player.Serve(("scale_rewards_placement_2", false));
        var page = player.Ui.ShowWindow<ManagersScreen>();
        player.Game.Play(1);
        Assert.Equal(2, page.Node.All<ScaleRewardButton>(includeInactive: false).Count());
    }

    [Fact]
    public void A_server_may_say_how_many_gems_a_commercial_brings()
    {
        using var player = new Newcomer();
        player.Serve(("workshop_gems_free", 12));
        Assert.Equal(12, player.Get<ScaleRewardService>().GetModel(Offer).CurrentReward.GetIntAmount());
    }

    [Fact]
    public void Three_commercials_pay_and_half_a_day_after_the_first_all_are_back()
    {
        using var player = new Newcomer();
        var (service, stats) = (player.Get<ScaleRewardService>(), player.Get<GameStats>());
        stats.Get(RewardId.CurrencyAdTicket).SetAtLeast(9);
        var button = player.Ui.ShowModeledWindow<UIScaleRewardsProgressPopup, ScaleRewardsConfig>(Offer).Node.All<ScaleRewardButton>().Single();
        player.Game.Play(1);
        player.TapTwice(button.Node);
        Assert.Equal(8, stats.Get(RewardId.CurrencyAdTicket).CurrentAmount);
        player.Game.Play(1);
        for (var i = 0; i < 3; i++)
            player.Tap(button);
        player.Game.Play(3);
        Assert.Equal((5 + 5 + 10, 6), (stats.Get(RewardId.CurrencyGem).CurrentAmount, stats.Get(RewardId.CurrencyAdTicket).CurrentAmount));

        Assert.Equal([0, 3], [LeftAfter(.9), LeftAfter(.6)]);
        player.Tap(button);
        Assert.Equal([2, 3], [LeftAfter(.9), LeftAfter(.2)]);

        int LeftAfter(double cooldowns)
        {
            player.Pass(Offer.Attempts.Cooldown * cooldowns);
            player.Game.Play(1.1);
            return service.GetAttempts(Offer).Left;
        }
    }

    /// <summary>Each number moves the clock by so many cooldowns, one after the other.</summary>
    [Theory]
    [InlineData(new[] { -5.0 }, 0)]
    [InlineData(new[] { -5.0, 5 }, 0)]
    [InlineData(new[] { -5, 6.5 }, 3)]
    [InlineData(new[] { 2.5, -9 }, 3)]
    public void A_clock_that_was_set_back_brings_no_attempt_twice(double[] cooldowns, int left)
    {
        using var player = new Newcomer();
        var service = player.Get<ScaleRewardService>();
        for (var i = 0; i < 3; i++)
            service.Pay(Offer, null);
        foreach (var time in cooldowns)
        {
            player.Pass(Offer.Attempts.Cooldown * time);
            player.Game.Play(1.1);
        }
        Assert.Equal(left, service.GetAttempts(Offer).Left);
    }

    sealed class Perk(float multiplier) : IGameModule, IScaleRewardPerk
    {
        public float GetMultiplier(RewardId currency) => multiplier;

        public void Gameplay(ScopeBuilder services) => services.Instance<IScaleRewardPerk>(this);
    }
}
