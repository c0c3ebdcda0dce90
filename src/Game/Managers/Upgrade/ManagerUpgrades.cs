using LiveOps;

namespace Game;

/// <summary>Sells managers' levels, and for gems what is missing for them.</summary>
public sealed class ManagerUpgrades(
    MManagersInventory inventory, IManagerLevelCurve curve, IManagerCurrencyProvider currency, GameStats stats, OfferTriggerService triggers,
    MAnalytics analytics)
{
    readonly BalanceProvider _purse = stats.Get(currency.Currency);

    public IManagerCurrencyProvider Currency => currency;

    public ManagerUpgradeCost CostOf(ManagerCard card) => new(
        new(ManagerResourceType.Duplicates, card.Duplicates, curve.GetCardsToManagerUpgrade(card), curve.GetMissingCardCoefficient(card.Config.Rarity)),
        new(currency.UpgradeResourceType, currency.CurrencyReactiveProperty.CurrentValue, curve.GetCurrencyToManagerUpgrade(card), currency.MissingCoefficient));

    /// <summary>The least and the most currency that is missing for the next level of a manager who has his duplicates; 0 when it is missing for none.</summary>
    public (int Least, int Most) Missing
    {
        get
        {
            int[] missing = [.. inventory.Cards.Where(card => !card.IsMaxLevel).Select(CostOf)
                .Where(cost => cost.Duplicates.IsEnough && !cost.Currency.IsEnough).Select(cost => cost.Currency.Deficit).DefaultIfEmpty()];
            return (missing.Min(), missing.Max());
        }
    }

    public bool CanUpgrade(ManagerCard card) => !card.IsMaxLevel && CostOf(card).IsEnough;

    /// <summary>Payment and level reach the disk together.</summary>
    public bool TryUpgrade(ManagerCard card)
    {
        var isRaised = CanUpgrade(card) && _purse.TryPay(
            CostOf(card).Currency.Needed, new("manager_card_upgrade", detail: card.Config.ID), () => inventory.LevelUpManager(card));
        if (isRaised)
            analytics.OnManagerUpgraded(card, curve.GetManagerProfitMultiplier(card));
        return isRaised;
    }

    /// <summary>False when the gems don't suffice; then nothing changes.</summary>
    public bool TryBuyMissing(ManagerCard card)
    {
        var cost = CostOf(card);
        var isSold = stats.Get(RewardId.CurrencyGem).TryPay(cost.Gems, new("manager_upgrade_offer", "manager_resources"), () =>
        {
            if (!cost.Duplicates.IsEnough)
                inventory.AddCard(card.Config, cost.Duplicates.Deficit, RewardSource.ManagerCardUpgrade);
            _purse.Add(cost.Currency.Deficit);
            PrefsManager.ForceSave();
        });
        if (isSold)
            triggers.Tell(TriggerType.UpgradeManagerByGems);
        return isSold;
    }
}
