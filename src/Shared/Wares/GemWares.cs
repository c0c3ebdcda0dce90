using System.Numerics;
using static Engine.Finish;
using static Shared.WareParts;

namespace Shared;

/// <summary>Gems, in whatever vessels the highway has at hand.</summary>
static class GemWares
{
    static readonly Finish Red = Satin(0xE8392F), Cream = Satin(0xFFF4DF), Yellow = Satin(0xFFC93A);

    public static readonly Trinket Cup = Ware("cup", mesh =>
    {
        Finish white = 0xFFFFFF;
        mesh.Lathe(default, [(.62f, 0), (.66f, .06f), (.86f, 1.62f), (.95f, 1.66f), (.95f, 1.76f), (.86f, 1.78f), (.8f, 1.6f)],
            [0xFFF4E0, 0xFFF4E0, white, white, white, 0xD8CDBD], 28, cap: 0x3A2418);
        mesh.Lathe(new(0, .42f, 0), [(.715f, 0), (.805f, .72f)], [Red], 28, Caps.None);
        mesh.Star(0, .8f, .79f, .24f, .05f, Cream);
        mesh.Heap(new(0, 1.6f, 0), .84f, .54f, 3);
    });

    public static readonly Trinket Bucket = Ware("popcorn bucket", mesh =>
    {
        const int stripes = 24;
        for (var i = 0; i < stripes; i++)
        {
            Vector3 At(int edge, float radius, float y)
            {
                var (sin, cos) = MathF.SinCos((i + edge) * MathF.Tau / stripes);
                return new(sin * radius, y, cos * radius);
            }

            mesh.Quad(At(0, .82f, 0), At(1, .82f, 0), At(1, 1.16f, 1.9f), At(0, 1.16f, 1.9f), i / 2 % 2 == 0 ? Red : Cream);
            mesh.Quad(At(1, 1.06f, 1.9f), At(0, 1.06f, 1.9f), At(0, 1, 1.5f), At(1, 1, 1.5f), 0xD8B98A);
        }
        mesh.Lathe(new(0, 1.82f, 0), [(1.15f, 0), (1.24f, .04f), (1.24f, .14f), (1.12f, .18f), (1.04f, .1f)], [Yellow], 30, Caps.None);
        using (mesh.At(0, .92f, .99f, pitch: -10))
        {
            mesh.Extrude(Disc(.44f), -.06f, .06f, Cream, .03f);
            mesh.Star(0, 0, .06f, .32f, .05f, 0x2E7FE8);
        }
        mesh.Heap(new(0, 1.8f, 0), 1.1f, .56f, 5, steep: .9f);
    });

    public static readonly Trinket Toolbox = Ware("toolbox", mesh =>
    {
        mesh.Box(default, new(3, 1.15f, 1.6f), Red, .12f, new(1.06f, 1.1f));
        mesh.Box(new(0, 1.02f, 0), new(3.34f, .22f, 1.94f), 0xB2242A, .07f).Box(new(0, 1.1f, 0), new(2.9f, .18f, 1.5f), 0x4A1418, .02f);
        foreach (var side in new[] { -1, 1 })
            mesh.Box(new(side * 1.02f, .35f, .86f), new(.34f, .62f, .16f), Chrome, .05f).Box(new(side * 1.62f, 1.1f, 0), new(.14f, 1.25f, .42f), Chrome, .05f);
        mesh.Axle(new(0, 2.26f, 0), .15f, 3.4f, Yellow, 16, .05f);
        mesh.Panel(Side.Upright(new(0, .42f, .875f), 1.06f, .42f), Cream, .1f);
        mesh.Star(0, .63f, .89f, .2f, .03f, 0xE8392F);
        for (var i = 0; i < 2; i++)
            mesh.Heap(new(i * 1.36f - .68f, 1.1f, 0), .86f, .54f, 7 + i, .8f, .9f);
    }, yaw: 22);

    public static readonly Trinket Barrel = Ware("oil drum", mesh =>
    {
        Finish paint = Satin(0xFFB42A), dark = Satin(0xE58A14);
        mesh.Lathe(default,
            [(1.22f, 0), (1.3f, .05f), (1.3f, .16f), (1.22f, .22f), (1.22f, .92f), (1.3f, .98f), (1.3f, 1.1f), (1.22f, 1.16f), (1.22f, 1.86f), (1.3f, 1.92f),
                (1.3f, 2.04f), (1.22f, 2.1f), (1.22f, 2.62f), (1.32f, 2.68f), (1.32f, 2.82f), (1.2f, 2.84f), (1.14f, 2.4f)],
            [dark, dark, dark, paint, dark, dark, dark, paint, dark, dark, dark, paint, dark, dark, dark, 0x6A3A08], 32, cap: 0x4A2808);
        using (mesh.At(0, 1.5f, 1.24f))
        {
            mesh.Extrude(Disc(.56f), -.1f, .08f, Cream, .03f);
            mesh.Extrude(Drop(.4f), .02f, .14f, Red, .04f);
        }
        mesh.Heap(new(0, 2.68f, 0), 1.22f, .6f, 11, steep: .86f);
    });

