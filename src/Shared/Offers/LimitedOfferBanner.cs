using R3;

namespace Shared;

/// <summary>An offer in the shop's window, with all that is in its largest deal. A deal that stands alone can be bought right there.</summary>
/// <param name="sells">Whether it is sold here. Otherwise, a button leads to the offer's own window.</param>
/// <param name="art">It may reach behind the goods.</param>
sealed class LimitedOfferBanner(
    LimitedOffer offer, Func<bool> sells, RarityLook look, string title, Func<Kit, Node> art, Func<Kit, KitButton> lead, MIAPRewardProvider purchases, ClocksService clocks, Linker level)
    : IShopSection
{
    readonly Kit _kit = new();
    Node _deal;
    string _shown = "";

    public ShopPlace Place => ShopPlace.Offers;
    public bool IsAvailable => offer.IsOnSale;
    public TimeSpan? TimeLeft => offer.Countdown;

    public Node Build(Kit kit)
    {
        // While the shop is open, a sale may begin, and what was bought may still fly from here.
        level.Own(clocks.Seconds.Where(_ => _deal is { IsActive: true } && !purchases.IsBusy).Subscribe(_ => Refresh()));
        return kit.Banner(look, art(kit), title, _deal = Node.Ui("deal").Fill());
    }

    /// <summary>Changes nothing under the player's finger as long as the offer stays the same.</summary>
    public void Refresh()
    {
        if (!offer.IsOnSale || offer.Deals is not [.., var deal])
            return;
        var now = string.Join(' ', [deal.ProductId, deal.Bundle, deal.Details, .. deal.Rewards.Select(reward => RewardLooks.Of(reward).GetAmountText(reward))]);
        if (now == _shown)
            return;
        _shown = now;
        Node[] goods = [.. _kit.RewardPreviews(deal.Rewards, 146, 560, 12).Select(reward => reward.Node)];
        _deal.Holding(_kit.Row(12, goods).Sized(560, 146).At(Corner.TopRight, -28, -112), (sells() ? Sell(deal, goods) : lead(_kit).Node).Sized(500, 112).At(Corner.BottomRight, -58, 22));
    }

    /// <summary>What was bought isn't there a second time: the next deal takes its place.</summary>
    Node Sell(Deal deal, Node[] goods)
    {
        var price = _kit.PurchaseButton(Look.Green);
        price.Offer(deal, goods);
        price.Purchased += _ => (price.Node.ActiveSelf, _shown) = (false, "");
        return price.Node;
    }
}
