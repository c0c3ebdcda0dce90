using R3;

namespace Game;

/// <summary>
/// The second investor of an event's level. He stays by the road and gives the event's currency for an ad. His gift grows with the number of
/// ads watched. After each he rests for a while.
/// </summary>
public sealed class SLevelEventCurrencyInvestor(
    CurrencyInvestorSettings settings, FairClock time, ClocksService clocks, ILevelFacts level, MLevelStats levelStats, RewardService rewards,
    IEnumerable<ICurrencyInvestorPopup> popups, IEnumerable<IInvestorBonus> bonuses, Linker scene)
{
    readonly ICountdownTimer _rest = scene.Own(clocks.CreateRealtime(GameClockId.FairUtc, tickUnderAds: false));
    readonly ICurrencyInvestorPopup? _popup = popups.Only();
    bool _isOffering;

    /// <summary>How long the investor still rests. He can be tapped when the countdown has ended.</summary>
    public ICountdown Rest => _rest;

    /// <summary>The amount that the investor would give at this moment.</summary>
    public int RewardAmount => (int)MathF.Round(bonuses.Aggregate((float)CurrentStep.Step.GivenAmount, (all, bonus) => all * bonus.TokenFactor));

    static int WatchedAds
    {
        get => PrefsManager.GetInt(PrefKeys.LevelEventInvestorViewCount);
        set => PrefsManager.SetInt(PrefKeys.LevelEventInvestorViewCount, value);
    }

    /// <summary>The investor comes as soon as the first station stands.</summary>
    public void Enable() => scene.Own(levelStats.Stats.GetStat(level.Stations[0]).UpgradedLevelNumber
        .Where(stationLevel => stationLevel > 0).Take(1).Subscribe(_ => Settle()));

    public async Task Tap()
    {
        if (_isOffering || _rest.State.CurrentValue != CountdownState.Ended || _popup is not { } popup)
            return;
        _isOffering = true;
        try
        {
            var offer = MakeOffer();
            if (await popup.ShowAsync(offer, scene.Token))
                Give(offer);
        }
        finally
        {
            _isOffering = false;
        }
    }

    void Settle()
    {
        var (rest, delay) = (time.GetLeft(PrefKeys.LevelEventInvestorCooldown, TimeSpan.FromMinutes(CurrentStep.Step.Cooldown)), TimeSpan.FromSeconds(settings.StartDelay));
        _rest.Start(rest > delay ? rest : delay);
    }

    void Give(LevelEventInvestorPopupModel offer)
    {
        PrefsManager.Together(() =>
        {
            rewards.ApplyRewardImmediate(new(settings.Currency, RewardType.Currency, offer.RewardAmount, RewardSource.Investor));
            WatchedAds++;
            time.Begin(PrefKeys.LevelEventInvestorCooldown);
            PrefsManager.ForceSave();
        });
        _rest.Start(TimeSpan.FromMinutes(CurrentStep.Step.Cooldown));
    }

    LevelEventInvestorPopupModel MakeOffer()
    {
        var (step, previous) = CurrentStep;
        return new(settings.Currency, RewardAmount, previous, WatchedAds, step.AdsToNextLevelCum,
            IsLast: step == settings.Steps[^1], IsFree: bonuses.Any(bonus => bonus.IsFree));
    }

    (CurrencyInvestorStep Step, int Previous) CurrentStep
    {
        get
        {
            var passed = settings.Steps.SkipLast(1).TakeWhile(step => WatchedAds >= step.AdsToNextLevelCum).ToList();
            return (settings.Steps[passed.Count], passed.LastOrDefault()?.AdsToNextLevelCum ?? 0);
        }
    }
}
