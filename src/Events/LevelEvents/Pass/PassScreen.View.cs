namespace Events;

partial class PassScreen
{
    internal const float CellWidth = 472, CellStep = 489, CellStart = 112, ShelfWidth = CellStart + CellStep + CellWidth;

    /// <summary>The heights from the upper edge at which the list begins, and what grows beside it.</summary>
    const float ListTop = 850, GrowthTop = 410;

    /// <summary>In a landscape window: the width of list and growth together, the room that the growth takes, and how much higher both begin.</summary>
    const float ListWidth = Kit.PageWidth + Aside, Aside = 270, ListRise = 550, GrowthRise = 130;

    /// <summary>A place that is narrower has no room for the title, which then stands over the growth, too, up to the timer.</summary>
    const float Narrow = 600;

    const float Lane = 100, StepHeight = 104, BarHeight = 220, GrowthLength = 1800;

    KitButton _claim, _step;
    Button _board, _rules;
    Pill _timer;
    Badge _news;
    Label _place, _earned;
    Node _price, _bought, _grown, _reach, _beside, _host;
    PurchaseButton _buy;
    ScrollView _scroll;
    RecycledList<PassShelf> _list;

    protected override Node Build(Kit kit)
    {
        var (one, look) = (_pass.Event, _pass.Event.Pass);
        var (whole, close) = (Node.Ui("pass"), kit.CloseButton().At(Corner.TopRight, -29, -29));
        _timer = kit.Timer(size: 48);
        var column = Bands.Column().Lies(column => column.AtRight(ListWidth));
        var end = _pass.IsOver ? kit.Tag("announce_over".Localized(), TagLook.Navy, 48, 84).Node : _timer.Node;
        // In a landscape window, the event's world is beside the list, with the host who sells the pass.
        whole.With(kit.Surface(Surfaces.Plate(one.Poster.Sheet, 1)).Fill(), kit.Pattern(look.Mark).Fill(), Lying.Place(() => one.Poster.View(kit), ListWidth),
            column.With(
                _host = kit.Person(one.Hosts[0], "Waving").At(Corner.TopRight, Corner.Top, -330, -136)
                    .Lies(host => host.Sized(HostWidth, HostWidth * 1.03f).At(Corner.BottomLeft, Corner.Bottom, -PlaceWidth * .26f, -40)),
                kit.Surface(Surfaces.Plate(one.Poster.Sheet, 1)).Sized(0, 0).Lies(ground => ground.Fill()),
                Growth(kit),
                Cupboard(kit),
                Heads(kit),
                kit.Text(look.Title, Letters.Title(150, one.Poster.Dark) with { LowerColor = Color.Hex(0xFFD25A) }).Sized(1010, 190).At(Corner.TopLeft, 130, -26)
                    .Lies(title => _ = PlaceWidth < Narrow ? title.Sized(900, 110).At(Corner.TopLeft, -PlaceWidth, -20)
                        : title.Sized(Math.Min(1010, PlaceWidth), 190).At(Corner.TopLeft, Corner.Top, -PlaceWidth / 2, -26)),
                end.At(Corner.TopLeft, Corner.Top, 660, -220).Lies(end => _ = _pass.IsOver ? end.At(Corner.TopLeft, Corner.Top, -PlaceWidth / 2, -230) : end.At(Corner.TopRight, -170, -36))),
            Bar(kit), close);
        if (look.Toy?.Invoke(kit) is { } toy)
            column.With(toy.At(Corner.TopLeft, 478, -404).Lies(toy => toy.At(Corner.BottomLeft, Corner.Bottom, -PlaceWidth / 2, 40)));
        return kit.GameFrame("pass", close, whole, _ => Reach(), whole, kit.VisitingPurse()).Node;
    }

    /// <summary>The width between the bar and the list in a landscape window.</summary>
    static float PlaceWidth => Lying.Width - SideBar.Thick - ListWidth;

    static float HostWidth => Math.Min(760, PlaceWidth * 1.05f);

    Node Cupboard(Kit kit)
    {
        var content = Node.Ui("shelves").Sized(ShelfWidth, 0).At(Corner.Top);
        _scroll = Kit.Make("steps", new ScrollView { Content = content.Rect });
        _scroll.Node.Add(new Image { Color = Color.Clear });
        _scroll.Node.Add(new Mask());
        _list = new(() =>
        {
            var shelf = PassShelf.Make();
            shelf.Clicked += Pick;
            return shelf;
        });
        _scroll.Node.Add(_list);
        return Node.Ui("cupboard").Fill().Lies(cupboard => cupboard.Fill(new(Aside, -ListRise, 0, -BarHeight))).With(
            kit.Surface(Surfaces.Card(new(0xFFE2AE, 0xEDBE7C), 0x9A6330, 40)).Fill(new(272, 686, 10, BarHeight - 60)),
            _scroll.With(content).Fill(new(192, ListTop, 30, BarHeight)));
    }

