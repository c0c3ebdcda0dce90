using static Engine.Finish;

namespace Features;

partial class Keepsakes
{
    public static readonly Trinket Arcade = new("arcade", (mesh, decals) =>
    {
        foreach (var side in Sides)
            using (mesh.At(side * .82f, 0, 0, turn: -90))
                mesh.Extrude([new(-.7f, -1.5f), new(.62f, -1.5f), new(.62f, -.5f), new(.82f, -.3f), new(.4f, .1f), new(.28f, .95f), new(.5f, 1.05f),
                    new(.42f, 1.5f), new(-.7f, 1.5f)], -.07f, .07f, Satin(0x6A3AD8), .03f);
        mesh.Box(new(0, -1.48f, -.05f), new(1.6f, 1, 1.2f), Satin(0x2A1A5E), .03f)
            .Box(new(0, -.5f, -.35f), new(1.6f, 1.96f, .6f), Satin(0x1E1446), .03f);
        using (mesh.At(0, -.06f, .32f, pitch: -8))
            decals.Paint(mesh, Side.Upright(new(0, 0, .02f), 1.5f, 1.02f), canvas =>
            {
                canvas.Fill(Shape.Box(0, 0, 150, 102), 0x10123A);
                for (var row = 0; row < 3; row++)
                    for (var i = 0; i < 5; i++)
                    {
                        var (x, y) = (18 + i * 25f, 12 + row * 20f);
                        var tone = row == 0 ? 0xFF6AC8u : row == 1 ? 0xFFE45Au : 0x7CF5FFu;
                        canvas.Fill(Shape.Circle(x + 8, y + 4, 5), 0xFFFFFF);
                        canvas.Fill(Shape.Oval(x + 8, y + 8, 10, 3.6f), tone);
                    }
                canvas.Fill(Shape.Path("M64 92 H88 V86 H80 L76 78 L72 86 H64 Z"), 0x8CFF6A);
                canvas.Fill(Shape.Box(75, 66, 2.4f, 9), 0xFFFFFF);
            }, Neon(0xFFFFFF));
        mesh.Box(new(0, 1.0f, .22f), new(1.56f, .42f, .26f), Neon(0xFFD24A), .05f);
        decals.Paint(mesh, Side.Upright(new(0, 1.04f, .36f), 1.46f, .34f), canvas =>
        {
            canvas.Fill(Shape.Box(0, 0, 146, 34), 0xFFE45A, 0xFF9A2E);
            // Not in the middle: the side wall hides the right end.
            canvas.Text("UFO? NO!", 65, 27, 28, 0x6A1A5E, 114);
        }, Neon(0xFFFFFF));
        using (mesh.At(0, -.42f, .52f, pitch: 28))
            mesh.Box(default, new(1.56f, .1f, .62f), Satin(0x3A2A86), .03f);
        mesh.Tube([new(-.42f, -.36f, .6f), new(-.46f, -.04f, .66f)], .035f, Chrome, sides: 8).Ball(new(-.46f, .02f, .66f), new(.11f), Red, 3);
        foreach (var (x, tone) in new[] { (.12f, 0xFFD24A), (.36f, 0x7CF05C), (.58f, 0x46C3E8) })
            mesh.Cylinder(new(x, -.36f, .62f), .085f, .07f, Satin(tone), sides: 16);
        mesh.Box(new(0, -1.1f, .56f), new(.5f, .5f, .06f), Steel, .03f).Box(new(-.08f, -.86f, .6f), new(.05f, .16f, .03f), Dark, 0)
            .Box(new(.1f, -.86f, .6f), new(.05f, .16f, .03f), Dark, 0);
    }, -26, 10);
}
