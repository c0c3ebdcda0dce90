using R3;

namespace Offers;

/// <summary>A barrel of bourbon, and whom it is good for. Beside it, now and then, a drop for nothing.</summary>
public sealed partial class BourbonProgressOfferScreen : LimitedOfferWindow<BourbonOffer>
{
    BourbonGift _gift;
    BourbonNeed _need;
    ProgressOfferState? _shown;

    public override string WindowType => $"bourbon_{Offer.State}_{Offer.Number}";

    public PurchaseButton Price { get; private set; }
    public KitButton Free { get; private set; }

    protected override string Closes => "offer_left";

    void Construct(BourbonGift gift, BourbonNeed need) => (_gift, _need) = (gift, need);

    protected override void OnAwakeInner() => Free.Refusing(() => _gift.IsThere ? "" : "bourbon_not_ready").Clicked += () =>
    {
        _gift.Take(Free).Detach();
        ShowGift();
    };

    protected override void OnOpened()
    {
        base.OnOpened();
        Ring();
    }

    protected override void SubscribeEvents()
    {
        base.SubscribeEvents();
        WhileOpen(_need.Changed.Subscribe(_ => ShowWhom()));
    }

    protected override void OnSecond()
    {
        ShowGift();
        if (Offer.State != _shown)
            Refresh();
    }
}
