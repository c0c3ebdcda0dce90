using System.Numerics;
using SkiaSharp;

namespace Features;

/// <summary>What wallets are made of.</summary>
static class Leather
{
    /// <summary>The player's own wallet, and that of all others.</summary>
    public const uint Brown = 0x8E4620, Blue = 0x2C4C86;

    const float Step = 60;

    static readonly SpriteShelf Shelf = new();

    /// <summary>One half of an open wallet, with its seam.</summary>
    /// <param name="fold">The side on which the other half hangs: a corner name such as <see cref="Corner.Bottom"/>.</param>
    public static Sprite Half(uint color, Vector2 size, Vector2 fold)
    {
        // Steps keep a window that is being resized from asking for ever new pictures.
        size = new(MathF.Ceiling(size.X / Step) * Step, MathF.Ceiling(size.Y / Step) * Step);
        return Shelf.Get((color, size, fold), () => new(size.X, size.Y, canvas =>
        {
            var (light, deep) = (Inking.Shaded(color, 1.3f), Inking.Shaded(color, .6f));
            using var shine = SKShader.CreateRadialGradient(new(size.X / 2, size.Y * .45f), size.Length() * .62f,
                [Inking.Tone(light), Inking.Tone(color), Inking.Tone(deep)], [0, .5f, 1], SKShaderTileMode.Clamp);
            using var hide = new SKPaint { Shader = shine, IsDither = true };
            canvas.DrawRect(0, 0, size.X, size.Y, hide);
            Grain(canvas, size);
            Crease(canvas, size, fold);
            using var seam = Shape.Box(24, 24, size.X - 48, size.Y - 48, 54);
            canvas.Save();
            canvas.Translate(0, 4);
            canvas.Line(seam, 8, Inking.Shaded(color, .48f), 26, 15);
            canvas.Restore();
            canvas.Line(seam, 7, Thread(color), 26, 15);
        }) { Detail = 1 });
    }

    /// <summary>A pocket for a card, which looks out of it.</summary>
    public static Sprite Pocket(uint color, Vector2 size)
    {
        size = new(size.X, MathF.Ceiling(size.Y / Step) * Step);
        return Shelf.Get((color, size), () => new(size.X, size.Y, canvas =>
        {
            using var pocket = Shape.Path(
                $"M0 0 H{size.X * .36f} C{size.X * .42f} 0 {size.X * .44f} 46 {size.X / 2} 46 S{size.X * .58f} 0 {size.X * .64f} 0 "
                + $"H{size.X} V{size.Y - 40} C{size.X} {size.Y - 10} {size.X - 10} {size.Y} {size.X - 40} {size.Y} H40 C10 {size.Y} 0 {size.Y - 10} 0 {size.Y - 40} Z",
                18);
            canvas.Shadow(pocket, -6, 14, .5f);
            canvas.Fill(pocket, Inking.Shaded(color, 1.22f), Inking.Shaded(color, .86f), bevel: 6, light: .22f, dark: .3f);
            canvas.Save();
            canvas.ClipPath(pocket, SKClipOperation.Intersect, true);
            Grain(canvas, size);
            canvas.Restore();
            using var seam = Shape.Box(26, 66, size.X - 52, size.Y - 92, 40);
            canvas.Line(seam, 7, Thread(color), 26, 15);
        }) { Bleed = new(50), Detail = 1 });
    }

    static uint Thread(uint color) => color == Brown ? 0xF3C88Au : 0xC8DCFF;

    static void Grain(SKCanvas canvas, Vector2 size)
    {
        var random = new Random(2);
        using var grain = new SKPaint { IsAntialias = true, StrokeWidth = 3, Style = SKPaintStyle.Stroke, StrokeCap = SKStrokeCap.Round };
        for (var i = 0; i < size.X * size.Y / 600; i++)
        {
            var (x, y, turn) = (random.NextSingle() * size.X, random.NextSingle() * size.Y, random.NextSingle() * MathF.Tau);
            grain.Color = i % 2 == 0 ? new(20, 10, 10, 16) : new(255, 220, 190, 11);
            canvas.DrawLine(x, y, x + MathF.Cos(turn) * 7, y + MathF.Sin(turn) * 7, grain);
        }
    }

    /// <summary>The leather bends away towards the fold.</summary>
    static void Crease(SKCanvas canvas, Vector2 size, Vector2 fold)
    {
        const float width = 60;
        // Canvases of the interface run up, drawings down.
        var edge = new Vector2(fold.X, 1 - fold.Y) * size;
        var inwards = Vector2.Normalize(size / 2 - edge) * width;
        using var fade = SKShader.CreateLinearGradient(
            new(edge.X, edge.Y), new(edge.X + inwards.X, edge.Y + inwards.Y), [Inking.Tone(0x140804, .62f), Inking.Tone(0x140804, 0)], SKShaderTileMode.Clamp);
        using var shade = new SKPaint { Shader = fade };
        canvas.DrawRect(0, 0, size.X, size.Y, shade);
    }
}
