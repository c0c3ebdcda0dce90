using SkiaSharp;
using static Engine.Finish;

namespace Art;

/// <summary>The wares of a vending machine that has everything a highway needs.</summary>
public static class Wares
{
    static readonly Finish Steel = Polished(0xE6ECF8), Ink = Satin(0x1B2545), Cream = Satin(0xFFF3D8), Wood = Satin(0xB8743C), Red = Satin(0xE8392F), Gold = Paint(0xFFC22E);

    static readonly Sign Sticker = SignPainter.Paint(1, .36f, canvas =>
    {
        canvas.Fill(Shape.Box(0, 0, 100, 36), 0xFFFFFF, 0xF4F0E4);
        canvas.Text("I", 11, 26, 23, 0x1B2545);
        canvas.Placed(18, 6, .24f, () => canvas.Fill(Shape.Path("M50 92 C10 60 2 40 8 24 C16 6 40 8 50 28 C60 8 84 6 92 24 C98 40 90 60 50 92 Z"), 0xE8392F));
        canvas.Text("HWY 18", 70, 24, 13.5f, 0x1B2545);
    }, fillsScreen: true);

    static readonly Sign Dollar = SignPainter.Paint(.6f, .6f, canvas =>
    {
        canvas.Fill(Shape.Box(0, 0, 60, 60), 0xFFC22E);
        canvas.Text("$", 30, 50, 54, 0x8A3E04);
    }, fillsScreen: true);

    static readonly Trinket Radio = Ware("radio", mesh =>
    {
        mesh.Box(default, new(1.2f, .74f, .36f), Lacquer(0x21B08A), .12f).Box(new(0, .07f, .16f), new(1.04f, .6f, .05f), Cream, .05f)
            .Tube(Form.Arc(new(0, .7f, 0), .42f, .2f, 0, 180), .035f, Steel, sides: 8)
            .Tube([new(-.48f, .7f, -.1f), new(-.74f, 1.2f, -.12f)], .018f, Steel, sides: 8).Ball(new(-.74f, 1.21f, -.12f), new(.04f), Red, 2);
        using (mesh.Facing(-.24f, .37f, .2f))
            mesh.Cylinder(default, .25f, .03f, Steel, sides: 36, bevel: .01f).Cylinder(new(0, .02f, 0), .21f, .02f, Satin(0x4A3A2E), sides: 36);
        for (var slot = -2; slot <= 2; slot++)
            mesh.Box(new(-.24f, .355f + slot * .072f, .236f), new(.36f - Math.Abs(slot) * .06f, .03f, .02f), Gold, .006f);
        mesh.Box(new(.27f, .42f, .19f), new(.42f, .18f, .04f), Satin(0xFFE9A0), .02f).Box(new(.33f, .43f, .22f), new(.022f, .16f, .014f), Red, 0);
        for (var station = 0; station < 6; station++)
            mesh.Box(new(.12f + station * .06f, .53f, .225f), new(.012f, station % 2 == 0 ? .05f : .03f, .008f), Ink, 0);
        foreach (var x in new[] { .16f, .38f })
            using (mesh.Facing(x, .24f, .2f))
                mesh.Cylinder(default, .085f, .08f, Red, sides: 24, bevel: .02f);
    });

    static readonly Trinket Billboard = Board("billboard", 1.1f, .62f, canvas =>
    {
        canvas.Fill(Shape.Box(0, 0, 110, 62), 0xFFE45C, 0xFFA82E);
        canvas.Text("BIGGER", 55, 31, 26, 0x1B2545);
        canvas.Text("than this", 55, 51, 16, 0xC8303A);
    });

    static readonly Trinket IceWater = Ware("ice water", mesh =>
    {
        mesh.Lathe(default, [(.26f, 0), (.34f, .8f), (.31f, .8f)], [Glass(0xBFEFFF)], 28).Cylinder(new(0, .05f, 0), .25f, .6f, Satin(0x7ED8F4), .31f, 28)
            .Tube([new(.08f, .2f, 0), new(.3f, 1.12f, .05f)], .035f, Red, sides: 8);
        foreach (var (x, z, turn) in new[] { (-.1f, .08f, 20f), (.1f, .02f, 50), (0, -.12f, 75) })
            using (mesh.At(x, .6f, z, turn))
                mesh.Box(default, new(.19f), Satin(0xF4FDFF), .03f);
    });

