using R3;

namespace Features;

/// <summary>The gates: who wants in, how far a convoy is, or how long nobody comes.</summary>
public sealed partial class MiniOrdersWindow : Window
{
    static readonly RewardedPlacement SkipForCommercial = new("mini_order", AdViewType.MiniOrderCooldownSkip, "mini_order_timer_skip");

    MiniOrdersService _orders;
    MiniOrdersBalanceData _numbers;
    Portraits _portraits;
    OrdersStorage _shelf;
    ClocksService _clocks;
    GemTill _till;
    MUI _ui;

    /// <summary>A gate was opened, and the window closes behind the convoy.</summary>
    bool _isLeaving;

    /// <summary>The player has never been here before.</summary>
    bool _isFirstVisit;

    public override bool IsFullScreen => true;
    public override QueuedEventType Queue { get; } = new(Urgency.Popup);

    internal IReadOnlyList<MiniOrderCard> Cards { get; private set; } = [];

    void Construct(MiniOrdersService orders, MiniOrdersBalanceData numbers, Portraits portraits, OrdersStorage shelf, ClocksService clocks, GemTill till, MUI ui) =>
        (_orders, _numbers, _portraits, _shelf, _clocks, _till, _ui) = (orders, numbers, portraits, shelf, clocks, till, ui);

    protected override void OnAwakeInner()
    {
        _info.Clicked += () => _ui.ShowWindowByFade<MiniOrdersInfoPopup>();
        _reject.Clicked += _orders.Reject;
        _skip.Earned += _orders.SkipCooldown;
        _buy.Clicked += () => _till.Sell(_orders.BuyCooldown, _buy);
    }

    protected override void OnOpened()
    {
        base.OnOpened();
        (_isLeaving, _isFirstVisit) = (false, !_orders.WereVisited);
        _title.Alpha = _line.Alpha = 1;
        _orders.OnWindowOpened();
    }

    protected override void SubscribeEvents()
    {
        WhileOpen(_orders.State.Subscribe(Show));
        WhileOpen(_orders.ServedCars.Skip(1).Subscribe(_ => ShowServed()));
        WhileOpen(_shelf.Changed.Subscribe(_ =>
        {
            foreach (var card in Cards)
                card.Warn(_shelf);
        }));
        WhileOpen(_clocks.Seconds.AsUnitObservable().Prepend(Unit.Default).Subscribe(_ => _timer.Text = _orders.CooldownLeft.TotalSeconds.FormatTimeMMSS()));
    }

    void Show(MiniOrdersState state)
    {
        if (_isLeaving)
            return;
        _orders.Look();
        (_ready.ActiveSelf, _active.ActiveSelf, _cooldown.ActiveSelf) = (state == MiniOrdersState.Ready, state == MiniOrdersState.Active, state == MiniOrdersState.Cooldown);
        _line.SetText(state switch
        {
            MiniOrdersState.Ready => "mini_orders_ready",
            MiniOrdersState.Active => "mini_orders_active",
            _ => "mini_orders_cooldown",
        });
        var offered = state == MiniOrdersState.Ready ? _orders.Pool : _orders.ActiveOrder is { } accepted ? [accepted] : [];
        ShowCards(offered, isOffered: state == MiniOrdersState.Ready);
        _weed.Node.ActiveSelf = offered is [];
        _skip.Initialize(SkipForCommercial, "mini_orders_skip");
        _skip.IgnoresFreePlacements = _numbers.IgnoreBigBossNoAds;
        _skip.SetCooldown(_skip.IsFree && _orders.WereRejected ? _orders.CooldownLeft.TotalSeconds : 0);
        _deal.Text = "mini_orders_deal".Localized(_orders.CooldownSkips, _numbers.SpecialDealSkipCounter);
    }

    void ShowCards(IReadOnlyList<MiniOrder> orders, bool isOffered)
    {
        _cards.DestroyChildren();
        Cards = [.. orders.Select(order => MiniOrderCard.Make(_kit, order, _portraits, _shelf, _numbers, isOffered))];
        foreach (var (place, (order, card)) in orders.Zip(Cards).Index())
        {
            // A single company has the lane in the middle.
            var side = orders.Count == 1 ? 0 : place - 1;
            _cards.With(card.At(Corner.Bottom, side * (Kit.PageWidth / 2 - 22 - MiniOrderCard.Width / 2)));
            card.Offer(_numbers);
            if (_isFirstVisit)
                card.Invite();
            var lane = _road.Lanes[orders.Count == 1 ? 1 : place];
            card.OpenButton?.Clicked += () => Accept(order, card, lane, isDoubled: false).Detach();
            card.AdButton?.Earned += () => Accept(order, card, lane, isDoubled: order.Type == MiniOrderType.Standard).Detach();
            card.AdButton?.AdditionalCheck = () => !_isLeaving;
            _ = card.ScaleTo(1, .35f).From(System.Numerics.Vector3.Zero).Ease(Ease.OutBack).Delay(.07 * place).Unscaled().Link(card.Node);
        }
        foreach (var (place, lane) in _road.Lanes.Index())
            lane.Wait(!isOffered ? null : (orders.Count == 1 ? orders.ElementAtOrDefault(place - 1) : orders.ElementAtOrDefault(place))?.GetCompany(), delay: .12 * place);
        ShowServed();
    }

    void ShowServed()
    {
        if (_isLeaving || _orders.State.CurrentValue != MiniOrdersState.Active || _orders.ActiveOrder is not { } order)
            return;
        var served = _orders.ServedCars.CurrentValue;
        _served.Set(served, order.CarCount);
        _road.Lanes[1].Pass(order.GetCompany(), order.CarCount - served, served);
    }

    async Task Accept(MiniOrder order, MiniOrderCard card, Lane lane, bool isDoubled)
    {
        _isLeaving = true;
        if (_orders.Accept(order, isDoubled, card.Pay))
        {
            // The counter of his pay comes down where they stand.
            foreach (var words in new[] { _title, _line })
                _ = words.FadeTo(0, .2f).Unscaled();
            await lane.Leave(OpenToken);
        }
        CloseByFade();
    }
}
