using SkiaSharp;
using static Art.Inking;

namespace Art;

// The gas station's shop in the morning, behind and before the till.
partial class Surfaces
{
    public static Sprite Flag() => Shelf.Get("flag", () => Rounded(12, new(1), (canvas, shape) =>
    {
        var size = shape.TightBounds;
        canvas.Fill(shape, 0xFFFFFF, 0xF4E4C0, bevel: 4);
        canvas.Fill(Shape.Box(0, size.Height / 2 - 2, size.Width, 4), 0xC8B48A, .6f);
    }));

    /// <summary>Painted boards. A wide window makes them wider.</summary>
    public static Sprite Boards() => Shelf.Get("boards", () => new(1320, 512, (canvas, size) =>
    {
        canvas.Fill(Shape.Box(0, 0, size.Width, size.Height), 0x2FA8A2, 0x14606C);
        for (var i = 0; i < 14; i++)
            canvas.Fill(Shape.Box(i * 100 + 10, 0, 50, size.Height), 0x5CC8BC, .2f);
    }) { Detail = 1 });

    /// <summary>The first sun over the desert, behind four panes.</summary>
    public static Sprite MorningWindow() => Shelf.Get("morning", () => new(800, 640, canvas =>
    {
        using var frame = Shape.Box(0, 0, 800, 640, 22);
        canvas.Shadow(frame, 16, 22, .45f);
        canvas.Fill(frame, 0xFFF8E4, 0xF0D8AE, bevel: 6);
        canvas.Save();
        canvas.ClipPath(Shape.Box(28, 28, 744, 578, 8), SKClipOperation.Intersect, true);
        canvas.Translate(40, 40);
        canvas.Fill(Shape.Box(-12, -12, 750, 600), 0x7A6AE0, 0xFFC88A);
        using (var glow = SKShader.CreateRadialGradient(new(250, 400), 420, [Tone(0xFFF2B0, .95f), Tone(0xFFD890, .4f), Tone(0xFFD890, 0)], [.1f, .4f, 1], SKShaderTileMode.Clamp))
        using (var paint = new SKPaint { Shader = glow })
            canvas.DrawRect(-12, -12, 750, 600, paint);
        canvas.Fill(Shape.Circle(250, 400, 84), 0xFFFFF0, 0xFFF2B4);
        canvas.Fill(Shape.Path("M-12 600 V400 L60 392 L84 318 H200 L224 396 L470 410 L500 344 H650 L680 412 L740 420 V600 Z"), 0xE8906A, 0xC86A48);
        canvas.Fill(Shape.Path("M-12 600 V468 Q200 430 400 466 T740 460 V600 Z"), 0xF4B070, 0xDC9050);
        canvas.Restore();
        canvas.Fill(Shape.Box(392, 24, 20, 586), 0xFFF3D8);
        canvas.Fill(Shape.Box(24, 276, 752, 18), 0xFFF3D8);
        canvas.Part(Shape.Box(-20, 606, 840, 40, 10), 0xFFFFFF, 0xE8CFA4, 0, 5);
    }) { Bleed = new(60), Detail = 1 });

    /// <summary>The sunlight that falls through the window.</summary>
    public static Sprite SunBeams() => Shelf.Get("beams", () => new(1320, 1400, canvas =>
    {
        using var soft = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 26);
        foreach (var (x, wide, alpha) in new[] { (-60, 190, .2f), (220, 130, .16f), (440, 210, .2f) })
        {
            using var fade = SKShader.CreateLinearGradient(new(0, 60), new(0, 1360), [Tone(0xFFE0A0, alpha), Tone(0xFFE0A0, alpha * .6f), Tone(0xFFE0A0, 0)], [0, .55f, 1], SKShaderTileMode.Clamp);
            using var paint = new SKPaint { IsAntialias = true, Shader = fade, MaskFilter = soft };
            canvas.DrawPath(Shape.Path($"M{x} 40 H{x + wide} L{x + wide * 1.6f + 560} 1360 H{x + 480} Z"), paint);
        }
    }) { Detail = .5f });

    /// <summary>Paper from the till, torn off below.</summary>
    public static Sprite Receipt() => Shelf.Get("receipt", () => new(1100, 400, canvas =>
    {
        using var paper = Shape.Path($"M0 0 H1100 V370{string.Concat(Enumerable.Range(0, 44).Select(i => i % 2 == 0 ? " l-25 24" : " l-25 -24"))} Z");
        canvas.Shadow(paper, 12, 14, .5f);
        canvas.Fill(paper, 0xFFFFFF, 0xFFF3DA);
        using var bend = SKShader.CreateLinearGradient(new(0, 0), new(0, 56), [Tone(0x6A3A2A, .5f), Tone(0x6A3A2A, 0)], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = bend };
        canvas.DrawRect(0, 0, 1100, 56, paint);
        canvas.Line(Shape.Path("M60 196 H1040"), 4, 0xD8BE94, 14, 12);
    }) { Bleed = new(50), Detail = 1.5f });
}
