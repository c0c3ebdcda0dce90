using SkiaSharp;

namespace Features;

/// <summary>What is drawn for the cellar alone: slips, the clip that holds them, Rusty's blueprints and his album.</summary>
static class OrderPapers
{
    public const float SlipWidth = 390, SlipHeight = 704, SlipHead = 324;

    /// <summary>From the upper edge of a mask that lets hats reach out of a porthole, down to the middle of that.</summary>
    public static readonly Texture HatWindow = Texture.Draw("hat window", 256, 256, canvas =>
    {
        using var shape = Shape.Path("M0 0 H256 V143 H226 A98 98 0 0 1 30 143 H0 Z");
        canvas.Fill(shape, 0xFFFFFF);
    });

    public static readonly Sprite Recipe = new("recipe", new Drawing(100, 100, canvas => canvas.Turned(-8, 50, 50, () =>
    {
        canvas.Part(Shape.Path("M14 16 H86 V66 L68 86 H14 Z", 4), 0x6FB4FF, 0x1F5CD0);
        canvas.Line(Shape.Path("M26 32 H74 M26 46 H74 M26 60 H60 M38 26 V74 M54 26 V74"), 3, 0xDCEEFF);
        canvas.Part(Shape.Path("M68 86 L70 68 L86 66 Z", 2), 0xFFFFFF, 0xBFD8FF, 4, 0);
    })) { Bleed = new(10) });

    /// <summary>A corner of a blueprint.</summary>
    public static readonly Sprite Piece = new("recipe piece", new Drawing(100, 100, canvas => canvas.Turned(6, 50, 50, () =>
    {
        var scrap = Shape.Path("M18 20 H80 L74 38 L84 54 L72 66 L78 82 L52 76 L38 84 L18 80 Z", 2);
        canvas.Part(scrap, 0x6FB4FF, 0x1F5CD0);
        canvas.Save();
        canvas.ClipPath(scrap, SKClipOperation.Intersect, true);
        canvas.Line(Shape.Path("M10 36 H90 M10 54 H90 M10 72 H90 M36 10 V90 M56 10 V90"), 3, 0xDCEEFF);
        canvas.Restore();
    })) { Bleed = new(10) });

    public static readonly Sprite Flask = new("fuel order", new Drawing(100, 100, canvas =>
    {
        using var glass = Shape.Path("M38 12 H62 V38 L86 80 Q90 92 76 92 H24 Q10 92 14 80 L38 38 Z", 4);
        canvas.Part(glass, 0xF4FFFA, 0xBFE8E0);
        canvas.Save();
        canvas.ClipPath(glass, SKClipOperation.Intersect, true);
        canvas.Fill(Shape.Path("M0 58 Q25 50 50 58 T100 58 V100 H0 Z"), 0xB8FF6A, 0x2FC85A);
        foreach (var (x, y, radius) in new[] { (38f, 72f, 6f), (60, 78, 8), (54, 64, 4) })
            canvas.Fill(Shape.Circle(x, y, radius), 0xF0FFD8, .85f);
        canvas.Restore();
        canvas.Gleam(glass, 24, 14);
        canvas.Part(Shape.Box(33, 5, 34, 14, 5), 0xF0B868, 0xB8742E, 5);
    }) { Bleed = new(10) });

    /// <summary>A picture with a smaller one before it, which says what it is for.</summary>
    public static Sprite With(Sprite thing, Sprite purpose) => new($"{thing.Name} with {purpose.Name}", new Drawing(100, 100, canvas =>
    {
        thing.Drawing!.Draw(canvas, new(100, 100));
        canvas.Translate(48, 44);
        canvas.Scale(.6f);
        purpose.Drawing!.Draw(canvas, new(100, 100));
    }) { Bleed = new(10) });

    public static readonly Sprite Token = new("prestige token", new Drawing(100, 100, canvas =>
    {
        canvas.Part(Shape.Cog(50, 50, 45, 40, 2, 10), 0xD08AF0, 0x8A3AC8);
        canvas.Part(Shape.Circle(50, 50, 29), 0xFFD84A, 0xF0930F, 4);
        canvas.Fill(Shape.Circle(50, 50, 23), 0xB85ADC, 0x7A2EB8);
        canvas.Fill(Shape.Star(50, 50, 18, 8.5f, 2), 0xFFE96A, 0xFFB01E);
    }) { Bleed = new(10) });

    public static readonly Sprite Crowbar = new("crowbar", new Drawing(100, 100, canvas => canvas.Turned(38, 50, 50, () =>
    {
        using var bar = Shape.Path("M50 92 V26 Q50 8 66 10 Q74 11 78 18");
        canvas.Line(bar, 25, Inking.Ink);
        canvas.Line(bar, 14, 0xE0392E);
        using var shine = Shape.Path("M47 88 V28 Q47 13 62 12");
        canvas.Line(shine, 4, 0xFF9A8A);
    })) { Bleed = new(12) });