    Node Heads(Kit kit)
    {
        var look = _pass.Event.Pass;
        _buy = kit.PurchaseButton(Look.Green);
        _price = _buy.Button.Sized(194, 104).At(Corner.Right, -10, 0).Node;
        _bought = kit.Icon(Icon.Done, 84).At(Corner.Right, -26, 0).Node;
        var free = kit.Surface(Surfaces.Block(new(0x6FB4FF, 0x2E6FE0), 26)).Sized(CellWidth, 124).At(Corner.TopLeft, 192 + CellStart, -706).With(
            kit.Text(look.Free, Letters.Outlined(50, 0x123C8A)).Sized(CellWidth - 44, 70).At(Corner.Center, 0, -8),
            kit.Tag("pass_free".Localized(), TagLook.Blue, 42, 72).At(Corner.TopRight, Corner.Right, 10, 2));
        var paid = kit.Surface(Surfaces.Block(new(0xFFD84A, 0xFF9416), 26)).Sized(CellWidth, 124).At(Corner.TopLeft, 192 + CellStart + CellStep, -706).With(
            kit.Text(look.Paid, Letters.Outlined(50, 0x8A3E04) with { Wrap = true, LineHeight = .95f }).Sized(236, 108).At(Corner.Left, 14, 0), _price, _bought);
        var discount = kit.Tag(_pass.Discount() is > 0 and var percent ? "pass_discount".Localized(percent) : "", TagLook.Red, 46, 78)
            .At(Corner.TopRight, Corner.Bottom, -107, -10).Lies(tag => tag.At(Corner.TopRight, Corner.Bottom, -225, 0));
        discount.Node.ActiveSelf = _pass.IsOver;
        return Node.Ui("heads").Fill().Lies(heads => heads.Fill(new(Aside, -ListRise, 0, 0))).With(free, paid.With(discount));
    }

    /// <summary>What grows down to the step that the player has reached, and holds the event's mark there.</summary>
    Node Growth(Kit kit)
    {
        var look = _pass.Event.Pass;
        _grown = Node.Ui("growth").Sized(340, 0).At(Corner.TopLeft, 0, -GrowthTop);
        _grown.Add(new Mask());
        _earned = kit.Value("", Letters.Outlined(34)).Fill(new(12, 0));
        _reach = Node.Ui("reach").Sized(190, 230).At(Corner.TopLeft, Corner.Center, Lane, 0).With(kit.Icon(look.Mark, 176).At(Corner.Top),
            kit.Surface(Surfaces.Panel(Tones.Navy, 28, Inking.Ink, 5.5f, shadow: false)).Sized(186, 56).At(Corner.Bottom).With(_earned),
            _step = kit.PriceButton(Look.Blue, Icon.Gem, $"{PassSale.StepPrice}").Refusing(() => "missing_gems").Sized(186, StepHeight - 8).At(Corner.Bottom, Corner.Top, 0, -8));
        return _beside = Node.Ui("beside").Fill().Lies(beside => beside.Fill(new(0, -GrowthRise, 0, 0))).With(Kit.Make("face", look.Face(), 470, 400).At(Corner.TopLeft, 0, -226),
            _grown.With(kit.Surface(Grown(look)).Sized(340, GrowthLength).At(Corner.TopLeft)), _reach);
    }

    Node Bar(Kit kit)
    {
        _claim = kit.Button(Look.Green, "claim").Refusing(() => Track.Reached < Track.Steps.Count ? "event_rules_pass" : "pass_completed")
            .Sized(530, 200).At(Corner.Bottom, 0, 36).Lies(SideBar.Main).With(_news = kit.Badge().At(Corner.TopRight, Corner.Center, -16, -16));
        var (race, place) = BarButton(kit, Icon.Trophy, "");
        var (rules, _) = BarButton(kit, Icon.Question, "event_rules");
        (_board, _place, _rules) = (race, place, rules);
        var ground = kit.Surface(Surfaces.Panel(_pass.Event.Poster.Sheet, 60));
        (ground.Rect.AnchorMin, ground.Rect.AnchorMax) = (Corner.BottomLeft, Corner.BottomRight);
        ground.Rect.Offsets = new(-8, -BarHeight, -8, -60);
        return Node.Ui("bar").Fill().With(ground.Lies(SideBar.Ground), race.At(Corner.Bottom, -430, 14).Lies(SideBar.Above), rules.At(Corner.Bottom, 430, 14).Lies(SideBar.Below), _claim);
    }

    static (Button, Label) BarButton(Kit kit, Sprite icon, string text)
    {
        var label = kit.Text(text, Letters.Outlined(42)).Sized(280, 54).At(Corner.Bottom, 0, 4).Lies(label => label.Sized(SideBar.Thick - 20, 54));
        var button = kit.TapArea().Sized(280, 190).With(kit.Icon(icon, 118).At(Corner.Top, 0, -4), label);
        button.ShrinkWhilePressed(button, .94f);
        return (button, label);
    }

    /// <summary>The drawing of what grows: out of the face, aside, and down beside the shelves.</summary>
    static Sprite Grown(PassLook look) => new($"growth of {look.Title}", new Drawing(340, GrowthLength, canvas =>
    {
        using var way = Shape.Path("M235 56 C244 250 96 250 94 460 C92 610 112 660 110 800 C108 950 86 1000 90 1140 C94 1290 114 1340 108 1480 C102 1620 92 1680 100 1840");
        canvas.Tube(way, 84, look.Growth.Top);
        canvas.Line(way, 82, look.Growth.Bottom, 9, 38);
    }) { Detail = 1 });
}
