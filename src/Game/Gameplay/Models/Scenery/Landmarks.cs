using System.Numerics;
using Engine;
using static Engine.Finish;

namespace Game;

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

    /// <summary>Pumps water for cattle that nobody has seen for years.</summary>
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
            using (mesh.At(z: .5f))
                for (var i = 0; i < 12; i++)
                    using (mesh.At(roll: i * 30))
                    {
                        Vector3 low = new(.07f, .3f, 0), high = new(.22f, 1.35f, 0), twist = new(0, 0, .16f);
                        Vector3 lowLeft = low * new Vector3(-1, 1, 1) + twist * .4f, highLeft = high * new Vector3(-1, 1, 1) + twist;
                        mesh.Quad(lowLeft, low, high, highLeft, Satin(0xE6EAF0)).Quad(low, lowLeft, highLeft, high, Satin(0xB9C0CC));
                    }
        }
        mesh.Cylinder(new(1.9f, 0, .6f), .95f, .6f, 0x8A93A6, 1, 14, cap: Glass(0x3BA3E8));
    });
}