    public static readonly Sprite Clip = new("slip clip", new Drawing(96, 110, canvas =>
    {
        canvas.Part(Shape.Path("M18 40 H78 L85 96 H11 Z", 9), 0xFFD24A, 0xE0861A, 6, 4);
        canvas.Part(Shape.Box(30, 7, 36, 44, 11), 0xE6ECF8, 0x8A96B4, 6, 4);
    }) { Bleed = new(10) });

    /// <summary>What somebody on the left says.</summary>
    public static readonly Sprite Saying = new("saying", new Drawing(680, 268, canvas =>
    {
        using var box = Shape.Box(0, 0, 680, 268, 48);
        using var tail = Shape.Path("M26 154 Q-7 180 -58 176 Q-15 216 26 220 Z");
        using var whole = box.Op(tail, SKPathOp.Union);
        canvas.Shadow(whole, 15, 15, .5f);
        canvas.Outline(whole, 9);
        canvas.Fill(whole, 0xFFFFFF, 0xFFF0D2);
    }) { Bleed = new(72, 12, 45, 60) });

    /// <summary>Rusty's album, which lies open on the counter.</summary>
    public static readonly Sprite Album = new("album", new Drawing(400, 400, (canvas, size) =>
    {
        using var cover = Shape.Box(0, 0, size.Width, size.Height, 44);
        canvas.Shadow(cover, 22, 26, .7f);
        canvas.Outline(cover, 9);
        canvas.Fill(cover, 0xB8442E, 0x7E2624, bevel: 7);
        for (var i = 2; i >= 0; i--)
        {
            using var page = Shape.Box(18 + i * 4, 18 + i * 4, size.Width - 36, size.Height - 36, 26);
            canvas.Outline(page, 3, 0x8A6A44);
            canvas.Fill(page, 0xFFF7E2, 0xF8E2B4);
        }
    }) { Border = new(60), Bleed = new(70), Detail = 1 });

    /// <summary>A page of its own, taped to the wall.</summary>
    public static readonly Sprite Sheet = new("recipe sheet", new Drawing(600, 600, (canvas, size) =>
    {
        using var paper = Shape.Box(0, 0, size.Width, size.Height, 26);
        canvas.Shadow(paper, 24, 30, .7f);
        canvas.Outline(paper, 6, 0x8A6A44);
        canvas.Fill(paper, 0xFFF7E2, 0xF8E2B4, bevel: 5);
        canvas.Line(Shape.Box(24, 24, size.Width - 48, size.Height - 48, 14), 4, 0xE0C08A);
        foreach (var (x, turn) in new[] { (30f, -42f), (size.Width - 30, 42) })
            canvas.Turned(turn, x, 30, () => canvas.Fill(Shape.Box(x - 105, 0, 210, 62, 4), 0xFFE27A, .86f));
    }) { Border = new(150), Bleed = new(90), Detail = 1 });

    /// <summary>In place of a piece that the player lacks.</summary>
    public static readonly Sprite Gap = new("gap", new Drawing(90, 90, (canvas, size) =>
    {
        canvas.Fill(Shape.Box(0, 0, size.Width, size.Height), 0xE9DCC0, 0xD8C6A0);
        canvas.Line(Shape.Box(9, 9, size.Width - 18, size.Height - 18, 9), 4, 0xB09A70, 13, 9);
    }));

    static readonly SpriteShelf Shelf = new();

    public static Sprite Slip(RarityLook look) => Shelf.Get(look, () => DrawSlip(look));

    /// <summary>A picture above, and a torn edge below.</summary>
    static Drawing DrawSlip(RarityLook look) => new(SlipWidth, SlipHeight, canvas =>
    {
        const int teeth = 16;
        const float tooth = SlipWidth / teeth;
        var edge = string.Concat(Enumerable.Range(0, teeth)
            .Select(i => FormattableString.Invariant($"L{SlipWidth - (i + .5f) * tooth} {SlipHeight - 17} L{SlipWidth - (i + 1) * tooth} {SlipHeight} ")));
        using var paper = Shape.Path($"M0 18 Q0 0 18 0 H{SlipWidth - 18} Q{SlipWidth} 0 {SlipWidth} 18 V{SlipHeight} " + edge + "Z");
        canvas.Shadow(paper, 13, 11, .5f);
        canvas.Outline(paper, 7);
        canvas.Fill(paper, 0xFFF9E8, 0xF8E6BE);
        canvas.ClipPath(paper, SKClipOperation.Intersect, true);
        canvas.Fill(Shape.Box(0, 0, SlipWidth, SlipHead), look.Light, look.Tones.Top);
        canvas.Save();
        canvas.ClipRect(new(0, 0, SlipWidth, SlipHead));
        for (var i = 0; i < 12; i++)
            canvas.Turned(i * 30 + 8, SlipWidth / 2, 197, () => canvas.Fill(Shape.Path("M195 197 L147 -400 H243 Z"), 0xFFFFFF, .3f));
        canvas.Restore();
        canvas.Fill(Shape.Box(0, SlipHead - 4, SlipWidth, 8), look.Dark);
    }) { Bleed = new(30) };
}
