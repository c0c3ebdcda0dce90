using System.Numerics;

namespace Game;

partial class InvestorNotificationPopup
{
    const float Width = 540, Height = 150, Face = 176;

    /// <summary>The notice is wider than what is seen of it: its right end always stays beyond the edge of the screen.</summary>
    const float ShownX = 90, HiddenX = Width + 80;

    /// <summary>The place at which only the investor's face is left on the screen.</summary>
    const float AsideX = Width - 140;

    Amount _amount;
    Bar _timeBar;

    public Button Button { get; private set; }

    /// <summary>Creates a notice that is still hidden.</summary>
    /// <param name="patience">Tells which share of the investor's waiting time is left. Null for one who doesn't leave by himself.</param>
    /// <param name="height">Above the lower edge of the screen.</param>
    public static InvestorNotificationPopup Create(Kit kit, Sprite face, Sprite gift, Func<string> amount, Func<float>? patience, float height)
    {
        var notification = new InvestorNotificationPopup(amount, patience);
        var node = Node.Ui("investor notification").Sized(Width, Height).At(Corner.BottomRight, Corner.Right, HiddenX, height);
        node.Add(notification);
        node.ActiveSelf = false;
        return notification.With(notification.Build(kit, face, gift));
    }

    Node Build(Kit kit, Sprite face, Sprite gift)
    {
        var portrait = Node.Ui("investor").Sized(Face, Face).At(Corner.Left, Corner.Center, 40).With(
            kit.Icon(Surfaces.Rays(0xFFF3B0, 330), 330).At(Corner.Center).Stirring(new Spin(30)),
            kit.Effect(Gifts(gift)),
            kit.Icon(Surfaces.Disc(Tones.Gold, Face), Face).At(Corner.Center),
            Cameo(kit, face),
            Star(kit, 58, Corner.TopLeft, phase: 0),
            Star(kit, 42, Corner.BottomRight, phase: 2));
        Button = kit.TapArea().Sized(Width, Height).At(Corner.Center).Stirring(new Nudge(new(10, 0), Duration: 2));
        return Button.With(
            kit.Surface(Surfaces.Panel(Tones.Navy, 44)).Fill(),
            portrait,
            kit.Column(10, _amount = kit.Amount(gift, size: 54, style: Letters.Outlined(54)), _timeBar = kit.Bar(Tones.Green, 1, width: 260, height: 32))
                .Fill(new(146, 0, ShownX + 14, 0)));
    }

    static Node Cameo(Kit kit, Sprite face)
    {
        var window = Node.Ui("cameo").Sized(Face - 18, Face - 18).At(Corner.Center);
        window.Add(new Mask { Shape = Round });
        return window.With(kit.Icon(face, Face).At(Corner.Center).Stirring(new Bounce(.05f, Interval: 1.4f, Duration: .6f)));
    }

    static readonly Texture Round = Texture.Draw("round", 128, 128, canvas => canvas.Fill(Shape.Circle(64, 64, 63), 0xFFFFFF));

    static Image Star(Kit kit, float size, Vector2 corner, float phase) =>
        kit.Icon(Icon.Star, size).At(Vector2.Lerp(corner, Corner.Center, .25f), Corner.Center).Stirring(new Drift(Angle: 27, RotationSpeed: 1.6f, X: 0, Y: 0, Phase: phase));

    /// <summary>Small copies of the gift that fall from the portrait.</summary>
    static ParticleSystem Gifts(Sprite gift) => new()
    {
        Sprite = gift, Loop = true, Rate = 2.5f, Lifetime = 1.1f, StartSpeed = (330, 430), StartSize = (44, 60), Spin = (-120, 120),
        SizeOverLife = new Curve(new(0, 1), new(.7f, 1), new(1, 0)), Gravity = new(0, -520, 0), Shape = new(EmitterKind.Cone) { Radius = 30, Angle = 40 },
    };
}
