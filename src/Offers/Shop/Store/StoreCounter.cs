namespace Offers;

/// <summary>
/// The store from the inside, which fills the left of a window that lies: Lily behind the counter, whose lit front holds the running offers.
/// Until she has come to town, Winston minds the till.
/// </summary>
sealed class StoreCounter : Component
{
    /// <summary>The things in the store stand within this width. Walls and counter go on to both sides.</summary>
    const float Width = Lying.PlaceWidth, Bar = 235, CounterHeight = 560;

    /// <summary>Lines that the keeper says, a new one at each visit.</summary>
    const int Lines = 5;

    readonly Label _line;
    readonly Node _things, _deals, _keeper;
    readonly Image _sign, _bubble;
    readonly NamePlate _name;
    string _who = "";
    int _visit;

    StoreCounter(Node node, Kit kit)
    {
        _deals = Node.Ui("deals").Sized(IShopSection.Width, CounterHeight).At(Corner.BottomLeft, 275, 26);
        _keeper = Node.Ui("keeper").Sized(1150, 1085);
        _name = kit.NamePlate(.72f);
        _line = kit.Text("store_line_1", Letters.Paragraph(54) with { Align = TextAlign.Left, SmallestSize = 34 }).Fill(new(44, 44, 36, 30));
        _things = Node.Ui("things").Sized(Width, Lying.Height).At(Corner.Center);
        var wares = Node.Ui("wares").Sized(Width, Lying.Height).At(Corner.Center).With(
            Ware(kit, BourbonWares.Crate, 425, 480, 230), Ware(kit, TicketWares.Roll, 645, 480, 180),
            Ware(kit, GemWares.Cup, 480, 777, 200), Ware(kit, HammerWares.Crate, 1312, 777, 240), Ware(kit, BourbonWares.Keg, 1510, 777, 210));
        var counter = kit.Surface(StoreArt.Counter);
        (counter.Rect.AnchorMin, counter.Rect.AnchorMax, counter.Rect.Offsets) = (Corner.BottomLeft, Corner.BottomRight, new(0, -CounterHeight, 0, 0));
        node.With(
            kit.Surface(StoreArt.Wall).Fill(), wares, _keeper, counter,
            _things.With(
                kit.Surface(StoreArt.Lamp).Sized(420, 300).At(Corner.TopLeft, Corner.Top, 777, 0),
                kit.Photo(StoreArt.Register, 340).At(Corner.TopLeft, Corner.Bottom, 491, -1137), kit.Photo(StoreArt.Bell, 150).At(Corner.TopLeft, Corner.Bottom, 1217, -1129),
                _sign = RingSign(kit), Showcase(kit).At(Corner.BottomLeft, 275, 26), _deals, _bubble = Bubble(kit)),
            kit.Text("shop", Letters.Title(100, 0x6A2E10) with { Align = TextAlign.Left }).Sized(500, 120).At(Corner.TopLeft, Bar + 40, -18));
        node.Add(this);
    }

    public static StoreCounter Make(Kit kit) => new(Node.Ui("store"), kit);

    /// <summary>Clears the counter where there isn't room for all that stands on it.</summary>
    public void Arrange(bool isWhole)
    {
        _things.ActiveSelf = isWhole;
        _keeper.At(Corner.Bottom, isWhole ? 862 - Width / 2 : Bar / 2, CounterHeight - 32);
    }

    public void Take(Node deals) => _deals.Add(deals.At(Corner.Bottom));

    /// <summary>In a narrow window, the sign and the bubble on the right move in.</summary>
    protected override void OnRectSizeChanged()
    {
        var cut = Math.Max(0, Width - Rect.Width) / 2;
        _sign.Rect.AnchoredPosition = _sign.Rect.AnchoredPosition with { X = 1437 - cut };
        _bubble.Rect.AnchoredPosition = _bubble.Rect.AnchoredPosition with { X = 1000 - cut };
    }

    protected override void OnEnable()
    {
        if (_who != StateTutorials.Bookkeeper)
        {
            _who = StateTutorials.Bookkeeper;
            _keeper.DestroyChildren();
            _keeper.Add(new Kit().Colleague(ManagerLooks.All[_who], "TakeNotes", Mood.Smirk).Fill());
            _name.Show(_who.Localized().ToUpperInvariant(), Look.Orange);
        }
        _line.SetText($"store_line_{_visit++ % Lines + 1}");
    }

    /// <summary>A ware on the shelf behind the counter, darker than those for sale.</summary>
    static Image Ware(Kit kit, Trinket thing, float x, float shelf, float size)
    {
        var photo = kit.Photo(thing, size).At(Corner.TopLeft, Corner.Bottom, x, -shelf);
        photo.Color = Color.Hex(0xC8A890);
        return photo;
    }

    /// <summary>What lies in the counter's front while no offer is on sale.</summary>
    static Image Showcase(Kit kit) => kit.Surface(StoreArt.Showcase).Sized(IShopSection.Width, 474).With(
        kit.Photo(GemWares.Gumball, 350).At(Corner.BottomLeft, Corner.Bottom, 210, 62), kit.Photo(HammerWares.Bucket, 260).At(Corner.BottomRight, Corner.Bottom, -200, 62),
        kit.Surface(StoreArt.Sign).Sized(520, 230).At(Corner.Bottom, 0, 66).With(kit.Text("store_no_deals", Letters.Value(62, 0xD8343E)).Fill(new(30, 54, 30, 96)),
            kit.Text("store_no_deals_joke", Letters.Value(38, 0x4A2E1E)).Fill(new(30, 134, 30, 30))),
        kit.Surface(StoreArt.Pane).Fill(new(34)));

    static Image RingSign(Kit kit) => kit.Surface(StoreArt.Sign).Sized(250, 130).At(Corner.TopLeft, Corner.Bottom, 0, -1133)
        .With(kit.Text("store_ring", Letters.Value(33, 0x4A2E1E)).Fill(new(20, 24, 20, 62)), kit.Text("store_ring_price", Letters.Value(36, 0xD8343E)).Fill(new(20, 64, 20, 14)));

    Image Bubble(Kit kit) => kit.Surface(Surfaces.Bubble()).Sized(590, 226).At(Corner.TopLeft, 0, -194).With(
        kit.Surface(Surfaces.BubbleTip()).Sized(64, 42).At(Corner.BottomLeft, Corner.TopLeft, 60, 5),
        _name.At(Corner.TopLeft, Corner.Left, 44), _line);
}
