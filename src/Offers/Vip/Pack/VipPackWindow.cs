using R3;

namespace Offers;

/// <summary>The minibar, and its bill. All that stands on it is in the pack.</summary>
public sealed partial class VipPackWindow : Window
{
    VipPack _pack;
    PriceTags _prices;
    MIAPRewardProvider _purchases;

    public override string WindowType => "VipOfferScreen";
    public override QueuedEventType Queue { get; } = new(Urgency.Offer);
    public override bool Temporary => true;

    public PurchaseButton Price { get; private set; }

    void Construct(VipPack pack, PriceTags prices, MIAPRewardProvider purchases) => (_pack, _prices, _purchases) = (pack, prices, purchases);

    protected override void OnAwakeInner()
    {
        Price.Offer(_pack.Deal, _goods);
        Price.Purchased += _ => Price.Node.ActiveSelf = _worth.Node.ActiveSelf = false;
    }

    protected override void OnOpened()
    {
        base.OnOpened();
        Drop();
    }

    /// <summary>The minibar stays open until the player has seen all that he got.</summary>
    protected override void SubscribeEvents() =>
        WhileOpen(_purchases.OnRewardGranted.Where(_ => !_pack.IsOnSale).Subscribe(_ => CloseByFade()));
}
