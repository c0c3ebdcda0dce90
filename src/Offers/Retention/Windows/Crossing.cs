namespace Offers;

/// <summary>An empty crossing, where it has been green for days.</summary>
static class Crossing
{
    public static Scenery Morning { get; } = Paint("crossing in the morning", 0xFFF6C0, (0x1FA8B8, 0), (0x5CD6CC, .3f), (0xC8F2C8, .55f), (0xFFF0B8, .72f));
    public static Scenery Evening { get; } = Paint("crossing in the evening", 0xFFD08A, (0x5A3AB0, 0), (0xB84AA8, .3f), (0xFF8A7A, .55f), (0xFFD08A, .72f));

    /// <summary>Longer names leave room for the clock.</summary>
    public static Heading InTheEvening(string title, string joke) => new(title, joke, 0x4A1A5E, Aside: 40) { Style = Letters.Title(104, 0x4A1A5E) };

    static Scenery Paint(string name, uint sun, params (uint Color, float At)[] sky) => PosterParts.Panorama(name, canvas =>
    {
        canvas.Sky([.. sky, (sky[^1].Color, 1)]);
        canvas.Lamp(660, 1560, 900, sun, .9f);
        foreach (var (x, y, size) in new[] { (150f, 520f, 1.2f), (1190, 420, 1f), (1090, 900, .8f), (200, 1030, .9f), (-420, 760, 1.1f), (1720, 640, 1.3f), (2290, 420, .9f), (2620, 860, 1.1f), (3170, 560, 1) })
            canvas.Cloud(x, y, size, .5f);
        // Far hills, and the road that comes from them.
        canvas.Fill(Shape.Path($"M{Washes.West} 1700 V1460 L-560 1440 L-520 1340 H-330 L-280 1440 L90 1420 L130 1330 H330 L370 1440 L520 1480 H820 L900 1450 L940 1370 H1120 L1160 1300 H1400 L1450 1440 "
            + $"L1900 1490 L2260 1450 L2300 1360 H2440 L2480 1270 H2720 L2770 1430 L{Washes.East} 1470 V1700 Z", 14), 0x7AC8B0, 0xB8E0B0);
        canvas.Fill(Shape.Path($"M{Washes.West} 1720 V1560 L-300 1580 L200 1520 L460 1570 L860 1560 L1100 1510 L1380 1540 L1800 1580 L2300 1530 L2800 1570 L{Washes.East} 1540 V1720 Z", 14), 0xE8A868, 0xE89A58);
        canvas.Wash(1640, Poster.Height + Poster.Reach, (0xF0B070, 0), (0xD8864A, .6f), (0xB86A34, 1));
        canvas.Fill(Shape.Path("M560 1640 H760 L1850 2850 H-530 Z"), 0x6A7088, 0x4A5068);
        canvas.Fill(Shape.Path("M570 1640 h10 L-420 2850 H-490 Z"), 0xFFF6E0);
        canvas.Fill(Shape.Path("M750 1640 h-10 L1740 2850 H1810 Z"), 0xFFF6E0);
        for (var i = -4; i <= 4; i++)
            canvas.Fill(Shape.Path($"M{660 + i * 92 - 27} 1900 h54 L{660 + i * 122 + 40} 2130 h-80 Z"), 0xFFFFFF, .94f);
    });
}
