using R3;

namespace Events;

/// <summary>The exchange of the event that opened it. It closes when the event ends.</summary>
public sealed partial class ExchangeWindow : Window
{
    Exchange _exchange;
    TipController _tips;
    ClocksService _clocks;
    MUI _ui;

    public override string WindowType => _exchange.Plan.Window;
    public override bool IsFullScreen => true;

    void Construct(TipController tips, ClocksService clocks, MUI ui) => (_tips, _clocks, _ui) = (tips, clocks, ui);

    public void Open(Exchange exchange)
    {
        (_exchange, _shelf) = (exchange, 0);
        OpenByFade();
    }

    /// <summary>The button of the free present, to which a lesson points; null once it is taken.</summary>
    public KitButton? Present => _card.Free.Node.IsActive ? _card.Free : null;

    /// <summary>What the salesman says, and how long he stays.</summary>
    public IReadOnlyList<Node> Words => [_bubble.Node, _time.Node];

    protected override void OnAwakeInner()
    {
        foreach (var tag in _tags)
        {
            tag.Bought += good => Buy(good, tag.Price);
            tag.Watched += good => See(_exchange.TakeOneMore(good.Id, tag.Node));
        }
        _card.Free.Clicked += () => See(_exchange.Buy(_exchange.Present!.Id, _card.Picture));
        _card.More.Earned += () => See(_exchange.SecondPresent is { } second ? _exchange.TakeOneMore(second.Id, _card.Picture) : null);
        _card.Gems.Clicked += () =>
        {
            if (!See(_exchange.Swap(_card.Picture)))
                _tips.ShowMissingGems(_card.Gems.Rect);
        };
        _more.Clicked += () =>
        {
            _shelf++;
            Refresh();
            _salesman.Open();
        };
        _trade.Clicked += () => TurnTo(_trade);
        _packs.Clicked += () => TurnTo(_packs);
        _gift.Earned += () => See(_exchange.TakeGift(_gift.Button.Node));
    }

    protected override void OnOpened()
    {
        base.OnOpened();
        Dress();
        if (_foot.Open == _packs)
            _salesman.Turn(isAway: true);
        else
            _salesman.Open();
        _fade.FadeTo(1, .3f).From(0).Delay(.45f).Unscaled();
    }

    protected override void SubscribeEvents()
    {
        WhileOpen(_exchange.Changed.Subscribe(_ =>
        {
            if (_exchange.IsOpen)
                Refresh();
            else
                CloseByFade();
        }));
        WhileOpen(_clocks.Seconds.Subscribe(_ => ShowGift()));
        WhileOpen(_exchange.Event.SecondsLeft.Subscribe(left => _time.Text = left.FormatTimeEV4Max2()));
    }

    /// <summary>Asks first, if the player leaves his last chance to trade with enough coins for something.</summary>
    protected override void CloseClicked()
    {
        if (_exchange is { IsLastChance: true, HasTrade: true })
            LeaveAsync().Detach();
        else
            CloseByFade();
    }

    protected override void OnClosed()
    {
        _exchange.Leave();
        Undress();
    }

    async Task LeaveAsync()
    {
        if (await _ui.ShowWindowByFade<LastTradePopup>(WindowOpenSource.Manual).AskAsync(OpenToken))
            CloseByFade();
    }

    void Buy(ExchangeGood good, KitButton button)
    {
        if (See(_exchange.Buy(good.Id, button.Node)))
            return;
        // The packs on the salesman's back have coins in them.
        var hasPacks = _packs.Node.IsActive && !_exchange.IsLastChance;
        if (hasPacks)
            TurnTo(_packs);
        _tips.ShowTip("exchange_missing".Localized(good.Price - _exchange.Coins.CurrentAmount), hasPacks ? _packs.Rect : button.Rect);
    }

    /// <returns>Whether the player got something.</returns>
    bool See(Task? show)
    {
        if (show is null)
            _salesman.Refuse();
        else
            _salesman.Nod();
        show?.Detach();
        return show is not null;
    }
}
