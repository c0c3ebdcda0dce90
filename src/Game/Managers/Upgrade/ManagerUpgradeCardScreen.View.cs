namespace Game;

partial class ManagerUpgradeCardScreen
{
    const float HeadHeight = 520, TextWidth = 1000;

    static readonly (float X, float Y, float Size)[] Sparkles = [(-450, -30, 92), (-370, -170, 60), (455, 40, 104), (360, 170, 64), (-300, 130, 44)];

    readonly Kit _kit = new();
    Popup _popup;
    Node _figure, _ribbon;
    RowLayout _trades, _buttons;
    Pill _level;
    Label _description, _remark;
    ManagerStatsPanel _stats;
    ManagerNeedsRow _needs;
    KitButton _lead;
    Amount _price;

    protected override Node Build(Kit kit)
    {
        var head = Node.Ui("head").Fill().With([.. Sparkles.Select(sparkle => Sparkle(kit, sparkle))]).With(
            _figure = Node.Ui("figure").Fill(new(0, 0, 0, 11)),
            _trades = kit.Row(14).Sized(300, 130).Aligned(Corner.Left).At(Corner.TopLeft, 28, -28),
            _level = kit.Tag("", TagLook.Navy).At(Corner.BottomRight, -28, 96),
            _ribbon = Node.Ui("ribbon").At(Corner.Bottom, Corner.Center, 0, 4));
        var name = kit.Value("", Letters.Value(88)).Sized(TextWidth, 110);
        _price = kit.Amount(Icon.Bourbon);
        return _popup = kit.StagePopup(name, HeadHeight, head,
            kit.Column(0, kit.Space(24), name, _description = kit.Text("", Letters.Paragraph(42, Letters.Sand)).Across()),
            _stats = kit.ManagerStatsPanel(),
            _needs = kit.ManagerNeedsRow(),
            _remark = kit.Paragraph("", TextWidth),
            _buttons = kit.Row(_lead = kit.Button(Look.Blue, "").Sized(370, 205), UpgradeButton = kit.Button(Look.Green, "manager_upgrade", _price).Sized(630, 205)))
                .ClosedByBackdrop();
    }

    /// <summary>The larger, the slower it breathes.</summary>
    static Node Sparkle(Kit kit, (float X, float Y, float Size) at) =>
        kit.Icon(Surfaces.Sparkle(0xFFFFFF), at.Size).At(Corner.Center, at.X, at.Y).Stirring(new Bounce(-.55f, Interval: at.Size / 60, Duration: at.Size / 70));

    void Introduce(ManagerCardConfig manager)
    {
        _popup.Look = HeaderLook.Of(manager.Colors);
        _popup.Title.Text = manager.Name.InCapitals();
        _description.Text = manager.DescriptionLocalized;
        _figure.Holding(_kit.Bust(manager.Look).At(Corner.Bottom));
        _ribbon.Holding(_kit.RarityRibbon(manager.Rarity));
        _trades.Holding([.. manager.StationTypes.Select(trade => _kit.ManagerStationBlock(trade).Node)]);
    }
}
