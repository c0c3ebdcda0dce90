namespace Game;

/// <summary>Offers a chest for gems, or for nothing.</summary>
public sealed class ManagerChestBuyScreen : BaseChestScreen
{
    BalanceProvider _gems;
    TipController _tips;

    public KitButton BuyButton { get; private set; }

    void Construct(GameStats stats, TipController tips) => (_gems, _tips) = (stats.Get(RewardId.CurrencyGem), tips);

    protected override Node Build(Kit kit) => Frame(kit, "chest_buy", BuyButton = kit.PriceButton(Look.Blue, Icon.Gem, "").Large());

    protected override void OnAwakeInner() => BuyButton.Clicked += () =>
    {
        var missing = Model.Price - _gems.CurrentAmount;
        if (missing <= 0)
            Accept();
        else
            _tips.ShowMissingGems(BuyButton.Rect, "chest_gems_missing".Localized(missing));
    };

    protected override void OnOpened()
    {
        base.OnOpened();
        BuyButton.Look = Model.Price > 0 ? Look.Blue : Look.Green;
        BuyButton.Node.All<Amount>().Single().ShowPrice(Model.Price > 0 ? $"{Model.Price:N0}" : null);
    }
}
