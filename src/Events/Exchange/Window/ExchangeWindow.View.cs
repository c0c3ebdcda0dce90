using System.Numerics;

namespace Events;

partial class ExchangeWindow
{
    static readonly float[] Tilts = [-1.6f, 1.2f, -.8f];

    GameFrame _frame;
    Group _fade;
    Node _place, _purse, _sheet, _front, _back;
    Image _sky, _bubble;
    Pill _last, _time;
    RoundButton _more;

    /// <summary>Which goods are shown, when there are more than pockets: a number of full coats, counted from 0.</summary>
    int _shelf;
    Label _line, _leftovers;
    PocketTag[] _tags;
    MiddleCard _card;
    UIRewardedButton _gift;
    Badge _giftsLeft;
    bool _rests;
    Amount _coins;
    Salesman _salesman;
    PageShape _shape;
    BottomBar _foot;
    BottomTab _trade, _packs;
    Image _spine;
    (Node Trade, Node Packs) _placesOfTabs;

    protected override Node Build(Kit kit)
    {
        var close = kit.CloseButton().At(Corner.TopRight, -29, -22);
        _tags = [.. CoatCut.Long.Pockets.Select(_ => Make("pocket", new PocketTag(kit, Explain), 0, 0))];
        _card = Make("card", new MiddleCard(kit), 360, 250);
        _bubble = kit.Surface(Surfaces.Bubble()).Sized(400, 190)
            .With(kit.Surface(Surfaces.BubbleTip()).Sized(64, 42).At(Corner.BottomLeft, Corner.Top, 56, 1), _line = kit.Value("", Letters.Paragraph(42)).Sized(350, 150).At(Corner.Center, 0, 4));
        var commercial = kit.Amount(Icon.Video, "");
        var button = kit.Button(Look.Green, "free", kit.Row(12, commercial, _coins = kit.Amount(Icon.Gem, "")));
        _gift = new(button, commercial);
        button.With(_giftsLeft = kit.Badge(size: 66, tones: Tones.Navy).At(Corner.TopRight, Corner.Center, -16, -12)).Node.Add(_gift);
        _front = Node.Ui("his front").With(_bubble, _card, _more = kit.RoundButton(Icon.Next, 130));
        _front.Add([.. _tags.Select(tag => tag.Node)]);
        _sheet = Node.Ui("sheet").With(_front, _back = Node.Ui("his back"), _leftovers = kit.Text("game_leftovers", Letters.Outlined(46) with { Wrap = true }), button);
        _sheet.Add(_fade = new());
        (_trade, _packs) = (kit.BottomTab(Icon.Shop, "festival_shop"), kit.BottomTab(Icon.Gift, "exchange_packs"));
        _foot = kit.BottomBar(null, [_trade], [_packs]);
        _placesOfTabs = (_trade.Node.Parent!, _packs.Node.Parent!);
        var front = Node.Ui("front").With(
            _foot, _spine = kit.Surface(Surfaces.Panel(new(0x42569A, 0x27356A), 40)),
            _sheet, _purse = Node.Ui("purse").Fill(), _last = kit.Tag("exchange_last".Localized(), TagLook.Red, 60, 104, 480), _time = kit.Timer(size: 36), close);
        return (_frame = kit.GameFrame("exchange", close, front, Arrange, _sky = kit.Surface().Fill(), _place = Node.Ui("place").Fill(), front,
            kit.VisitingPurse())).Node;
    }

    /// <summary>What opens a locked pocket. After the event's end, nothing does.</summary>
    string Explain(ExchangeGood good) => _exchange.IsLastChance ? "closing_closed" : _exchange.Plan.Opens.Localized(good.Level);

    /// <summary>Fills the window with the event's colours, coins and packs.</summary>
    void Dress()
    {
        var (kit, guise, coin) = (new Kit(), _exchange.Plan.Guise, _exchange.Plan.Coin);
        _sky.Sprite = ExchangeSurfaces.Evening(guise);
        _line.SetText(_exchange.IsLastChance ? "exchange_last_line" : _exchange.IsAway ? "exchange_away_line" : guise.Line);
        (_last.Node.ActiveSelf, _time.Node.ActiveSelf) = (_exchange.IsLastChance, !_exchange.IsLastChance);
        _coins.Icon = RewardLooks.Of(coin).Icon;
        _purse.With(kit.Tokens(coin, canBuy: false, width: 250).At(Corner.TopLeft, 40, -28), kit.Balance(RewardId.CurrencyGem, canBuy: false, width: 300).At(Corner.TopLeft, 336, -28));
        _rests = true;
        _back.With([.. _exchange.Plan.Packs.Select((pack, i) => Make("pack", new PackNote(kit, pack, ExchangePacks.Discount, Tilts[i]), PackNote.Width, PackNote.Height).Node)]);
        Open(_exchange is { IsAway: true, Plan.Packs: not [] } ? _packs : _trade);
        _frame.Arrange();
    }

    /// <summary>Shows the goods in the coat, or the packs on the salesman's back.</summary>
    void Open(BottomTab tab) => (_foot.Open, _front.ActiveSelf, _back.ActiveSelf, _leftovers.Node.ActiveSelf) = (tab, tab == _trade, tab == _packs, tab == _packs);

    void TurnTo(BottomTab tab)
    {
        if (_foot.Open == tab)
            return;
        Open(tab);
        Refresh();
        _salesman.Turn(isAway: tab == _packs);
        _fade.FadeTo(1, .25f).From(0).Delay(.35f).Unscaled();
    }

    void Undress()
    {
        _place.DestroyChildren();
        _purse.DestroyChildren();
        _back.DestroyChildren();
        _salesman = null!;
        // The next one is made before his window knows what it shows. He comes with his coat open.
        _foot.Open = null;
    }

