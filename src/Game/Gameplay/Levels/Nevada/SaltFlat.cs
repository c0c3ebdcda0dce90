using System.Numerics;
using Engine;
using SkiaSharp;
using static Engine.Finish;

namespace Game;

/// <summary>Nothing but white ground and heat, so people come here to be faster than anybody.</summary>
static class SaltFlat
{
    static readonly Finish Crack = 0x9CB8DC;

    static readonly Land Flat = Land.Nevada with
    {
        Ground = Color.Hex(0xE6EEF6), DarkGround = Color.Hex(0xB4D0EA), LightGround = Color.Hex(0xFFFFFF), Shoulder = Color.Hex(0xA4B4D0),
        RockBands = Land.Colors(0x7868B8, 0xA890D0, 0x8C78C4, 0x6458A8, 0xC8A8D8, 0x8874C0),
        RockTop = Color.Hex(0xB49CD8), RockFoot = Color.Hex(0xB8B8E4),
        Trees = [Plants.Bush(1, 0xC8B98A, 0xB8A878, 0xD8CA9C)],
        Bushes = [Plants.Bush(2, 0xC8B98A, 0xB8A878, 0xD8CA9C)],
        Stones = [Rocks.Stones(4, 0xD8E0F4), Rocks.Stones(7, 0xF4E4F0)],
    };

    /// <summary>The crust breaks into plates as it dries.</summary>
    static readonly Prop Cracks = new("cracks", mesh =>
    {
        const float size = 3.4f;
        var random = new Random(8);
        var corners = new Dictionary<(int, int), Vector3>();
        for (var row = -14; row < 14; row++)
            for (var column = -12; column < 12; column++)
            {
                Line(Corner(column, row), Corner(column + 1, row));
                if ((column + row) % 2 == 0)
                    Line(Corner(column, row), Corner(column, row + 1));
            }

        Vector3 Corner(int column, int row)
        {
            if (!corners.TryGetValue((column, row), out var corner))
            {
                // Every second corner is lifted, which makes hexagons of bricks.
                var lift = (column + row) % 2 == 0 ? .28f : -.28f;
                corner = corners[(column, row)] =
                    new Vector3(column * .87f + (random.NextSingle() - .5f) * .3f, -.01f / size, (row + lift) + (random.NextSingle() - .5f) * .25f) * size;
            }
            return corner;
        }

        void Line(Vector3 from, Vector3 to)
        {
            var across = Vector3.Normalize(Vector3.Cross(to - from, Vector3.UnitY)) * .07f;
            mesh.Quad(from - across, to - across, to + across, from + across, Crack).Quad(from + across, to + across, to - across, from - across, Crack);
        }
    });

    /// <summary>Brine that shines like a swimming pool. Nobody swims in it twice.</summary>
    static readonly Prop Pool = Landmarks.Pond(0xFFFFFF, 0x7CE0DC, 0x2CC0D0, 0x18A0CC), PinkPool = Landmarks.Pond(0xFFFFFF, 0xF8B0CC, 0xF07CAC, 0xE45C9C);

    /// <summary>The best seat at the races.</summary>
    static readonly Prop HotAirBalloon = new("hot-air balloon", mesh =>
    {
        const int gores = 12;
        (float Radius, float Height)[] outline = [(.55f, 2), (1.5f, 3.2f), (2.35f, 4.5f), (2.55f, 5.5f), (2.25f, 6.6f), (1.35f, 7.45f), (0, 7.8f)];
        var rings = outline.Select(ring => Ring.Circle(ring.Height, ring.Radius, gores)).ToArray();
        var cloth = Land.Colors(0xE8392F, 0xFFC62E, 0x2E8BFF, 0xFFFFFF);
        for (var ring = 1; ring < rings.Length; ring++)
            for (var i = 0; i < gores; i++)
                mesh.Quad(rings[ring - 1][i], rings[ring][i], rings[ring][(i + 1) % gores], rings[ring - 1][(i + 1) % gores], cloth[i % cloth.Length]);
        mesh.Box(default, new(.95f, .8f, .95f), 0xA8703C, .1f, new(1.15f, 1.15f));
        for (var i = 1; i < gores; i += 3)
            mesh.Tube([rings[0][i] with { Y = .7f }, rings[0][i]], .04f, 0x5E463C, sides: 4);
    });

    static readonly Prop Heap = new("salt heap", mesh => mesh
        .Lathe(default, [(2.1f, 0), (1.5f, .8f), (.75f, 1.7f), (.15f, 2.1f)], [0xFFFFFF, 0xF4F2F6, 0xFFFFFF], 14)
        .Lathe(new(2.2f, 0, .5f), [(1.4f, 0), (.9f, .6f), (.1f, 1.3f)], [0xF8F6FA, 0xFFFFFF], 12));

