using System.Numerics;

namespace Features;

/// <summary>The order in the making: the still at work, its three steps, and what it pays. The main button never costs gems: skipping a step has its own.</summary>
sealed class CraftPage(OrdersProgress orders, OrdersStorage storage, ReagentInvestor investor, Portraits portraits, GemTill till, TipController tips, MUI ui)
    : ICellarPage
{
    const float Edge = 1069, LyingEdge = 330, BarWidth = 1045, PayWidth = 1203, SkipWidth = 404;

    static readonly RewardedPlacement ShorterForCommercial = new("fuel_timer_skip", AdViewType.FuelOrderTimerSkip);

    StageCard[] _stages;
    Kit _kit;
    Porthole _porthole;
    ParticleSystem _fire, _steam;
    Image _can, _prize;
    Node _face, _pay, _jars;
    Image _slip;
    Label _name, _line;
    Pill _timer;
    Bar _bar;
    KitButton _cancel, _fullest;
    ReagentShelf _shelf;
    Game.Badge _helper;
    UIRewardedButton _cut;
    int _cutMinutes;

    public Node Ground { get; } = Node.Ui("laboratory").Fill();
    public Node Front { get; } = Node.Ui("craft").Fill();

    /// <summary>Begins a step, takes the pay, or leaves the still to itself.</summary>
    public KitButton StartButton { get; private set; }
    public KitButton SkipButton { get; private set; }
    public Pill Timer => _timer;

    /// <summary>What goes into each step.</summary>
    public Node Steps { get; private set; }

    /// <summary>What the order pays.</summary>
    public Node Pay => _slip.Node;

    /// <summary>Where the reagents come from.</summary>
    public Node Shelf => Lying.IsNow ? _jars : _fullest.Node;

    /// <summary>The shelf hangs in windows that lie. In others there is room only for what it has most of.</summary>
    public KitButton LargerShelfButton => Lying.IsNow ? _shelf.UpgradeButton : _fullest;

    public void Build(Kit kit)
    {
        _kit = kit;
        _porthole = Porthole.Make(kit);
        _fire = kit.Effect(new()
        {
            Sprite = Surfaces.Halo(0x5CD0FF), Rate = 46, Loop = true, Lifetime = (.3f, .55f), StartSpeed = 0, StartSize = (56, 96), SizeOverLife = new Curve(new(0, 1), new(1, .1f)),
            Gravity = new(0, 420, 0), Shape = new(EmitterKind.Box) { Scale = new(190, 12, 1) },
        });
        _steam = kit.Effect(new()
        {
            Sprite = Surfaces.Halo(0xFFFFFF), Rate = 3, Loop = true, Lifetime = (1.6f, 2.6f), StartSpeed = (10, 40), StartSize = (40, 90), Gravity = new(0, 60, 0),
            ColorOverLife = new((0, Color.Hex(0xFFFFFF, 0)), (.3f, Color.Hex(0xFFFFFF, .4f)), (1, Color.Hex(0xFFFFFF, 0))), Shape = new(EmitterKind.Box) { Scale = new(60, 10, 1) },
        });
        var room = kit.Cellar(CellarRoom.Laboratory, Edge, LyingEdge, pitch: 7);
        var glow = kit.Surface(Surfaces.Halo(0x8CFF6A)).Sized(1300, 1300).Faint(.24f);
        room.Put(glow, StillModel.Porthole).Put(_fire, StillModel.Fire).Put(_porthole, StillModel.Porthole).Put(_can = kit.Icon(Icon.Drop, 236).With(WayToRecipe()), StillModel.Can)
            .Put(_steam, StillModel.Porthole + new Vector3(0, 2.1f, 0));
        Ground.Add(room, kit.Boards());

        _stages = [.. Enumerable.Range(0, 3).Select(stage => new StageCard(kit, stage))];
        Steps = kit.Row(33, [.. _stages.Select(stage => stage.Build())]).Sized(1254, 345).At(Corner.Bottom, 0, 664);
        _cut = kit.CellarAdButton().Fill();
        _stages[0].Foot.Add(_cut);
        _bar = kit.Bar(Tones.Gold, width: BarWidth, height: 77);
        foreach (var third in new[] { 1, 2 })
            _bar.With(kit.Surface(Surfaces.Plate(new(Inking.Ink, Inking.Ink), 1)).Sized(5, 60).At(Corner.Left, Corner.Center, BarWidth * third / 3).Faint(.6f));
        _prize = kit.Icon(Surfaces.Disc(RarityLook.Epic.Tones, 176), 176);
        _pay = Node.Ui("pay").Fill();

        _name = kit.Value("", Letters.Title(74, 0x3A1478) with { Align = TextAlign.Left }).Sized(760, 100).At(Corner.TopLeft, 236, -150);
        _line = kit.Value("", Letters.Outlined(42) with { Align = TextAlign.Left }).Sized(900, 62).At(Corner.TopLeft, 236, -240);
        _cancel = kit.IconButton(Look.Quiet, Icon.Trash, 96).At(Corner.TopRight, -40, -180);
        var head = Node.Ui("head").Sized(Kit.PageWidth, 360).At(Corner.Top).With(_face = Node.Ui("face").Sized(190, 190).At(Corner.TopLeft, 30, -150), _name, _line, _cancel);

        StartButton = kit.Button(Look.Green, "orders_start").Sized(440, 200).At(Corner.Bottom, 0, 48).Lies(BottomBar.StandAside).With(_helper = kit.Badge(size: 72));
        SkipButton = kit.Button(Look.Blue, "orders_finish", kit.Amount(Icon.Gem)).Sized(SkipWidth, 180).At(Corner.Bottom, (PayWidth - SkipWidth) / 2, 291);
        Front.Add(Node.Ui("steps").Fill().Lies(steps => steps.AtRight()).With(
            head, _timer = kit.Timer(size: 84).At(Corner.Bottom, Corner.Center, 0, Edge + 14), Steps, _bar.At(Corner.Bottom, -80, 536),
            _prize.At(Corner.Bottom, Corner.Center, 506, 578),
            _slip = kit.Surface(Surfaces.Block(Tones.Paper, 36)).Sized(PayWidth, 147).At(Corner.Bottom, 0, 308).With(_pay), SkipButton), StartButton);

        _shelf = new(kit, storage, portraits, tips, ui);
        _jars = _shelf.Build().At(Corner.Bottom);
        _jars.Transform.LocalScale = default;
        _fullest = kit.PriceButton(Look.Blue, Icon.Drop, "").Sized(250, 116).At(Corner.Top, Corner.TopRight, Kit.PageWidth / 2 - 30, -310);
        Front.Add(_jars.Lies(shelf => shelf.At(Corner.BottomRight, Corner.Bottom, -Kit.PageWidth / 2, 10).Transform.LocalScale = new(1)),
            _fullest.Lies(button => button.Transform.LocalScale = default));

        StartButton.Clicked += GoOn;
        _fullest.Clicked += () => ui.ShowWindowByFade<ShelfUpgradePopup>();
        SkipButton.Clicked += () => till.Sell(orders.SkipOrderStage, SkipButton);
        _cut.Earned += () => orders.TryApplyAdTimeCut();
        _cancel.Clicked += () => GiveUp().Detach();
    }

    /// <summary>A tap on the fuel opens its recipe in the album.</summary>
    Button WayToRecipe()
    {
        var fuel = _kit.TapArea().Fill();
        fuel.Clicked += () => ui.GetWindow<OrdersScreen>().ShowRecipe(orders.Recipe!);
        return fuel;
    }

    async Task GiveUp()
    {
        if (await ui.ShowWindowByFade<CancelOrderPopup>().AskAsync(default))
            orders.CancelCurrentOrder();
    }

    public void Refresh()
    {
        if (orders.Current is not { } order || orders.Recipe is not { } recipe)
            return;
        var (fuel, isBrewing) = (recipe.GetFuel(), order.State == OrderState.InProgress);
        (_name.Text, _line.Text) = (fuel.Name, fuel.Line);
        _face.DestroyChildren();
        _face.With(_kit.Face(portraits.Of(Caller.Of(order.Requester).Look), 190).Explaining($"order_requester_{order.Requester}_line", TipDirection.Down),
            _kit.NamePlate(.5f).Show($"order_caller_{order.RequesterName}", Look.Orange).At(Corner.Bottom, Corner.Center));
        _can.Sprite = portraits.Of(fuel.Can);
        _can.Alpha = order.State == OrderState.Completed ? 1 : .45f;
        _prize.Sprite = Surfaces.Disc(recipe.Rarity.GetLook().Tones, 176);
        _prize.Holding(_kit.Icon(portraits.Of(fuel.Can), 164).At(Corner.Center, 0, 10), WayToRecipe());
        ShowPay(orders.GetRewards(order));

        foreach (var stage in _stages)
            stage.Show(order, recipe, storage, portraits);
        if (isBrewing)
        {
            _stages[order.CurrentStage].Foot.Add(_cut);
            _cutMinutes = 0;
        }
        _cut.Node.ActiveSelf = orders.CanCutTime;

        SkipButton.Node.ActiveSelf = isBrewing;
        var room = isBrewing ? SkipWidth + 24 : 0;
        _slip.Sized(PayWidth - room, 147).At(Corner.Bottom, -room / 2, 308);
        (StartButton.Text, StartButton.Look) = isBrewing ? ("orders_leave", Look.Green) : order.State == OrderState.Completed ? ("orders_collect", Look.Green)
            : orders.Missing.Count == 0 ? ("orders_start", Look.Green) : ("orders_missing", Look.Orange);
        _cancel.Node.ActiveSelf = orders.CanCancel;
        _shelf.Show(null);
        ShowFullest();
        (_fire.Node.ActiveSelf, _steam.Node.ActiveSelf) = (isBrewing, isBrewing);
        Tick();
    }

    public void Tick()
    {
        if (orders.Current is not { } order || orders.Recipe is not { } recipe)
            return;
        _helper.Text = investor.IsNews ? "!" : "";
        var isBrewing = order.State == OrderState.InProgress;
        var share = isBrewing ? 1 - (float)(orders.SecondsLeft / recipe.Stages[order.CurrentStage].TimeSeconds) : 0;
        _porthole.Show(order.State == OrderState.Completed ? 1 : share, isBrewing);
        _bar.Value = (order.CurrentStage + share) / recipe.Stages.Count;
        _bar.Text = $"{_bar.Value * 100:0}%";
        _timer.Text = order.State == OrderState.Completed ? "orders_ready".Localized()
            : isBrewing ? Math.Ceiling(orders.SecondsLeft) is var left && left < 3600 ? left.FormatTimeMMSS() : left.FormatTimeHHMMSS()
            : (order.CurrentStage == 0 ? recipe.Seconds : recipe.Stages[order.CurrentStage].TimeSeconds).FormatTimeEV4Max2();
        SkipButton.Node.All<Amount>().Single().Text = $"{orders.SkipPrice:N0}";
        if (isBrewing && _cutMinutes != orders.MinutesForCommercial)
            _cut.Initialize(ShorterForCommercial, "orders_cut".Localized(_cutMinutes = orders.MinutesForCommercial));
    }

    void GoOn()
    {
        // The next button appears in the same place, and taps that are still coming aren't meant for it.
        Runtime.Current.Pointers.LetRest();
        if (orders.Current?.State == OrderState.InProgress)
            ui.GetWindow<OrdersScreen>().CloseByFade();
        else if (orders.Current?.State == OrderState.Completed)
            orders.ClaimOrderRewards().Detach();
        else if (!orders.StartOrderProcessing())
        {
            orders.Tell("stage_ingredients_deficit", orders.Current!.CurrentStage + 1);
            ui.ShowWindowByFade<MissingReagentsPopup>();
        }
    }

    void ShowFullest()
    {
        var item = Reagents.All.MaxBy(item => (float)storage.GetAmount(item) / storage.GetCapacity(item));
        var amount = _fullest.Node.All<Amount>().Single();
        (amount.Icon, amount.Text) = (portraits.Of(item.GetModel()), $"{storage.GetAmount(item)}/{ReagentShelf.Describe(storage.GetCapacity(item))}");
        _fullest.Look = storage.IsFullOf(item) ? Look.Orange : Look.Blue;
        _fullest.Node.ActiveSelf = storage.UpgradePrice is not null;
        _shelf.LandOn(Lying.IsNow ? null : _fullest.Rect);
    }

    void ShowPay(IReadOnlyList<Reward> pay)
    {
        var row = _kit.Row(52, _kit.Text("orders_pays", Letters.Value(46, Letters.Sand))).Fill(new(40, 0));
        foreach (var reward in pay.AsCards())
            row.With(_kit.Pay(reward, 62));
        _pay.DestroyChildren();
        _pay.Add(row);
    }
}
