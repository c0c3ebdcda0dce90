namespace Offers;

/// <summary>The minibar, and its bill. All that stands on it is in the pack.</summary>
public sealed partial class VipPackWindow : Window
{
    VipPack _pack;
    PriceTags _prices;

    public override string WindowType => "VipOfferScreen";
    public override QueuedEventType Queue { get; } = new(Urgency.Offer);
    public override bool Temporary => true;

    public PurchaseButton Price { get; private set; }

    void Construct(VipPack pack, PriceTags prices) => (_pack, _prices) = (pack, prices);

    protected override void OnAwakeInner()
    {
        Price.Offer(_pack.Deal, _goods);
        Price.Purchased += _ => CloseByFade();
    }

    protected override void OnOpened()
    {
        base.OnOpened();
        Drop();
    }
}
