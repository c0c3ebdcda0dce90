using System.Numerics;
using static Engine.Finish;

namespace Events;

/// <summary>The whirl that all traffic comes out of. Nobody has seen what is behind it.</summary>
static class WhirlGate
{
    /// <summary>Metres south of the level's origin: right behind the northernmost lots.</summary>
    public const float Z = -31.8f;

    const float Up = 4.5f, Inner = 5.6f;
    const int Arms = 9, Steps = 12, Fine = 2;

    static readonly Finish White = Satin(0xFFF8EC), Gold = Neon(0xFFD84A);
    static readonly uint[] Colors = [0xFFF6C8, 0xFFC24A, 0xFF7A4A, 0xFFB04A, 0xFF5E62, 0xFFD06A, 0xFF6E4A, 0xFFE08A, 0xFF8A4A];

    static readonly Prop Whirl = new("whirl", mesh =>
    {
        for (var arm = 0; arm < Arms; arm++)
            for (var step = 0; step < Steps; step++)
            {
                var paint = Neon(Color.Lerp(Color.Hex(0xFFFBE8), Color.Hex(Colors[arm]), Math.Min(1, step / 5f)));
                for (var i = 0; i < Fine; i++)
                    mesh.Quad(At(step, arm + i / (float)Fine), At(step + 1, arm + i / (float)Fine), At(step + 1, arm + (i + 1f) / Fine),
                        At(step, arm + (i + 1f) / Fine), paint);
            }

        // The arms end just before the middle.
        mesh.Ball(default, new(.06f, .06f, .01f), Neon(0xFFFBE8), 1);

        static Vector3 At(int step, float arm)
        {
            var radius = Math.Max(.02f, Inner * step / Steps);
            var (sin, cos) = MathF.SinCos(arm * MathF.Tau / Arms + radius * .42f);
            return new(cos * radius, sin * radius, 0);
        }
    });

    static readonly Prop Name = new(EventPoster.NameBoard, mesh => mesh.Board(SignPainter.Word("STAR CITY", 6.4f, 1.5f, SignColors.Orange), 0, 8.6f, 1.2f, 0xFFF8EC, .35f, legs: false));

    public static readonly Prop Prop = new("gate", mesh =>
    {
        using (mesh.At(0, Up, 0, pitch: 90))
            mesh.Lathe(default, [(5.5f, -.8f), (6.6f, -.8f), (7, 0), (6.6f, .8f), (5.5f, .8f), (5.2f, 0), (5.5f, -.8f)],
                [White, White, White, White, Gold, Gold], 56, Caps.None);
        for (var i = 0; i < 12; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 12 + .26f);
            mesh.Ball(new(cos * 6.15f, Up + sin * 6.15f, .85f), new(.34f, .34f, .24f), Neon(i % 2 == 0 ? 0xFF6A3C : 0x6FF0FF), 1);
        }
        foreach (var side in new[] { -1, 1 })
            mesh.Box(new(side * 5.6f, -2.4f, 0), new(2, 3.6f, 2), White, .3f).Box(new(side * 5.6f, -.4f, 0), new(2.2f, .5f, 2.2f), Satin(0xFF7A36), .1f);
    })
    {
        Life = () => [Whirl.Moving().At(0, Up, .3f).Turning(Vector3.UnitZ, 26), Name.Standing()],
    };
}
