using System.Numerics;
using SkiaSharp;

namespace Features;

/// <summary>What the workshop is drawn with, beside the kit.</summary>
static class VaultSurfaces
{
    static readonly uint[] FoilTones = [0x5CF0FF, 0x7A8CFF, 0xFF6AD5, 0xFFB45A, 0xFFF07A, 0x6AF0B8];
    static readonly SpriteShelf Shelf = new();

    /// <summary>A hole in a board, to be repeated.</summary>
    public static readonly Texture Hole = Texture.Draw("hole", 64, 64, canvas =>
    {
        canvas.Fill(Shape.Circle(32, 35, 8.3f), 0xFFFFFF, .16f);
        canvas.Fill(Shape.Circle(32, 32, 8), 0x0E2438, .62f);
    }, mipmaps: true, repeats: true);

    /// <summary>A wall in the evening, by the light of a lamp below.</summary>
    public static Sprite Evening { get; } = new("evening", new Drawing(360, 640, canvas =>
    {
        canvas.Fill(Shape.Box(-2, -2, 364, 644), 0x3D7488, 0x234A62);
        canvas.Glow(235, 450, 380, 0x8FD2C8, .45f);
        canvas.Glow(250, 492, 190, 0xFFE3A0, .55f);
        canvas.Glow(180, 30, 260, 0x9AD8D8, .35f);
        foreach (var x in new[] { 0f, 360 })
            canvas.Glow(x, 320, 210, 0x0A1A30, .55f, 2.4f);
    }) { Detail = 1 });

    /// <summary>Falls from the lamp onto the box.</summary>
    public static Sprite LampLight { get; } = new("lamplight", new Drawing(400, 240, canvas =>
    {
        using var soft = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 10);
        using var fade = SKShader.CreateRadialGradient(new(318, 56), 300,
            [Inking.Tone(0xFFF0B0, .75f), Inking.Tone(0xFFE08A, .28f), Inking.Tone(0xFFD060, 0)], [0, .4f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = fade, MaskFilter = soft, IsAntialias = true };
        canvas.DrawPath(Shape.Path("M296 40 L40 150 L60 224 H330 L338 82 Z"), paint);
    }) { Detail = 1 });

    /// <summary>The place of a card that is missing on the wall.</summary>
    public static Sprite Gap { get; } = new("gap", new Drawing(160, 177, canvas =>
    {
        canvas.Fill(Shape.Box(5, 5, 150, 167, 16), 0x0E2438, .22f);
        canvas.Line(Shape.Box(5, 5, 150, 167, 16), 3, 0xD8F2F0, 14, 9);
    }));

    /// <summary>The place where a new card will hang.</summary>
    public static Sprite Peg { get; } = new("peg", new Drawing(104, 116, canvas => canvas.Line(Shape.Box(4, 4, 96, 108, 12), 2.6f, 0xE8D8FF, 12, 8)));

    /// <summary>The wall at night, in the light of what was found.</summary>
    public static Sprite Night(RarityLook look) => Shelf.Get(look, () => new(360, 640, canvas =>
    {
        canvas.Fill(Shape.Box(-2, -2, 364, 644), Inking.Shaded(look.Dark, .7f), Inking.Shaded(look.Dark, .4f));
        canvas.Glow(180, 280, 450, look.Tones.Bottom, 1);
        canvas.Glow(180, 280, 320, look.Tones.Bottom, .8f);
        canvas.Glow(180, 280, 280, look.Tones.Top, .95f);
        foreach (var x in new[] { 0f, 360 })
            canvas.Glow(x, 320, 165, 0x080820, .45f, 2.6f);
    }) { Detail = 1 });

    /// <summary>A plate whose colours run across it as on a foil.</summary>
    public static Sprite Foil(Vector2 size, float radius) => Shelf.Get((size, radius), () => new(size.X, size.Y, canvas =>
    {
        var shape = Shape.Box(0, 0, size.X, size.Y, radius);
        canvas.Shadow(shape, 8, 8, .37f);
        canvas.Outline(shape, 7);
        using (var foil = SKShader.CreateLinearGradient(new(0, 0), new(size.X, size.Y), [.. FoilTones.Select(tone => Inking.Tone(tone))], SKShaderTileMode.Clamp))
        using (var paint = new SKPaint { Shader = foil, IsAntialias = true })
            canvas.DrawPath(shape, paint);
        for (var x = 0f; x < size.X + size.Y * .5f; x += 80)
            canvas.Shine(shape, Shape.Path($"M{x} 0 H{x + 24} L{x + 24 - size.Y * .5f} {size.Y} H{x - size.Y * .5f} Z"), .17f);
    }) { Bleed = new(20, 14, 20, 30) });

