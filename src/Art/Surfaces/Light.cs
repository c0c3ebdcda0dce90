using System.Numerics;
using SkiaSharp;
using static Art.Inking;

namespace Art;

partial class Surfaces
{
    /// <summary>Beams from the middle of a square that fade outwards. Those that fill the screen are faint, and need fewer pixels.</summary>
    public static Sprite Rays(uint color, float size, int count = 14) => Shelf.Get((color, size, count), () =>
        new(size, size, canvas => canvas.Rays(new(size / 2), size / 2, count, color, 1)) { Detail = size > 1000 ? .6f : 1 });

    /// <summary>A round glow. On cream it looks like a stain: use <see cref="Aura"/> there.</summary>
    public static Sprite Halo(uint color) => Shelf.Get(color, () => new(128, 128, canvas =>
    {
        using var paint = new SKPaint { Shader = Fading(new(64), 64, color, 1, .45f) };
        canvas.DrawCircle(64, 64, 64, paint);
    }) { Detail = .5f });

    /// <summary>A colour that fades downwards: the shadow below a header, the dusk behind the top of the screen.</summary>
    public static Sprite Fade(uint color) => Shelf.Get(color, () => new(8, 64, canvas =>
    {
        using var fade = SKShader.CreateLinearGradient(new(0, 0), new(0, 64), [Tone(color), Tone(color, 0)], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = fade };
        canvas.DrawPaint(paint);
    }) { Detail = .5f });

    /// <summary>The shadow that a sheet throws on what lies at its left.</summary>
    public static Sprite Seam { get; } = new("seam", new(60, 64, canvas =>
    {
        using var fade = SKShader.CreateLinearGradient(new(0, 0), new(60, 0), [Tone(0x0A0A26, 0), Tone(0x0A0A26, .5f)], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = fade };
        canvas.DrawPaint(paint);
    }) { Detail = .5f });

    /// <summary>A blurred rim around a part that waits for the player.</summary>
    public static Sprite Aura(uint color, float radius) => Shelf.Get((color, radius), () => new(radius * 2 + 8, radius * 2, (canvas, size) =>
    {
        using var soft = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 9);
        using var shape = Shape.Box(0, 0, size.Width, size.Height, radius);
        using var paint = new SKPaint
        {
            IsAntialias = true, Color = Tone(color, .85f), MaskFilter = soft, Style = SKPaintStyle.StrokeAndFill, StrokeWidth = 24,
        };
        canvas.DrawPath(shape, paint);
    })
    {
        Border = new(radius + 1, radius),
        Bleed = new(36),
        Detail = 1,
    });

    /// <summary>Beams that grow out of a glow. Meeting in a point, they would flicker behind the letters there.</summary>
    static void Sunrise(this SKCanvas canvas, Vector2 from, float reach, float glow, uint color)
    {
        using var light = new SKPaint { Shader = Fading(from, glow, color, .62f, .55f) };
        canvas.DrawCircle(from.X, from.Y, glow, light);
        using var shine = SKShader.CreateRadialGradient(new(from.X, from.Y), reach,
            [Tone(color, 0), Tone(color, .3f), Tone(color, 0)], [.02f, Math.Min(.4f, glow / reach), 1], SKShaderTileMode.Clamp);
        canvas.Beams(from, reach, 14, shine);
    }

    static void Rays(this SKCanvas canvas, Vector2 from, float reach, int count, uint color, float alpha) =>
        canvas.Beams(from, reach, count, Fading(from, reach, color, alpha, .75f));

    static void Beams(this SKCanvas canvas, Vector2 from, float reach, int count, SKShader light)
    {
        using var beams = new SKPathBuilder();
        for (var i = 0; i < count; i++)
        {
            var (turn, half) = (i * 2 * MathF.PI / count, MathF.PI / count / 2);
            beams.MoveTo(from.X, from.Y);
            beams.LineTo(from.X + MathF.Cos(turn - half) * reach, from.Y + MathF.Sin(turn - half) * reach);
            beams.LineTo(from.X + MathF.Cos(turn + half) * reach, from.Y + MathF.Sin(turn + half) * reach);
            beams.Close();
        }
        using var path = beams.Detach();
        using var paint = new SKPaint { IsAntialias = true, Shader = light };
        canvas.DrawPath(path, paint);
    }

    static SKShader Fading(Vector2 from, float reach, uint color, float alpha, float middle) => SKShader.CreateRadialGradient(
        new(from.X, from.Y), reach, [Tone(color, alpha), Tone(color, alpha * middle), Tone(color, 0)], [0, .45f, 1], SKShaderTileMode.Clamp);
}
