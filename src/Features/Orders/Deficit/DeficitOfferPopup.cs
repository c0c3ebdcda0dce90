using R3;

namespace Features;

/// <summary>Sells a shelf full of reagents.</summary>
public sealed class DeficitOfferPopup : Window
{
    readonly Kit _kit = new();
    DeficitOffer _offer;
    ClocksService _clocks;
    GridLayout _goods;
    Pill _timer;

    public override string WindowType => "FuelDeficitOffer";
    public override QueuedEventType Queue { get; } = new(Urgency.Offer);

    public PurchaseButton BuyButton { get; private set; }

    void Construct(DeficitOffer offer, ClocksService clocks) => (_offer, _clocks) = (offer, clocks);

    protected override Node Build(Kit kit) => kit.Popup("orders_deficit_title", HeaderLook.Green,
        kit.Paragraph("orders_deficit_text"),
        _goods = kit.Grid(3, 290, 290),
        _timer = kit.Timer(isOffer: true),
        (BuyButton = kit.PurchaseButton(Look.Green)).Button.Large()).ClosedByBackdrop();

    protected override void OnAwakeInner() => BuyButton.Purchased += _ => CloseByFade();

    protected override void OnOpened()
    {
        base.OnOpened();
        if (_offer.Deal is not { } deal)
            return;
        Node[] goods = [.. deal.Rewards.Select(reward => _kit.RewardPreview(reward, 280).Node)];
        _goods.Holding(goods);
        BuyButton.Offer(deal, goods);
    }

    protected override void SubscribeEvents()
    {
        ShowTimeLeft();
        WhileOpen(_clocks.Seconds.Subscribe(_ => ShowTimeLeft()));
    }

    void ShowTimeLeft()
    {
        _timer.Text = _offer.TimeLeft.FormatTimeEV4Max2();
        if (_offer.Deal is null)
            CloseByFade();
    }
}
