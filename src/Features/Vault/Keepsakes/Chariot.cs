using static System.MathF;
using static Engine.Finish;

namespace Features;

partial class Keepsakes
{
    public static readonly Trinket Chariot = new("chariot", mesh =>
    {
        mesh.Lathe(new(0, -.35f, 0), [(.5f, 0), (1.45f, .3f), (1.52f, .4f), (1.45f, .5f), (.72f, .74f), (.7f, .78f)],
            [Gold, PaleGold, PaleGold, Gold], 40);
        mesh.Lathe(new(0, .42f, 0), [(.7f, 0), (.68f, .25f), (.5f, .5f), (.22f, .64f), (.01f, .67f)], [Glass(0x4AD8F0)], 30, Caps.None);
        for (var i = 0; i < 12; i++)
        {
            var (sin, cos) = SinCos(i * PI / 6);
            mesh.Ball(new(sin * 1.3f, .18f, cos * 1.3f), new(.11f, .07f, .11f), i % 2 == 0 ? Neon(0x7CF5FF) : Neon(0xFF5AC8), 2);
        }
        foreach (var side in Sides)
            using (mesh.At(side * .75f, -.42f, .35f, turn: -side * 20))
                mesh.Axle(default, .34f, .22f, 0x2B2D38, 26, .06f, cap: PaleGold);
        mesh.Axle(new(0, -.42f, -.6f), .34f, .22f, 0x2B2D38, 26, .06f, cap: PaleGold);
        mesh.Lathe(new(0, -.62f, 0), [(.34f, 0), (.44f, .3f)], [Neon(0x9BF5FF)], 24, Caps.Bottom);
        mesh.Tube([new(0, 1.05f, 0), new(0, 1.35f, 0)], .03f, Gold, sides: 6).Ball(new(0, 1.4f, 0), new(.1f), Neon(0xFF5AC8), 2);
    }, -10, 16, -8);
}
