using System.Numerics;
using static Engine.Finish;
using static System.MathF;

namespace Events;

/// <summary>A wooden alarm clock, built for a week and for one night. It is one minute to seven, and it has begun to suspect something.</summary>
static class MondayModel
{
    const float DialRadius = 1.14f, DialSize = 2.3f;

    static readonly Finish Plank = 0xD89A58, Dark = 0xA8683A, Pale = 0xF0C084, Ink = 0x5A2A1A;

    static readonly Sign Dial = SignPainter.Paint(DialSize, DialSize, canvas =>
    {
        for (var i = 0; i < 9; i++)
        {
            canvas.Fill(Shape.Box(0, i * 26, 230, 26), (i % 3) switch { 0 => 0xFFE2B0u, 1 => 0xF8D49C, _ => 0xF0C68A });
            canvas.Line(Shape.Path($"M0 {i * 26 - 1} H230"), 2.4f, 0xB07A48);
        }
        foreach (var (text, x, y) in new[] { ("12", 115f, 49f), ("3", 202, 126), ("6", 115, 218), ("9", 28, 126) })
            canvas.Fill(Shape.Letters(text, x, y, 34), 0x6A2E1A);
    }, fillsScreen: true);

    public static void Build(MeshBuilder mesh)
    {
        using (mesh.At(0, 1.95f, 0))
        {
            mesh.Extrude(Round(1.36f), -.6f, .22f, Dark, .1f).Extrude(Round(1.2f), .1f, .27f, Pale, .03f);
            Face(mesh);
            for (var i = 0; i < 16; i++)
                mesh.Ball(new(Sin(i * Tau / 16) * 1.28f, Cos(i * Tau / 16) * 1.28f, .22f), new(.06f), Neon(i % 2 == 0 ? 0xFFD27A : 0xFF6A8A), 1);
            foreach (var side in new[] { -1, 1 })
                Side(mesh, side);
            mesh.Tube([new(0, 1.3f, -.1f), new(0, 1.86f, -.1f)], .06f, Dark, sides: 8).Axle(new(0, 1.9f, -.1f), .14f, .42f, Pale, 14, .03f);
            mesh.Tube([.. Enumerable.Range(-7, 15).Select(i => new Vector3(i * .05f, -.42f + .035f * Sin((i + 7) * 1.35f), .34f))], .045f, Ink, sides: 8);
            foreach (var (turn, reach, thick) in new[] { (209.5f, .56f, .09f), (354f, .74f, .07f) })
            {
                var (sin, cos) = SinCos(turn * PI / 180);
                mesh.Tube([new(0, -.1f, .37f), new(sin * reach, -.1f + cos * reach, .37f)], thick, 0xC0303A, thick * .4f, 8);
            }
            mesh.Ball(new(0, -.1f, .4f), new(.12f, .12f, .06f), 0xC0303A);
        }
    }

    /// <summary>The wood at the clock's feet, which is brought in several loads.</summary>
    /// <param name="load">The load's number, counted from 0.</param>
    public static void Wood(MeshBuilder mesh, int load)
    {
        var random = new Random(load + 3);
        for (var i = 0; i < 9; i++)
        {
            var (turn, reach) = ((load * 9 + i) * 2.4f, 1.05f + random.NextSingle() * 1.2f);
            var at = new Vector3(Sin(turn) * reach * 1.3f, .1f + Max(0, 1.7f - reach) * .36f, .1f + Cos(turn) * reach * .6f);
            var lie = new Vector3(Cos(turn + 1), .3f * random.NextSingle(), Sin(turn * 2)) * .42f;
            mesh.Tube([at - lie, at + lie], .105f, i % 3 == 0 ? Plank : Dark, sides: 9);
        }
    }

    /// <summary>Three tongues of fire, the middle one a metre high, and their heart.</summary>
    public static void Flame(MeshBuilder mesh)
    {
        const int rings = 11;
        (float X, float Z, float Size, float Roll, uint Root, uint Tip)[] tongues =
            [(0, 0, 1, 0, 0xFFA02E, 0xF0441E), (-.24f, .06f, .66f, 15, 0xFFB03A, 0xFF5A1E), (.25f, .08f, .58f, -17, 0xFFB03A, 0xFF5A1E), (0, .26f, .52f, 3, 0xFFF0A0, 0xFFC22E)];
        foreach (var (x, z, size, roll, root, tip) in tongues)
            using (mesh.At(x, 0, z, roll: roll))
                mesh.Lathe(default, [.. Enumerable.Range(0, rings).Select(i => i / (rings - 1f)).Select(up => (size * (.01f + .92f * Pow(up, .4f) * Pow(1 - up, 1.5f)), size * up))],
                    [.. Enumerable.Range(0, rings - 1).Select(i => Neon(Color.Lerp(Color.Hex(root), Color.Hex(tip), i / (rings - 2f))))], 16);
    }

