using R3;

namespace Features;

/// <summary>What the next step lacks: for gems all of it, and perhaps some of it for a commercial.</summary>
public sealed class MissingReagentsPopup : Window
{
    static readonly RewardedPlacement GiftForCommercial = new("fuel_investor_reagent", AdViewType.FuelInvestorReagent);

    readonly Kit _kit = new();
    OrdersProgress _orders;
    OrdersStorage _storage;
    ReagentInvestor _investor;
    GemTill _till;
    ClocksService _clocks;
    WayToEvents _events;
    KitButton _toEvents;
    RowLayout _missing;
    UIRewardedButton _gift;
    Pill _waits;

    public override string WindowType => "FuelOrderMissingReagents";

    public KitButton BuyButton { get; private set; }

    void Construct(OrdersProgress orders, OrdersStorage storage, ReagentInvestor investor, GemTill till, ClocksService clocks, WayToEvents events) =>
        (_orders, _storage, _investor, _till, _clocks, _events) = (orders, storage, investor, till, clocks, events);

    protected override Node Build(Kit kit)
    {
        var popup = kit.Popup("orders_missing_title", HeaderLook.Teal,
            kit.Paragraph("orders_missing_text"),
            _missing = kit.Row(44),
            _gift = kit.CellarAdButton().Sized(760, 165).With(_waits = kit.Timer(size: 38).At(Corner.TopRight, Corner.Center, -70, 8)),
            _toEvents = kit.Button(Look.Orange, "detours").Sized(760, 165),
            BuyButton = kit.Button(Look.Blue, "orders_missing_buy", kit.Amount(Icon.Gem)).Sized(760, 215));
        popup.Panel.With(kit.Balance(RewardId.CurrencyGem, width: 360).At(Corner.Top, Corner.Bottom, 0, Kit.WideGap).Free());
        return popup.ClosedByBackdrop();
    }

    protected override void OnAwakeInner()
    {
        BuyButton.Clicked += () => _till.Sell(_orders.BuyMissing, BuyButton);
        _gift.Earned += () => _investor.Take(_gift.Node);
        _toEvents.Clicked += () =>
        {
            if (_events.Follow(_toEvents.Rect))
                CloseByFade();
        };
    }

    protected override void OnOpened()
    {
        base.OnOpened();
        _gift.Node.ActiveSelf = false;
        _investor.Hear();
    }

    protected override void SubscribeEvents()
    {
        WhileOpen(_orders.Changed.Merge(_storage.Changed).Prepend(Unit.Default).Subscribe(_ => Refresh()));
        WhileOpen(_clocks.Seconds.Subscribe(_ => ShowHelper()));
    }

    /// <summary>The investor is only seen while he waits.</summary>
    void ShowHelper()
    {
        // He may also come while the window is open.
        if (!_gift.Node.ActiveSelf && _investor.Offer is not null)
        {
            ShowGift();
            _gift.PingAdViewInteraction();
        }
        _gift.Node.ActiveSelf = _investor.Offer is not null;
        _waits.Text = _investor.SecondsLeft.FormatTimeMMSS();
    }

    void ShowGift()
    {
        if (_investor.Offer is { } gift)
            _gift.Initialize(GiftForCommercial, $"{$"{gift.Item}".Localized()} x{gift.Amount}");
    }

    void Refresh()
    {
        if (_orders.Missing.Count == 0)
        {
            CloseByFade();
            return;
        }
        _missing.Node.DestroyChildren();
        // A step may take all five.
        var card = Math.Min(270, 1080 / _orders.Missing.Count - _missing.Gap);
        foreach (var need in _orders.Missing)
            _missing.With(_kit.RewardPreview(need.Item.AsReward(need.Amount, OrderRewards.Source), card));
        _toEvents.Node.ActiveSelf = _events.HasMissing;
        BuyButton.Node.All<Amount>().Single().Text = $"{_orders.MissingPrice:N0}";
        ShowHelper();
        ShowGift();
    }
}
