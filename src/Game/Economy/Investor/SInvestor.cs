using Engine;
using R3;

namespace Game;

/// <summary>A man by the road who pays about a minute's income for watching an ad. He comes, waits a while and leaves.</summary>
public sealed class SInvestor(
    InvestorRewardCalculator calculator, InvestorSettings settings, ILevelFacts level, LevelKeys keys, MLevelStats levelStats, FeatureGates gates,
    InvestorClaims claims, IEnumerable<IInvestorPopup> popups, IEnumerable<IInvestorBonus> bonuses,
    IEnumerable<IInvestorGift> gifts, QueuedEventsController queue, Linker scene)
{
    const float BreathBetweenVisits = 2;

    static readonly Logger Log = Logger.For<SInvestor>();

    readonly ReactiveProperty<InvestorState> _state = new();
    readonly ReactiveProperty<bool> _isHidden = new();
    readonly Signal _tapped = new(), _called = new();
    readonly IInvestorPopup? _popup = popups.FirstOrDefault(popup => popup.StandsIn) ?? popups.Only();

    /// <summary>He has left, and nobody has tapped him.</summary>
    public event Action? Skipped;

    public ReadOnlyReactiveProperty<InvestorState> State => _state;

    /// <summary>Out of sight for a tutorial; he goes on coming and leaving.</summary>
    public ReadOnlyReactiveProperty<bool> IsHidden => _isHidden;

    /// <summary>Something covers the road. He waits until the player can see him again.</summary>
    public bool IsCovered { get; set; }

    /// <summary>The share of his patience that is left.</summary>
    public float Patience { get; private set; }

    /// <summary>What he would pay now.</summary>
    public SafeDouble Reward => SafeDouble.Max(level.LeastInvestment, calculator.RawReward) * Factor.AsSafeDouble();

    float Factor => bonuses.Aggregate(1f, (all, bonus) => all * bonus.Factor);

    float AppearDelay => settings.Cooldowns.Count > 0
        ? settings.Cooldowns[Math.Min(claims.Count, settings.Cooldowns.Count - 1)]
        : bonuses.Min(bonus => bonus.AppearDelay) ?? settings.AppearingStartDelay;

    /// <summary>He doesn't come before the first station has got somewhere.</summary>
    public void Enable()
    {
        var gate = gates.Of("investor");
        // The first time he is the reward for having got so far, so he is there at once.
        var comesAtOnce = keys.IsCore && !gate.IsOpen;
        scene.Own(gate.State.CombineLatest(levelStats.Stats.GetStat(level.Stations[0]).UpgradedLevelNumber,
                (state, stationLevel) => (state == GateState.Open || !keys.IsCore) && stationLevel > 0)
            .Where(canCome => canCome).Take(1).Subscribe(_ => ComeAndGo(comesAtOnce).Detach()));
    }

    public void Tap() => _tapped.Fire();

    /// <summary>He comes at once, unless he is there.</summary>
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

    /// <summary>Only the time counts in which he could be tapped: not while a lesson leads elsewhere.</summary>
    Task LosePatience(CancellationToken visit)
    {
        var (clock, left) = (Runtime.Current.Clock, (double)settings.ShowDuration);
        return Wait.Until(() =>
        {
            if (!IsCovered && !_isHidden.Value && queue.CurrentHolder is not QueuedTutorial)
                Patience = (float)((left -= clock.Delta) / settings.ShowDuration);
            return left <= 0;
        }, visit);
    }

    async Task Offer()
    {
        var offer = MakeOffer();
        _state.Value = InvestorState.Offering;
        if (_popup is not { } popup || !await popup.ShowAsync(offer, scene.Token))
            return;
        PrefsManager.Together(() =>
        {
            // Not before: a present that the game's end took from the player is offered to him again.
            PrefsManager.SetInt(PrefKeys.FirstInvestorShown, 1);
            claims.Count++;
            levelStats.Stats.AddMoney(offer.Reward);
            levelStats.Stats.IncreaseInvestorSeenAmount();
            PrefsManager.ForceSave();
        });
    }

    InvestorPopupModel MakeOffer() => new(
        Reward,
        Factor,
        IsFree: settings.FirstIsFree && PrefsManager.GetInt(PrefKeys.FirstInvestorShown) == 0 || bonuses.Any(bonus => bonus.IsFree),
        calculator.IsAllAutomated,
        SafeDouble.Max(level.LeastInvestment, calculator.MaxAutomatedProfit) * Factor.AsSafeDouble())
    {
        KnowsAutomation = calculator.HasAutomated,
        Gifts = [.. gifts.Select(gift => gift.Roll()).OfType<InvestorGift>()],
    };
}
