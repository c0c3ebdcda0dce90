using System.Numerics;

namespace Offers;

// A parking meter for the money, at high noon. While the income is doubled, there is a second sun, and all that stands beside the meter is there twice.
partial class IncomeOfferPopup
{
    const float Column = 1180;

    static readonly Lighting HighNoon = Lighting.Display with { ToSun = new(-.5f, .95f, .9f), Sun = new Vector3(1, .9f, .7f) * 3.3f, Surfaces = new(.88f), Rim = .25f, IsStudio = true };

    readonly Node _second = Meter.Right.Standing();
    ModelView _view;
    Image _sun, _otherSun, _dial, _hand;
    Label _title, _factor, _left, _about;
    Node _clock;
    UIRewardedButton _offer;
    KitButton _full;
    ParticleSystem _burst;

    protected override Node Build(Kit kit)
    {
        _view = kit.Outlook(new("high noon") { Meter.Itself.Standing(), Meter.Left.Standing(), _second }, HighNoon, pitch: 7, field: 16);
        _clock = Node.Ui("clock").Sized(660, 660).With(
            _dial = kit.Icon(Surfaces.Dial(0), 660), _hand = kit.Icon(Surfaces.DialHand(), 660), kit.Effect(_burst = Glints.Burst()),
            _factor = kit.Value("", Letters.Title(200, 0x14602A)).Sized(400, 230).At(Corner.Center, 0, -28),
            kit.Surface(Surfaces.BarTrack(140)).Sized(500, 140).At(Corner.Center, 0, -256).With(_left = kit.Value("", Letters.Outlined(110)).Fill()));
        _dial.At(Corner.Center);
        _hand.At(Corner.Center);
        var letters = Letters.Outlined(46, 0x7A3410) with { Wrap = true, LineHeight = 1.1f };
        var close = kit.CloseButton().At(Corner.TopRight, -29, -22);
        var front = Node.Ui("front").With(
            kit.Surface(Surfaces.Sky("noon sky", (0x2F9CF0, 0), (0x8AD4F4, .26f), (0xFFF0C4, .42f), (0xFFD88A, .5f), (0xE29A50, 1))).Fill(),
            _sun = kit.Icon(Surfaces.NoonSun(), 840), _otherSun = kit.Icon(Surfaces.NoonSun(), 840), _view.With(_clock),
            _title = kit.Text("double_income_title", Letters.Title(112, 0x8A3A08)).Sized(1000, 140), _about = kit.Text("", letters).Sized(Column, 130),
            _offer = kit.AdButton().Sized(1010, 210), _full = kit.Button(Look.Disabled, "").Sized(1010, 210), close);
        _full.Interactable = false;
        return kit.GameFrame("high noon", close, front, Arrange, front).Node;
    }

    /// <summary>In a window that lies, the meter has the left of it.</summary>
    void Arrange(PageShape shape)
    {
        const float metres = 9.4f;
        var aside = shape.Lies ? Column + 100 : 0;
        _view.Fill();
        if (shape.Lies)
            _view.Look(new(aside / 2 * metres / shape.Size.Y, -.4f, 0), metres);
        else
            _view.Look(new(0, -.75f, 0), 6.4f / 1320 * shape.Size.Y);
        _clock.On(_view, new(0, 1.24f, .55f));
        _clock.Rect.LocalScale = new Vector3(shape.Lies ? shape.Size.Y / metres / 206 : 1) with { Z = 1 };
        var (corner, x) = shape.Lies ? (Corner.BottomRight, -50f) : (Corner.Bottom, 0);
        _sun.At(Corner.Top, -aside / 2 - (shape.Lies ? 640 : 480), -50);
        _otherSun.At(Corner.Top, -aside / 2 + (shape.Lies ? 640 : 480), -50);
        if (shape.Lies)
            _title.At(corner, -140, 930);
        else
            _title.At(Corner.Top, -40, -50);
        _about.At(corner, x, shape.Lies ? 760 : 340);
        _offer.At(corner, shape.Lies ? x - 85 : x, shape.Lies ? 500 : 100);
        _full.At(corner, shape.Lies ? x - 85 : x, shape.Lies ? 500 : 100);
    }

    void ShowTime()
    {
        var isRunning = _boost.Remaining > TimeSpan.Zero;
        _second.ActiveSelf = isRunning;
        _otherSun.Sprite = isRunning ? Surfaces.NoonSun() : Surfaces.NoSun();
        _dial.Sprite = Surfaces.Dial((int)Math.Ceiling(30 * _boost.Remaining / Gifts.LongestDoubledIncomeTime));
        _hand.Transform.LocalRotation = Rotations.Euler(0, 0, (float)(-180 * Math.Min(1, _boost.Remaining / Gifts.LongestDoubledIncomeTime)));
        _factor.Text = isRunning ? "x" + Strength : "x1";
        _factor.Style = Letters.Title(200, isRunning ? 0x14602Au : 0x5A6484u);
        _left.Text = _boost.Remaining.TotalSeconds.FormatTimeMMSS();
        _full.Text = (Least - _boost.Room).TotalSeconds.FormatTimeMMSS();
        _left.Style = _left.Style with { Color = Color.Hex(isRunning ? 0xFFF3A0u : 0xFF8A7Au) };
    }
}
