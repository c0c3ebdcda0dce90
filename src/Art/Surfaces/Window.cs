using System.Numerics;
using SkiaSharp;

namespace Art;

partial class Surfaces
{
    /// <summary>The bright ground behind a portrait on a card, with rays in the colour of its rarity.</summary>
    public static Sprite Window(RarityLook look, Vector2 size, float radius) =>
        Shelf.Get((look, size, radius), () => new(size.X, size.Y, canvas =>
        {
            using var shape = Shape.Box(0, 0, size.X, size.Y, radius);
            canvas.Fill(shape, look.Light, look.Tones.Top);
            canvas.ClipPath(shape, SKClipOperation.Intersect, true);
            canvas.Rays(size * new Vector2(.5f, .5f), size.X, 12, 0xFFFFFF, .45f);
        }) { Bleed = new(1) });

    /// <summary>The ground of a showcase: bright behind what it shows, and deep at its edges.</summary>
    public static Sprite Glow(RarityLook look, Vector2 size, float radius) =>
        Shelf.Get((look, size, radius), () => new(size.X, size.Y, canvas =>
        {
            using var shape = Shape.Box(0, 0, size.X, size.Y, radius);
            using var light = SKShader.CreateRadialGradient(new(size.X / 2, size.Y / 2), size.Length() * .56f,
                [Inking.Tone(look.Tones.Top), Inking.Tone(look.Tones.Bottom), Inking.Tone(look.Dark)], [.1f, .62f, 1], SKShaderTileMode.Clamp);
            using var paint = new SKPaint { IsAntialias = true, Shader = light, IsDither = true };
            canvas.DrawPath(shape, paint);
            canvas.ClipPath(shape, SKClipOperation.Intersect, true);
            canvas.Sunrise(size / 2, size.X * .8f, Math.Min(size.X, size.Y) * .62f, look.Light);
        }) { Bleed = new(1), Detail = 1 });

    /// <summary>Darkens the foot of a portrait, so that the name over it can be read.</summary>
    public static Sprite WindowShade(uint dark, float radius) => Shelf.Get((dark, radius), () => new(radius * 2 + 8, 62, (canvas, size) =>
    {
        using var shape = Shape.Box(0, -radius * 2, size.Width, size.Height + radius * 2, radius);
        using var fade = SKShader.CreateLinearGradient(
            new(0, 0), new(0, size.Height), [Inking.Tone(dark, 0), Inking.Tone(dark, .59f)], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { IsAntialias = true, Shader = fade };
        canvas.DrawPath(shape, paint);
    })
    {
        Border = new(radius + 1, 0, radius + 1, radius),
    });
}