    /// <summary>What is left of the burned clock: its bells, and a heap that still glows.</summary>
    public static void Embers(MeshBuilder mesh)
    {
        Finish coal = Satin(0x3A2630), glow = Neon(0xFF7A2E), hot = Neon(0xFFC04A);
        mesh.Ball(new(0, .1f, 0), new(1, .6f, .5f), Neon(0xE0481A), 3);
        for (var i = 0; i < 64; i++)
        {
            var (turn, reach) = (i * 2.4f, .3f + i * .026f);
            var at = new Vector3(Sin(turn) * reach * 1.2f, .1f + Max(0, 1.9f - reach) * .55f, Cos(turn) * reach * .7f);
            var lie = new Vector3(Cos(turn + 1), .5f * Sin(i * 1.7f), Sin(turn * 2)) * .34f;
            mesh.Tube([at - lie, at + lie], .085f, i % 5 == 0 ? glow : i % 7 == 0 ? hot : coal, sides: 7);
        }
        foreach (var (x, roll) in new[] { (-2.2f, 28f), (2.1f, -40) })
            using (mesh.At(x, .1f, .9f, roll: roll))
                mesh.Lathe(default, [(.5f, 0), (.48f, .14f), (.34f, .34f), (.12f, .42f)], [Plank, Dark, Plank], 30);
    }

    /// <summary>The painted square, in strips as wide as the round dial.</summary>
    static void Face(MeshBuilder mesh)
    {
        const int strips = 24;
        const float high = 2 * DialRadius / strips;
        var (from, size) = (Dial.UpperLeft, Dial.LowerRight - Dial.UpperLeft);
        for (var i = 0; i < strips; i++)
        {
            var low = i * high - DialRadius;
            var half = Sqrt(Max(0, DialRadius * DialRadius - Pow(Max(Abs(low), Abs(low + high)), 2)));
            if (half > .05f)
                mesh.Picture(Engine.Side.Upright(new(0, low, .285f), half * 2, high),
                    from + size * new Vector2(.5f - half / DialSize, .5f - (low + high) / DialSize), from + size * new Vector2(.5f + half / DialSize, .5f - low / DialSize), 0xFFFFFF);
        }
    }

    /// <summary>One side of the clock: an eye with its brow, a bell, and the bell's holder.</summary>
    static void Side(MeshBuilder mesh, int side)
    {
        mesh.Ball(new(side * .37f, .26f, .3f), new(.29f, .34f, .14f), 0xFFFFFF, 3)
            .Ball(new(side * .34f, .08f, .42f), new(.13f, .15f, .05f), 0x2A1A2E)
            .Ball(new(side * .34f - .04f, .14f, .47f), new(.04f), Lamp(0xFFFFFF), 1);
        mesh.Tube([new(side * .12f, .78f, .36f), new(side * .38f, .7f, .36f), new(side * .64f, .54f, .34f)], .06f, Ink, sides: 8);
        using (mesh.At(side * .82f, 1.2f, -.1f, roll: side * -34))
            mesh.Lathe(default, [(.62f, 0), (.6f, .16f), (.44f, .42f), (.16f, .54f)], [Plank, Dark, Plank], 30).Ball(new(0, .58f, 0), new(.1f), Pale);
        mesh.Tube([new(side * .85f, -1, -.1f), new(side * 1.25f, -1.95f, .05f)], .14f, Dark, .17f, 10).Tube([new(side * 1.2f, -.5f, -.6f), new(side * 2.1f, -1.95f, -.9f)], .07f, Dark, sides: 8);
    }

    static Vector2[] Round(float radius) => [.. Enumerable.Range(0, 48).Select(i => new Vector2(Sin(i * Tau / 48), Cos(i * Tau / 48)) * radius)];
}
