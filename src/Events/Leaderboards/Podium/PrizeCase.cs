using SkiaSharp;
using static Art.Inking;
using static Art.Shape;

namespace Events;

/// <summary>Pictures of open cases in which the winner's prizes lie. All have the same size, and the same room for prizes in their middle.</summary>
static class PrizeCase
{
    /// <summary>The boot of a red car, seen from behind.</summary>
    public static Sprite Boot { get; } = Draw("boot", canvas =>
    {
        canvas.Part(Path("M120 170 C130 40 190 6 300 6 H940 C1050 6 1110 40 1120 170 Z"), 0xF25A4A, 0xB01E2A, outline: 9, bevel: 6);
        canvas.Fill(Path("M176 170 C184 84 226 56 310 56 H930 C1014 56 1056 84 1064 170 Z"), 0x5A1420, 0x3A0C18);
        canvas.Body(Path("M24 330 C24 200 70 150 170 150 H1070 C1170 150 1216 200 1216 330 V500 C1216 560 1180 590 1120 590 H120 C60 590 24 560 24 500 Z"), 0xFF6A52, 0xC01E2E);
        canvas.Inside(Box(100, 178, 1040, 296, 46), 0x3A2A4A, 0x6A4A6E);
        foreach (var x in new[] { 60f, 960 })
        {
            canvas.Part(Box(x, 494, 220, 58, 26), 0xFFE27A, 0xFF8A1E, outline: 6, bevel: 3);
            canvas.Fill(Box(x + 120, 501, 88, 44, 18), 0xFFFFFF, .8f);
        }
        canvas.Part(Box(470, 490, 300, 76, 14), 0xFFFFFF, 0xDCE6F8, outline: 6, bevel: 3);
        canvas.Fill(Letters("MARROWGATE", 620, 542, 40), 0x1E5FD0);
    });

    public static Sprite Draw(string name, Action<SKCanvas> draw) => new(name, new(1240, 620, draw) { Bleed = new(20, 40, 20, 50) });

    public static void Body(this SKCanvas canvas, SKPath body, uint top, uint bottom)
    {
        canvas.Shadow(body, 18, 16, .55f);
        canvas.Part(body, top, bottom, outline: 10, bevel: 9);
    }

    /// <summary>Fills the inside of a case, as if a lamp were on in it.</summary>
    public static void Inside(this SKCanvas canvas, SKPath inside, uint top, uint bottom)
    {
        canvas.Outline(inside, 7);
        canvas.Fill(inside, top, bottom);
        using var glow = SKShader.CreateRadialGradient(new(620, 350), 520, [Tone(0xFFD27A, .75f), Tone(0xFFD27A, 0)], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = glow, IsDither = true, IsAntialias = true };
        canvas.DrawPath(inside, paint);
    }
}
