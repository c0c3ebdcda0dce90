using static Engine.Finish;

namespace Features;

partial class Keepsakes
{
    public static readonly Trinket MoneyBook = new("money-book", (mesh, decals) =>
    {
        mesh.Box(new(.04f, -1.05f, -.03f), new(1.66f, 2.02f, .62f), 0xFFF6E0, .02f);
        mesh.Box(new(0, -1.12f, .3f), new(1.78f, 2.16f, .1f), Satin(0x1E7A4A), .03f)
            .Box(new(0, -1.12f, -.4f), new(1.78f, 2.16f, .1f), Satin(0x1E7A4A), .03f);
        mesh.Box(new(-.86f, -1.12f, -.05f), new(.13f, 2.16f, .78f), Satin(0x14583A), .06f);
        decals.Paint(mesh, Side.Upright(new(.02f, -1.04f, .406f), 1.62f, 2), canvas =>
        {
            canvas.Fill(Shape.Box(0, 0, 162, 200), 0x2A9A5E, 0x1A6E44);
            canvas.Line(Shape.Box(8, 8, 146, 184, 8), 4, 0xFFD24A);
            canvas.Text("I SOLD", 81, 40, 27, 0xFFE27A);
            canvas.Text("TOO EARLY", 81, 66, 25, 0xFFE27A);
            canvas.Line(Shape.Path("M26 160 L54 122 L76 142 L104 96 L118 112 L140 78"), 9, 0xFFFFFF);
            canvas.Fill(Shape.Path("M146 68 L146 98 L122 78 Z"), 0xFFFFFF);
        }, Satin(0xFFFFFF), 1.6f);
    }, -28, 8, 8);
}
