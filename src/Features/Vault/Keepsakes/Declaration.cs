using System.Numerics;
using static System.MathF;
using static Engine.Finish;

namespace Features;

partial class Keepsakes
{
    public static readonly Trinket Declaration = new("declaration", (mesh, decals) =>
    {
        const int steps = 14;
        var sign = decals.Board(3, 4, canvas =>
        {
            canvas.Scale(2);
            canvas.Fill(Shape.Box(0, 0, 150, 200), 0xFFF0C4, 0xF2CE8A);
            canvas.Text("WE THE", 75, 38, 26, 0x5A2A12);
            canvas.Text("DRIVERS", 75, 64, 26, 0x5A2A12);
            for (var i = 0; i < 7; i++)
                canvas.Line(Shape.Path($"M18 {80 + i * 11} Q40 {77 + i * 11} 75 {80 + i * 11} T{(i == 6 ? 90 : 132)} {80 + i * 11}"), 3, 0x9A6A3A);
        });
        Vector3 At(float t, float x) => new(x, -1.2f + t * 2.4f, .14f * Sin(t * 5f) + (t > .88f ? -(t - .88f) * 1.6f : 0));
        for (var i = 0; i < steps; i++)
        {
            float a = (float)i / steps, b = (i + 1f) / steps;
            mesh.Picture(new(At(a, -.86f), At(a, .86f), At(b, .86f), At(b, -.86f)), sign.At(0, 1 - b), sign.At(1, 1 - a), 0xFFFFFF);
        }
        mesh.Axle(new(0, 1.2f, -.16f), .17f, 1.78f, 0xF2D292, 22).Axle(new(0, -1.26f, .06f), .15f, 1.78f, 0xF2D292, 22);
        using (mesh.Facing(.45f, -.82f, .1f))
            mesh.Lathe(default, [(.3f, 0), (.32f, .05f), (.26f, .1f), (.2f, .07f)], [Satin(0xD8243A)], 18, Caps.Top);
        mesh.Tube([new(-.7f, -1.1f, .4f), new(-.1f, -.1f, .55f), new(.5f, .8f, .4f)], .035f, 0xFFF6E0, .05f, 8);
        for (var i = 0; i < 12; i++)
            foreach (var side in Sides)
            {
                var root = Vector3.Lerp(new(-.25f, -.35f, .52f), new(.5f, .8f, .4f), i / 11f);
                mesh.Tube([root, root + new Vector3(side * .2f + .14f, .26f - side * .1f, 0)], .055f, i % 3 == 0 ? 0x8CC8F4 : 0xF4F8FF, .015f, 5);
            }
    }, -16, 8, 5);
}
