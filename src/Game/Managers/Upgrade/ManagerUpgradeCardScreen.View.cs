using Engine;

namespace Game;

partial class ManagerUpgradeCardScreen
{
    const float HeadHeight = 520, TextWidth = 1000;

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
        var head = Node.Ui("head").Fill().With(
            kit.Effect(Ambience.Twinkles(new(1000, 480), 0xFFFFFF)),
            _figure = Node.Ui("figure").Fill(new(0, 0, 0, 11)),
            _trades = kit.Row(14).Sized(300, 130).Aligned(Corner.Left).At(Corner.TopLeft, 28, -28),
            _level = kit.Tag("", TagLook.Navy).At(Corner.BottomRight, -28, 96),
            _ribbon = Node.Ui("ribbon").At(Corner.Bottom, Corner.Center, 0, 4));
        var name = kit.Value("", Letters.Title(92, Inking.Ink)).Sized(TextWidth, 108);
        _price = kit.Amount(Icon.Bourbon);
        return _popup = kit.StagePopup(name, HeadHeight, head,
            kit.Column(0, kit.Space(24), name, _description = kit.Text("", Letters.Paragraph(42, Letters.Sand)).Across()),
            _stats = kit.ManagerStatsPanel(),
            _needs = kit.ManagerNeedsRow(),
            _remark = kit.Paragraph("", TextWidth),
            _buttons = kit.Row(_lead = kit.Button(Look.Blue, "").Sized(370, 205), UpgradeButton = kit.Button(Look.Green, "upgrade", _price).Sized(630, 205)));
    }

    void Introduce(ManagerCardConfig manager)
    {
        _popup.Look = HeaderLook.Of(manager.Colors);
        _popup.Title.Text = manager.Name.ToUpper();
        _description.Text = manager.DescriptionLocalized;
        _figure.Holding(_kit.Bust(manager.Look).At(Corner.Bottom));
        _ribbon.Holding(_kit.Ribbon($"{manager.Rarity}".Localized().ToUpper(), manager.Colors));
        _trades.Holding([.. manager.StationTypes.Select(trade => _kit.ManagerStationBlock(trade).Node)]);
    }
}
