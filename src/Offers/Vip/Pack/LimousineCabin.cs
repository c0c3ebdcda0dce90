using SkiaSharp;

namespace Offers;

/// <summary>The inside of a car that is longer than most streets: a ceiling of stars, the city behind its windows, and velvet below.</summary>
static class LimousineCabin
{
    const float Sill = 1130, Step = 940;

    public static Scenery Picture { get; } = PosterParts.Panorama("limousine cabin", canvas =>
    {
        canvas.Sky((0x1E0A3A, 0), (0x4A1660, .2f), (0x6A1E5E, .3f), (0x3A0E34, 1));
        var random = new Random(11);
        for (var i = 0; i < 700; i++)
            canvas.Fill(Shape.Circle(Washes.West + random.NextSingle() * (Washes.East - Washes.West), -480 + random.NextSingle() * 920, 2 + random.NextSingle() * 4),
                0xFFE6FF, .25f + random.NextSingle() * .6f);
        foreach (var (y, height, color) in new[] { (452f, 60f, 0xFF4AB0u), (470, 22, 0xFFC0EAu) })
            canvas.Fill(Shape.Box(Washes.West, y, Washes.East - Washes.West, height), color, height > 30 ? .35f : 1);
        for (var place = -4; place <= 5; place++)
            Window(canvas, 660 + place * Step - 430, random);
        Seats(canvas);
        canvas.Lamp(660, 1150, 900, 0xFF9AD0, .4f);
    });

    /// <summary>Black lacquer with a rim of gold.</summary>
    public static Sprite Tray { get; } = new("minibar tray", new(1244, 694, canvas =>
    {
        using var tray = Shape.Box(0, 0, 1244, 694, 70);
        canvas.Shadow(tray, 14, 16, .5f);
        canvas.Part(tray, 0xFFE27A, 0xC87A14, outline: 7, bevel: 6);
        using var inside = Shape.Box(24, 24, 1196, 646, 50);
        canvas.Fill(inside, 0x5A1A5E, 0x260A34);
        canvas.Line(inside, 5, 0x8A4A0A);
    }) { Bleed = new(40) });

    static void Window(SKCanvas canvas, float x, Random random)
    {
        const float top = 590, width = 860;
        using var frame = Shape.Box(x, top, width, Sill - top, 90);
        canvas.Fill(frame, 0xFFD25A, 0xB86A1A);
        using var pane = Shape.Box(x + 18, top + 18, width - 36, Sill - top - 36, 74);
        canvas.Fill(pane, 0x2A1E7A, 0xE0488A);
        canvas.Save();
        canvas.ClipPath(pane, SKClipOperation.Intersect, true);
        for (var house = x; house < x + width; house += 96)
        {
            var roof = top + 90 + random.Next(260);
            canvas.Fill(Shape.Box(house, roof, 88, 800), 0x24145A, 0x4A1E6A);
            for (var y = roof + 22; y < Sill; y += 44)
                for (var side = 14; side < 74; side += 24)
                    if (random.Next(3) > 0)
                        canvas.Fill(Shape.Box(house + side, y, 14, 22, 3), random.Next(2) == 0 ? 0xFFE27Au : 0x6AE6FFu, .9f);
        }
        foreach (var streak in new[] { 210f, 250, 560 })
            canvas.Fill(Shape.Path($"M{x + streak} {top} H{x + streak + 60} L{x + streak - 160} {Sill} H{x + streak - 220} Z"), 0xFFFFFF, .12f);
        canvas.Restore();
    }

    /// <summary>Cushions, each held by a button.</summary>
    static void Seats(SKCanvas canvas)
    {
        const float size = 150;
        canvas.Wash(Sill + 40, Poster.Height + Poster.Reach, (0xC01E5A, 0), (0x7A1048, .35f), (0x2E0828, 1));
        canvas.Fill(Shape.Box(Washes.West, Sill + 36, Washes.East - Washes.West, 18), 0xFFC24A);
        for (var row = 0; row < 11; row++)
            for (var x = Washes.West + row % 2 * size / 2; x < Washes.East; x += size)
            {
                var y = Sill + 54 + row * size / 2;
                canvas.Line(Shape.Path($"M{x} {y} L{x + size / 2} {y + size / 2} M{x} {y} L{x - size / 2} {y + size / 2}"), 7, 0x4A0630);
                canvas.Fill(Shape.Circle(x, y + 2, 11), 0xFFD25A, 0xB8641A);
            }
    }
}
