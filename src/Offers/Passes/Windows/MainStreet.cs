namespace Offers;

/// <summary>Shops on a sunny main street, a little out of focus.</summary>
static class MainStreet
{
    const float Block = 1450;

    static readonly (float X, float Width, float Top, uint Wall, uint Dark, uint Awning)[] Houses =
    [
        (-60, 360, 640, 0xFFB8A0, 0xE8907A, 0xE8392F), (300, 330, 560, 0xFFE6A8, 0xE8C47A, 0x18A79D),
        (630, 400, 680, 0xB8E6D8, 0x84C8B8, 0x8A4BE0), (1030, 360, 590, 0xF8C8DC, 0xE09AB8, 0x2E7FE8),
    ];

    public static Scenery Picture { get; } = PosterParts.Panorama("main street", canvas =>
    {
        canvas.Sky((0x2E9CF0, 0), (0x7CD0FA, .33f), (0xE0F6FF, .72f), (0x343A54, 1));
        foreach (var (x, y, size) in new[]
        {
            (170f, 420f, 1.1f), (1130, 360, 1.3f), (640, 500, .7f), (300, -160, 1.2f), (980, -280, .9f),
            (-420, 300, 1), (1620, 230, .9f), (2240, 430, 1.2f), (2840, 270, 1), (3400, 460, .8f),
        })
            canvas.Cloud(x, y, size);
        foreach (var (x, width, top, wall, dark, awning) in Enumerable.Range(-2, 6).SelectMany(block => Houses.Select(house => house with { X = house.X + block * Block })))
        {
            canvas.Fill(Shape.Box(x, top, width, 1200), wall, dark);
            canvas.Fill(Shape.Box(x - 8, top - 22, width + 16, 40, 8), 0xFFFFFF, dark);
            foreach (var left in new[] { .14f, .6f })
            {
                canvas.Fill(Shape.Box(x + width * left, top + 90, width * .26f, 190, 12), 0xFFFFFF);
                canvas.Fill(Shape.Box(x + width * left + 10, top + 100, width * .26f - 20, 170, 6), 0x6AB8E8, 0xB8E6FA);
            }
            canvas.Fill(Shape.Box(x + width * .08f, 1110, width * .84f, 360, 10), 0xFFFFFF);
            canvas.Fill(Shape.Box(x + width * .08f + 12, 1122, width * .84f - 24, 340, 4), 0x5AA0C8, 0xA8DCF0);
            for (var i = 0; i < 6; i++)
                canvas.Fill(Shape.Path(
                    $"M{x + width * i / 6 + 14} 1000 H{x + width * (i + 1) / 6 - 6} L{x + width * (i + 1) / 6} 1130 a{width / 12} 24 0 0 1 {-width / 6} 0 Z"),
                    i % 2 == 0 ? awning : 0xFFFFFF);
        }
        canvas.Wash(1480, Poster.Height + Poster.Reach, (0x5A6078, 0), (0x343A54, .7f), (0x2A2F46, 1));
    });
}
