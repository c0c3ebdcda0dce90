using SkiaSharp;
using static Art.Inking;

namespace Art;

/// <summary>What runs along the foot of a meter.</summary>
public enum MeterTrim
{
    Checks,
    Patches,
    Teeth,
    Pinstripes,
    Stripes,
}

/// <param name="Case">The paint of the case.</param>
/// <param name="Light">The colours of the lamps.</param>
/// <param name="Label">The colour of the words that say what is measured.</param>
public sealed record MeterLook(Tones Case, Tones Light, uint Label, MeterTrim Trim, uint TrimColor = Inking.Ink);

partial class Surfaces
{
    const float MeterFoot = 42, MeterRadius = 56;

    /// <summary>A case with a dark pane for its figures, and places for its lamps.</summary>
    public static Sprite Meter(MeterLook look) => Shelf.Get(look, () => new(1040, 330, (canvas, size) =>
    {
        using var box = Shape.Box(0, 0, size.Width, size.Height, MeterRadius);
        canvas.Shadow(box, 14, 14, .55f);
        canvas.Outline(box, 9);
        canvas.Fill(box, look.Case.Top, look.Case.Bottom, 6);
        canvas.Save();
        canvas.ClipPath(box, SKClipOperation.Intersect, true);
        canvas.Translate(0, size.Height - MeterFoot);
        canvas.Trim(look.Trim, look.TrimColor, size.Width);
        canvas.Restore();
        using var pane = Shape.Box(30, 28, size.Width - 60, size.Height - 92, 30);
        canvas.Outline(pane, 6);
        canvas.Fill(pane, 0x1A1030, 0x2C1A3C);
        for (var i = 0; i < 18; i++)
            canvas.Fill(Shape.Box(57 + i * 52.4f, 192, 34, 44, 9), 0xFFFFFF, .1f);
    }) { Bleed = new(50), Detail = 1.5f });

    public static Sprite MeterLamp(Tones light) => Shelf.Get(light, () => new(34, 44, canvas =>
    {
        using var glow = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 10);
        using var paint = new SKPaint { IsAntialias = true, Color = Tone(light.Bottom, .75f), MaskFilter = glow };
        using var lamp = Shape.Box(0, 0, 34, 44, 9);
        canvas.DrawPath(lamp, paint);
        canvas.Fill(lamp, light.Top, light.Bottom);
    }) { Bleed = new(26), Detail = 1.5f });

    static void Trim(this SKCanvas canvas, MeterTrim trim, uint color, float width)
    {
        const float square = 42, half = MeterFoot / 2;
        for (var (i, x) = (0, 0f); x < width; (i, x) = (i + 1, x + square))
            switch (trim)
            {
                case MeterTrim.Checks:
                    canvas.Fill(Shape.Box(x, i % 2 * half, square, half), color);
                    break;
                case MeterTrim.Patches:
                    canvas.Fill(Shape.Oval(x + 9, 10 + i * 17 % 26, 20 + i * 7 % 13, 9 + i * 5 % 6), color, .8f);
                    break;
                case MeterTrim.Teeth:
                    canvas.Fill(Shape.Path($"M{x} {MeterFoot} L{x + half} 4 L{x + square} {MeterFoot} Z", 3), color);
                    break;
                case MeterTrim.Pinstripes:
                    canvas.Fill(Shape.Box(x + half, 0, 4, MeterFoot), color, .7f);
                    break;
                default:
                    canvas.Fill(Shape.Path($"M{x} {MeterFoot} L{x + half} 0 H{x + square} L{x + half} {MeterFoot} Z"), color);
                    break;
            }
    }
}
