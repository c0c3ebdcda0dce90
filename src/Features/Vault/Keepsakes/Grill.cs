using static System.MathF;
using static Engine.Finish;

namespace Features;

partial class Keepsakes
{
    public static readonly Trinket Grill = new("bbq-grill", mesh =>
    {
        for (var i = 0; i < 3; i++)
        {
            var (sin, cos) = SinCos((i * 120 + 40) * PI / 180);
            mesh.Tube([new(sin * .5f, -.35f, cos * .5f), new(sin * .82f, -1.4f, cos * .82f)], .055f, Steel, sides: 8);
        }
        mesh.Ball(new(0, -.02f, 0), new(.98f, .7f, .98f), Paint(0x2E3244), 3);
        mesh.Lathe(new(0, .0f, 0), [(1.02f, 0), (1.04f, .06f), (1.0f, .1f)], [Chrome], 36, Caps.None);
        using (mesh.At(0, .1f, 0))
            mesh.Lathe(default, [(1.0f, 0), (.99f, .16f), (.86f, .4f), (.58f, .6f), (.2f, .7f), (.01f, .72f)], [Paint(0xF0402E)], 36, Caps.None);
        mesh.Tube([new(-.22f, .82f, 0), new(-.2f, 1f, 0), new(.2f, 1f, 0), new(.22f, .82f, 0)], .06f, Wood, sides: 8);
        mesh.Ball(new(.4f, .62f, .55f), new(.12f, .05f, .1f), Chrome);
    }, -18, 13);
}
