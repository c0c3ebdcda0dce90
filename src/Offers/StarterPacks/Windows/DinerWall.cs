using SkiaSharp;

namespace Offers;

/// <summary>The arch of a jukebox over a table with checks, at noon.</summary>
static class DinerWall
{
    const float X = 660, Y = 1080, Edge = 1330;

    public static Scenery Picture { get; } = PosterParts.Panorama("diner", canvas =>
    {
        canvas.Sky((0xFF9A1E, 0), (0xFFC93A, .3f), (0xFFB02E, .55f), (0xF07A1E, 1));
        Rays(canvas, 26, 168, 3800, 0xFFF0A0, .26f);
        foreach (var (radius, color, glow) in new[] { (640f, 0xE8262Eu, 0xFF5A3Au), (566, 0xFFF3DCu, 0xFFFFFFu), (496, 0x1FB8B0u, 0x5CF0E0u) })
        {
            using var ring = Arch(radius, "");
            canvas.Line(ring, 60, 0x7A2408);
            canvas.Line(ring, 48, color);
            canvas.Line(ring, 12, glow);
        }
        using (var inside = Arch(466, "Z"))
        {
            canvas.Fill(inside, 0xFFF6C8, 0xFFD25A);
            canvas.Save();
            canvas.ClipPath(inside, SKClipOperation.Intersect, true);
            Rays(canvas, 22, 60, 900, 0xFFFFFF, .4f);
            canvas.Restore();
        }
        Table(canvas);
    });

    /// <summary>The bill: a slip of paper with a torn edge. It is number one, as it is the player's first.</summary>
    public static Sprite GuestCheck { get; } = new("guest check", new(1244, 654, canvas =>
    {
        var teeth = string.Concat(Enumerable.Range(0, 31).Select(i => $"L{i * 40 + 20} 0 L{i * 40 + 40} 14 "));
        using var paper = Shape.Path($"M0 14 {teeth}V654 H0 Z", 2);
        canvas.Shadow(paper, 14, 16, .45f);
        canvas.Fill(paper, 0xFFFBF0, 0xF6E2BE);
        canvas.Line(Shape.Path("M40 56 H400 M844 56 H1204"), 5, 0xE8A08A, 14, 10);
    }) { Bleed = new(40) });

    static SKPath Arch(float radius, string end) => Shape.Path($"M{X - radius} 1500 V{Y} A{radius} {radius} 0 0 1 {X + radius} {Y} V1500 {end}");

    static void Rays(SKCanvas canvas, int count, float half, float length, uint color, float alpha)
    {
        for (var i = 0; i < count; i++)
            canvas.Turned(i * 360f / count, X, Y, () => canvas.Fill(Shape.Path($"M{X} {Y} L{X - half} {Y - length} H{X + half} Z"), color, alpha));
    }

    static void Table(SKCanvas canvas)
    {
        const float wide = Washes.East - Washes.West;
        canvas.Fill(Shape.Box(Washes.West, Edge, wide, 1600), 0xFFF8EA, 0xF4E2C4);
        canvas.Save();
        canvas.ClipRect(new(Washes.West, Edge, Washes.East, Poster.Height + Poster.Reach));
        for (var row = 0; row < 18; row++)
            for (var i = -40; i < 56; i++)
                if ((i + row) % 2 == 0)
                    canvas.Fill(Shape.Path($"M{At(i, row)} {Down(row)} H{At(i + 1, row)} L{At(i + 1, row + 1)} {Down(row + 1)} H{At(i, row + 1)} Z"), 0xE8392F, .92f);
        canvas.Restore();
        canvas.Fill(Shape.Box(Washes.West, Edge - 10, wide, 22), 0xF4F7FC, 0x8A96AC);
        canvas.Fill(Shape.Box(Washes.West, Edge + 12, wide, 30), 0x6A1408, .3f);
        using var shade = SKShader.CreateLinearGradient(new(0, 1700), new(0, 2347), [Inking.Tone(0x8A1408, 0), Inking.Tone(0x6A0E10, .7f)], SKShaderTileMode.Clamp);
        using var dark = new SKPaint { IsDither = true, Shader = shade };
        canvas.DrawRect(Washes.West, 1700, wide, 1200, dark);

        static float Down(float row) => Edge + MathF.Pow(row / 11, 1.35f) * 1020;
        static float At(float column, float row) => X + column * (84 + row * 9);
    }
}
