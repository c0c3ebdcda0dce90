using System.Numerics;
using Engine;
using SkiaSharp;
using static Engine.Finish;

namespace Game;

/// <summary>Nothing but white ground and heat, so people come here to be faster than anybody.</summary>
static class SaltFlat
{
    static readonly Land Flat = Land.Nevada with
    {
        Ground = Color.Hex(0xF1EDE6), DarkGround = Color.Hex(0xDCD6D2), LightGround = Color.Hex(0xFFFDF8), Shoulder = Color.Hex(0xD8CFC6),
        RockBands = Land.Colors(0x9A8FB4, 0xB9ABC8, 0xA89ABC, 0x8A80AA, 0xC8BAD2, 0xA497BA),
        RockTop = Color.Hex(0xC3B6CE), RockFoot = Color.Hex(0xD5CCD6),
        Trees = [Plants.Bush(1, 0xC8B98A, 0xB8A878, 0xD8CA9C)],
        Bushes = [Plants.Bush(2, 0xC8B98A, 0xB8A878, 0xD8CA9C)],
        Stones = [Rocks.Stones(4, 0xE4DED8), Rocks.Stones(7, 0xF2EEE8)],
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
                    new Vector3(column * .87f + (random.NextSingle() - .5f) * .3f, .02f / size, (row + lift) + (random.NextSingle() - .5f) * .25f) * size;
            }
            return corner;
        }

        void Line(Vector3 from, Vector3 to)
        {
            var across = Vector3.Normalize(Vector3.Cross(to - from, Vector3.UnitY)) * .055f;
            mesh.Quad(from - across, to - across, to + across, from + across, 0xFFFFFF).Quad(from + across, to + across, to - across, from - across, 0xFFFFFF);
        }
    });

    /// <summary>Brine that shines like a swimming pool. Nobody swims in it twice.</summary>
    static readonly Prop Pool = new("brine", mesh =>
    {
        const int points = 32;
        static float Edge(int i) => 1 + .14f * MathF.Sin(i * MathF.Tau / points * 3) + .09f * MathF.Sin(i * MathF.Tau / points * 5 + 1);
        foreach (var (radius, y, finish) in new (float, float, Finish)[] { (4.6f, .03f, 0xFFFFFF), (4.2f, .05f, Satin(0x9FE8E0)), (3.5f, .07f, Satin(0x56CFD0)) })
            mesh.Loft([Ring.Shape(y - .02f, points, i => radius * Edge(i), .62f), Ring.Shape(y, points, i => radius * Edge(i), .62f)], [finish], Caps.Top);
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
            ToSun = new(-.62f, 1, .5f), Sun = new Vector3(1, .94f, .82f) * 2.55f, Sky = new Vector3(.52f, .70f, 1) * .8f,
            Bounce = new Vector3(.92f, .90f, 1) * .5f,
            Haze = new Vector3(.72f, .88f, 1) * 1.25f, HazeAmount = .6f, Heaven = [Color.Hex(0xCBE6F6)],
        },
        Sections = 2,
        Wilds = new() { Trees = 0, Bushes = .22f, Stones = .12f, Mesas = .62f, Hills = .15f, Seed = 9 },
        Gate = FinishLine,
        Sights =
        [
            new(Cracks, 0, -8) { Room = 0 }, new(Cracks, 0, -103) { Room = 0 }, new(Cracks, 0, 87) { Room = 0 },
            new(Rocket, -12, -6.5f, 16, 1.15f) { Room = 5 },
            new(Pool, 15, -42, 20) { Room = 5 }, new(Pool, -19, -40, -25, 1.2f) { Room = 6 }, new(Pool, 24, -12, 70, 1.1f) { Room = 6 },
            new(Heap, -23, -14) { Room = 4 }, new(Heap, -25, -2, 70, .8f) { Room = 4 }, new(Heap, 10.5f, -52, 0, .9f) { Room = 3 },
        ],
    };
}
