namespace Game;

/// <summary>Shows the plus beside a currency while the shop sells it. A click on the plus opens that part of the shop.</summary>
sealed class ShopPlus(CurrencyPanel panel, ShopPlace place, Func<bool>? isSold) : Component
{
    IShop? _shop;
    bool _canBuy = true;

    void Construct(IEnumerable<IShop> shops) => _shop = shops.Only();

    /// <summary>Null for currencies that can't be bought.</summary>
    public static ShopPlace? PlaceOf(RewardId currency) => currency switch
    {
        RewardId.CurrencyGem => ShopPlace.Gems,
        RewardId.CurrencyBourbon => ShopPlace.Bourbon,
        RewardId.CurrencyHammer => ShopPlace.Hammers,
        RewardId.CurrencyAutoparkParts => ShopPlace.Cars,
        RewardId.CurrencyAdTicket => ShopPlace.Tickets,
        _ => null,
    };

    protected override void OnCreate()
    {
        panel.Plus!.Clicked += () => _shop?.Show(place, place == ShopPlace.Gems ? "gems_panel" : null);
        OnUpdate();
    }

    protected override void OnUpdate()
    {
        var canBuy = _shop is { IsOpen: true } && isSold?.Invoke() != false;
        if (canBuy != _canBuy)
            panel.CanBuy = _canBuy = canBuy;
    }
}
