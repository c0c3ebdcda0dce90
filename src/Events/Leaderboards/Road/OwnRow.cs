namespace Events;

/// <summary>The player's row on the road: the only coloured card, with his car beside it.</summary>
sealed class OwnRow : Component
{
    const uint Dark = 0x14602A;

    readonly Kit _kit = new();
    Portraits _portraits;
    RaceLook _look;
    Button _card, _prize;
    AvatarView _face;
    Label _name, _points, _gain;
    Pill _place;
    Image _chest, _up, _trail;
    ModelView _racer;

    public event Action? Clicked;
    public event Action? PrizeClicked;

    /// <summary>Whether the player is overtaking.</summary>
    public bool IsFast
    {
        set
        {
            _trail.FadeTo(value ? 1 : .55f, .3f).Unscaled();
            if (value)
                _racer.PunchScale(.12f, .5f, 3).Unscaled();
        }
    }

    public int Place { set => _place.Text = RaceTexts.Place(value); }

    public static OwnRow Make(Portraits portraits, RaceLook look)
    {
        var row = Kit.Make("me", new OwnRow { _portraits = portraits, _look = look }, Kit.PageWidth, 222);
        row.Build();
        return row;
    }

    /// <param name="gained">How many places he has won since he last looked.</param>
    public void Show(Driver me, LeaderboardPrize? prize, int gained)
    {
        (_name.Text, _points.Text, Place) = (me.Name, RaceTexts.Points(me.Score), me.Place);
        _place.Node.ActiveSelf = me.Score > 0;
        _face.Show(me.Profile);
        _up.Node.ActiveSelf = _gain.Node.ActiveSelf = gained > 0;
        _gain.Text = "race_gained".Localized(gained);
        _prize.Node.ActiveSelf = prize is not null;
        if (prize is not null)
            _chest.Show(prize, _portraits);
    }

    void Build()
    {
        _place = _kit.Tag("", TagLook.Green, 46, 70);
        _gain = _kit.Value("", Letters.Outlined(42, Dark) with { Align = TextAlign.Left, Color = Color.Hex(0xFFF6B0) }).Sized(220, 60);
        var standing = _kit.Row(14, _place, _up = _kit.Icon(Icon.Up, 56), _gain).Aligned(Corner.Left).Sized(480, 74).At(Corner.Left, 196, -44);

        _card = _kit.TapArea().Sized(1096, 206).At(Corner.Left, 214, 0).With(
            _kit.Surface(Surfaces.Aura(0x7CF05A, 48)).Fill(),
            _kit.Surface(Surfaces.Block(new(0xA8F46A, 0x3DBB44), 48)).Fill(),
            _face = _kit.Avatar(146).At(Corner.Left, 24, 2),
            _name = _kit.Value("", Letters.Outlined(56, Dark) with { Align = TextAlign.Left }).Sized(470, 76).At(Corner.Left, 196, 38),
            standing,
            _points = _kit.Value("", Letters.Outlined(58, Dark) with { Align = TextAlign.Right }).Sized(230, 80).At(Corner.Right, -204, 0),
            _prize = _kit.PrizeButton(_chest = _kit.Icon(Icon.Chest, 186), () => PrizeClicked?.Invoke()).At(Corner.Right, -12, 2));
        _card.Clicked += () => Clicked?.Invoke();
        _card.ShrinkWhilePressed(_card, .98f);

        _racer = Kit.Make("racer", new ModelView(_look.Racer.Standing()) { Pitch = 46, FieldOfView = 16, Lighting = Portraits.ThingLight }, 216, 300);
        _racer.Frame(.72f);
        _trail = _kit.Icon(RoadSurfaces.Trail).Sized(150, 420).At(Corner.TopLeft, Corner.Top, 100, -180);
        _trail.Alpha = .55f;
        Node.Add(_trail.Node, _card.Node, _racer.At(Corner.Left, Corner.Center, 100, 6).Node);
    }
}
