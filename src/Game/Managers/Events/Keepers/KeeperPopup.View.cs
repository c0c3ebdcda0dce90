namespace Game;

// The window of the business, with him in it; or shut, with a poster on it.
partial class KeeperPopup
{
    const float HeadHeight = 640, TextWidth = 1000;

    /// <summary>The upper corners are those of the popup.</summary>
    static readonly Lazy<Texture> Pane = new(() => Texture.Draw("keeper's window", (int)Kit.PopupInside, (int)HeadHeight, canvas =>
    {
        using var shape = Shape.Box(0, 0, Kit.PopupInside, HeadHeight + 100, Surfaces.PopupRadius - Surfaces.PopupRim);
        canvas.Fill(shape, 0xFFFFFF);
    }));

    StaffWindows _windows;
    Popup _popup;
    Node _poster;
    Image _wanted, _trade;
    Label _wantedAt, _collects;
    Pill _level, _business;
    StatRow _profit;
    Image _search;
    ManagerNeedsRow _needs;
    KitButton _upgrade, _find;
    Amount _price;
    Label _remark;

    protected override Node Build(Kit kit)
    {
        _windows = new(1);
        _windows.Notices[0].Interactable = false;
        var name = kit.Value("", Letters.Value(88)).Sized(TextWidth, 110);
        var head = Node.Ui("head").Fill(new(0, 0, 0, 11));
        head.Add(new Mask { Shape = Pane.Value });
        head.With(_windows.View.Fill(), _poster = Poster(kit),
            kit.Medallion(Tones.White, 118, _trade = kit.Icon(Icon.Crown, 84)).At(Corner.TopLeft, 28, -24),
            _business = kit.Tag("", TagLook.Navy, 50, 84).At(Corner.TopLeft, 160, -40),
            _level = kit.Tag("", TagLook.Navy).At(Corner.BottomRight, -28, 30));
        _price = kit.Amount(Icon.Bourbon);
        return _popup = kit.StagePopup(name, HeadHeight, head,
            kit.Column(0, kit.Space(6), name, _remark = kit.Text("", Letters.Paragraph(42, Letters.Sand)).Across()),
            kit.Row(_profit = kit.StatRow(Icon.Profit, "Profit", "", "", isNarrow: true),
                kit.Card(126, kit.Icon(Icon.Auto, 96), kit.Column(0,
                    kit.Text("keeper_collects", Letters.Caption(38, Letters.LightBrown)),
                    _collects = kit.Value("", Letters.Value(56))).Aligned(Corner.Left).Grow())),
            _search = kit.Card(150, kit.Icon(Icon.Chest, 124), kit.Text("event_manager_find", Letters.Paragraph(46, Letters.LightBrown) with { Align = TextAlign.Left }).Grow()),
            _needs = kit.ManagerNeedsRow(),
            _upgrade = kit.Button(Look.Green, "manager_upgrade", _price).Sized(630, 205),
            _find = kit.Button(Look.Green, "").Sized(630, 160)).ClosedByBackdrop();
    }

    /// <summary>Pasted on the shutter, and not quite straight.</summary>
    Node Poster(Kit kit)
    {
        var paper = kit.Surface(Surfaces.Card(new(0xFFF3D2, 0xF2D9A0), 0xB98A4E, 10, shadow: true)).Sized(372, 440).At(Corner.Center, 0, -34).With(
            kit.Text("keeper_wanted", Letters.Value(84, 0x6A2E10)).Sized(330, 96).At(Corner.Top, 0, -12),
            kit.Surface(Surfaces.Plate(new(0xE0BC7C, 0xC99A58), 8)).Sized(250, 236).At(Corner.Top, 0, -108).With(_wanted = kit.Icon(Icon.Manager, 236)),
            _wantedAt = kit.Text("", Letters.Value(42, 0x6A2E10)).Sized(330, 56).At(Corner.Bottom, 0, 22));
        paper.Transform.LocalRotation = Rotations.Euler(0, 0, -3.5f);
        foreach (var (x, y) in new[] { (-164f, -22f), (164, -22) })
            paper.With(kit.Icon(Surfaces.Disc(Tones.Red, 30, 0), 30).At(Corner.Top, Corner.Center, x, y));
        return paper;
    }

    void Dress()
    {
        var model = Model.Business.Business.Site.Model;
        var look = model.Header();
        var type = Model.Business.Station.Type;
        _popup.Look = look;
        _popup.Title.Text = Model.Manager.Name.InCapitals();
        _business.Text = $"{type}".Localized().InCapitals();
        _trade.Sprite = ManagersVisualConfig.GetStationTypeSprite(ManagersConfig.GetCorrespondingType(type));
        _windows.Paint(model.Accent);
        _windows.Look(1.3f, 3.02f);
    }

    void ShowFound(ManagerCard card)
    {
        var cost = _upgrades.CostOf(card);
        _poster.ActiveSelf = _search.Node.ActiveSelf = _find.Node.ActiveSelf = false;
        _windows.Notices[0].Clear();
        _windows.Show(0, card.Config.Look, animate: false);
        _remark.SetText("keeper_works");
        _level.Text = "manager_level_short".Localized(card.Level + 1);
        _profit.Now = _curve.GetManagerProfitMultiplier(card).Times();
        _profit.Next = card.IsMaxLevel ? "" : _curve.GetManagerProfitMultiplier(card.Level + 1, card.Config).Times();
        ShowAutomation(Model.Automates(card));
        _needs.Show(cost);
        _price.Show(cost.Currency);
        _needs.Node.ActiveSelf = _upgrade.Node.ActiveSelf = !card.IsMaxLevel;
        _upgrade.Look = cost.IsEnough ? Look.Green : Look.Orange;
    }

    void ShowWanted()
    {
        _windows.Notices[0].Clear();
        _wanted.Sprite = _portraits.Of(Model.Manager);
        // An old photograph.
        _wanted.Color = Color.Hex(0xD09A62);
        _wantedAt.SetText("keeper_wanted_at", $"{Model.Business.Station.Type}".Localized());
        _remark.SetText("keeper_seen");
        _profit.Now = 1f.Times();
        _profit.Next = _curve.GetManagerProfitMultiplier(0, Model.Manager).Times();
        ShowAutomation(false);
        _level.Node.ActiveSelf = _needs.Node.ActiveSelf = _upgrade.Node.ActiveSelf = false;
    }

    void ShowAutomation(bool isOn)
    {
        _collects.SetText(isOn ? "auto_on" : "keeper_collects_from", Model.AutomatesFrom);
        _collects.Style = Letters.Value(56, isOn ? Letters.Green : Letters.Red);
    }
}
