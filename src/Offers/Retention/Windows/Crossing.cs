using SkiaSharp;

namespace Offers;

/// <summary>A road crossing where the light has been green for days.</summary>
static class Crossing
{
    const int Lanes = 3;

    public static readonly IReadOnlyList<Trinket>
        Traffic = Line("waiting car", Cars.Van, Cars.MuscleCar, Cars.Camper, Cars.Hatchback, Cars.Pickup, Cars.Sedan),
        Racers = Line("waiting racer", Cars.Convertible, Cars.MuscleCar, Cars.CyberCar, Cars.MuscleCar, Cars.Convertible, Cars.MuscleCar);

    public static Scenery Morning { get; } = Paint("crossing in the morning", Zebra, 0xFFF6C0, (0x1FA8B8, 0), (0x5CD6CC, .3f), (0xC8F2C8, .55f), (0xFFF0B8, .72f));
    public static Scenery Evening { get; } = Paint("start in the evening", StartLine, 0xFFD08A, (0x5A3AB0, 0), (0xB84AA8, .3f), (0xFF8A7A, .55f), (0xFFD08A, .72f));

    /// <summary>A heading for long names, with smaller letters and room for the clock.</summary>
    public static Heading InTheEvening(string title, string joke) => new(title, joke, 0x4A1A5E, Aside: 40) { Style = Letters.Title(104, 0x4A1A5E) };

    static Lighting Sunny => Lighting.Display with { ToSun = new(-.3f, .7f, 1), Surfaces = new(.96f), Rim = .5f };

    static Scenery Paint(string name, Action<SKCanvas> mark, uint sun, params (uint Color, float At)[] sky) => PosterParts.Panorama(name, canvas =>
    {
        canvas.Sky([.. sky, (sky[^1].Color, 1)]);
        canvas.Lamp(660, 1560, 900, sun, .9f);
        foreach (var (x, y, size) in new[] { (150f, 520f, 1.2f), (1190, 420, 1f), (1090, 900, .8f), (200, 1030, .9f),
            (-420, 760, 1.1f), (1720, 640, 1.3f), (2290, 420, .9f), (2620, 860, 1.1f), (3170, 560, 1) })
            canvas.Cloud(x, y, size, .5f);
        // Far hills, and the road that comes from them.
        canvas.Fill(Shape.Path($"M{Washes.West} 1700 V1460 L-560 1440 L-520 1340 H-330 L-280 1440 L90 1420 L130 1330 H330 L370 1440 L520 1480 H820 "
            + "L900 1450 L940 1370 H1120 L1160 1300 H1400 L1450 1440 "
            + $"L1900 1490 L2260 1450 L2300 1360 H2440 L2480 1270 H2720 L2770 1430 L{Washes.East} 1470 V1700 Z", 14), 0x7AC8B0, 0xB8E0B0);
        canvas.Fill(Shape.Path($"M{Washes.West} 1720 V1560 L-300 1580 L200 1520 L460 1570 L860 1560 L1100 1510 L1380 1540 L1800 1580 L2300 1530 L2800 1570 "
            + $"L{Washes.East} 1540 V1720 Z", 14), 0xE8A868, 0xE89A58);
        canvas.Wash(1640, Poster.Height + Poster.Reach, (0xF0B070, 0), (0xD8864A, .6f), (0xB86A34, 1));
        // The road is as wide as a freeway: the tortoise takes three days to cross it.
        canvas.Fill(Lane(-1200, 1200, 1640, 2850), 0x6A7088, 0x4A5068);
        foreach (var edge in new[] { -1, 1 })
        {
            canvas.Fill(Lane(edge * 1172 - 9, edge * 1172 + 9, 1640, 2850), 0xFFF6E0);
            for (var dash = 0; dash < 6; dash++)
                canvas.Fill(Lane(edge * 405 - 8, edge * 405 + 8, 1660 + dash * dash * 8 + dash * 8, 1668 + dash * dash * 10 + dash * 9), 0xFFF6E0, .8f);
        }
        canvas.Fill(Lane(-1163, 1163, 1876, 1892), 0xFFFFFF, .94f);
        mark(canvas);
    }) with { HasGround = true };

    static void Zebra(SKCanvas canvas)
    {
        for (var stripe = -11; stripe <= 11; stripe++)
            canvas.Fill(Lane(stripe * 102 - 29, stripe * 102 + 29, 1920, 2130), 0xFFFFFF, .94f);
    }

    static void StartLine(SKCanvas canvas)
    {
        foreach (var (row, far, near) in new[] { (0, 1920f, 1984f), (1, 1984, 2054), (2, 2054, 2130) })
            for (var square = -14; square < 14; square++)
                canvas.Fill(Lane(square * 83, square * 83 + 83, far, near), (square + row) % 2 == 0 ? 0xFFFFFFu : 0x2A2E44u, .94f);
    }

    /// <summary>A strip of the road, as wide as it is where somebody crosses.</summary>
    static SKPath Lane(float left, float right, float far, float near)
    {
        return Shape.Path($"M{At(left, far)} {far} H{At(right, far)} L{At(right, near)} {near} H{At(left, near)} Z");

        static float At(float x, float y) => 660 + x * (y - 1600) / 400;
    }

    /// <summary>Cars that wait politely before the crossing, although their light is green.</summary>
    public static Node Queue(Kit kit, IReadOnlyList<Trinket> cars) => Node.Ui("queue").Fill().With([.. cars.Index().Reverse().Select(car =>
    {
        var (size, lane, up) = car.Index < Lanes ? (380, 540, 480) : (270, 400, 600);
        return kit.Photo(car.Item, size).At(Corner.Bottom, (car.Index % Lanes - 1) * lane, up).Node;
    })]);

    /// <param name="cars">Two for each lane, the first in front.</param>
    static Trinket[] Line(string name, params CarModel[] cars) => [.. cars.Select((car, place) =>
    {
        var paint = CarPaint.All[place];
        return new Trinket($"{name} {place}", mesh => car.Build(mesh, paint.Body, paint.Accent), Yaw: 180 - (place % Lanes - 1) * 12, Pitch: 8) { Stands = true, Lighting = Sunny };
    })];
}
