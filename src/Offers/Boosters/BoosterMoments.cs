using LiveOps;
using R3;

namespace Offers;

/// <summary>Tells the backend's offers when a booster has run out, for some of them begin with that.</summary>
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
