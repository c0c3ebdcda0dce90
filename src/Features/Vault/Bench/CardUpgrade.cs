namespace Features;

/// <summary>Upgrades a card, or leads to what is missing for it.</summary>
sealed class CardUpgrade(VaultBuffsService vault, GameStats stats, TipController tips, MUI ui, MAnalytics analytics)
{
    /// <param name="button">Where a tip may point.</param>
    public bool Try(VaultBuff card, Rect button)
    {
        var cost = vault.GetCost(card)!;
        if (vault.Upgrade(card))
            return true;
        if (card.Copies < cost.Copies)
            tips.ShowTip("vault_more_copies", button);
        else if (cost.Currency == RewardId.CurrencyHammer)
            OfferHammers(card, cost).Detach();
        else
            tips.ShowTip("vault_more_cells", button);
        return false;
    }

    async Task OfferHammers(VaultBuff card, VaultUpgradeCost cost)
    {
        var balance = stats.Get(cost.Currency).CurrentAmount;
        string? bought = null;
        var popup = ui.ShowModeledWindowByFade<UIScaleRewardsProgressPopup, ScaleRewardsConfig>(ScaleRewardsConfig.Hammers, WindowOpenSource.Manual);
        popup.Bought += Note;
        await popup.WaitClosed();
        popup.Bought -= Note;
        analytics.Send("hammers_deficit", ("card_id", card.Name), ("card_level", card.Level + 1), ("hammers_balance", balance), ("hammers_deficit", cost.Price - balance),
            ("next_step", bought ?? (stats.Get(cost.Currency).CurrentAmount > balance ? "reward_seen" : "popup_just_closen")));

        void Note(CurrencyOfferAmountType size) => bought = size switch
        {
            CurrencyOfferAmountType.Min => "small_offer_bought",
            CurrencyOfferAmountType.Mid => "middle_offer_bought",
            _ => "big_offer_bought",
        };
    }
}