    /// <summary>Twice the speed of sound, once.</summary>
    static readonly Prop Rocket = new("rocket car", mesh =>
    {
        mesh.Slab(-3.4f, 3.4f, -1.8f, 1.8f, 0, .45f, .5f, 0x5A5570).Slab(-3.1f, 3.1f, -1.5f, 1.5f, .45f, .12f, .4f, 0xFFFFFF);
        using (mesh.At(0, 1.25f, 0, roll: -90))
            mesh.Lathe(default, [(.5f, -2.9f), (.62f, -2.6f), (.62f, 1.2f), (.4f, 2.4f), (.06f, 3.3f)],
                [0x39404F, Paint(0xFF5A2E), Paint(0xFFFFFF), Paint(0xFF5A2E)], 16);
        mesh.Extrude([new(-2.8f, 1.7f), new(-1.5f, 1.7f), new(-2.5f, 3.1f), new(-3, 3.1f)], -.08f, .08f, Paint(0x2E8BFF));
        mesh.Ball(new(.8f, 1.75f, 0), new(.75f, .34f, .4f), Glass(0x2B5C8C));
        foreach (var x in new[] { -1.9f, 1.9f })
            foreach (var side in new[] { -1, 1 })
                using (mesh.At(x, .95f, side * .85f, turn: 90))
                    mesh.Axle(default, .42f, .26f, 0x33343C, cap: 0xE6EAF0);
    });

    static readonly Prop FinishLine = new("finish line", mesh =>
    {
        foreach (var side in new[] { -1, 1 })
            mesh.Cylinder(new(side * Gantry.HalfSpan, 0, 0), .34f, .5f, 0xC9C2C6, sides: 10)
                .Cylinder(new(side * Gantry.HalfSpan, .4f, 0), .16f, 5.6f, 0xFFFFFF, sides: 10);
        mesh.Board(SignPainter.Paint(9, 1.5f, canvas =>
        {
            canvas.Clear(SKColors.White);
            using var black = new SKPaint { Color = SignPainter.Ink(Color.Hex(0x1B2545)) };
            for (var i = 0; i < 72; i++)
                if ((i / 24 + i) % 2 == 0)
                    canvas.DrawRect(i % 24 * 37.5f, i / 24 * 50, 37.5f, 50, black);
            using var middle = new SKPaint { Color = SignPainter.Ink(Color.Hex(0xE8392F)), IsAntialias = true };
            canvas.DrawRoundRect(190, 14, 520, 122, 30, 30, middle);
            SignPainter.Text(canvas, "SALT SPEEDWAY", 450, 75, 470, 84, SignColors.Red);
        }), 0, 4.7f, .2f, 0xFFFFFF, .2f, legs: false);
    });

    public static readonly LevelPlan Plan = new("nevada_salt_flat", Flat,
    [
        new(StationType.GasStation, RoadSide.East, 0),
        new(StationType.CarWash, RoadSide.West, 0),
        new(StationType.Burgers, RoadSide.East, 1),
        new(StationType.Toilet, RoadSide.West, 2),
        new(StationType.Motel, RoadSide.East, 2),
    ])
    {
        Light = Lighting.Desert with
        {
            ToSun = new(-.62f, 1, .5f), Sun = new Vector3(1, .92f, .76f) * 2.75f, Sky = new Vector3(.46f, .66f, 1) * .8f,
            Bounce = new Vector3(.92f, .90f, 1) * .5f,
            Haze = new Vector3(.50f, .78f, 1) * 1.1f, HazeAmount = .35f, Heaven = [Color.Hex(0xCBE6F6)],
        },
        Sections = 2,
        Wilds = new() { Trees = 0, Bushes = .1f, Stones = .12f, Mesas = .62f, Hills = 0, Seed = 9 },
        Sights =
        [
            new(Cracks, 0, -8) { Room = 0 }, new(Cracks, 0, -103) { Room = 0 }, new(Cracks, 0, 87) { Room = 0 },
            new(FinishLine, 0, -30.5f, 0, 1.05f) { Room = 0 },
            new(Rocket, -11.5f, -6.5f, -14, 1.55f) { Room = 6 }, new(HotAirBalloon, -20.5f, -17, 0, 1.1f) { Room = 3 },
            new(HotAirBalloon, 13, -46, 30) { Room = 3 },
            .. Sight.Several(Street.Table(0xE8392F, 0xFFFFFF), 1.1f, (-7.3f, -.5f), (-19, -9)),
            .. Sight.Several(Street.Table(0xFFC62E, 0x2E8BFF), 1.1f, (-16.5f, -1)),
            .. Sight.Several(Street.Pennant(0xFF5A2E), .8f, (-6.5f, -10.5f), (-10, -11), (-13.5f, -11.5f)),
            new(PinkPool, -11, 26, 10, 1.2f) { Room = 6 }, new(Pool, -11.5f, -35.5f, -10, 1.3f) { Room = 6 }, new(PinkPool, 13, -35.5f, 170, 1.4f) { Room = 6 },
            new(Pool, -22, 0, 80, 1.1f) { Room = 5 }, new(Pool, 23, -12, 70, 1.3f) { Room = 6 }, new(Pool, 12, 34, 20, 1.3f) { Room = 6 },
            new(Heap, -21, -29) { Room = 4 }, new(Heap, 22, 4, 70, .8f) { Room = 4 }, new(Heap, -10.5f, -46, 0, .9f) { Room = 3 },
        ],
    };
}
