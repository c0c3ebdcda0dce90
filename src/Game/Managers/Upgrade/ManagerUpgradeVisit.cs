namespace Game;

/// <summary>What the player did about a card whose next level he couldn't afford.</summary>
public enum ManagerSelectNextStepType { EnoughResources, JustOpened, NotLookedAndClosed, LookedAndClosed, BoughtAndClosed, BoughtAndUpgraded }

/// <summary>
/// The player looks at a card that he can level. Its button leads to the level and its celebration, or to the offer of what is
/// missing. The event log hears once of each level that he lacked something for.
/// </summary>
public sealed class ManagerUpgradeVisit(ManagerUpgrades upgrades, GameStats stats, MUI ui, MAnalytics analytics, OfferTriggerService triggers, Linker level)
{
    ManagerCard _card;
    ManagerSelectNextStepType _nextStep;
    ManagerUpgradeCost _cost;
    int _gems;

    /// <summary>Nothing happens while the player is with that card already.</summary>
    public void Begin(ManagerCard card)
    {
        if (card == _card && _nextStep != ManagerSelectNextStepType.EnoughResources)
            return;
        End();
        (_card, _cost, _gems) = (card, upgrades.CostOf(card), stats.Get(RewardId.CurrencyGem).CurrentAmount);
        _nextStep = _cost.IsEnough || card.IsMaxLevel ? ManagerSelectNextStepType.EnoughResources : ManagerSelectNextStepType.JustOpened;
    }

    public void End()
    {
        if (_nextStep != ManagerSelectNextStepType.EnoughResources)
            analytics.OnManagerUpgradeDeficit(_card.Config.ID, _cost, _gems,
                _nextStep == ManagerSelectNextStepType.JustOpened ? ManagerSelectNextStepType.NotLookedAndClosed : _nextStep);
        _nextStep = ManagerSelectNextStepType.EnoughResources;
    }

    /// <summary>The button was tapped.</summary>
    public void Upgrade(bool showAnimationScreen)
    {
        var previous = new ManagerCard(_card.Config, _card.Duplicates, _card.Level);
        if (!upgrades.TryUpgrade(_card))
        {
            Offer().Detach();
            return;
        }
        if (_nextStep == ManagerSelectNextStepType.BoughtAndClosed)
            _nextStep = ManagerSelectNextStepType.BoughtAndUpgraded;
        End();
        Begin(_card);
        if (showAnimationScreen)
            ui.ShowModeledWindowByFade<ManagerLevelUpAnimationScreen, ManagerLevelUpCardScreenModel>(new(previous, _card));
    }

    /// <summary>Offers what is missing. Other offers hear of the lack only when the player has turned this one down, so that he gets one at a time.</summary>
    async Task Offer()
    {
        _nextStep = ManagerSelectNextStepType.LookedAndClosed;
        var (card, isBought) = (_card, false);
        await ui.ShowModeledWindowByFade<MissingResourcesWindow, MissingResourcesWindowModel>(new(card, () => isBought = TryBuy())).WaitClosed(level.Token);
        if (!isBought && upgrades.CostOf(card).Currency is { IsEnough: false } need)
            triggers.TellLacked(upgrades.Currency.Currency, need.Deficit, upgrades.Missing.Least, upgrades.Missing.Most);
    }

    bool TryBuy()
    {
        if (!upgrades.TryBuyMissing(_card))
            return false;
        _nextStep = ManagerSelectNextStepType.BoughtAndClosed;
        return true;
    }
}
