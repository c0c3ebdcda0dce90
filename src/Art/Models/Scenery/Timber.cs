using System.Collections.Concurrent;
using System.Numerics;
using static Engine.Finish;

namespace Art;

/// <summary>Forests, and what is left of them.</summary>
static class Timber
{
    static readonly Finish Bark = 0x7A4A30, DarkBark = 0x5E3826, Wood = 0xF2C88A, Ring1 = 0xD89C5C;

    /// <param name="top">What covers it, if not its own rings.</param>
    public static Prop Stump(float radius = .75f, float height = .6f, Finish? top = null) => new("stump", mesh => Cut(mesh, radius, height, top));

    public static void Cut(MeshBuilder mesh, float radius, float height, Finish? top = null)
    {
        const int sides = 16;
        Vector3[] Level(float y, float reach, float rough) => Ring.Shape(y, sides,
            i => radius * (reach + rough * (i % 4 == 0 ? 1 : i % 2 == 0 ? .35f : 0)));
        mesh.Loft([Level(-.1f, 1.25f, .45f), Level(height * .3f, 1.02f, .12f), Level(height, .97f, .05f)],
            [DarkBark, Bark], Caps.Top, top ?? Wood, 30);
        if (top is null)
            foreach (var share in new[] { .74f, .46f, .2f })
                mesh.Loft([Ring.Circle(height + .012f, radius * share, sides), Ring.Circle(height + .012f, radius * (share - .07f), sides)], [Ring1],
                    Caps.None);
        else
            mesh.Lathe(new(0, height - .03f, 0), [(radius * 1.08f, 0), (radius * 1.1f, radius * .16f), (radius * .8f, radius * .36f),
                (radius * .3f, radius * .44f)], [top.Value], sides, Caps.Top);
    }

    /// <summary>Logs in a heap, lying from west to east.</summary>
    public static Prop Logs(int foot, float length = 5) => new("logs", mesh =>
    {
        const float radius = .5f;
        for (var row = 0; row < foot; row++)
            for (var i = 0; i < foot - row; i++)
            {
                var (y, z) = (radius + row * radius * 1.74f, (i - (foot - row - 1) / 2f) * radius * 2);
                mesh.Axle(new((i * 7 + row * 3) % 4 * .14f, y, z), radius, length, (i + row) % 2 == 0 ? Bark : 0x8A5638, 9, .03f, Wood);
            }
    });

    /// <summary>On a truck.</summary>
    public static readonly Prop Load = new("load of logs", mesh =>
    {
        mesh.Tube([new(0, .45f, 0), new(0, .45f, 1)], .08f, 0x39404F).Box(new(0, .62f, 3), new(1.9f, .14f, 4.6f), 0x39404F, 0);
        foreach (var side in new[] { -1, 1 })
            foreach (var z in new[] { 2.3f, 4.2f })
                mesh.Axle(new(side * .92f, .4f, z), .4f, .28f, 0x2B2C33, 12, .05f, 0xE6EAF0);
        using (mesh.At(0, .72f, 3, turn: 90, scale: .62f))
            Logs(3, 7.6f).AddTo(mesh, 0, 0);
        foreach (var z in new[] { 1.5f, 4.5f })
            foreach (var side in new[] { -1, 1 })
                mesh.Box(new(side * .96f, .7f, z), new(.09f, 1.3f, .09f), 0xE8392F, 0);
    });

    /// <summary>A pine of the old kind, twice as high as those in gardens.</summary>
    public static Prop TallPine(int variant, int green = 0x2A7050) => new("tall pine", mesh =>
    {
        mesh.Cylinder(default, .42f, 2.4f, 0x6E4632, .3f, 8);
        const int layers = 6;
        for (var i = 0; i < layers; i++)
        {
            float radius = 2.2f - i * .33f, y = 1.7f + i * 1.18f;
            var skirt = Ring.Shape(y, 14, point => point % 2 == 0 ? radius : radius * .78f);
            for (var point = 0; point < skirt.Length; point += 2)
                skirt[point].Y -= .28f;
            using (mesh.At(turn: i * 21 + variant * 40))
                mesh.Loft([skirt, Ring.Circle(y + 1.9f, .06f, 14)],
                    [new Finish(Color.Hex((uint)green)).Shade(.86f + i * .085f + variant % 3 * .04f)], smoothing: 30);
        }
    });

