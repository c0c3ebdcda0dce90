using SkiaSharp;

namespace Events;

/// <summary>The sky behind the mountain, and the dark between two mines.</summary>
static class MineSky
{
    public static readonly Sprite Dusk = new("dusk", new Drawing(16, 600, canvas =>
    {
        using var shader = SKShader.CreateLinearGradient(new(0, 0), new(0, 600),
            [Inking.Tone(0x3A3CB0), Inking.Tone(0xC25CB0), Inking.Tone(0xFF9A5C), Inking.Tone(0xFFDC8A)], [0, .09f, .18f, .3f], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader, IsDither = true };
        canvas.DrawPaint(paint);
    }) { Detail = 1 });

    public static readonly Sprite Night = Surfaces.Plate(new(0x140A34, 0x140A34), 1);
}
