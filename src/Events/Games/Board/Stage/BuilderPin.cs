namespace Events;

/// <summary>Somebody who pays for the road, and how many miles of it are his.</summary>
sealed class BuilderPin : Component
{
    const float Face = 124;

    readonly Pill _miles = new Kit().Tag("", TagLook.Navy, 38, 54);
    readonly Node _sitting = Node.Ui("sitting").Sized(Face - 12, Face - 12);
    readonly Image _ground = new Kit().Icon(Surfaces.Disc(Tones.Navy, Face, 0), Face);

    public float Miles { set => _miles.Text = $"{MathF.Round(value)}"; }

    public string Text { set => _miles.Text = value; }

    public void Show(RoadBuilder builder, Portraits portraits)
    {
        _ground.Sprite = Surfaces.Disc(builder.Colors, Face, 0);
        _sitting.DestroyChildren();
        _sitting.With(new Kit().Icon(portraits.Of(builder.Look), Face * 1.12f).At(Corner.Center, 0, -2));
        Miles = builder.Miles;
    }

    /// <summary>His miles are being built.</summary>
    public void Hop() => this.PunchScale(.16f, .4f, 5).Unscaled();

    protected override void OnCreate()
    {
        _sitting.Add(new Mask { Shape = Surfaces.RoundWindow });
        Node.Add(new Image(Surfaces.Pin()) { TakesTaps = false });
        this.With(_ground.At(Corner.Top, 0, -5).With(_sitting.At(Corner.Center)), _miles.At(Corner.Bottom, Corner.Center, 0, -32));
    }
}