    static readonly Trinket Stickers = Ware("stickers", mesh =>
    {
        foreach (var (y, turn, roll) in new[] { (.06f, 8f, -5f), (.5f, -6, 7) })
            using (mesh.At(0, y, y * .1f, turn, roll: roll))
                mesh.Box(default, new(1.1f, .42f, .03f), Satin(0xFFFFFF), .012f).Picture(Side.Upright(new(0, .02f, .018f), 1.06f, .38f), Sticker.UpperLeft, Sticker.LowerRight, Sign(0xFFFFFF));
    });

    static readonly Trinket TubeMan = Ware("tube man", mesh =>
    {
        mesh.Cylinder(default, .26f, .16f, Ink, sides: 20).Tube([new(0, .1f, 0), new(.1f, .5f, 0), new(-.06f, .9f, 0), new(.02f, 1.24f, 0)], .17f, Red, .16f, 14)
            .Tube([new(-.02f, .94f, 0), new(-.3f, 1.1f, 0), new(-.5f, 1.44f, 0)], .07f, Red, .05f, 8).Tube([new(.04f, .94f, 0), new(.34f, .92f, 0), new(.52f, 1.2f, 0)], .07f, Red, .05f, 8);
        foreach (var side in Physique.Sides)
            mesh.Ball(new(side * .07f, 1.12f, .15f), new(.045f), Ink, 2);
    });

    static readonly Trinket Detour = Board("detour", .9f, .5f, canvas =>
    {
        canvas.Fill(Shape.Box(0, 0, 90, 50), 0xFFB03A, 0xFF7A1E);
        canvas.Text("DETOUR", 45, 20, 17, 0x1B2545);
        canvas.Fill(Shape.Path("M16 30 H58 V23 L76 34 L58 45 V38 H16 Z"), 0x1B2545);
    });

    static readonly Trinket Megaphone = Ware("megaphone", mesh =>
    {
        using (mesh.Facing(0, .5f, -.3f))
            mesh.Lathe(default, [(.16f, 0), (.18f, .3f), (.48f, .8f), (.52f, .82f), (.46f, .8f), (.15f, .34f)], [Gold, Gold, Red, Red, Satin(0x7A1420), Ink], 28);
        mesh.Box(new(0, -.02f, -.1f), new(.13f, .4f, .16f), Ink, .04f);
    }, yaw: -50);

    /// <summary>What brings more visitors. The texts have a name for each, in the same order.</summary>
    static readonly Trinket[] Lures = [Radio, Billboard, IceWater, Stickers, TubeMan, Detour, Megaphone];

    public static readonly Trinket Coffee = Ware("coffee", mesh => mesh.Cylinder(default, .2f, .62f, Satin(0xFFFFFF), .27f, 28).Cylinder(new(0, .17f, 0), .222f, .26f, Satin(0xC0703A), .252f, 28)
        .Cylinder(new(0, .6f, 0), .3f, .08f, Satin(0x3A2A2A), .28f, 28).Cylinder(new(0, .68f, 0), .24f, .05f, Satin(0x3A2A2A), .22f, 28));

    public static readonly Trinket Sneakers = Ware("sneakers", mesh =>
    {
        foreach (var (x, z, turn) in new[] { (-.26f, 0f, 24f), (.26f, -.12f, 10) })
            using (mesh.At(x, 0, z, turn))
                mesh.Box(default, new(.34f, .1f, .96f), Satin(0xFFFFFF), .05f)
                    .Box(new(0, .08f, -.14f), new(.32f, .34f, .62f), Satin(0x2E8BFF), .12f)
                    .Box(new(0, .08f, .26f), new(.3f, .16f, .4f), Satin(0x2E8BFF), .08f)
                    .Box(new(0, .26f, .12f), new(.16f, .06f, .26f), Satin(0xFFFFFF), .02f);
    }, yaw: -30);

