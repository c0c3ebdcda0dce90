using SkiaSharp;

namespace Features;

/// <summary>
/// An enamelled badge. Its metal and its shape tell the tier: bronze, silver, gold and at last ice, and in each from a round rim to
/// wings. A missing one has left its print in the leather.
/// </summary>
static class BadgeView
{
    const float Width = 300, Height = 342, X = Width / 2, Y = 146;

    static readonly SpriteShelf Shelf = new();

    static readonly (uint Light, uint Dark, uint Deep)[] Metals =
        [(0xF0B07A, 0xA8562A, 0x5A2410), (0xFFFFFF, 0x8C9CBC, 0x33406A), (0xFFF0A0, 0xF0920C, 0x7A3804), (0xE8FFFF, 0x58B8E8, 0x243C8A)];

    public static string Numeral(int tier) => new[] { "", "I", "II", "III", "IV", "V", "VI", "VII", "VIII", "IX", "X" }[tier];

    /// <param name="width">The height is a seventh more.</param>
    /// <param name="tier">0 draws the print that a missing badge has left.</param>
    public static Image Badge(this Kit kit, Badge badge, int tier, float width, uint leather = Leather.Brown) =>
        kit.Surface(Of(badge, tier, leather)).Sized(width, width * Height / Width);

    public static Sprite Of(Badge badge, int tier, uint leather = Leather.Brown) => Shelf.Get((badge, tier, leather), () => new(Width, Height, canvas =>
    {
        if (tier == 0)
            Print(canvas, badge, leather);
        else
            Pin(canvas, badge, tier);
    }) { Bleed = new(70) });

    /// <summary>The rim of each step within a metal.</summary>
    static SKPath Rim(int step) => step switch
    {
        0 => Shape.Star(X, Y, 128, 118, round: 14, points: 14),
        1 => Shape.Star(X, Y, 140, 104, round: 10, points: 8),
        2 => Shape.Star(X, Y, 142, 112, round: 6, points: 12),
        _ => Shape.Star(X, Y, 146, 102, round: 5, points: 16),
    };

    static void Print(SKCanvas canvas, Badge badge, uint leather)
    {
        using var rim = Rim(0);
        using var enamel = Shape.Circle(X, Y, 88);
        canvas.Save();
        canvas.Translate(0, 4);
        canvas.Line(rim, 5, Inking.Shaded(leather, 1.5f));
        canvas.Restore();
        canvas.Fill(rim, Inking.Shaded(leather, .5f), Inking.Shaded(leather, .72f), bevel: -5, light: 0, dark: .3f);
        canvas.Fill(enamel, Inking.Shaded(leather, .4f), .5f);
        using var faint = new SKPaint { ColorFilter = SKColorFilter.CreateBlendMode(Inking.Tone(Inking.Shaded(leather, 1.06f)), SKBlendMode.SrcIn) };
        canvas.SaveLayer(faint);
        canvas.Placed(X - 52, Y - 52, 1.04f, () => canvas.Draw(badge.Icon));
        canvas.Restore();
    }

    static void Pin(SKCanvas canvas, Badge badge, int tier)
    {
        var step = tier == Features.Badge.MostTiers ? 3 : (tier - 1) % 3;
        var (light, dark, deep) = Metals[(tier - 1) / 3];
        var hasWings = step >= 2;
        canvas.Save();
        if (hasWings)
        {
            Wings(canvas, light, dark);
            canvas.Scale(.88f, .88f, X, Y);
        }
        using var rim = Rim(step);
        using var groove = Shape.Circle(X, Y, 96);
        using var enamel = Shape.Circle(X, Y, 88);
        using var shine = Shape.Oval(X, 92, 92, 50);
        canvas.Shadow(rim, 12, 10, .5f);
        canvas.Outline(rim, 7);
        canvas.Fill(rim, light, dark, bevel: 8, light: .75f, dark: .3f);
        canvas.Fill(groove, deep);
        canvas.Fill(enamel, badge.Enamel.Top, badge.Enamel.Bottom, bevel: -5, light: .4f, dark: .3f);
        canvas.Shine(enamel, shine, .2f);
        canvas.Placed(X - 58, Y - 60, 1.16f, () => canvas.Draw(badge.Icon));
        canvas.Restore();

        using var tails = Shape.Path("M52 250 H248 L228 278 L248 306 H52 L72 278 Z", 4);
        using var band = Shape.Box(82, 240, 136, 60, 12);
        canvas.Part(tails, dark, deep, outline: 6, bevel: 0);
        canvas.Part(band, light, dark, outline: 6, bevel: 4);
        canvas.Fill(Shape.Letters(Numeral(tier), X, 287, 46), deep);
    }

    /// <summary>The wings on the last badges of each metal.</summary>
    static void Wings(SKCanvas canvas, uint light, uint dark)
    {
        foreach (var side in new[] { -1, 1 })
        {
            canvas.Save();
            canvas.Translate(X, Y);
            canvas.Scale(side, 1);
            for (var feather = 0; feather < 3; feather++)
            {
                var (y, tip) = (feather * 34f, 176 - feather * 12f);
                using var wing = Shape.Path(
                    $"M70 {-26 + y} C110 {-34 + y} 150 {-62 + y} {tip} {-104 + y * 1.5f} C{tip + 10} {-44 + y} 150 {14 + y} 70 {22 + y} Z", 7);
                canvas.Part(wing, light, dark, outline: 5.5f, bevel: 3.5f);
            }
            canvas.Restore();
        }
    }
}
