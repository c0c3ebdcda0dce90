using System.Numerics;
using static Engine.Finish;
using static Features.CanModels;

namespace Features;

/// <summary>What callers put on the counter while they talk.</summary>
static class Luggages
{
    static readonly int[] Sides = [-1, 1];

    /// <summary>The trucker's pillows: a small part of his forty tons.</summary>
    public static readonly Trinket Pillows = new("pillows", mesh =>
    {
        foreach (var (y, size, turn, tone) in new[] { (-.75f, 1.15f, 4f, 0xDCE8FF), (-.12f, 1, -12, 0xFFFFFF), (.42f, .9f, 8, 0xFFD8E4) })
            using (mesh.At(0, y, 0, turn))
            {
                mesh.Ball(default, new(size, .34f, .72f), tone, 4);
                foreach (var x in Sides)
                    foreach (var z in Sides)
                        mesh.Ball(new(x * size * .76f, 0, z * .48f), new(.2f, .09f, .17f), tone);
            }
    }, -16, 14) { Stands = true };

    /// <summary>The biker's dog, in the same leather.</summary>
    public static readonly Trinket Dog = new("leather dog", mesh =>
    {
        Finish fur = 0xD89A5A, leather = Satin(0x2A2F45);
        mesh.Ball(new(0, -.55f, 0), new(.62f, .68f, .55f), leather, 4).Ball(new(0, .45f, .12f), new(.6f, .54f, .52f), fur, 4)
            .Ball(new(0, .28f, .6f), new(.3f, .22f, .26f), 0xF4D8B0, 3).Ball(new(0, .38f, .85f), new(.1f, .08f, .07f), Satin(0x1A1420))
            .Lathe(new(0, -.06f, .05f), [(.5f, 0), (.54f, .06f), (.48f, .14f)], [0xE8392F], 24)
            .Ball(new(0, .74f, .04f), new(.62f, .36f, .54f), leather, 3);
        foreach (var side in Sides)
            mesh.Ball(new(side * .6f, .42f, -.02f), new(.15f, .42f, .2f), 0xA8683A, 3).Ball(new(side * .2f, .56f, .58f), new(.07f, .09f, .05f), Satin(0x1A1420))
                .Ball(new(side * .3f, -1.1f, .3f), new(.22f, .16f, .28f), fur).Ball(new(side * .24f, .86f, .46f), new(.2f, .15f, .08f), Glass(0x8AD8F0));
        for (var i = 0; i < 3; i++)
            mesh.Ball(new(.04f, -.9f + i * .26f, .55f), new(.05f), PaleGold);
    }, -18, 8) { Stands = true };

    /// <summary>A bag that glows. Nobody asks.</summary>
    public static readonly Trinket GlowingBag = new("glowing bag", mesh =>
    {
        mesh.Loft([Level(-.8f, 1.05f, .48f), Level(-.7f, 1.12f, .54f), Level(-.1f, 1.08f, .5f), Level(.42f, .86f, .2f)], [Satin(0x6A3A22)], cap: Neon(0x9CFF6A))
            .Tube(Arc(new(0, .5f, .2f), .34f, .36f, 0, 180), .06f, Dark, sides: 8);
        foreach (var side in Sides)
            mesh.Box(new(0, .38f, side * .22f), new(1.8f, .12f, .1f), PaleGold, .04f).Box(new(side * .6f, -.78f, .5f), new(.16f, 1.05f, .08f), Satin(0x8A5230), .02f);
        for (var i = 0; i < 5; i++)
            mesh.Ball(new(-.6f + i * .3f, .46f + i % 2 * .07f, 0), new(.2f, .16f, .15f), Neon(0xA8FF5A));

        static Vector3[] Level(float height, float width, float depth) => Ring.Rectangle(height, -width, width, -depth, depth, .22f, 5);
    }, -14) { Stands = true };

    public static readonly Trinket Toolbox = new("toolbox", mesh =>
    {
        mesh.Box(new(0, -.9f, 0), new(2.1f, .9f, .9f), Satin(0xE8392F), .1f).Box(new(0, .02f, 0), new(2.2f, .16f, 1), Satin(0xB8242A), .05f)
            .Box(new(0, -.34f, .46f), new(.34f, .24f, .08f), Chrome, .03f).Tube([new(-.5f, .16f, 0), new(-.44f, .5f, 0), new(.44f, .5f, 0), new(.5f, .16f, 0)], .08f, Dark, sides: 10);
        foreach (var (x, turn) in new[] { (-.75f, 18f), (.8f, -14) })
            using (mesh.At(x, .1f, -.16f, roll: turn))
                mesh.Box(default, new(.16f, .9f, .1f), Chrome, .03f).Lathe(new(0, .98f, 0), [(.2f, -.05f), (.2f, .05f)], [Chrome], 6);
    }, -20, 16) { Stands = true };

    /// <summary>A stopwatch, and it runs.</summary>
    public static readonly Trinket Stopwatch = new("stopwatch", mesh =>
    {
        using (mesh.At(0, -.15f, 0, pitch: -90))
            mesh.Lathe(default, [(.9f, -.2f), (1, -.1f), (1, .14f), (.88f, .2f), (.84f, .14f)], [PaleGold], 44, cap: 0xFFFDF2);
        mesh.Cylinder(new(0, .85f, 0), .16f, .3f, Gold, sides: 18).Cylinder(new(0, 1.12f, 0), .26f, .18f, PaleGold, sides: 20);
        for (var i = 0; i < 12; i++)
            using (mesh.At(0, -.15f, .16f, roll: i * 30))
                mesh.Box(new(0, .58f, 0), new(.07f, i % 3 == 0 ? .2f : .1f, .03f), 0x2E3244, .005f);
        foreach (var (turn, length, tone) in new[] { (-52f, .66f, 0xE8392F), (24, .42f, 0x2E3244) })
            using (mesh.At(0, -.15f, .2f, roll: turn))
                mesh.Box(new(0, -.1f, 0), new(.09f, length, .04f), tone, .01f);
        mesh.Ball(new(0, -.15f, .22f), new(.1f, .1f, .05f), PaleGold);
    }, -16, 6, 8) { Stands = true };

    /// <summary>A pie from Grandma, who wants the change.</summary>
    public static readonly Trinket Pie = new("pie", mesh =>
    {
        mesh.Lathe(new(0, -.8f, 0), [(.8f, 0), (1.12f, .5f), (1.2f, .52f)], [Chrome], 40).Lathe(new(0, -.32f, 0), [(1.08f, 0), (1.16f, .1f), (1.02f, .2f)], [0xE0A050], 40, cap: 0xB8283A);
        foreach (var turn in new[] { 0, 90 })
            using (mesh.At(0, -.12f, 0, turn + 20))
                for (var i = -2; i < 3; i++)
                    mesh.Box(new(i * .36f, 0, 0), new(.17f, .09f, 2 * MathF.Sqrt(1 - i * i * .13f)), 0xF0B868, .04f);
        for (var i = 0; i < 20; i++)
            mesh.Ball(new(MathF.Cos(i * MathF.Tau / 20) * 1.06f, -.12f, MathF.Sin(i * MathF.Tau / 20) * 1.06f), new(.17f, .12f, .17f), 0xE8AC5A);
    }, -12, 26) { Stands = true };
}
