using R3;

namespace Features;

/// <summary>Knows where to get a missing reagent, and wants the player to watch a commercial for it. He waits only so long.</summary>
public sealed class ReagentInvestor(OrdersProgress orders, OrdersStorage storage, FuelOrdersBalanceProvider balance, ClocksService clocks, Linker level)
{
    static readonly RewardSource Source = new("investor");

    readonly InvestorSave _save = PrefsManager.GetRecord<InvestorSave>(OrdersKeys.FuelInvestorSave);

    /// <summary>What he brings now, if he is there.</summary>
    public FuelOrdersItemAmount? Offer
    {
        get
        {
            var numbers = balance.Data.Investor;
            if (orders is not { Current: { State: OrderState.WaitingStart } order, Missing: { Count: > 0 } missing } || _save.Seconds >= numbers.LifetimeSeconds && IsKnown(order))
                return null;
            var (ofOrder, ofStage) = (_save.Order == order.Number ? _save.GivenForOrder : 0, IsKnown(order) ? _save.GivenForStage : 0);
            if (ofOrder >= numbers.MaxShowsPerOrder || ofStage >= numbers.MaxShowsPerStage)
                return null;
            var need = numbers.Priority.Select(item => missing.FirstOrDefault(need => need.Item == item)).FirstOrDefault(need => need is not null) ?? missing[0];
            return need with { Amount = Math.Min(need.Amount, numbers.MaxGrant) };
        }
    }

    /// <summary>He has been seen: from now on his time runs, while the game does.</summary>
    public void OnAwake() => level.Own(clocks.Seconds.Subscribe(_ =>
    {
        if (Offer is null)
            return;
        Meet();
        _save.Seconds++;
        Save();
    }));

    /// <summary>The player has watched his commercial.</summary>
    public void Take()
    {
        if (Offer is not { } gift)
            return;
        PrefsManager.Together(() =>
        {
            Meet();
            _save.GivenForOrder++;
            _save.GivenForStage++;
            Save();
            storage.Add(gift.Item, gift.Amount, Source);
        });
    }

    bool IsKnown(CurrentOrderState order) => (_save.Order, _save.Stage) == (order.Number, order.CurrentStage);

    /// <summary>With each step he begins anew.</summary>
    void Meet()
    {
        var order = orders.Current!;
        if (IsKnown(order))
            return;
        if (_save.Order != order.Number)
            _save.GivenForOrder = 0;
        (_save.Order, _save.Stage, _save.Seconds, _save.GivenForStage) = (order.Number, order.CurrentStage, 0, 0);
    }

    void Save() => PrefsManager.SetRecord(OrdersKeys.FuelInvestorSave, _save);

    sealed class InvestorSave
    {
        public int Order, Stage, Seconds, GivenForOrder, GivenForStage;
    }
}
