using SkiaSharp;

namespace Events;

/// <summary>The drawings of the card table: paper, leather and light.</summary>
static partial class CardSurfaces
{
    static readonly SpriteShelf Shelf = new();

    /// <summary>The edge of the table before the player.</summary>
    public static readonly Sprite Rail = new("rail", new Drawing(1320, 330, canvas =>
    {
        using var leather = Shape.Path("M-40 90 Q660 -34 1360 90 V360 H-40 Z");
        canvas.Shadow(leather, -10, 16, .6f);
        canvas.Outline(leather, 9);
        canvas.Fill(leather, 0xB8503A, 0x5A1E22, bevel: 9, light: .4f);
        using var seam = Shape.Path("M-40 124 Q660 0 1360 124");
        canvas.Line(seam, 6, 0xF2C46A, 22, 14);
    }) { Detail = 1.5f, Bleed = new(0, 60, 0, 0) });

    /// <summary>The light of the lamp over the table.</summary>
    public static readonly Sprite Cone = new("lamp light", new Drawing(1500, 1500, canvas =>
    {
        using var soft = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 50);
        using var paint = new SKPaint
        {
            IsDither = true, MaskFilter = soft,
            Shader = SKShader.CreateLinearGradient(new(0, 0), new(0, 1400), [Inking.Tone(0xFFC880, .26f), Inking.Tone(0xFFE0A0, 0)], SKShaderTileMode.Clamp),
        };
        using var cone = Shape.Path("M660 -80 H840 L1360 1420 H140 Z");
        canvas.DrawPath(cone, paint);
    }) { Detail = .4f });

    /// <summary>The dark around the table.</summary>
    public static readonly Sprite Dark = new("dark", new Drawing(1000, 1000, canvas =>
    {
        using var paint = new SKPaint
        {
            IsDither = true,
            Shader = SKShader.CreateRadialGradient(new(500, 500), 640,
                [Inking.Tone(0x12062A, 0), Inking.Tone(0x12062A, .06f), Inking.Tone(0x12062A, .9f)], [0, .45f, 1], SKShaderTileMode.Clamp),
        };
        canvas.DrawPaint(paint);
    }) { Detail = .4f });

    /// <summary>The flash of a bomb.</summary>
    public static readonly Sprite Blast = new("blast", new Drawing(1000, 1000, canvas =>
    {
        foreach (var (size, top, bottom) in new (float, uint, uint)[] { (480, 0xFF7A1E, 0xD0242E), (390, 0xFFD24A, 0xFF9416), (270, 0xFFFFFF, 0xFFF08A) })
        {
            using var star = Shape.Star(500, 500, size, size * .66f, 10, 14);
            if (size > 400)
                canvas.Outline(star, 14);
            canvas.Fill(star, top, bottom);
        }
    }) { Detail = 1, Bleed = new(20) });

    /// <summary>The burnt spot on the felt.</summary>
    public static readonly Sprite Scorch = new("scorch", new Drawing(400, 200, canvas =>
    {
        foreach (var (size, blur, alpha) in new[] { (1f, 12, .55f), (.7f, 8, .6f), (.4f, 6, .5f) })
        {
            canvas.Save();
            canvas.Translate(200, 100);
            canvas.Scale(size, size * .42f);
            canvas.Shadow(Shape.Star(0, 0, 180, 120, 20, 11), 0, blur, alpha);
            canvas.Restore();
        }
    }) { Detail = 1 });

    /// <summary>A chip that lies flat.</summary>
    public static Sprite Chip(Tones tones) => Shelf.Get(tones, () => new(140, 140, canvas =>
    {
        using var whole = Shape.Circle(70, 70, 70);
        canvas.Shadow(whole, 8, 8, .5f);
        canvas.Outline(whole, 7);
        canvas.Fill(whole, tones.Top, tones.Bottom, bevel: 4);
        canvas.Save();
        canvas.ClipPath(whole, SKClipOperation.Intersect, true);
        for (var mark = 0; mark < 6; mark++)
            canvas.Turned(mark * 60, 70, 70, () => canvas.Fill(Shape.Box(58, -2, 24, 24), 0xFFFFFF));
        canvas.Restore();
        canvas.Line(Shape.Circle(70, 70, 48), 4, 0xFFFFFF);
    }) { Bleed = new(20) });
}
