using R3;

namespace Game;

/// <summary>A man by the road who pays about a minute's income for watching an ad. He comes, waits a while and leaves.</summary>
public sealed class SInvestor(
    InvestorRewardCalculator calculator, InvestorSettings settings, ILevelFacts level, LevelKeys keys, MLevelStats levelStats, FeatureGates gates,
    InvestorClaims claims, IEnumerable<IInvestorPopup> popups, IEnumerable<IInvestorBonus> bonuses,
    IEnumerable<IInvestorGift> gifts, Linker scene)
{
    const float BreathBetweenVisits = 2;

    static readonly Logger Log = Logger.For<SInvestor>();

    readonly ReactiveProperty<InvestorState> _state = new();
    readonly ReactiveProperty<bool> _isHidden = new();
    readonly Signal _tapped = new(), _called = new();
    readonly IInvestorPopup? _popup = popups.FirstOrDefault(popup => popup.StandsIn) ?? popups.Only();

    /// <summary>The investor has left without being tapped.</summary>
    public event Action? Skipped;

    public ReadOnlyReactiveProperty<InvestorState> State => _state;

    /// <summary>Whether a tutorial keeps the investor out of sight. He goes on coming and leaving meanwhile.</summary>
    public ReadOnlyReactiveProperty<bool> IsHidden => _isHidden;

    /// <summary>The share of the investor's waiting time that is left.</summary>
    public float Patience { get; private set; }

    /// <summary>What the investor would pay at this moment.</summary>
    public SafeDouble Reward => SafeDouble.Max(level.LeastInvestment, calculator.RawReward) * Factor.AsSafeDouble();

    float Factor => bonuses.Aggregate(1f, (all, bonus) => all * bonus.Factor);

    float AppearDelay => settings.Cooldowns.Count > 0
        ? settings.Cooldowns[Math.Min(claims.Count, settings.Cooldowns.Count - 1)]
        : bonuses.Min(bonus => bonus.AppearDelay) ?? settings.AppearingStartDelay;

    /// <summary>Lets the investor come once his feature is open and the first station stands.</summary>
    public void Enable()
    {
        var gate = gates.Of("investor");
        // His very first visit rewards the player for getting so far, so it begins at once.
        var comesAtOnce = keys.IsCore && !gate.IsOpen;
        scene.Own(gate.State.CombineLatest(levelStats.Stats.GetStat(level.Stations[0]).UpgradedLevelNumber,
                (state, stationLevel) => (state == GateState.Open || !keys.IsCore) && stationLevel > 0)
            .Where(canCome => canCome).Take(1).Subscribe(_ => ComeAndGo(comesAtOnce).Detach()));
    }

    public void Tap() => _tapped.Fire();

    /// <summary>Lets the investor come at once, if he isn't there already.</summary>
    public void Call() => _called.Fire();

    public void HideInvestorForTutorials() => _isHidden.Value = true;
    public void ShowInvestorForTutorials() => _isHidden.Value = false;

    async Task ComeAndGo(bool comesAtOnce)
    {
        while (true)
        {
            if (!comesAtOnce)
                await Flow.Race(scene.Token, _called.Wait, token => Wait.Seconds(BreathBetweenVisits + AppearDelay, token));
            comesAtOnce = false;

            Patience = 1;
            _state.Value = InvestorState.Present;
            try
            {
                if (await IsTapped())
                    await Offer();
                else
                    Skipped?.Invoke();
            }
            catch (Exception error) when (!scene.Token.IsCancellationRequested)
            {
                Log.Error(error);
            }
            finally
            {
                _state.Value = InvestorState.Away;
            }
        }
    }

    async Task<bool> IsTapped() => await Flow.Race(scene.Token, _tapped.Wait, LosePatience) == 0;

    Task LosePatience(CancellationToken visit)
    {
        var (clock, left) = (Runtime.Current.Clock, (double)settings.ShowDuration);
        return Wait.Until(() =>
        {
            Patience = (float)((left -= clock.Delta) / settings.ShowDuration);
            return left <= 0;
        }, visit);
    }

    async Task Offer()
    {
        var offer = MakeOffer();
        // Only the very first tap brings a present.
        PrefsManager.SetBool(PrefKeys.FirstInvestorShown, true);
        _state.Value = InvestorState.Offering;
        if (_popup is not { } popup || !await popup.ShowAsync(offer, scene.Token))
            return;
        PrefsManager.Together(() =>
        {
            claims.Count++;
            levelStats.Stats.AddMoney(offer.Reward);
            levelStats.Stats.IncreaseInvestorSeenAmount();
            PrefsManager.ForceSave();
        });
    }

    InvestorPopupModel MakeOffer()
    {
        var isFirst = settings.FirstIsFree && !PrefsManager.GetBool(PrefKeys.FirstInvestorShown);
        return new(
            Reward,
            Factor,
            IsFree: isFirst || bonuses.Any(bonus => bonus.IsFree),
            calculator.IsAllAutomated,
            SafeDouble.Max(level.LeastInvestment, calculator.MaxAutomatedProfit) * (calculator.Temptation * Factor).AsSafeDouble())
        {
            IsFirst = isFirst,
            HasAdvice = calculator.HasAdvice,
            Gifts = [.. gifts.Select(gift => gift.Roll()).OfType<InvestorGift>()],
        };
    }
}