    /// <summary>They look to the west.</summary>
    public static readonly Prop Deer = new("deer", mesh =>
    {
        Finish coat = 0xC07A42, pale = 0xFFF0D8;
        mesh.Box(new(0, .85f, 0), new(1.55f, .72f, .58f), coat, .25f).Ball(new(.78f, 1.35f, 0), new(.16f, .22f, .16f), pale, 0)
            .Tube([new(-.6f, 1.3f, 0), new(-.98f, 2, 0)], .22f, coat, .17f, 6).Box(new(-1.15f, 1.9f, 0), new(.62f, .36f, .34f), coat, .13f)
            .Ball(new(-1.47f, 2.03f, 0), new(.09f), 0x2E2220, 0);
        foreach (var side in new[] { -1, 1 })
        {
            mesh.Tube([new(-.98f, 2.2f, side * .1f), new(-.9f, 2.6f, side * .38f), new(-1.05f, 2.95f, side * .5f)], .05f, 0xF0D8A8, .03f, 4)
                .Tube([new(-.9f, 2.55f, side * .35f), new(-.68f, 2.85f, side * .42f)], .04f, 0xF0D8A8, sides: 3)
                .Ball(new(-.92f, 2.22f, side * .26f), new(.1f, .08f, .2f), coat, 0);
            foreach (var x in new[] { -.55f, .55f })
                mesh.Tube([new(x, .95f, side * .2f), new(x, 0, side * .2f)], .085f, coat.Shade(.85f), .06f, 5);
        }
        foreach (var (x, z) in new[] { (.1f, .1f), (.4f, -.1f), (-.2f, -.12f) })
            mesh.Ball(new(x, 1.57f, z), new(.08f, .03f, .08f), pale, 0);
    });

    /// <summary>A price tag, since everything in Oregon has one. It hangs on its string, and looks to the south.</summary>
    public static Prop Tag(string price, float size = 1) => new("price tag", mesh => Hang(mesh, price, size));

    public static void Hang(MeshBuilder mesh, string price, float size = 1)
    {
        using (mesh.At(scale: size, roll: -7))
        {
            mesh.Extrude([new(-1.3f, -1.2f), new(1.3f, -1.2f), new(1.3f, -.2f), new(.7f, .35f), new(-.7f, .35f), new(-1.3f, -.2f)], -.07f, .07f,
                Satin(0xFFC62E), .04f, 0xC8841A)
                .Board(Price(price), 0, -1.1f, .1f, 0xFFF4DF, .04f, legs: false)
                .Ball(new(0, .08f, .05f), new(.13f, .13f, .06f), 0x5A3426, 0)
                    .Tube([new(0, .08f, .04f), new(.1f, .7f, -.1f)], .035f, 0xE8392F, sides: 3);
        }
    }

    static readonly ConcurrentDictionary<string, Sign> Written = [];

    static Sign Price(string price) => Written.GetOrAdd(price, _ => SignPainter.Paint(2.2f, 1, canvas =>
    {
        canvas.Clear(SignPainter.Ink(Color.Hex(0xFFF6DC)));
        SignPainter.Text(canvas, price, 110, 50, 206, 96, Prices);
    }));

    static readonly SignColors Prices = new(default, default, Color.Hex(0x0E7A3C), Color.Hex(0xFFF6DC));

    /// <summary>Somebody under an umbrella, who has paid for it.</summary>
    public static MeshBuilder Dry(this MeshBuilder mesh, int who, float x, float z, float turn, Finish cloth)
    {
        mesh.Person(who, Move.Hold, x, z, turn);
        using (mesh.At(x + .2f, 0, z + .1f, roll: -5))
        {
            mesh.Tube([new(0, .9f, 0), new(0, 3.2f, 0)], .04f, 0x39404F, sides: 4);
            Street.Parasol(mesh, 2.55f, 1.25f, cloth, cloth.Shade(1.14f));
        }
        return mesh;
    }
}
