using System.Numerics;
using static System.MathF;
using static Engine.Finish;

namespace Features;

partial class Keepsakes
{
    public static readonly Trinket Badge = new("sheriffs-badge", mesh =>
    {
        var star = new Vector2[12];
        for (var i = 0; i < 12; i++)
        {
            var (sin, cos) = SinCos(i * PI / 6);
            star[i] = new Vector2(sin, cos) * (i % 2 == 0 ? 1.12f : .62f);
        }
        mesh.Extrude(star, -.08f, .14f, Gold, .1f);
        for (var i = 0; i < 12; i += 2)
            mesh.Ball(new(star[i] * 1.06f, .03f), new(.15f, .15f, .13f), PaleGold);
        using (mesh.Facing(0, 0, .1f))
            mesh.Lathe(default, [(.62f, 0), (.62f, .07f), (.54f, .09f), (.5f, .05f)], [PaleGold, Gold], 36, Caps.Top, cap: Satin(0x2468D8));
        mesh.Extrude(Cutout.Of("M50 14 L60 39 L87 41 L66 58 L73 84 L50 69 L27 84 L34 58 L13 41 L40 39 Z", .78f), .13f, .22f, PaleGold, .04f);
    }, -22, 8, 8);
}
