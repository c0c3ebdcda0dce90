namespace Offers;

/// <summary>The hall of a small bus station, late in the evening. Only the belt still works.</summary>
static class BaggageHall
{
    public static Scenery Picture { get; } = PosterParts.Panorama("baggage hall", canvas =>
    {
        canvas.Sky((0x0E5A66, 0), (0x1FA098, .3f), (0x5CD6CC, .56f), (0x1E7F8C, .62f), (0x0E4A5C, 1));
        for (var y = -480f; y < 1400; y += 118)
            for (var x = ((int)(y / 118) % 2 == 0 ? -60f : -150) - 14 * 180; x < Washes.East; x += 180)
                canvas.Fill(Shape.Box(x + 4, y + 4, 172, 110, 10), 0xFFFFFF, .07f);
        canvas.Lamp(660, 1000, 900, 0xFFF3C0, .8f);
        // The hatch, with its flaps.
        canvas.Fill(Shape.Box(170, 560, 980, 900, 60), 0xFFE27A, 0xF0941A);
        canvas.Fill(Shape.Box(204, 594, 912, 900, 40), 0x0A2A3A, 0x123C4A);
        for (var i = 0; i < 9; i++)
            canvas.Fill(Shape.Box(212 + i * 100, 594, 92, 400 + i % 3 * 26, 12), i % 2 == 0 ? 0x3A4A6Au : 0x2F3D5Cu, 0x1F2A44);
        foreach (var x in new[] { 250f, 1070 })
        {
            canvas.Lamp(x, 516, 130, 0xFF8A3A, .7f);
            canvas.Fill(Shape.Path($"M{x - 30} 544 V516 a30 30 0 0 1 60 0 V544 Z"), 0xFFC84A, 0xE8392F);
            canvas.Fill(Shape.Box(x - 44, 538, 88, 26, 8), 0x8A96B4, 0x4A5878);
        }
        canvas.Wash(1440, Poster.Height + Poster.Reach, (0x3E8B98, 0), (0x1A5060, .4f), (0x0A2E3C, 1));
    });

    /// <summary>A luggage label of strong paper.</summary>
    public static Sprite Label { get; } = new("luggage label", new(1244, 654, canvas =>
    {
        using var paper = Shape.Path("M90 0 H1154 L1244 90 V654 H0 V90 Z", 26);
        canvas.Shadow(paper, 14, 16, .45f);
        canvas.Fill(paper, 0xFFE9BE, 0xF0C888);
        canvas.Line(Shape.Path("M40 104 H380 M864 104 H1204"), 5, 0xC8863A, 14, 10);
        using var ring = Shape.Circle(622, 40, 26);
        canvas.Fill(ring, 0x8A4A1E);
        canvas.Line(ring, 12, 0xE8392F);
    }) { Bleed = new(40) });
}