    public static readonly Trinket Fame = Ware("cup", mesh => mesh.Box(default, new(.5f, .18f, .5f), Ink, .04f)
        .Lathe(new(0, .18f, 0), [(.18f, 0), (.06f, .1f), (.06f, .26f), (.32f, .46f), (.38f, .88f), (.34f, .88f)], [Gold], 28)
        .Tube(Form.Arc(new(.36f, .76f, 0), .18f, .18f, -100, 100), .04f, Gold, sides: 8).Tube(Form.Arc(new(-.36f, .76f, 0), .18f, .18f, 80, 280), .04f, Gold, sides: 8));

    public static readonly Trinket Cone = Ware("cone", mesh => mesh.Box(default, new(.8f, .08f, .8f), Satin(0xFF7A1E), .03f)
        .Lathe(new(0, .08f, 0), [(.3f, 0), (.24f, .26f), (.17f, .52f), (.08f, .86f)], [Satin(0xFF7A1E), Satin(0xFFFFFF), Satin(0xFF7A1E)], 28));

    public static readonly Trinket PriceTag = Ware("price tag", mesh =>
    {
        using (mesh.At(0, .1f, 0, roll: 14))
            mesh.Box(default, new(.8f, .9f, .06f), Gold, .12f).Picture(Side.Upright(new(0, .12f, .034f), .62f, .62f), Dollar.UpperLeft, Dollar.LowerRight, Sign(0xFFFFFF))
                .Tube(Form.Arc(new(0, .98f, 0), .12f, .2f, 0, 360), .025f, Cream, sides: 6);
    });

    public static readonly Trinket Stopwatch = Ware("stopwatch", mesh =>
    {
        using (mesh.Facing(0, .46f, 0))
            mesh.Cylinder(default, .44f, .16f, Steel, sides: 32, bevel: .05f).Cylinder(new(0, .15f, 0), .36f, .03f, Satin(0xFFFFFF), sides: 32);
        mesh.Cylinder(new(0, .88f, .08f), .08f, .16f, Red, sides: 14);
        using (mesh.At(0, .46f, .2f, roll: -40))
            mesh.Box(new(0, -.03f, 0), new(.05f, .32f, .02f), Red, 0);
    });

    public static readonly Trinket Till = Ware("little till", mesh =>
    {
        mesh.Box(default, new(.96f, .3f, .7f), Lacquer(0xE8392F), .06f).Box(new(0, .3f, -.1f), new(.8f, .24f, .4f), Lacquer(0xB8242A), .08f).Box(new(0, .5f, -.2f), new(.7f, .34f, .14f), Gold, .05f)
            .Box(new(0, .1f, .35f), new(.3f, .07f, .04f), Steel, .02f);
        for (var i = 0; i < 4; i++)
            mesh.Ball(new(i * .16f - .24f, .54f, .08f), new(.05f), Cream, 2);
    });

    /// <param name="number">Which of the names the upgrade has.</param>
    public static Trinket Lure(int number) => Lures[number % Lures.Length];

    static Trinket Board(string name, float width, float height, Action<SKCanvas> paint)
    {
        var sign = SignPainter.Paint(width, height, paint, fillsScreen: true);
        return Ware(name, mesh =>
        {
            foreach (var side in Physique.Sides)
                mesh.Box(new(side * width * .3f, 0, -.04f), new(.07f, .6f, .07f), Wood, .02f);
            mesh.Box(new(0, .34f, 0), new(width + .06f, height + .06f, .08f), Satin(0xFFFFFF), .03f)
                .Picture(Side.Upright(new(0, .37f, .046f), width, height), sign.UpperLeft, sign.LowerRight, Sign(0xFFFFFF));
        });
    }

    static Trinket Ware(string name, Action<MeshBuilder> build, float yaw = -12) => new(name, build, yaw, 8);
}
