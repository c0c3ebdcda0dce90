using System.Numerics;

namespace Game;

// The till of the first gas station in the morning. Its flags show the sum, and the drawer how full it is.
partial class OfflineIncomePopup
{
    const float Width = 1010, ButtonHeight = 200, LyingMetres = 7.8f;

    /// <summary>How far the drawer stands out of the till.</summary>
    const float DrawerOpen = .3f, DrawerShut = -1.1f;

    static readonly Lighting FirstLight = Lighting.Portrait with
    {
        ToSun = new(-.7f, .8f, 1.05f), Sun = new Vector3(1, .8f, .54f) * 3.1f, Sky = new Vector3(.62f, .6f, 1) * .72f,
        Bounce = new Vector3(1, .6f, .4f) * .6f, Surfaces = new(.84f), Rim = .7f, IsStudio = true,
    };

    readonly Kit _kit = new();
    Node _place, _drawer, _sale;
    PageShape _shape;
    ModelView _view;
    SumFlags _flags;
    Image _window, _beams, _receipt;
    Label _title, _text;
    Bar _bar;
    KitButton _claim;
    UIRewardedButton _offer;

    protected override Node Build(Kit kit)
    {
        _place = new("kiosk") { Till.Counter.Standing(), Till.Body.Standing().Placed(z: .3f) };
        _view = kit.Outlook(_place, FirstLight, pitch: 11);
        _flags = new(kit);
        var sum = kit.Row(8);
        sum.Node.Add(_flags);
        var close = kit.CloseButton().At(Corner.TopRight, -29, -22);
        _sale = Node.Ui("sale").Sized(IOfflineStrip.Width, IOfflineStrip.Height);
        var front = Node.Ui("front").With(
            kit.Surface(Surfaces.Boards()).Fill(), _window = kit.Surface(Surfaces.MorningWindow()).Sized(800, 640), _view.With(sum), _beams = kit.Surface(Surfaces.SunBeams()).Sized(1320, 1400),
            _receipt = kit.Surface(Surfaces.Receipt()).Sized(1100, 400).With(
                _text = kit.Text("offline_text", Letters.Paragraph(43)).Sized(960, 120).At(Corner.Top, 0, -54),
                kit.Row(20, kit.Icon(Icon.Clock, 100), _bar = kit.Bar(Tones.Sky, height: 74).Grow()).Sized(900, 100).At(Corner.Bottom, 0, 70)),
            _offer = kit.AdButton().Sized(Width, ButtonHeight),
            _claim = kit.Button(Look.Green, "claim").Sized(Width, ButtonHeight),
            _sale, _title = kit.Text("offline_title", Letters.Title(118, 0x7A2A10)).Sized(1000, 150), close);
        return kit.GameFrame("welcome back", close, front, Arrange, front).Node;
    }

    /// <summary>In a window that is wider than high, the till has the left side, and receipt and buttons stand on the right.</summary>
    void Arrange(PageShape shape)
    {
        _shape = shape;
        _view.Fill();
        var (right, left) = (shape.Lies ? 1130 : 0, shape.Lies ? (shape.Size.X - 1130) / 2 - shape.Size.X / 2 : 0);
        if (shape.Lies)
            _view.Look(new(-left * LyingMetres / shape.Size.Y, 2.32f, 0), LyingMetres);
        else
            _view.Look(new(0, .62f, 0), 6.6f / 1320 * shape.Size.Y);
        _flags.On(_view, new(0, 2.45f, .05f));
        _window.At(Corner.Top, left - 300, 40);
        _beams.At(Corner.Top, left, 0);
        if (shape.Lies)
            _title.Sized(980, 150).At(Corner.TopRight, Corner.Top, -right / 2, -190);
        else
            _title.Sized(1000, 150).At(Corner.Top, -40, -36);
        // A strip with something for sale takes some of the room. The drawer must stay in sight.
        var isSelling = _sale.Children.Count > 0;
        _offer.Rect.Height = _claim.Rect.Height = isSelling ? 164 : ButtonHeight;
        foreach (var (part, y) in new (IPlaced, float)[] { (_sale, 824), (_receipt, isSelling ? 418 : 560), (_offer, isSelling ? 240 : 322), (_claim, isSelling ? 44 : 82) })
            part.At(shape.Lies ? Corner.BottomRight : Corner.Bottom, shape.Lies ? -(right - part.Transform.Node.Rect.Width) / 2 : 0, y + (shape.Lies ? 160 : 0));
    }

    internal void Sell(IOfflineStrip strip)
    {
        _sale.Holding(strip.Build(_kit).Fill());
        Arrange(_shape);
    }

    /// <summary>In an event's level, the window looks out on the world of the event.</summary>
    Node Pane(IEventLevel place)
    {
        var pane = Node.Ui("pane").Fill(new(28, 28, 28, 34)).With(place.View(_kit));
        pane.Add(new Mask());
        return pane.With(_kit.Surface(Surfaces.Plate(Tones.Cream, 1)).Sized(20, 640).At(Corner.Center), _kit.Surface(Surfaces.Plate(Tones.Cream, 1)).Sized(800, 18).At(Corner.Center));
    }

    void Fill()
    {
        var isFull = Model.PaidSeconds >= Model.MaxTimeSeconds;
        _place.Add(_drawer = Till.Drawer(Model.PaidSeconds / Model.MaxTimeSeconds).Moving());
        var host = _event?.Host ?? Cast.June;
        if (_event is not null)
            _window.With(Pane(_event));
        // When the till is full, hats hold the rest of the money. One of them is the host's own, so he wears none.
        // He stands high enough to look over the till between two jumps for joy, too.
        _place.Add(isFull
            ? _kit.Actor(host with { Hat = null }, new(0, .22f, -2.2f), 180, 2.6f, "HandsUp", Mood.Surprised)
            : _kit.Actor(host, new(0, .28f, -2.2f), 180, 2.6f, "Cheer", Mood.Happy));
        if (isFull)
            _place.Add(FullHat.June.Standing().Placed(-2.55f, 0, 1.6f, 20, 1.15f), FullHat.Guest.Standing().Placed(2.6f, 0, 1.7f, -10, 1.05f));
        else
            _place.Add(NightWatch.Of(Clock.Provider.GetLocalNow().DayOfYear).Standing().Placed(-2.55f, 0, 1.3f), Till.Change.Standing());
        _text.SetText(isFull ? "offline_full_text" : "offline_text");
        _bar.Tones = isFull ? Tones.Gold : Tones.Sky;
        _flags.Show(Model.Money, _money);
        _drawer.Transform.LocalPosition = new(0, 0, DrawerOpen);
        _ = _drawer.MoveLocalZTo(DrawerOpen, .22f).From(DrawerShut).Ease(Ease.OutBack).Delay(CoverDelay).OnStart(() => _audio.Play(Effects.Purchase)).Unscaled();
    }

    void SlamDrawer() => _drawer.MoveLocalZTo(DrawerShut, .1f).Ease(Ease.InQuad).Unscaled();
}
