namespace Offers;

/// <summary>A legendary manager in person, in his original packaging. What else is in the pack are his accessories.</summary>
public sealed partial class ManagerOfferPopup : LimitedOfferWindow<ManagerOffer>
{
    IManagerLevelCurve _curve;

    public PurchaseButton Price { get; private set; }

    protected override string Closes => "offer_left";

    void Construct(IManagerLevelCurve curve) => _curve = curve;

    protected override void OnAwakeInner()
    {
        Price.Offer(Offer.All[0], _goods);
        Price.Purchased += _ => Unpack();
    }

    protected override void Refresh() => ShowPrice(Price, _worth);

    protected override void OnOpened()
    {
        base.OnOpened();
        Swing();
    }
}