    /// <summary>White lines belong on it. The tape tells how rare it is.</summary>
    public static Sprite BlueprintPaper(RarityLook look) => Shelf.Get(look, () => new(160, 177, canvas =>
    {
        var paper = Shape.Path("M5 3 H155 V150 L132 174 H5 Z", 5);
        canvas.Shadow(paper, 4, 4, .45f);
        canvas.Outline(paper, 4);
        canvas.Fill(paper, 0x3F86F0, 0x1C50BE, bevel: 2);
        canvas.Save();
        canvas.ClipPath(paper, SKClipOperation.Intersect, true);
        for (var i = 0; i < 14; i++)
        {
            var width = i % 4 == 0 ? 1.6f : .8f;
            canvas.Fill(Shape.Box(5 + i * 12.5f, 0, width, 190), 0xBFDCFF, .3f);
            canvas.Fill(Shape.Box(0, 8 + i * 12.5f, 170, width), 0xBFDCFF, .3f);
        }
        canvas.Restore();
        var fold = Shape.Path("M132 174 L134 153 L155 150 Z", 2);
        canvas.Outline(fold, 2.5f);
        canvas.Fill(fold, 0xDCEBFF, 0x9CC0F4);
        canvas.Turned(-4, 80, 6, () =>
        {
            var tape = Shape.Path("M48 -6 L112 -6 L110 0 L112 6 L110 14 H50 L48 8 L50 2 Z");
            canvas.Shadow(tape, 2, 2, .3f);
            canvas.Fill(tape, look.Tones.Top, look.Tones.Bottom, bevel: 1.5f);
        });
    }) { Bleed = new(10) });

    /// <summary>Holds the number of an evolution.</summary>
    public static Sprite Gear(bool isReached) => Shelf.Get(isReached, () => new(60, 60, canvas =>
    {
        var cog = Shape.Cog(30, 30, 29, 23, 3, 9);
        canvas.Outline(cog, 4);
        canvas.Fill(cog, isReached ? 0xFFE062u : 0xC3CEE2, isReached ? 0xF5931Au : 0x7F8FB2, bevel: 2.4f);
        canvas.Fill(Shape.Circle(30, 30, 17), isReached ? 0xB85A08u : 0x4E5C80);
    }) { Bleed = new(5) });

    /// <summary>The back of a card: rays in the colour of what is on the other side, and a star.</summary>
    public static Sprite CardBack(RarityLook look) => Shelf.Get(look, () => new(72, 101, canvas =>
    {
        canvas.Outline(Shape.Box(0, 0, 72, 101, 7), 3);
        canvas.ClipPath(Shape.Box(0, 0, 72, 101, 7), SKClipOperation.Intersect, true);
        canvas.PaintCardBack(72, 101, look);
    }) { Bleed = new(4) });

    public static void PaintCardBack(this SKCanvas canvas, float width, float height, RarityLook look)
    {
        canvas.Fill(Shape.Box(0, 0, width, height), 0xFFFFFF);
        canvas.Save();
        canvas.ClipPath(Shape.Box(width * .05f, width * .05f, width * .9f, height - width * .1f, width * .08f), SKClipOperation.Intersect, true);
        canvas.Fill(Shape.Box(0, 0, width, height), look.Tones.Top, look.Tones.Bottom);
        for (var i = 0; i < 12; i++)
            canvas.Turned(i * 30, width / 2, height / 2,
                () => canvas.Fill(Shape.Path($"M{width / 2} {height / 2} L{width * .38f} {-height} H{width * .62f} Z"), look.Light, .35f));
        canvas.Restore();
        canvas.Fill(Shape.Circle(width / 2, height / 2, width * .31f), 0x23145E);
        canvas.Line(Shape.Circle(width / 2, height / 2, width * .31f), width * .025f, 0xFFCB4A);
        canvas.Fill(Shape.Star(width / 2, height / 2 + width * .01f, width * .24f, width * .11f, round: width * .02f), 0xFFE86A, 0xFF9A1E);
    }

    /// <summary>Light without an edge.</summary>
    public static void Glow(this SKCanvas canvas, float x, float y, float radius, uint color, float alpha, float squash = 1)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(1, squash);
        using var light = SKShader.CreateRadialGradient(new(0, 0), radius,
            [Inking.Tone(color, alpha), Inking.Tone(color, alpha * .55f), Inking.Tone(color, alpha * .16f), Inking.Tone(color, 0)], [0, .35f, .7f, 1],
            SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = light, IsDither = true };
        canvas.DrawCircle(0, 0, radius, paint);
        canvas.Restore();
    }
}
