using System.Numerics;
using static Engine.Finish;

namespace Events;

/// <summary>A wheel of fortune: a rim with lamps, sectors with pegs between them, and a flap that the pegs push aside.</summary>
static class WheelModel
{
    public const float Radius = 2.55f;

    /// <summary>The distances from the wheel's middle to its pegs, and to the pin of the flap.</summary>
    public const float Pegs = Radius * .9f, Pin = 2.735f;

    public const int Sectors = 8;
    const int Lamps = 24;

    public static Node Rim() => Toys.Part("rim", mesh =>
    {
        mesh.Lathe(default, [(Radius + .34f, 0), (Radius + .36f, .3f), (Radius + .26f, .46f), (Radius + .02f, .46f), (Radius, .36f)],
            [Satin(0x9A1A28), Satin(0xD92B3A), Satin(0xE8392F), 0x8A1620], 64, Caps.None);
        mesh.Lathe(default, [(Radius + .02f, .3f), (Radius - .02f, .34f)], [0x2A2440], 64);
        mesh.Cylinder(new(0, .45f, -Pin), .46f, .44f, Paint(0xF5AC2A), .4f, 24).Ball(new(0, .94f, -Pin), new(.2f), Paint(0xFFE9A8));
    });

    /// <summary>Every second lamp, so that the two halves can blink in turn.</summary>
    public static Node HalfTheLamps(int first) => Toys.Part($"lamps {first}", mesh =>
    {
        for (var i = first; i < Lamps; i += 2)
        {
            var (sin, cos) = MathF.SinCos((i + .5f) * MathF.Tau / Lamps);
            mesh.Ball(new(sin * (Radius + .15f), .48f, -cos * (Radius + .15f)), new(.085f), Lamp(Color.White) with { Tinted = true }, 1);
        }
    });

    /// <summary>The turning disc. Its first sector begins at the far side, and the others follow clockwise.</summary>
    public static Node Disc() => Toys.Part("disc", mesh =>
    {
        for (var i = 0; i < Sectors; i++)
            Sector(mesh, i, StopPlastic.Of(ColorOf(i)));
        mesh.Lathe(new(0, .38f, 0), [(Radius * .3f, 0), (Radius * .3f, .12f), (Radius * .24f, .24f), (Radius * .1f, .32f)],
            [Paint(0xF59A14), Paint(0xFFC93A), Paint(0xFFDC6A)], 40, Caps.Top);
    });

    /// <summary>The flap, which points from its pin to the wheel's middle.</summary>
    public static Node Flap() => Toys.Part("flap", mesh =>
    {
        using (mesh.At(pitch: 90, scale: 1.3f))
            mesh.Extrude([new(-.3f, .12f), new(.3f, .12f), new(.08f, -.98f), new(-.08f, -.98f)], -.05f, .09f, Satin(0xE8392F), .04f);
    });

    public static StopColor ColorOf(int sector) => (StopColor)(sector % 4);

    static void Sector(MeshBuilder mesh, int number, StopPlastic plastic)
    {
        const int steps = 10;
        const float top = .42f;

        Vector3 At(float share, float radius, float height)
        {
            var (sin, cos) = MathF.SinCos((number + share) * MathF.Tau / Sectors);
            return new(sin * radius, height, -cos * radius);
        }

        for (var step = 0; step < steps; step++)
        {
            float a = .012f + step * .976f / steps, b = .012f + (step + 1) * .976f / steps;
            mesh.Quad(At(a, Radius * .26f, top), At(b, Radius * .26f, top), At(b, Pegs, top), At(a, Pegs, top), plastic.Top);
            mesh.Quad(At(a, Pegs, top), At(b, Pegs, top), At(b, Radius * .97f, top - .06f), At(a, Radius * .97f, top - .06f), plastic.Side);
        }
        mesh.Cylinder(At(0, Pegs, top - .04f), .1f, .3f, Paint(0xFFD24A), .08f, 12);
        using (mesh.At(0, top + .005f, 0, turn: number * 360f / Sectors))
            mesh.Box(new(0, 0, -Radius * .6f), new(.07f, .03f, Radius * .72f), 0xFFFFFF, 0);
    }
}
