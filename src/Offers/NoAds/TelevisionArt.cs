using SkiaSharp;

namespace Offers;

/// <summary>What runs on the television.</summary>
static class TelevisionArt
{
    /// <summary>A commercial at its loudest, 160 by 120.</summary>
    public static void Spot(SKCanvas canvas)
    {
        canvas.Fill(Shape.Box(0, 0, 160, 120), 0xFFE24A, 0xFF9A1E);
        for (var i = 0; i < 12; i++)
            canvas.Turned(i * 30, 80, 60, () => canvas.Fill(Shape.Path("M80 60 L68 -60 H92 Z"), 0xF0412E, .85f));
        canvas.Fill(Shape.Star(80, 60, 62, 44, 2, 14), 0xFFFFFF, 0xFFF0B0);
        canvas.Text("BUY!", 80, 74, 40, 0xC8182E, widest: 104);
    }
}
