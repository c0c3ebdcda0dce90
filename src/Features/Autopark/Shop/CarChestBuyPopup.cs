namespace Features;

/// <summary>Sells car chests for gems, one or many, to a player who sees what may be in them.</summary>
sealed class CarChestBuyPopup : CarChestChancesPopup
{
    AutoparkBalance _balance;
    BalanceProvider _gems;
    RewardService _rewards;
    TipController _tips;

    void Construct(AutoparkBalance balance, GameStats stats, RewardService rewards, TipController tips) =>
        (_balance, _gems, _rewards, _tips) = (balance, stats.Get(RewardId.CurrencyGem), rewards, tips);

    protected override Node Build(Kit kit) => Frame(kit, kit.Row(24, Offer(kit, 1, _balance.ChestPrice), Offer(kit, _balance.ChestBundleAmount, _balance.ChestBundlePrice)));

    Node Offer(Kit kit, int chests, int price)
    {
        var buy = kit.PriceButton(Look.Blue, Icon.Gem, $"{price}").Sized(400, 130);
        buy.Clicked += () =>
        {
            if (_gems.TryPay(price, new("autopark", "chest", $"car_chest_x{chests}") { ItemType = "car_chest" },
                () => _rewards.ApplyReward(AutoparkRewards.Chest(chests, RewardSource.HardCurrency), buy.Node).Detach()))
                CloseByFade();
            else
                _tips.ShowMissingGems(buy.Rect);
        };
        return Node.Ui("offer").Sized(477, 300).With(kit.Photo(CarWares.Chest, 230).At(Corner.Top, -70, 48),
            kit.Value($"x{chests}", Letters.Outlined(80, RarityLook.Legendary.Dark)).Sized(200, 90).At(Corner.TopRight, -30, -20), buy.At(Corner.Bottom));
    }
}
