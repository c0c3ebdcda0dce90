using System.Numerics;

namespace Game;

// Mr. Sterling at a drive-in cinema. The screen shows the film that he has paid for, with his offer.
partial class InvestorPopup
{
    const float Column = 1180;

    static readonly Lighting Projected = Lighting.Portrait with
    {
        ToSun = new(-.5f, .7f, .9f), Sun = new Vector3(1, .84f, .72f) * 2.7f, Sky = new Vector3(.62f, .5f, 1) * .9f,
        Bounce = new Vector3(1, .5f, .6f) * .5f, Surfaces = new(.86f), Rim = 1.5f, IsStudio = true,
    };

    ModelView _view;
    GameFrame _frame;
    Label _title, _text, _advice;
    Image _screen, _under;
    Amount _money;
    Pill _factor;
    RowLayout _gifts;

    protected override Node Build(Kit kit)
    {
        var number = Random.Shared.Next(Surfaces.FilmCount);
        var place = new Node("drive-in")
        {
            DriveIn.Car.Standing().Placed(z: -.35f, turn: 16, scale: .94f), DriveIn.Speakers.Standing(),
            kit.Actor(Sterling.Look, new(.05f, .2f, -.62f), 186, 1.5f, "Waving", Mood.Grin),
        };
        _view = kit.Outlook(place, Projected, pitch: 7, field: 18);
        var close = kit.CloseButton().At(Corner.TopRight, -29, -22);
        _screen = kit.Surface(Surfaces.Film(number)).Sized(1140, 1050);
        if (_event is not null)
            _screen.With(Newsreel(kit, _event));
        _screen.With(
            kit.Text(_event?.Look.NameKey ?? $"investor_film_{number}", Letters.Value(50, 0xFFF3C4)).Sized(1040, 84).At(Corner.Top, 0, -30),
            _money = kit.Amount(Icon.Money, size: 190, style: Letters.Title(190, 0x6A2408)).Sized(1040, 230).At(Corner.Top, 0, -150),
            _factor = kit.Tag("", TagLook.Green, 60, 96).At(Corner.TopRight, Corner.Center, -80, -428), _gifts = kit.Row().Sized(1000, 190).At(Corner.Top, 0, -376));
        Offer = kit.AdButton().Sized(1010, 210);
        var front = Node.Ui("front").With(kit.Surface(Surfaces.DriveInNight()).Fill(), Stars(kit), _screen, _under = kit.Surface(Surfaces.Under()).Sized(1060, 150), _view,
            _title = kit.Text("investor_title", Letters.Title(112, 0x5A1468)).Sized(900, 140),
            _text = kit.Text("", Letters.Outlined(52, 0x1A1038) with { Color = Color.Hex(0xFFE98A), Wrap = true, LineHeight = 1.1f }).Sized(1160, 190),
            Offer, _advice = kit.Text("", Letters.Outlined(41, 0x1A1038) with { Font = Font.Bold, Wrap = true, LineHeight = 1 }).Sized(1200, 92), close);
        return (_frame = kit.GameFrame("drive-in", close, front, Arrange, front)).Node;
    }

    static Node Stars(Kit kit) => Node.Ui("stars").Fill().With([.. new[] { -1, 0, 1 }.Select(place => kit.Icon(Surfaces.DriveInStars()).Sized(1320, 900).At(Corner.Top, place * 1320, 0).Node)]);

    /// <summary>In an event's level, the film shows the world of the event.</summary>
    static Node Newsreel(Kit kit, IEventLevel place)
    {
        var reel = Node.Ui("newsreel").Sized(1080, 640).At(Corner.TopLeft, 30, -120).With(place.View(kit));
        reel.Add(new Mask());
        return reel;
    }

    /// <summary>In a window that is wider than high, Mr. Sterling has the left side, and his words stand on the right.</summary>
    void Arrange(PageShape shape)
    {
        // In a narrow one he is smaller, so that nothing of the film is cut off.
        var near = shape.Lies && !Lying.Folds ? .84f : 1;
        var left = shape.Lies ? near < 1 ? 490 - shape.Size.X / 2 : -(Column + 60) / 2 : 0;
        var top = shape.Lies ? near < 1 ? 100 : 30f : 230;
        foreach (var part in new IPlaced[] { _screen, _view, _under })
            part.Transform.LocalScale = new(near);
        _screen.At(Corner.Top, left, -top);
        _view.Sized(1320, 1400).At(Corner.Top, left, -top - 434 * near);
        _view.Look(new(0, 1.32f, 0), 4.3f * 1400 / 1320);
        _under.At(Corner.Top, left - 30, -top - 1560 * near);
        var (corner, x) = shape.Lies ? (Corner.BottomRight, -60f) : (Corner.Bottom, 0);
        if (shape.Lies)
            _title.At(Corner.BottomRight, x - 130, 950);
        else
            _title.At(Corner.Top, 0, -52);
        _text.At(corner, x, shape.Lies ? 720 : 330);
        Offer.At(corner, shape.Lies ? x - 75 : x, shape.Lies ? 460 : 118);
        _advice.At(corner, shape.Lies ? x + 20 : x, shape.Lies ? 330 : 16);
    }
}
