namespace Features;

/// <summary>Sells car chests for gems, one purchase at a time.</summary>
sealed class CarChestSale(AutoparkBalance balance, GameStats stats, RewardService rewards, TipController tips, MUI ui)
{
    bool _isBusy;

    public void ShowChances() => ui.ShowWindowByFade<CarChestChancesPopup>(WindowOpenSource.Manual);

    /// <param name="from">Where the chest stands.</param>
    public async Task Buy(int chests, Node from)
    {
        if (_isBusy)
            return;
        var show = stats.Get(RewardId.CurrencyGem).TryPay(
            chests == balance.ChestBundleAmount ? balance.ChestBundlePrice : balance.ChestPrice * chests,
            new("autopark", "chest", $"car_chest_x{chests}") { ItemType = "car_chest" },
            () => rewards.ApplyReward(AutoparkRewards.Chest(chests, RewardSource.HardCurrency), from));
        if (show is null)
        {
            tips.ShowMissingGems(from.Rect);
            return;
        }
        _isBusy = true;
        try
        {
            await show;
        }
        finally
        {
            _isBusy = false;
        }
    }
}
