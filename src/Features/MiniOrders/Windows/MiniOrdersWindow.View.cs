namespace Features;

partial class MiniOrdersWindow
{
    const uint Dark = 0x123C8A;

    readonly Kit _kit = new();
    ConvoyRoad _road;
    Node _cards, _ready, _active, _cooldown;
    Label _title, _line, _deal;
    Pill _timer;
    Bar _served;
    RollingWeed _weed;
    RoundButton _info;
    KitButton _reject, _buy;
    UIRewardedButton _skip;

    protected override Node Build(Kit kit)
    {
        var close = kit.CloseButton().At(Corner.TopRight, -29, -29);
        _info = kit.RoundButton(Icon.Info).At(Corner.TopLeft, 34, -29);
        _line = kit.Value("", Letters.Outlined(52, Dark)).Sized(1100, 70).At(Corner.Top, 0, -206).Lies(line => line.Sized(700, 70).At(Corner.TopLeft, 190, -206));
        // In a window that lies, the convoys wait where it would stand.
        _title = kit.Text("mini_orders_title", Letters.Title(150, Dark)).Sized(900, 180).At(Corner.Top, 0, -36).Lies(title => title.Sized(700, 180).At(Corner.TopLeft, 190, -36));
        var head = Node.Ui("head").Sized(Kit.PageWidth, 300).At(Corner.Top).Lies(head => head.Sized(Lying.Width, 300))
            .With(_title, _line, _info, close);

        _reject = kit.Button(Look.Blue, "mini_orders_reject").Sized(440, 104).At(Corner.Bottom, 0, 26);
        _ready = Node.Ui("ready").Fill().With(_reject);

        _served = kit.Bar(Tones.Green, width: 760, height: 90);
        _active = Node.Ui("active").Fill().With(_served.At(Corner.Bottom, 0, 36));

        _timer = kit.Timer(size: 110).At(Corner.Bottom, Corner.Center, 0, 860);
        _skip = kit.AdButton();
        _buy = kit.PriceButton(Look.Green, Icon.Gem, $"{_numbers.SkipPriceGems}");
        _deal = kit.Value("", Letters.Paragraph(48) with { Align = TextAlign.Center }).Sized(980, 130).At(Corner.Top, 0, -40);
        _cooldown = Node.Ui("cooldown").Fill().With(
            kit.Surface(Surfaces.Panel(Tones.Paper, 60)).Sized(1120, 480).At(Corner.Bottom, 0, 190)
                .With(_deal, _skip.Button.Sized(500, 210).At(Corner.BottomLeft, 44, 50), _buy.Sized(500, 210).At(Corner.BottomRight, -44, 50)),
            _timer);

        _cards = Node.Ui("cards").Sized(Kit.PageWidth, 800).At(Corner.Bottom, 0, 150);
        _road = Kit.Make("road", new ConvoyRoad()).Fill();
        _weed = RollingWeed.Make(kit, _portraits).At(Corner.Bottom, Corner.Center, 0, 1010);
        var whole = Node.Ui("gates").Fill().With(kit.Surface(Surfaces.Plate(new(0xFFE2B4, 0xF0B478), 1)).Fill(), _road, _weed, _cooldown, _active, _ready, _cards, head,
            Kit.Make("purse", new VisitingPurse()).Fill());
        return CellarFrame.Make(Lying.Framed(whole), close);
    }
}
