using System.Numerics;
using static Engine.Finish;

namespace Art;

/// <summary>Things by which one knows a place again.</summary>
public static class Landmarks
{
    static readonly Finish Wood = 0x8A5F3E, Steel = 0x8A93A6;

    /// <summary>Water, or whatever else lies flat in rings of colour, from the rim inwards.</summary>
    public static Prop Pond(params Finish[] rings) => new("pond", mesh =>
    {
        const int points = 32;
        static float Edge(int i) => 1 + .11f * MathF.Sin(i * MathF.Tau / points * 3) + .06f * MathF.Sin(i * MathF.Tau / points * 5 + 1);
        foreach (var (ring, finish) in rings.Index())
        {
            var (radius, y) = (4.6f - ring * (.3f + ring * .15f), .03f + ring * .015f);
            mesh.Loft([Ring.Shape(y - .02f, points, i => radius * Edge(i), .75f), Ring.Shape(y, points, i => radius * Edge(i), .75f)], [finish], Caps.Top);
        }
    });

    /// <summary>Sweet water, with reeds, stones and a glint of the sky.</summary>
    public static Prop Waterhole(Finish bank) => new("waterhole", mesh =>
    {
        Pond(bank, 0xE8D8A8, 0x58C0D0, 0x2C98CC).AddTo(mesh, 0, 0);
        for (var i = 0; i < 6; i++)
            mesh.Panel(Side.Lying(new(MathF.Sin(i * 2.4f) * 1.7f, .08f, i * .5f - 1.3f), .5f + i % 3 * .3f, .13f), 0xC8F4F8, .06f);
        foreach (var (x, z) in new[] { (-3.3f, -.9f), (-2.2f, -2.2f), (3.5f, .3f) })
            for (var i = 0; i < 4; i++)
            {
                Vector3 foot = new(x + i * .2f, 0, z + i % 2 * .3f), tip = foot + new Vector3(i * .14f - .2f, 1.1f + i % 3 * .25f, 0);
                mesh.Tube([foot, tip], .07f, 0x4E8A3C, .03f, 3).Ball(tip, new(.09f, .22f, .09f), 0x7A4A28, 0);
            }
        mesh.Rock(new(1.6f, .1f, -2.6f), new(.7f, .5f, .55f), 0xA89C98, 3, .2f, 0).Rock(new(-2.4f, .1f, 2.1f), new(.5f, .35f, .4f), 0xB8ACA4, 5, .2f, 0);
    })
    {
        Life = () => [.. Enumerable.Range(0, 3).Select(i => Animals.Duck.Moving().At(0, .08f).Scaled(i == 0 ? 1.2f : .7f).Circling(new(2, 1.2f), 18, i * 34))],
    };

    /// <summary>Rails on posts, from its place to the east.</summary>
    public static Prop Fence(int fields, Finish finish) => new("fence", mesh =>
    {
        for (var i = 0; i <= fields; i++)
            mesh.Box(new(i * 2, 0, 0), new(.22f, 1.3f, .22f), finish.Shade(.85f), 0);
        foreach (var y in new[] { .45f, .95f })
            mesh.Box(new(fields, y, .12f), new(fields * 2 + .4f, .18f, .08f), finish);
    });

    public static readonly Prop WaterTower = new("water tower", mesh =>
    {
        const float legs = 5.2f;
        for (var i = 0; i < 4; i++)
        {
            using (mesh.At(turn: i * 90 + 45))
                mesh.Tube([new(0, 0, -1.7f), new(0, legs + .2f, -1.15f)], .13f, Steel, sides: 6);
            using (mesh.At(turn: i * 90))
                mesh.Tube([new(-1.05f, .9f, -1.07f), new(.86f, legs - .5f, -.87f)], .05f, Steel, sides: 4)
                    .Tube([new(1.05f, .9f, -1.07f), new(-.86f, legs - .5f, -.87f)], .05f, Steel, sides: 4);
        }
        mesh.Cylinder(new(0, legs, 0), 1.95f, .18f, Steel, sides: 18);
        mesh.Lathe(new(0, legs + .18f, 0), [(1.6f, 0), (1.65f, .7f), (1.65f, 1.5f), (1.6f, 2.3f)], [0xF4F6FA, 0xE8392F, 0xF4F6FA], 18, Caps.None);
        mesh.Lathe(new(0, legs + 2.4f, 0), [(1.85f, 0), (1.8f, .1f), (.12f, 1.05f)], [Satin(0xE8392F)], 18);
        mesh.Tube([new(0, 0, 0), new(0, legs, 0)], .16f, 0x6D7585, sides: 8);
    });

    static readonly Prop WindWheel = new("wind wheel", mesh =>
    {
        Vector3 low = new(.07f, .3f, 0), high = new(.26f, 1.5f, 0), mirror = new(-1, 1, 1), twist = new(0, 0, .16f);
        for (var i = 0; i < 12; i++)
            using (mesh.At(roll: i * 30))
                mesh.Quad(low * mirror + twist * .4f, low, high, high * mirror + twist, Satin(i % 3 == 0 ? 0xE8392F : 0xE6EAF0));
    });

    /// <summary>Pumps water for the cattle, whether they want it or not.</summary>
    public static readonly Prop Windpump = new("windpump", mesh =>
    {
        const float height = 7;
        for (var i = 0; i < 4; i++)
            using (mesh.At(turn: i * 90 + 45))
                mesh.Tube([new(0, 0, -1.3f), new(0, height, -.12f)], .07f, Wood, sides: 5);
        foreach (var (y, half) in new[] { (1.6f, .72f), (3.4f, .5f), (5.1f, .3f) })
            for (var i = 0; i < 4; i++)
                using (mesh.At(turn: i * 90))
                    mesh.Box(new(0, y, -half), new(half * 2, .1f, .08f), Wood);
        using (mesh.At(0, height, 0, turn: -20))
        {
            mesh.Box(new(0, -.15f, -.3f), new(.3f, .34f, 1.3f), Steel);
            mesh.Tube([new(0, 0, -.7f), new(0, .1f, -1.9f)], .04f, Steel, sides: 4);
            Vector3 a = new(0, -.45f, -1.7f), b = new(0, -.6f, -2.8f), c = new(0, .85f, -2.8f), d = new(0, .6f, -1.7f);
            mesh.Quad(a, b, c, d, 0xE8392F).Quad(d, c, b, a, 0xE8392F);
        }
        mesh.Cylinder(new(1.9f, 0, .6f), .95f, .6f, 0x8A93A6, 1, 14, cap: Glass(0x3BA3E8));
    })
    {
        Life = () => [new Node("head") { WindWheel.Moving().At(0, 0, .5f).Turning(Vector3.UnitZ, -70) }.At(0, 7).Turned(-20)],
    };
}
