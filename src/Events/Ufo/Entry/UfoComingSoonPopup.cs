using System.Numerics;
using static Engine.Finish;

namespace Events;

/// <summary>Announces the visitors: a bus stop in the night, and somebody who waits there with her luggage. The saucer in the sky is larger every day.</summary>
public sealed class UfoComingSoonPopup : ComingSoonPopup
{
    /// <summary>The width of the timetable with what is around it.</summary>
    const float Board = 690;

    static readonly Lighting Night = Lighting.Portrait with
    {
        ToSun = new(-.5f, .8f, 1), Sun = new Vector3(.96f, .92f, 1) * 2.5f, Sky = new Vector3(.6f, .56f, 1) * .9f, Bounce = new Vector3(.6f, 1, .7f) * .6f, Surfaces = new(.9f), Rim = 1.2f,
    };

    /// <summary>How long before the visitors come their light is seen for the first time, in seconds.</summary>
    const double Horizon = 4 * 86_400;

    KitButton _close;
    Image _saucer, _glow;
    Label _display;

    public override bool IsFullScreen => true;

    protected override Node Build(Kit kit)
    {
        var title = Letters.Title(150, 0x1F6A3A) with { LowerColor = Color.Hex(0xC8F8A0) };
        return Lying.Framed(Node.Ui("stop").With(
            Firmament.Of(kit, Sky),
            Node.Ui("saucer").Sized(420, 420).At(Corner.Top, Corner.Center, -420, -520).Lies(saucer => saucer.At(Corner.TopLeft, Corner.Center, 420, -420)).With(
                _glow = kit.Icon(Surfaces.Halo(0xA8FFB8), 200).At(Corner.Center), _saucer = kit.Icon(UfoIcons.Saucer, 200).At(Corner.Center)),
            Make("place", new CloseCompany(new Node("stop with its display") { Place(), Stages.Model("pole of a display", Pole).Placed() }, 305, -1 - Board / 305, Night))
                .Fill().Lies(place => place.Fill(new(-Lying.Words, 0, 0, -Board))),
            Node.Ui("display").Sized(640, 300).At(Corner.Top, 290, -400).Lies(display => display.At(Corner.TopLeft, Corner.Top, 1270 + Lying.Spare, -230)).With(
                kit.Surface(Surfaces.Panel(new(0x1A1430, 0x0C0A1E), 40, 0x0A0820, 10)).Fill(),
                kit.Text("ufo_lands_in", Letters.Value(54, 0xC8F8A0)).Sized(560, 70).At(Corner.Top, 0, -36),
                _display = kit.Value("", Letters.Value(138, 0xFFC62E)).Sized(580, 170).At(Corner.Bottom, 0, 30)),
            Node.Ui("side").Fill().Lies(side => side.AtRight(Lying.Words)).With(
                kit.Text("ufo_poster", title).Sized(900, 200).At(Corner.Top, 0, -150).Lies(title => title.At(Corner.Top, 0, Lying.Width < 2560 ? -30 : -330)),
                Timetable(kit).At(Corner.Bottom, 0, 40).Lies(table => table.At(Corner.Bottom, 0, 380).Rect.LocalScale = new(Math.Min(1, (Lying.Words - 40) / 1240)))),
            _close = kit.CloseButton().At(Corner.TopRight, -29, -22)));
    }

    internal override void GoBack() => _close.Click();

    protected override void OnAwakeInner() => _close.Clicked += CloseByFade;

    /// <summary>The nearer the beginning, the larger and lower is the saucer.</summary>
    protected override void ShowLeft(string text, double seconds)
    {
        var size = 90 + 260 * (float)(1 - Math.Clamp(seconds / Horizon, 0, 1));
        _display.Text = text;
        _saucer.Sized(size, size);
        _glow.Sized(size * 2.6f, size * 2.6f);
    }

    /// <summary>The timetable with the three journeys of the pass.</summary>
    static Node Timetable(Kit kit)
    {
        var table = Node.Ui("timetable").Sized(1240, 640).With(
            kit.Surface(Surfaces.Card(new(0xFFF8E4, 0xF2DCB0), 0x2A1C78, 50, shadow: true)).Fill(),
            kit.Surface(Surfaces.Plate(new(0x7A5CF0, 0x5A3AD0), 36)).Sized(1180, 124).At(Corner.Top, 0, -30),
            kit.Text("ufo_line", Letters.Outlined(74, 0x2A1C78) with { Align = TextAlign.Left }).Sized(420, 110).At(Corner.TopLeft, 70, -36),
            kit.Text("ufo_line_text", Letters.Outlined(50, 0x2A1C78) with { Align = TextAlign.Right }).Sized(620, 110).At(Corner.TopRight, -70, -36),
            kit.Surface(Surfaces.Plate(new(0x7A5CF0, 0x5A3AD0), 14)).Sized(800, 30).At(Corner.Center, 0, 10));
        var journeys = new[] { (UfoIcons.Earth, "ufo_earth", "ufo_free"), (UfoIcons.Moon, "ufo_moon", "ufo_with_ticket"), (UfoIcons.Saturn, "ufo_saturn", "ufo_with_ticket") };
        foreach (var (i, (planet, name, line)) in journeys.Index())
        {
            var x = (i - 1) * 400;
            table.With(
                kit.Icon(planet, 210).At(Corner.Center, x, 10), kit.Text(name, Letters.Value(66, 0x3A1F8A)).Sized(380, 84).At(Corner.Bottom, x, 112),
                kit.Text(line, Letters.Caption(46, 0x7A5A9A)).Sized(380, 60).At(Corner.Bottom, x, 52));
        }
        return table;
    }

