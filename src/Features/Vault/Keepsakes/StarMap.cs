using System.Numerics;
using static System.MathF;
using static Engine.Finish;

namespace Features;

partial class Keepsakes
{
    public static readonly Trinket StarMap = new("celestial-map", (mesh, decals) =>
    {
        const int steps = 12;
        Vector3 Sheet(float x, float y) => new(x, y, .1f * Sin(x * 2.2f) - .1f);
        var sign = decals.Board(4.2f, 3, canvas =>
        {
            canvas.Scale(2);
            canvas.Fill(Shape.Box(0, 0, 210, 150), 0x3A3AB8, 0x1A1A66);
            canvas.Line(Shape.Box(8, 8, 194, 134, 4), 3, 0xFFCB4A);
            foreach (var r in new[] { 26f, 46, 64 })
                canvas.Line(Shape.Circle(105, 75, r), 1.6f, 0x8AA0FF);
            canvas.Fill(Shape.Star(105, 75, 17, 8, round: 1, points: 8), 0xFFE27A, 0xFF9A1E);
            canvas.Line(Shape.Path("M30 40 L52 58 L46 92 L70 112"), 2, 0xFFFFFF);
            canvas.Line(Shape.Path("M146 30 L170 44 L182 78 L160 106"), 2, 0xFFFFFF);
            foreach (var (x, y, s) in new[] { (30f, 40f, 7f), (52, 58, 5), (46, 92, 6), (70, 112, 5), (146, 30, 6), (170, 44, 5), (182, 78, 7),
                (160, 106, 5), (130, 75, 5), (105, 29, 5), (60, 30, 3), (24, 116, 3), (186, 122, 4) })
                canvas.Fill(Shape.Star(x, y, s, s * .42f, points: 4), 0xFFF3B8);
        });
        for (var i = 0; i < steps; i++)
        {
            float a = -1.05f + i * 2.1f / steps, b = -1.05f + (i + 1) * 2.1f / steps;
            float u = (float)i / steps, v = (i + 1f) / steps;
            mesh.Picture(new(Sheet(a, -.75f), Sheet(b, -.75f), Sheet(b, .75f), Sheet(a, .75f)), sign.At(u, 0), sign.At(v, 1), Satin(0xFFFFFF));
        }
        foreach (var side in Sides)
        {
            mesh.Cylinder(new(side * 1.12f, -.8f, -.06f), .19f, 1.6f, 0xFFE3AE, sides: 22);
            mesh.Cylinder(new(side * 1.12f, -1.02f, -.06f), .09f, 2.04f, Wood, sides: 14);
            foreach (var y in new[] { -1.06f, 1.06f })
                mesh.Ball(new(side * 1.12f, y, -.06f), new(.15f), Gold);
        }
    }, -16, 8, 7);
}
