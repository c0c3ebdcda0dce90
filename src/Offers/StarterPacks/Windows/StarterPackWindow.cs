namespace Offers;

/// <summary>Sells a starter pack. Once it is sold, and the player has seen all of it, the window closes.</summary>
public abstract class StarterPackWindow<TPack> : LimitedOfferWindow<TPack> where TPack : StarterPack
{
    public PurchaseButton Price { get; protected set; }

    /// <summary>The things in the pack, in the order of its rewards. Each reward flies to the player from its own.</summary>
    protected Node[] Goods { get; set; } = [];

    /// <summary>The seal beside the price.</summary>
    protected Image Worth { get; set; }

    protected override void OnAwakeInner() => Price.Offer(Offer.Deal, Goods);

    protected override void Refresh() => ShowPrice(Price, Worth.Node);
}
