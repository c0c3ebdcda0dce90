namespace Offers;

/// <summary>Sells a pack of which there is one in a life. Once it is sold, the window closes.</summary>
public abstract class StarterPackWindow<TPack> : LimitedOfferWindow<TPack> where TPack : StarterPack
{
    public PurchaseButton Price { get; protected set; }

    /// <summary>What is in the pack, in its order. From there it flies to the player.</summary>
    protected Node[] Goods { get; set; } = [];

    protected override void OnAwakeInner()
    {
        Price.Offer(Offer.Deal, Goods);
        Price.Purchased += _ => CloseByFade();
    }
}