    /// <summary>The stop without the display, for other popups.</summary>
    internal static Node Place() => new("stop")
    {
        Stages.Model("stop in the night", Stop).Placed(),
        Passenger().Placed(-.1f, 0, .7f, -14, 1.12f),
        Stages.Model("packed suitcase", Suitcase).Placed(1.42f, 0, 1.1f, 1.1f, yaw: 14),
        NightWatch.DaleOnVacation.Standing().At(-1.5f, .03f, 2).Scaled(.56f),
    };

    /// <summary>The cow with her neck pillow.</summary>
    internal static Node Passenger() => new("passenger") { Stages.Model("cow abroad", Cow.Build).Placed(), Stages.Model("neck pillow", Pillow).Placed() };

    static void Pole(MeshBuilder mesh) => mesh.Tube([new(1.75f, 0, -.6f), new(1.75f, 3.3f, -.6f)], .07f, Satin(0xC8D0E8), sides: 12);

    static void Stop(MeshBuilder mesh)
    {
        Finish steel = Satin(0xC8D0E8), wood = Satin(0xB8743C);
        mesh.Cylinder(new(0, -6, -4), 14, 6, 0x5A48B8, sides: 60).Cylinder(new(0, -.02f, .5f), 2.9f, .05f, 0x8A78E0, sides: 48).Cylinder(new(.1f, .03f, .75f), 1.15f, .01f, 0x5E4CC0, sides: 40)
            .Cylinder(new(1.42f, .03f, 1.1f), .7f, .01f, 0x5E4CC0, sides: 30);
        foreach (var (x, wide, high) in new[] { (-3.6f, 3.4f, 1.5f), (1.2f, 3, .9f), (4.4f, 2.6f, 1.8f), (-11, 4, 2), (11, 5, 1.6f) })
            mesh.Ball(new(x, -.3f, -15), new(wide, high + .3f, 1.4f), 0x4632A0, 3);
        mesh.Box(new(-.2f, .62f, -.9f), new(2.6f, .12f, .6f), wood, .05f).Box(new(-.2f, 1.02f, -1.2f), new(2.6f, .36f, .1f), wood, .05f);
        foreach (var x in new[] { -1.2f, .8f })
            mesh.Box(new(x, 0, -.9f), new(.12f, .62f, .5f), steel, .03f);
    }

    /// <summary>A travel pillow around the neck.</summary>
    static void Pillow(MeshBuilder mesh)
    {
        const int parts = 22;
        Vector3 middle = new(-.72f, 1.24f, 0), up = new(.66f, .75f, 0);
        mesh.Tube([.. Enumerable.Range(1, parts - 1).Select(i => middle + .33f * (MathF.Cos(i * MathF.Tau / parts) * -up + MathF.Sin(i * MathF.Tau / parts) * Vector3.UnitZ))],
            .14f, Satin(0xF0409A), sides: 14);
    }

    static void Suitcase(MeshBuilder mesh)
    {
        Finish leather = Satin(0xE8742E), edge = Satin(0x8A3A12);
        mesh.Box(new(0, .06f, 0), new(1.1f, .84f, .4f), leather, .12f);
        foreach (var x in new[] { -.32f, .32f })
            mesh.Box(new(x, .04f, 0), new(.1f, .88f, .43f), edge, .03f);
        mesh.Tube([new(-.2f, .88f, 0), new(-.16f, 1.04f, 0), new(.16f, 1.04f, 0), new(.2f, .88f, 0)], .04f, edge, sides: 10);
        using (mesh.At(0, .44f, .216f, roll: -8))
            mesh.Picture(Side.Upright(new(0, 0, .012f), .62f, .36f), Sticker.UpperLeft, Sticker.LowerRight, Satin(0xFFFFFF));
    }

    static readonly Sign Sticker = SignPainter.Paint(.62f, .36f, canvas =>
    {
        canvas.Fill(Shape.Box(0, 0, 62, 36), 0xFFE24A, 0xF2B41E);
        canvas.Text("MOO-N", 31, 25, 18, 0x3A1A7E);
    }, fillsScreen: true);

    static Sprite Sky { get; } = new("night without visitors", new(640, 1200, canvas =>
    {
        canvas.Wash(0, 1200, (0x0E0A3E, 0), (0x2A1C86, .35f), (0x6A3CC4, .62f), (0x1E1458, 1));
        var chance = new Random(12);
        for (var i = 0; i < 170; i++)
            canvas.Fill(Shape.Circle(chance.Next(640), chance.Next(760), .7f + chance.NextSingle() * (i % 12 == 0 ? 2.6f : 1.1f)), 0xFFFFFF, .35f + chance.NextSingle() * .6f);
    }));
}
