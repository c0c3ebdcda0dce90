using static Engine.Finish;

namespace Features;

partial class Keepsakes
{
    public static readonly Trinket Manual = new("mechanics-manual", (mesh, decals) =>
    {
        mesh.Box(new(.04f, -1.05f, -.03f), new(1.6f, 2.06f, .4f), 0xFFF6E0, .02f);
        mesh.Box(new(0, -1.12f, .19f), new(1.72f, 2.2f, .09f), Satin(0x2468C8), .03f)
            .Box(new(0, -1.12f, -.28f), new(1.72f, 2.2f, .09f), Satin(0x2468C8), .03f);
        mesh.Box(new(-.84f, -1.12f, -.05f), new(.12f, 2.2f, .55f), Satin(0x1A4C9E), .05f);
        decals.Paint(mesh, Side.Upright(new(.02f, -1.02f, .286f), 1.56f, 2), canvas =>
        {
            canvas.Fill(Shape.Box(0, 0, 156, 200), 0x2F7AE0, 0x1F5CB8);
            canvas.Line(Shape.Box(8, 8, 140, 184, 8), 4, 0xFFD24A);
            canvas.Placed(34, 62, .88f, () => Icon.Wrench.Drawing!.Draw(canvas, new(100, 100)));
            canvas.Text("TOP", 78, 40, 27, 0xFFE27A);
            canvas.Text("SECRET", 78, 178, 27, 0xFFE27A);
        }, Satin(0xFFFFFF), 1.6f);
    }, -28, 8, 8);
}
