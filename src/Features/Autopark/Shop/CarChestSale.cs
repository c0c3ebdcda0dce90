namespace Features;

/// <summary>Sells car chests for gems, one purchase at a time.</summary>
sealed class CarChestSale(AutoparkBalance balance, GameStats stats, RewardService rewards, TipController tips, MUI ui)
{
    bool _isBusy;

    public void ShowChances() => ui.ShowWindowByFade<CarChestChancesPopup>(WindowOpenSource.Manual);

    /// <param name="from">Where the chest stands.</param>
    public async Task Buy(int chests, Node from)
    {
        var (gems, price) = (stats.Get(RewardId.CurrencyGem), chests == balance.ChestBundleAmount ? balance.ChestBundlePrice : balance.ChestPrice * chests);
        if (_isBusy)
            return;
        if (gems.CurrentAmount < price)
        {
            tips.ShowMissingGems(from.Rect);
            return;
        }
        _isBusy = true;
        try
        {
            await PrefsManager.Together(() =>
            {
                gems.Spend(price, "autopark", "chest", $"car_chest_x{chests}", itemType: "car_chest");
                return rewards.ApplyReward(AutoparkRewards.Chest(chests, RewardSource.HardCurrency), from);
            });
        }
        finally
        {
            _isBusy = false;
        }
    }
}
