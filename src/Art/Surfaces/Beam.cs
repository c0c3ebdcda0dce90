using SkiaSharp;

namespace Art;

partial class Surfaces
{
    /// <summary>The light that stands over an open chest, wider and fainter upwards.</summary>
    public static Sprite Beam() => Shelf.Get("", () => new(250, 230, canvas =>
    {
        using var shape = Shape.Path("M74 216 L16 14 H234 L176 216 Z");
        using var fade = SKShader.CreateLinearGradient(new(0, 216), new(0, 14), [Inking.Tone(0xFFF7A8, .95f), Inking.Tone(0xFFF7A8, 0)], SKShaderTileMode.Clamp);
        using var soft = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 5);
        using var paint = new SKPaint { IsAntialias = true, Shader = fade, MaskFilter = soft };
        canvas.DrawPath(shape, paint);
    }) { Detail = 1 });

    /// <summary>A wave of light that runs outwards.</summary>
    public static Sprite Ring() => Shelf.Get("", () => new(256, 256, canvas =>
    {
        using var wave = SKShader.CreateRadialGradient(new(128, 128), 128,
            [Inking.Tone(0xFFFFFF, 0), Inking.Tone(0xFFFFFF, .9f), Inking.Tone(0xFFFFFF, 0)], [.68f, .96f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = wave };
        canvas.DrawPaint(paint);
    }) { Detail = 1 });
}
