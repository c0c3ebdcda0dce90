using SkiaSharp;

namespace Features;

/// <summary>What the car park is painted with, beside the kit.</summary>
static class ParkSurfaces
{
    /// <summary>Dim and blue, for cars that nobody has found yet.</summary>
    public static readonly RarityLook Silver = RarityLook.Common with { Tones = new(0x7385B4, 0x46558A), Dark = 0x232D58, Light = 0xAEBEE2 };

    static readonly SpriteShelf Shelf = new();

    public static Sprite Dusk { get; } = new("dusk", new Drawing(360, 640, canvas =>
    {
        using var paint = new SKPaint { IsDither = true };
        paint.Shader = SKShader.CreateLinearGradient(new(0, 0), new(0, 640),
            [Inking.Tone(0x4A3FB0), Inking.Tone(0xA04EC0), Inking.Tone(0xFF7A8A), Inking.Tone(0xFFB46A), Inking.Tone(0x6C3290), Inking.Tone(0x3A2C6A)],
            [0, .08f, .2f, .3f, .42f, 1], SKShaderTileMode.Clamp);
        canvas.DrawPaint(paint);
    }) { Detail = 1 });

    /// <summary>The back of a bay: rays from a lamp above, and tiles to the height of a bumper.</summary>
    public static Sprite Wall(RarityLook look) => Shelf.Get(look, () => new(424, 344, canvas =>
    {
        const float wide = 424, high = 344, middle = high * .42f;
        using var paint = new SKPaint { IsAntialias = true, IsDither = true };
        paint.Shader = SKShader.CreateRadialGradient(new(wide / 2, high * .38f), wide * .72f,
            [Inking.Tone(look.Light), Inking.Tone(look.Tones.Top), Inking.Tone(look.Tones.Bottom), Inking.Tone(look.Dark)], [0, .38f, .82f, 1.3f], SKShaderTileMode.Clamp);
        canvas.DrawPaint(paint);
        paint.Shader = SKShader.CreateRadialGradient(new(wide / 2, middle), wide * .8f,
            [Inking.Tone(0xFFFFFF, .5f), Inking.Tone(0xFFFFFF, .12f), Inking.Tone(0xFFFFFF, 0)], [0, .5f, 1], SKShaderTileMode.Clamp);
        for (var i = 0; i < 16; i++)
        {
            var (from, to) = (MathF.SinCos((i - .25f) * MathF.Tau / 16), MathF.SinCos((i + .25f) * MathF.Tau / 16));
            using var beam = Shape.Path(FormattableString.Invariant(
                $"M{wide / 2} {middle} L{wide / 2 + 700 * from.Cos} {middle + 700 * from.Sin} L{wide / 2 + 700 * to.Cos} {middle + 700 * to.Sin} Z"));
            canvas.DrawPath(beam, paint);
        }
        canvas.Fill(Shape.Box(0, high * .74f, wide, high * .3f), look.Dark, .34f);
        for (var x = 0f; x < wide; x += wide / 10)
            canvas.Fill(Shape.Box(x, high * .76f, 2.4f, high), 0xFFFFFF, .12f);
        canvas.Fill(Shape.Box(0, high * .72f, wide, high * .035f), 0xFFFFFF, .75f);
    }) { Detail = 1.5f });
}
