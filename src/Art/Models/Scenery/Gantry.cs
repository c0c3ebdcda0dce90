using SkiaSharp;

namespace Art;

/// <summary>The gate over the road that welcomes to a state.</summary>
public static class Gantry
{
    const float Width = 6.6f, Height = 2.4f;

    /// <summary>Where the posts stand to both sides of the road's middle.</summary>
    public const float HalfSpan = 4.7f;

    public static readonly Prop Nevada = Over("NEVADA", PaintNevada);
    public static readonly Prop Oregon = Over("OREGON", PaintOregon);
    public static readonly Prop California = Over("CALIFORNIA", PaintCalifornia);

    static Prop Over(string state, Action<SKCanvas> view)
    {
        var welcome = SignPainter.Paint(Width, Height, canvas => Paint(canvas, state, view));
        return new($"gantry {state}", mesh =>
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
            mesh.Board(welcome, 0, 4.75f, .42f, 0xFFFFFF, .18f, legs: false);
        });
    }

    static void Paint(SKCanvas canvas, string state, Action<SKCanvas> view)
    {
        view(canvas);
        var letters = new SignColors(default, default, Color.Hex(0xFFF3C4), Color.Hex(0x7A3A1E));
        SignPainter.Text(canvas, "WELCOME TO", 330, 44, 300, 46, letters with { Letters = Color.White });
        SignPainter.Text(canvas, state, 330, 150, 600, 128, letters);
    }

    static void PaintNevada(SKCanvas canvas)
    {
        Sky(canvas, 0x2FA8D8, 0xFFC27A, 0xFF8A4A);
        Shape(canvas, 0xFFE9A8, "M470 112 a48 48 0 1 0 96 0 a48 48 0 1 0 -96 0 Z");
        Shape(canvas, 0xD9703E, "M-10 250 V168 L70 158 L96 100 H216 L240 158 L380 172 L404 132 H500 L528 170 L670 184 V250 Z");
        Shape(canvas, 0xC4552E, "M-10 250 V206 L200 190 L420 214 L670 200 V250 Z");
    }

    static void PaintOregon(SKCanvas canvas)
    {
        Sky(canvas, 0x4FB4E8, 0xBFE6F2, 0xE8F4D8);
        Shape(canvas, 0x8FA6C4, "M120 250 L330 40 L540 250 Z");
        Shape(canvas, 0xFFFFFF, "M330 40 L386 96 L352 88 L330 112 L306 86 L274 96 Z");
        for (var i = 0; i < 12; i++)
        {
            float x = i * 62 - 10, y = 200 - i * 37 % 40;
            Shape(canvas, i % 2 == 0 ? 0x2F7F55u : 0x3D9461u, FormattableString.Invariant($"M{x} {y - 84} L{x + 40} 250 L{x - 40} 250 Z"));
        }
    }

    static void PaintCalifornia(SKCanvas canvas)
    {
        Sky(canvas, 0x8A5AD0, 0xFF8FA0, 0xFFD27A);
        Shape(canvas, 0xFFF0B0, "M250 186 a80 80 0 1 1 160 0 Z");
        Shape(canvas, 0x1C9FCB, "M-10 180 H670 V250 H-10 Z");
        Shape(canvas, 0xF6D89A, "M-10 250 V222 Q330 196 670 228 V250 Z");
        foreach (var x in new[] { 60, 600 })
            Shape(canvas, 0x5A2A5E, $"M{x} 240 Q{x + 10} 150 {x - 2} 70 Q{x - 40} 60 {x - 58} 92 Q{x - 36} 40 {x} 58 Q{x + 30} 30 {x + 58} 74 Q{x + 30} 56 {x + 8} 70 Q{x + 22} 150 {x + 14} 240 Z");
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
