using System.Numerics;
using SkiaSharp;
using static System.MathF;
using static Engine.Finish;

namespace Stories;

partial class Clues
{
    /// <summary>A fish head with a fuel receipt between its teeth.</summary>
    public static readonly Trinket FishHead = new("fish head", (mesh, decals) =>
    {
        const float high = 1.22f;
        Finish lip = Satin(0xFF8A6E), blue = Satin(0x1C5E9C);
        var skin = decals.Board(4, 4.2f, PaintSkin);
        // From the neck to the mouth.
        (float, float)[] profile = [(.5f, -1.02f), (.66f, -.98f), (.76f, -.7f), (.82f, -.3f), (.8f, .1f), (.7f, .48f), (.55f, .78f), (.42f, .95f)];
        using (mesh.Project(point => skin.At(Math.Clamp((point.Y + 1.1f) / 2.2f, .02f, .98f), Math.Clamp((point.Z + 1) / 2, .02f, .98f))))
        using (mesh.At(pitch: -90))
            mesh.Lathe(default, profile, [White], 36, Caps.None, high);
        using (mesh.At(pitch: -90))
            mesh.Lathe(default, [(.05f, -1.06f), (.5f, -1.02f)], [0xFF9A8A], 30, Caps.Bottom, high)
                .Lathe(default, [(.42f, .95f), (.36f, .82f), (.1f, .5f)], [0x6A1E30], 30, Caps.Top, high, 0x4A1424);
        mesh.Tube([.. Enumerable.Range(0, 41).Select(i => new Vector3(Sin(i * Tau / 40) * .43f, -Cos(i * Tau / 40) * .43f * high, 1 - .05f * Cos(i * Tau / 20)))], .15f, lip, sides: 14);
        foreach (var side in Sides)
        {
            mesh.Ball(new(side * .53f, .6f, .34f), new(.33f, .4f, .36f), White, 3).Ball(new(side * .63f, .62f + side * .07f, .6f), new(.17f, .2f, .12f), Glass(Ink), 3)
                .Ball(new(side * .64f, .72f + side * .07f, .7f), new(.05f, .06f, .03f), Lamp(0xFFFFFF));
            // The brow.
            Vector3[] brow = [.. Enumerable.Range(0, 11).Select(i => i / 10f).Select(t => new Vector3(side * (.24f + .56f * t), .98f + .44f * t * (1 - t) - .08f * t, .54f - .26f * t))];
            mesh.Tube(brow, .075f, blue, .05f, 12).Ball(brow[0], new(.075f), blue).Ball(brow[^1], new(.05f), blue);
        }
        using (mesh.At(turn: 90))
        {
            mesh.Extrude([new(-.9f, .76f), new(.22f, .88f), new(.02f, 1.13f), new(-.1f, 1.05f), new(-.28f, 1.33f), new(-.4f, 1.21f), new(-.62f, 1.42f), new(-.7f, 1.24f),
                new(-.95f, 1.32f), new(-.9f, 1.08f)], -.06f, .06f, Satin(0x1F6FB4), .035f);
            foreach (var (x, top, up) in new[] { (-.06f, -.06f, .98f), (-.3f, -.3f, 1.12f), (-.6f, -.62f, 1.18f) })
                mesh.Tube([new(x, .86f, 0), new(top, up, 0)], .085f, Satin(0x2F88C8), .045f, 8);
        }
        // The receipt comes out of the mouth and hangs down, with a curl at its end.
        mesh.Sheet(decals.Board(2, 4.8f, PaintFuelReceipt), (x, y) =>
        {
            float length = y * 2.15f, rest = Max(0, length - .62f), bend = Min(rest / .35f, 1);
            return new((x - .5f) * .74f, .02f - .12f * Sin(Min(length / .62f, 1) * PI / 2) - rest * (.55f + .45f * bend) + .05f * rest * rest,
                .72f + Min(length, .62f) + .2f * Sin(bend * PI / 2) + .14f * rest * rest);
        }, 4, 26);
    }, 62, 8);

    static void PaintSkin(SKCanvas canvas)
    {
        using var shade = SKShader.CreateLinearGradient(new(0, 0), new(0, 420),
            [Inking.Tone(0x1F6FB4), Inking.Tone(0x3E9FD8), Inking.Tone(0x8ED4EE), Inking.Tone(0xFFF0D8), Inking.Tone(0xFFE6C8)], [0, .3f, .55f, .78f, 1], SKShaderTileMode.Clamp);
        using (var paint = new SKPaint { IsDither = true, Shader = shade })
            canvas.DrawPaint(paint);
        for (var row = 0; row < 9; row++)
            for (var i = 0; i < 5; i++)
            {
                float x = 14 + i * 26, y = 60 + row * 28 + i % 2 * 14;
                canvas.Line(Shape.Path($"M{x + 12} {y - 13} Q{x - 6} {y} {x + 12} {y + 13}"), 4, 0x2A7FBE);
            }
        canvas.Line(Shape.Path("M172 50 Q118 200 176 330"), 13, 0x1C5E9C);
        canvas.Fill(Shape.Circle(300, 270, 34), 0xFF9A8A, .5f);
    }

    static void PaintFuelReceipt(SKCanvas canvas)
    {
        canvas.Fill(Shape.Box(0, 0, 200, 480), 0xFFFDF4);
        canvas.Fill(Shape.Box(0, 166, 200, 56), 0x6A3CC0);
        canvas.Text("CRANE OIL", 100, 206, 34, 0xFFFFFF);
        for (var i = 0; i < 2; i++)
        {
            canvas.Fill(Shape.Box(20, 244 + i * 34, 66 + i * 17, 12, 4), 0x8A90A8);
            canvas.Fill(Shape.Box(142, 244 + i * 34, 38, 12, 4), 0x8A90A8);
        }
        canvas.Fill(Shape.Box(14, 322, 172, 5), Ink);
        canvas.Text("$23.40", 100, 384, 54, Ink);
        canvas.Text("THANK YOU", 100, 424, 22, 0xD8343E);
        canvas.Text("FOR HOLDING", 100, 450, 22, 0xD8343E);
    }
}
