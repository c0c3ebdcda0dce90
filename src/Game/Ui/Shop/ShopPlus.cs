using Engine;

namespace Game;

/// <summary>Shows the plus beside a currency once the shop is open, and leads from there to where the currency is sold.</summary>
sealed class ShopPlus(CurrencyPanel panel, ShopPlace place) : Component
{
    IShop? _shop;
    bool _canBuy = true;

    void Construct(IEnumerable<IShop> shops) => _shop = shops.Only();

    /// <summary>Null for what can't be bought.</summary>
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
        panel.Plus!.Clicked += () => _shop?.Show(place);
        OnUpdate();
    }

    protected override void OnUpdate()
    {
        var canBuy = _shop is { IsOpen: true } && _shop.Sells(place);
        if (canBuy != _canBuy)
            panel.CanBuy = _canBuy = canBuy;
    }
}
