using R3;

namespace Game;

/// <summary>Shows ads. The game's time stands still behind them.</summary>
public sealed class MAds(
    Runtime game, IEnumerable<IAdsProvider> providers, IEnumerable<IFreePlacement> freePlacements, MAnalytics analytics, Linker run)
    : IFullscreenAds
{
    /// <summary>Seconds without an interstitial after any ad.</summary>
    const double InterstitialPause = 120;

    readonly IAdsProvider? _provider = providers.Only();
    readonly IFreePlacement[] _freePlacements = [.. freePlacements];
    readonly ReactiveProperty<bool> _adsShowing = new();
    readonly Subject<AdWatchType> _adWatched = new();
    readonly Subject<AdViewType> _adViewWatched = new();
    double _lastAdEnd = game.Clock.RealTime, _leftAt = double.NegativeInfinity;
    bool _hasGreeted;

    /// <summary>An ad was seen, or its reward was given without it. Fires before the reward is given.</summary>
    public Observable<AdWatchType> AdWatched => _adWatched;

    /// <summary>What the ad was for, also when its reward was given without it.</summary>
    public Observable<AdViewType> AdViewWatched => _adViewWatched;

    public ReadOnlyReactiveProperty<bool> AdsShowing => _adsShowing;

    /// <summary>Seconds since the last ad, unscaled; 0 while one is on.</summary>
    public double Rest => _adsShowing.Value ? 0 : game.Clock.UnscaledTime - _leftAt;

    /// <summary>The player has paid for peace: no ads but those that he asks for.</summary>
    public bool AreAdsDisabled => PrefsManager.GetBool(PrefKeys.NoAdsNonConsumable) || Array.Exists(_freePlacements, static free => free.BringsPeace);

    /// <summary>The player gets all but a few rewards without an ad, so no quest asks him to watch some.</summary>
    public bool AreAllFree => Array.Exists(_freePlacements, static free => free.FreesAll);

    /// <summary>A lesson is running, which no interstitial may interrupt.</summary>
    public bool IsLockedByTutorial { get; set; }

    public void DisableAds() => PrefsManager.SetBool(PrefKeys.NoAdsNonConsumable, true);

    public bool IsRewardedAdReady() => !_adsShowing.Value && _provider is { IsReady: true };

    /// <summary>The player gets the reward without an ad.</summary>
    public bool IsFree(RewardedPlacement placement) => Array.Exists(_freePlacements, free => free.IsFree(placement));

    /// <summary>True when the player has earned the reward; false when he closed the ad early or there was none.</summary>
    public async Task<bool> ShowRewardedAd(RewardedPlacement placement)
    {
        var isWatched = await Show(placement.AdName ?? placement.Placement, isRewarded: true) == AdResult.Watched;
        if (!isWatched)
            return false;
        _adWatched.OnNext(AdWatchType.RewardedWatched);
        _adViewWatched.OnNext(placement.AdViewType);
        return true;
    }

    /// <summary>To be called when the reward of an ad is given for a ticket, or for nothing.</summary>
    public void NotifyRewardedSkipped(RewardedPlacement placement)
    {
        _adWatched.OnNext(AdWatchType.RewardedSkipped);
        _adViewWatched.OnNext(placement.AdViewType);
    }

    /// <summary>Ends when the ad is gone, or at once when none is to be shown now.</summary>
    /// <returns>Whether there was one.</returns>
    public async Task<bool> ShowInterstitialWithDelay(string placement, double seconds)
    {
        await Wait.Seconds(seconds, run.Token);
        return await ShowInterstitialWithoutDelay(placement);
    }

    /// <inheritdoc cref="ShowInterstitialWithDelay"/>
    public async Task<bool> ShowInterstitialWithoutDelay(string placement)
    {
        if (AreAdsDisabled || IsLockedByTutorial || game.Clock.RealTime - _lastAdEnd < InterstitialPause
            || await Show(placement, isRewarded: false) == AdResult.Failed)
            return false;
        _adWatched.OnNext(AdWatchType.InterstitialViewed);
        return true;
    }

    /// <summary>Greets a player who comes back, once in a run and not in his first.</summary>
    public async Task ShowAppOpen(int session)
    {
        if (AreAdsDisabled || session < 2 || _hasGreeted)
            return;
        _hasGreeted = true;
        await Show("app_open", isRewarded: false);
    }

    async Task<AdResult> Show(string ad, bool isRewarded)
    {
        if (!IsRewardedAdReady())
        {
            analytics.OnAdEnded(ad, isRewarded, AdResult.Failed);
            return AdResult.Failed;
        }
        var speed = game.Clock.Scale;
        try
        {
            game.Clock.Scale = 0;
            _adsShowing.Value = true;
            var result = await _provider!.Show(isRewarded, run.Token);
            analytics.OnAdEnded(ad, isRewarded, result);
            return result;
        }
        finally
        {
            (_lastAdEnd, _leftAt) = (game.Clock.RealTime, game.Clock.UnscaledTime);
            game.Clock.Scale = speed;
            _adsShowing.Value = false;
        }
    }
}
