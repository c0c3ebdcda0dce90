using System.Numerics;
using static Engine.Finish;

namespace Game;

/// <summary>What only <see cref="SunnySide"/> has.</summary>
static class SunnySideSights
{
    static readonly Finish Water = Satin(0x86B4CC), Gleam = Satin(0xC4E4F0), Gold = Satin(0xFFC62E), Red = Satin(0xD8283C);

    static void Lake(MeshBuilder mesh, float y)
    {
        const int points = 22;
        Vector3[] Edge(float reach, float height) => Ring.Shape(height, points,
            i => reach * (1 + .16f * MathF.Sin(i * .86f) + .08f * MathF.Sin(i * 1.71f + 1)), .62f);
        mesh.Loft([Edge(1.12f, y), Edge(1, y + .004f)], [0x48685C], Caps.None).Loft([Edge(1.02f, y + .002f), Edge(1, y + .008f)], [Water], Caps.Top);
        mesh.Panel(Side.Lying(new(-.2f, y + .012f, -.15f), .8f, .1f), Gleam, .05f)
            .Panel(Side.Lying(new(.25f, y + .012f, .12f), .5f, .07f), Gleam, .03f);
    }

    public static readonly Prop Puddle = new("puddle", mesh => Lake(mesh, .02f)), RoadPuddle = new("road puddle", mesh => Lake(mesh, .078f));

    public static readonly Prop Ferns = new("ferns", mesh =>
    {
        for (var i = 0; i < 7; i++)
            using (mesh.At(turn: i * 51))
            {
                Vector3 a = new(0, .1f, 0), b = new(.55f, .6f, 0), c = new(1.15f, .35f, 0), wide = new(0, 0, .2f);
                mesh.Quad(a, b - wide, c, b + wide, 0x58A85C).Quad(b + wide, c, b - wide, a, 0x489450);
            }
    });

    public static Node[] Weather() => [Fx.Rain(Color.Hex(0xF0F8FF).WithAlpha(.8f), 1500).Always()];

    /// <summary>The one dry spot, with a chair for rent. Five dollars a minute; clouds are not refunded.</summary>
    public static readonly Prop SunSpot = Sunshine(isForSale: true);

    /// <summary>The dry spot without Sabrina, her sign and her guest, for a scene in which she plays herself.</summary>
    public static readonly Prop SunSet = Sunshine(isForSale: false);

