using SkiaSharp;

namespace Offers;

/// <summary>The television as a drawing, and what runs on it.</summary>
static class TelevisionArt
{
    public const float Width = 700, Height = 700;

    /// <summary>A commercial at its loudest, 160 by 120.</summary>
    public static void Spot(SKCanvas canvas)
    {
        canvas.Fill(Shape.Box(0, 0, 160, 120), 0xFFE24A, 0xFF9A1E);
        for (var i = 0; i < 12; i++)
            canvas.Turned(i * 30, 80, 60, () => canvas.Fill(Shape.Path("M80 60 L68 -60 H92 Z"), 0xF0412E, .85f));
        canvas.Fill(Shape.Star(80, 60, 62, 44, 2, 14), 0xFFFFFF, 0xFFF0B0);
        canvas.Text("BUY!", 80, 74, 40, 0xC8182E, widest: 104);
    }

    public static void Draw(SKCanvas canvas)
    {
        foreach (var (tip, foot) in new[] { (150f, 320f), (550, 380) })
        {
            canvas.Line(Shape.Path($"M{foot} 210 L{tip} 40"), 12, 0x5A6484);
            canvas.Part(Shape.Circle(tip, 40, 20), 0xFF7A6A, 0xD0283A, outline: 6, bevel: 3);
        }
        canvas.Part(Shape.Path("M150 600 L120 680 H160 L210 600 Z M550 600 L580 680 H540 L490 600 Z", 6), 0x8A3E1A, 0x5A2410, outline: 7, bevel: 3);
        canvas.Part(Shape.Box(40, 190, 620, 430, 60), 0xE08A4A, 0x9A4A1E, outline: 9, bevel: 9);
        canvas.Part(Shape.Box(80, 230, 440, 350, 44), 0x6A2E14, 0x3E1808, outline: 6, bevel: -6);
        canvas.Save();
        using (var glass = Shape.Box(100, 250, 400, 310, 36))
            canvas.ClipPath(glass, antialias: true);
        canvas.Translate(93, 250);
        canvas.Scale(2.6f);
        Spot(canvas);
        canvas.Restore();
        foreach (var y in new[] { 290f, 390 })
            canvas.Part(Shape.Circle(590, y, 34), 0xFFE27A, 0xE09A1C, outline: 6, bevel: 5);
        for (var i = 0; i < 4; i++)
            canvas.Fill(Shape.Box(556, 460 + i * 28, 68, 12, 6), 0x5A2410);
    }
}