    void Refresh()
    {
        var (all, coin) = (_exchange.Goods.Where(good => good.Price > 0).Chunk(_tags.Length).ToArray(), RewardLooks.Of(_exchange.Plan.Coin).Icon);
        var goods = all.ElementAtOrDefault(_shelf % Math.Max(1, all.Length)) ?? [];
        _more.Node.ActiveSelf = all.Length > 1;
        for (var i = 0; i < _tags.Length; i++)
        {
            _tags[i].Node.ActiveSelf = i < goods.Length;
            _salesman.Show(i, goods.ElementAtOrDefault(i));
            if (i >= goods.Length)
                continue;
            _tags[i].Show(goods[i], coin, _exchange.CanBuy(goods[i]));
        }
        _card.Show(_exchange);
        _trade.Badge.Text = _foot.Open == _packs && _exchange.HasNews ? "!" : "";
        _gift.Initialize(new(_exchange.Plan.Commercial, AdViewType.HybridExchangeShop), "claim");
        // If another gift was taken, the wait starts anew, and the button has to show that.
        _rests &= _exchange.UntilNextGift == TimeSpan.Zero;
        ShowGift();
    }

    /// <summary>Shows the next gift for a commercial, or how long the player waits for it.</summary>
    void ShowGift()
    {
        var rest = _exchange.UntilNextGift.TotalSeconds;
        (_coins.Text, _giftsLeft.Count) = ($"+{_exchange.NextGift}", _exchange.GiftsLeft);
        if (_rests == rest > 0)
            return;
        _rests = rest > 0;
        _gift.SetCooldown(rest);
        if (!_rests)
            _gift.PingAdViewInteraction();
    }

    /// <summary>Makes the coat as broad as the window allows, and puts each button at its part of the salesman.</summary>
    void Arrange(PageShape shape)
    {
        const float tall = 2347, broad = 2260;
        if (_exchange is null)
            return;
        if (_salesman is null || shape.Lies != _shape.Lies)
        {
            _place.DestroyChildren();
            _place.Holding(_salesman = Make("salesman", new Salesman(_exchange.Plan.Guise, shape.Lies ? CoatCut.Broad : CoatCut.Long)).Fill());
            _shape = shape;
            if (_foot.Open == _packs)
                _salesman.Turn(isAway: true);
            Refresh();
        }
        _shape = shape;
        // In a narrow landscape window, the salesman is moved aside, to make room for the tabs.
        var tabs = shape.Lies && !Lying.Folds && _exchange.Plan.Packs is not [] ? SideBar.Thick : 0;
        _place.Fill(new(tabs * shape.Near, 0, 0, 0));
        var scale = Math.Min(1, shape.Lies ? (shape.Size.X - tabs) / broad : shape.Size.Y / tall);
        _salesman.Fit(scale * shape.Near);
        _sheet.Sized(0, 0).At(Corner.Center, tabs / 2).Scaled(scale);
        for (var i = 0; i < _tags.Length; i++)
            Put(_tags[i], _salesman.SeenPocket(i));
        Put(_card, _salesman.Seen(0, -1, 1.5f));
        Put(_bubble, _salesman.Seen(3.35f, 6.85f));
        Put(_more, shape.Lies ? _salesman.Seen(6.6f, -2.5f, 1.5f) : _salesman.Seen(0, -5.8f, 1.5f));
        Put(_leftovers.Sized(shape.Lies ? 420 : 1000, 120), shape.Lies ? _salesman.Seen(6.4f, -1.9f) : _salesman.Seen(0, -5.5f));
        foreach (var (i, note) in _back.Children.Index())
            Put(note, _salesman.SeenPin(i));
        _last.At(Corner.Top, shape.Lies ? 0 : 246, -29);
        // In a portrait window, a lesson's arrow stands between it and the close button.
        _ = shape.Lies ? _time.At(Corner.TopRight, -190, -44) : _time.At(Corner.TopLeft, 652, -44);
        ArrangeTabs(shape);
        _gift.Button.Sized(420, 231);
        if (shape.Lies)
            Put(_gift.Button, _salesman.Seen(-6.6f, -2.5f, 1.5f));
        else
            _gift.Button.At(Corner.Center, 0, -shape.Size.Y / 2 / scale + 160);

        void Put<T>(T part, Vector2 seen) where T : IPlaced => part.At(Corner.Center, seen.X / shape.Near / scale, seen.Y / shape.Near / scale);
    }

    /// <summary>Puts the tabs below the salesman, or at the left of a landscape window. Without packs, there are none.</summary>
    void ArrangeTabs(PageShape shape)
    {
        var hasPacks = _exchange.Plan.Packs is not [];
        (_foot.Node.ActiveSelf, _spine.Node.ActiveSelf) = (hasPacks && !shape.Lies, hasPacks && shape.Lies);
        _purse.Fill(new(_spine.Node.ActiveSelf ? SideBar.Thick : 0, 0, 0, 0));
        if (shape.Lies)
        {
            _spine.Rect.AnchorMin = Corner.BottomLeft;
            _spine.Rect.AnchorMax = Corner.TopLeft;
            _spine.Rect.Offsets = new(-60, -60, -SideBar.Thick, -60);
            _spine.Node.Add(_trade.Node, _packs.Node);
            _trade.Sized(SideBar.Thick, 206).At(Corner.Right, 0, 120);
            _packs.Sized(SideBar.Thick, 206).At(Corner.Right, 0, -120);
        }
        else
        {
            _placesOfTabs.Trade.With(_trade.Fill());
            _placesOfTabs.Packs.With(_packs.Fill());
        }
    }
}