    static Prop Sunshine(bool isForSale) => new("sun spot", mesh =>
    {
        Finish lawn = new(Color.Hex(0xE8B870), (Surface)88), glow = new(Color.Hex(0xF8D49C), (Surface)80);
        mesh.Loft([Ring.Circle(.02f, 5.3f, 40), Ring.Circle(.05f, 5.1f, 40)], [lawn], Caps.Top)
            .Loft([Ring.Circle(.055f, 4.2f, 36), Ring.Circle(.06f, 4.1f, 36)], [glow], Caps.Top);
        Plants.Palm(0).AddTo(mesh, -2.7f, -1.6f, 200, .85f);
        mesh.Ball(new(-2.2f, .55f, 2), new(.6f), Satin(0xFFFFFF), 2);
        foreach (var turn in new[] { 0, 120, 240 })
            using (mesh.At(-2.2f, .55f, 2, turn: turn))
                mesh.Ball(new(.12f, 0, 0), new(.5f, .56f, .3f), Satin(0xE8392F), 1);
        // A velvet rope keeps the others in the rain.
        const int posts = 12;
        Vector3 Post(int i, float y) => new(MathF.Cos(i * MathF.Tau / posts + .26f) * 5, y, MathF.Sin(i * MathF.Tau / posts + .26f) * 5);
        for (var i = 0; i < posts; i++)
        {
            mesh.Cylinder(Post(i, 0), .1f, 1.15f, Gold, sides: 6).Ball(Post(i, 1.25f), new(.17f), Gold, 0);
            if (i != 3)
                mesh.Tube([Post(i, 1.1f), Vector3.Lerp(Post(i, .72f), Post(i + 1, .72f), .5f), Post(i + 1, 1.1f)], .09f, Red, sides: 5);
        }
        // The others stand in line under their umbrellas.
        mesh.Dry(2, -5.6f, 1.6f, 90, 0xE8392F).Dry(8, -6, -.6f, 90, 0x2E8BFF).Dry(12, -6, -2.8f, 90, 0xFFC62E);
        if (!isForSale)
            return;
        // The chair, the guest and a drink.
        using (mesh.At(0, 0, -.4f, turn: 16, scale: 1.75f))
        {
            mesh.Box(new(0, .35f, .7f), new(1.1f, .14f, 2.1f), 0xFFFFFF).Box(new(0, .48f, .7f), new(.95f, .08f, 2), 0xFF7A2E);
            using (mesh.At(0, .45f, -.3f, pitch: 48))
                mesh.Box(new(0, -.05f, -.7f), new(1.1f, .14f, 1.4f), 0xFFFFFF).Box(new(0, .07f, -.7f), new(.95f, .08f, 1.3f), 0xFF7A2E);
            mesh.Person(Crowd.Drivers[11] with { Extras = [Extra.Glasses], Outfit = Outfit.Swimsuit, Top = 0xE8392F }, Move.Sit, 0, .3f, 180, .12f);
        }
        mesh.Cylinder(new(2.4f, 0, .3f), .45f, .9f, 0xFFFFFF, .4f, 10).Cylinder(new(2.4f, .9f, .3f), .18f, .55f, 0xFF9416, .25f, 8);
        mesh.Person(Cast.Sabrina, Move.Explain, -4.6f, 4.6f, 150);
        using (mesh.At(1.6f, 0, 5.9f, turn: -4, scale: 1.35f))
            mesh.Totem(SignPainter.Word("SUN $5/MIN", 3.7f, 1, SignColors.Yellow), .9f, 0xFFF4DF);
    })
    {
        Life = () =>
        [
            Fx.Ray(Color.Hex(0xFFE0A0), 5.2f, 4.4f, 23, .8f).Arriving(Debut.LightsUp with { Seconds = 1.1f }),
            Fx.Glitter(new(6, 4, 6)).Always().At(0, 3),
        ],
    };

    /// <summary>Umbrellas. None is included.</summary>
    public static readonly Prop Stall = new("umbrella stall", mesh =>
    {
        mesh.Cylinder(default, .22f, 7, 0xFFFFFF, sides: 8);
        using (mesh.At(scale: 3.6f))
            Street.Parasol(mesh, 1.55f, 1.5f, 0xFFC62E, 0xFFF0B8);
        mesh.Box(new(0, 0, 1.4f), new(5, 1.1f, 1.1f), 0x21B08A, .1f, top: 0xFFF4DF);
        mesh.Person(13, Move.Wave, -.8f, .5f);
        Finish[] cloths = [0xE8392F, 0x2E8BFF, 0xF26D9B, 0xFF7A2E];
        for (var i = 0; i < 4; i++)
            using (mesh.At(i * 1.2f - 1.8f, 1.1f, 1.5f, roll: i * 8 - 12))
                mesh.Lathe(default, [(.05f, 0), (.22f, .9f), (.05f, 1.2f)], [cloths[i]], 6);
        Timber.Hang(mesh, "$49", 1.3f);
        mesh.Dry(2, 4.2f, 3.6f, 200, 0xE8392F).Dry(8, -4.6f, 3.2f, 160, 0x2E8BFF);
    });

    /// <summary>A man waits beside his closed stall for better weather.</summary>
    public static readonly Prop ClosedStall = new("closed umbrella stall", mesh => mesh
        .Cylinder(default, .22f, 7, 0xFFFFFF, sides: 8).Lathe(new(0, 2.4f, 0), [(.2f, 0), (.85f, .4f), (.3f, 4.3f)], [0xC89C34], 12)
        .Box(new(0, 0, 1.4f), new(5, 1.1f, 1.1f), 0x4C7C70, .1f, top: 0xB8B0A0).Person(13, Move.Think, -.8f, .5f));
}
