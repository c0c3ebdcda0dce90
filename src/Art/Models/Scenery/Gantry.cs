using SkiaSharp;

namespace Art;

/// <summary>The gate over the road that welcomes to Nevada.</summary>
public static class Gantry
{
    const float Width = 6.6f, Height = 2.4f;

    /// <summary>Where the posts stand to both sides of the road's middle.</summary>
    public const float HalfSpan = 4.7f;

    static readonly Sign Welcome = SignPainter.Paint(Width, Height, Paint);

    public static readonly Prop Nevada = new("gantry", mesh =>
    {
        Finish steel = 0x8A93A6;
        foreach (var side in new[] { -1, 1 })
            mesh.Cylinder(new(side * HalfSpan, 0, 0), .36f, .4f, 0x9B8F86, sides: 10)
                .Cylinder(new(side * HalfSpan, .3f, 0), .2f, 6.5f, steel, .17f, 10)
                .Ball(new(side * HalfSpan, 6.9f, 0), new(.24f, .24f, .24f), 0xFFC62E, 1);
        foreach (var y in new[] { 5.4f, 6.3f })
            mesh.Box(new(0, y, 0), new(HalfSpan * 2, .17f, .3f), steel);
        for (var i = 0; i < 8; i++)
        {
            var x = i * 1.16f - 4.64f;
            mesh.Tube([new(x, i % 2 == 0 ? 5.5f : 6.4f, 0), new(x + 1.16f, i % 2 == 0 ? 6.4f : 5.5f, 0)], .05f, steel, sides: 4);
        }
        mesh.Board(Welcome, 0, 4.75f, .42f, 0xFFFFFF, .18f, legs: false);
    });

    static void Paint(SKCanvas canvas)
    {
        Sky(canvas, 0x2FA8D8, 0xFFC27A, 0xFF8A4A);
        Shape(canvas, 0xFFE9A8, "M470 112 a48 48 0 1 0 96 0 a48 48 0 1 0 -96 0 Z");
        Shape(canvas, 0xD9703E, "M-10 250 V168 L70 158 L96 100 H216 L240 158 L380 172 L404 132 H500 L528 170 L670 184 V250 Z");
        Shape(canvas, 0xC4552E, "M-10 250 V206 L200 190 L420 214 L670 200 V250 Z");
        var letters = new SignColors(default, default, Color.Hex(0xFFF3C4), Color.Hex(0x7A3A1E));
        SignPainter.Text(canvas, "WELCOME TO", 330, 44, 300, 46, letters with { Letters = Color.White });
        SignPainter.Text(canvas, "NEVADA", 330, 150, 600, 128, letters);
    }

    static void Sky(SKCanvas canvas, uint top, uint middle, uint bottom)
    {
        using var paint = new SKPaint();
        paint.Shader = SKShader.CreateLinearGradient(new(0, 0), new(0, Height * 100), [Ink(top), Ink(middle), Ink(bottom)], SKShaderTileMode.Clamp);
        canvas.DrawPaint(paint);
    }

    static void Shape(SKCanvas canvas, uint color, string outline)
    {
        using var path = SKPath.ParseSvgPathData(outline);
        using var paint = new SKPaint { IsAntialias = true, Color = Ink(color) };
        canvas.DrawPath(path, paint);
    }

    static SKColor Ink(uint color) => SignPainter.Ink(Color.Hex(color));
}
