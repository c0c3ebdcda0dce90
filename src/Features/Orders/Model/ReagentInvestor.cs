using R3;

namespace Features;

/// <summary>
/// Knows where to get a missing reagent, and wants the player to watch a commercial for it. He waits until he has been seen, and then only
/// so long. He comes only so often for a step, whether he was needed or not, and not at once after his last visit for the same order.
/// </summary>
public sealed class ReagentInvestor(
    OrdersActivator activator, OrdersProgress orders, RewardService rewards, FuelOrdersBalanceProvider balance, ClocksService clocks, FairClock time, Linker level)
{
    static readonly RewardSource Source = new("investor");

    readonly InvestorSave _save = PrefsManager.GetRecord<InvestorSave>(OrdersKeys.FuelInvestorSave);

    /// <summary>What he brings now, if he is there.</summary>
    public FuelOrdersItemAmount? Offer
    {
        get
        {
            // Once the cellar is closed, nobody needs anything for the order that was left there.
            if (!activator.IsActive || orders is not { Current: { State: OrderState.WaitingStart } order, Missing: { Count: > 0 } missing } || SecondsLeft < 1)
                return null;
            var (ofOrder, ofStage) = (_save.Order == order.Number ? _save.VisitsForOrder : 0, IsKnown(order) ? _save.VisitsForStage : 0);
            if (!HasBeenSeen && (ofOrder >= Numbers.MaxShowsPerOrder || ofStage >= Numbers.GetMaxShows(order.CurrentStage + 1) || ofOrder > 0 && IsPausing))
                return null;
            return missing.Select(need => need with { Amount = Math.Min(need.Amount, Numbers.GetMaxGrant(need.Item)) }).Where(gift => gift.Amount > 0)
                .OrderBy(gift => Numbers.Priority.IndexOf(gift.Item) is >= 0 and var place ? place : int.MaxValue).FirstOrDefault();
        }
    }

    /// <summary>Seconds that he still waits.</summary>
    public double SecondsLeft => Numbers.LifetimeSeconds - (HasBeenSeen ? _save.Seconds : 0);

    /// <summary>He has come, and the player hasn't seen him yet.</summary>
    public bool IsNews => Offer is not null && !HasBeenSeen;

    FuelOrdersInvestorSection Numbers => balance.Data.Investor;

    bool IsPausing => time.GetLeft(_save.LastThere, TimeSpan.FromSeconds(Numbers.CooldownSeconds)) > TimeSpan.Zero;

    bool HasBeenSeen => _save.IsSeen && orders.Current is { } order && IsKnown(order);

    /// <summary>His time runs while the game does.</summary>
    public void OnAwake() => level.Own(clocks.Seconds.Where(_ => HasBeenSeen && orders.Missing.Count > 0).Subscribe(_ =>
    {
        _save.IsSeen = ++_save.Seconds < Numbers.LifetimeSeconds;
        NoteVisit();
    }));

    /// <summary>The player has seen him.</summary>
    public void Meet()
    {
        if (!IsNews)
            return;
        Tell("investor_shown", Offer!);
        Begin();
        _save.VisitsForOrder++;
        _save.VisitsForStage++;
        (_save.IsSeen, _save.Seconds) = (true, 0);
        NoteVisit();
    }

    /// <summary>The player hears him out, and has all of his time for that.</summary>
    public void Hear()
    {
        Meet();
        if (Offer is null)
            return;
        _save.Seconds = 0;
        Save();
    }

    /// <summary>The player has watched his commercial. He brings what he promised, and leaves.</summary>
    /// <param name="from">Where the player sees it come from.</param>
    public void Take(Node? from = null)
    {
        if (Offer is not { } gift)
            return;
        PrefsManager.Together(() =>
        {
            Meet();
            _save.IsSeen = false;
            NoteVisit();
            rewards.ApplyReward(gift.Item.AsReward(gift.Amount, Source), from, speed: RewardAnimationSpeed.Reagents).Detach();
            Tell("investor_claimed", gift);
        });
    }

    bool IsKnown(CurrentOrderState order) => (_save.Order, _save.Stage) == (order.Number, order.CurrentStage);

    /// <summary>He begins anew with each step of an order.</summary>
    void Begin()
    {
        var order = orders.Current!;
        if (IsKnown(order))
            return;
        if (_save.Order != order.Number)
            _save.VisitsForOrder = 0;
        (_save.Order, _save.Stage, _save.VisitsForStage, _save.IsSeen) = (order.Number, order.CurrentStage, 0, false);
    }

    void Tell(string action, FuelOrdersItemAmount gift) => orders.Tell(action, orders.Current!.CurrentStage + 1, gift.Amount);

    void NoteVisit()
    {
        _save.LastThere = time.Now.Ticks;
        Save();
    }

    void Save() => PrefsManager.SetRecord(OrdersKeys.FuelInvestorSave, _save);

    sealed class InvestorSave
    {
        public int Order, Stage, VisitsForOrder, VisitsForStage;

        /// <summary>Seconds of play since he was seen.</summary>
        public int Seconds;
        public bool IsSeen;

        /// <summary>In ticks of universal time.</summary>
        public long LastThere;
    }
}