    public static readonly Trinket Bathtub = Ware("bathtub", mesh =>
    {
        Finish enamel = Paint(0xFFFFFF), rim = Paint(0xFFFDF6);
        mesh.Loft([Oval(.62f, 1.35f, .7f), Oval(.72f, 1.75f, .95f), Oval(1.3f, 2.15f, 1.2f), Oval(2f, 2.36f, 1.34f), Oval(2.1f, 2.56f, 1.5f),
            Oval(2.26f, 2.56f, 1.5f), Oval(2.32f, 2.42f, 1.38f), Oval(1.9f, 2.2f, 1.18f)], [enamel, enamel, enamel, rim, rim, rim, 0xC8D4E6], Caps.Both, 0x7FA8D8);
        foreach (var x in new[] { -1.35f, 1.35f })
            foreach (var z in new[] { -.72f, .72f })
                mesh.Lathe(new(x, 0, z), [(.24f, 0), (.28f, .1f), (.15f, .32f), (.22f, .78f)], [Brass], 14);
        mesh.Tube([new(2.35f, 2.2f, 0), new(2.42f, 3.2f, 0), new(2.2f, 3.55f, 0), new(1.85f, 3.5f, 0), new(1.75f, 3.2f, 0)], .13f, Brass, sides: 10);
        foreach (var side in new[] { -1, 1 })
            mesh.Ball(new(2.4f, 2.62f, side * .34f), new(.18f), Brass).Tube([new(2.4f, 2.62f, 0), new(2.4f, 2.62f, side * .34f)], .07f, Brass);
        mesh.Heap(new(-.1f, 2.08f, 0), 2.26f, .72f, 21, .58f, .98f);

        static Vector3[] Oval(float y, float across, float deep) => Ring.Shape(y, 36, _ => across, deep / across);
    }, yaw: 24);

    public static readonly Trinket Pickup = Ware("pickup", mesh =>
    {
        using (mesh.At(turn: 180))
            Cars.Pickup.Build(mesh, 0xE8392F, 0xFFFFFF);
        var planks = Satin(0xC98A4B);
        foreach (var side in new[] { -1, 1 })
            mesh.Box(new(side * 1.08f, 1.28f, -1.42f), new(.14f, .62f, 2.15f), planks, .04f);
        mesh.Box(new(0, 1.28f, -2.46f), new(2.2f, .62f, .14f), planks, .04f).Box(new(0, 1.28f, -.42f), new(2.2f, .62f, .14f), planks, .04f);
        mesh.Box(new(0, 1.3f, -1.42f), new(2.1f, .4f, 2), 0x1E6FD6, .05f);
        mesh.Heap(new(0, 1.8f, -1.42f), 1.14f, .56f, 31, .98f, .64f);
    }, yaw: 32);

    /// <summary>The machine that gives away a few gems now and then.</summary>
    public static readonly Trinket Gumball = Ware("gumball machine", mesh =>
    {
        Finish red = Paint(0xE8392F), deep = Paint(0xB8202A);
        mesh.Lathe(default, [(1.15f, 0), (1.2f, .1f), (1.12f, .26f), (.8f, .42f), (.86f, 1.3f), (1.1f, 1.56f), (1.16f, 1.7f)],
            [deep, red, red, red, red, deep], 32, cap: 0xB8202A);
        mesh.Box(new(0, .58f, .74f), new(.92f, .78f, .3f), Chrome, .1f).Box(new(0, .62f, .86f), new(.52f, .3f, .2f), 0x2A2F3E, .06f);
        using (mesh.At(0, 1.14f, .93f, pitch: -90))
            mesh.Cylinder(default, .2f, .12f, Brass, sides: 20, bevel: .04f);
        mesh.Box(new(0, 1.1f, 1.03f), new(.44f, .09f, .1f), Brass, .03f);
        // The glass itself isn't drawn; the gems behind it are.
        mesh.Ball(new(0, 2.72f, 0), new(1.12f, 1.08f, 1.12f), Satin(0x9FDCFF), 3);
        var random = new Random(5);
        const int gems = 62;
        for (var i = 0; i < gems; i++)
        {
            var up = .62f - 1.5f * (i + .5f) / gems;
            var (sin, cos) = MathF.SinCos(i * 2.39996f);
            var flat = MathF.Sqrt(1 - up * up) * 1.1f;
            using (mesh.At(cos * flat, 2.72f + up * 1.08f, sin * flat, random.Next(360), pitch: random.Next(-60, 60), roll: random.Next(-60, 60)))
                mesh.Jewel(.29f, i % 2 == 1);
        }
        mesh.Lathe(new(0, 3.55f, 0), [(.86f, 0), (.9f, .1f), (.7f, .3f), (.34f, .42f), (.2f, .46f), (.22f, .56f), (.14f, .7f)], [deep, red, red, red, Brass, Brass], 28);
    }, yaw: 16, pitch: 10);

    static Vector2[] Drop(float radius) => [.. Enumerable.Range(0, 24).Select(i =>
    {
        var (sin, cos) = MathF.SinCos(i * MathF.Tau / 24);
        return new Vector2(cos * (sin > 0 ? 1 - sin * .72f : 1), sin > 0 ? sin * 1.55f : sin) * radius;
    })];
}
