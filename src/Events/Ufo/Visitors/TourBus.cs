using static Engine.Finish;

namespace Events;

/// <summary>The visitors' saucer, which is an open tour bus.</summary>
static class TourBus
{
    const int Lamps = 18;

    static readonly Finish[] Colors = [Neon(0xFFE45A), Neon(0xFF7AC8), Neon(0x7CF0E0), Neon(0xFFF6DC)];

    static readonly Sign Bumper = SignPainter.Paint(3, .56f, canvas =>
    {
        canvas.Fill(Shape.Box(0, 0, 300, 56), 0xFFE24A, 0xF2B41E);
        canvas.Line(Shape.Box(5, 5, 290, 46, 4), 4, 0x5A2A9E);
        canvas.Text("WE BRAKE FOR COWS", 150, 38, 27, 0x3A1A7E);
    }, fillsScreen: true);

    /// <summary>The height on which its passengers stand.</summary>
    public const float Floor = -.62f;

    public static void Build(MeshBuilder mesh)
    {
        mesh.Lathe(default,
            [
                (.9f, -.66f), (1.7f, -.56f), (2.95f, -.14f), (3.2f, .02f), (3.16f, .16f), (2.86f, .3f), (2.8f, .31f),
                (1.95f, .56f), (1.88f, .57f), (1.3f, .68f), (1.22f, .8f), (1.02f, .8f), (1, .1f),
            ],
            [
                Neon(0xE8FF9A), Satin(0x4A2EA8), Satin(0xF2B41E), Satin(0xC8B8FF), Satin(0xB8A4FF), Satin(0xF2C43A),
                Paint(0x7A5CF0), Satin(0xF2C43A), Paint(0x8A6CFF), Satin(0xE8324A), Satin(0xFF5A6A), Satin(0x6A1838),
            ],
            56, Caps.Both, cap: Satin(0x2A1458));
        for (var i = 0; i < Lamps; i++)
        {
            var (sin, cos) = MathF.SinCos((i + .5f) * MathF.Tau / Lamps);
            mesh.Ball(new(cos * 3.04f, .22f, sin * 3.04f), new(.17f, .11f, .17f), Colors[i % Colors.Length], 2);
        }
        foreach (var side in new[] { -1, 1 })
            mesh.Ball(new(side * .85f, .44f, 2.28f), new(.34f, .26f, .3f), Satin(0xE4DCFF), 3).Ball(new(side * .85f, .44f, 2.42f), new(.26f, .19f, .22f), Neon(0xFFF8DC), 3);
        using (mesh.At(0, -.78f, 2.86f, pitch: 8, roll: -3))
        {
            mesh.Box(new(0, -.08f, -.04f), new(3.16f, .72f, .08f), Satin(0x3A1A7E), .04f);
            mesh.Picture(Side.Upright(new(0, 0, .012f), 3, .56f), Bumper.UpperLeft, Bumper.LowerRight, Satin(0xFFFFFF));
        }
    }
}
