using LiveOps;
using R3;

namespace Offers;

/// <summary>A booster has run out: other offers may wait for it.</summary>
sealed class BoosterMoments(ShopOfferController profit, IncomeBoostOffer income, GemBooster gems, OfferTriggerService triggers, Linker level)
{
    public void OnAwake()
    {
        Follow(income.Changed, () => income.IsActive);
        Follow(gems.Changed, () => gems.Active);
        foreach (var booster in ProfitBooster.All)
            Follow(profit.Changed, () => profit.IsOfferActive(booster.Type));
    }

    void Follow(Observable<Unit> changed, Func<bool> isActive) =>
        level.Own(changed.Select(_ => isActive()).DistinctUntilChanged().Skip(1).Where(runs => !runs).Subscribe(_ => triggers.Tell(TriggerType.BoosterFinished)));
}
