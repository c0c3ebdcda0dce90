using R3;

namespace Game.Tests;

public sealed class AdsTests : IDisposable, IAdsProvider
{
    readonly SavedGame _game = new();
    readonly MAnalytics _analytics;
    readonly List<AdWatchType> _watched = [];

    public AdsTests() => _analytics = new(_game.Runtime);

    public void Dispose()
    {
        _analytics.Dispose();
        _game.Dispose();
    }

    bool IAdsProvider.IsReady => true;
    Task<AdResult> IAdsProvider.Show(bool isRewarded, CancellationToken token) => Task.FromResult(AdResult.Failed);

    MAds Open(IAdsProvider provider)
    {
        var ads = new MAds(_game.Runtime, [provider], [], _analytics, new());
        ads.AdWatched.Subscribe(_watched.Add);
        return ads;
    }

    MAds OpenCommercials() => Open(new CommercialBreak(_game.Runtime, new(_game.Runtime, "test")));

    [Fact]
    public async Task Every_commercial_earns_its_reward_while_time_stands_still()
    {
        using var log = new ErrorLog();
        var ads = OpenCommercials();
        foreach (var _ in Commercial.All)
        {
            var ad = ads.ShowRewardedAd(RewardedPlacement.FreeChest);
            _game.Play(7.9);
            Assert.True(ads.AdsShowing.CurrentValue);
            Assert.False(ad.IsCompleted);
            _game.Play(.2);
            Assert.True(await ad);
        }
        Assert.Equal(Commercial.All.Count, _watched.Count);
        Assert.Equal(Commercial.All.Count * .1, _game.Clock.Time, 1);
        Assert.Equal(1, _game.Clock.Scale);
        Assert.Empty(log.Errors);
        Assert.Empty(_game.Runtime.Scenes.All<Film>());
    }

    [Fact]
    public void The_level_is_not_drawn_beneath_a_commercial_and_is_back_after_it()
    {
        using var player = new Newcomer();
        var camera = player.Get<MCamera>().WorldCamera;

        player.Get<MAds>().ShowRewardedAd(RewardedPlacement.FreeChest).Detach();
        player.Game.Play(4);
        Assert.False(camera.Enabled);
        player.Game.Play(5);
        Assert.True(camera.Enabled);
    }

    /// <summary>The player would come back to it without having seen it open, or what the commercial has brought him.</summary>
    [Fact]
    public void No_offer_opens_behind_a_commercial_nor_right_after_it()
    {
        using var player = new Newcomer();
        var isOpen = false;
        player.Get<MAds>().ShowRewardedAd(RewardedPlacement.FreeChest).Detach();
        player.Get<QueuedEventsController>().AddEvent(new(Urgency.Offer, _ => Task.FromResult(isOpen = true)));
        player.Game.Play(8.3);
        Assert.False(isOpen);
        player.Game.Play(.7);
        Assert.True(isOpen);
    }

    [Fact]
    public void The_road_is_heard_again_after_a_restart_that_breaks_off_a_commercial()
    {
        using var player = new Newcomer();
        player.Get<MAds>().ShowRewardedAd(RewardedPlacement.FreeChest).Detach();
        player.Game.Play(1);
        player.Game.Restart();
        player.Game.EnterLevel();
        Assert.False(player.Game.Runtime.Audio.IsWorldLocked);
    }

    [Fact]
    public async Task Interstitials_leave_the_player_in_peace()
    {
        var ads = OpenCommercials();
        await ads.ShowInterstitialWithoutDelay("too soon");
        _game.Play(121);
        ads.IsLockedByTutorial = true;
        await ads.ShowInterstitialWithoutDelay("in the middle of a lesson");
        ads.IsLockedByTutorial = false;
        var ad = ads.ShowInterstitialWithDelay("now", 0);
        _game.Play(8.1);
        await ad;
        Assert.Equal([AdWatchType.InterstitialViewed], _watched);

        _game.Play(121);
        new NoAdsReward(ads).ApplyImmediate(new(RewardId.ProgressNoAds, RewardType.Progress, 1), 1, null);
        await OpenCommercials().ShowInterstitialWithoutDelay("paid for peace");
        Assert.Single(_watched);
    }

    [Theory]
    [InlineData(1, false, false)]
    [InlineData(2, true, false)]
    [InlineData(2, false, true)]
    public void An_ad_greets_only_who_comes_back_and_not_on_every_level(int session, bool paidForPeace, bool isGreeted)
    {
        var ads = OpenCommercials();
        if (paidForPeace)
            ads.DisableAds();
        Assert.Equal(isGreeted, !ads.ShowAppOpen(session).IsCompleted);
        _game.Play(9);
        Assert.True(ads.ShowAppOpen(session).IsCompleted);
    }

    [Fact]
    public async Task Closed_early_or_missing_it_earns_nothing_and_the_game_goes_on()
    {
        var ads = OpenCommercials();
        var ad = ads.ShowRewardedAd(RewardedPlacement.FreeChest);
        _game.Play(1);
        var film = _game.Runtime.Scenes.All<Film>().Single().Node;
        // The back key presses the button that it has pressed before.
        foreach (var stay in new[] { "ad_stay", "Close" })
        {
            film.All<KitButton>().Single().Click();
            // The film pauses while the game asks whether the player wants to leave it.
            _game.Play(20);
            film.Find(stay)!.Require<Button>().Click();
            _game.Play(1);
            Assert.False(ad.IsCompleted);
        }
        film.All<KitButton>().Single().Click();
        film.Find("ad_leave")!.Require<Button>().Click();
        Assert.False(await ad);
        Assert.False(await Open(this).ShowRewardedAd(RewardedPlacement.FreeChest));

        Assert.Empty(_watched);
        Assert.False(ads.AdsShowing.CurrentValue);
        Assert.Equal(1, _game.Clock.Scale);
    }
}
