using System.Numerics;
using SkiaSharp;

namespace Game;

/// <summary>What only <see cref="SaltFlat"/> has.</summary>
static class SaltFlatSights
{
    static readonly Finish Crack = 0xB89C98;

    /// <summary>The crust breaks into plates as it dries.</summary>
    public static readonly Prop Cracks = new("cracks", mesh =>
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
            mesh.Quad(from + across, to + across, to - across, from - across, Crack);
        }
    });

    /// <summary>Brine that shines like a swimming pool. Nobody swims in it twice.</summary>
    public static readonly Prop Pool = Landmarks.Pond(0xFFFFFF, 0x7CE0DC, 0x2CC0D0, 0x18A0CC), PinkPool = Landmarks.Pond(0xFFFFFF, 0xF8B0CC, 0xF07CAC, 0xE45C9C);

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

    /// <summary>A hot-air balloon on a rope: the best seat at the races.</summary>
    public static Prop Mooring(float period) => new("mooring", mesh => mesh.Box(default, new(.7f, .4f, .7f), 0x8A5F3E)
        .Tube([default, new(0, 2.4f, 0)], .04f, 0x5E463C, sides: 3))
    {
        Life = () =>
        [
            HotAirBalloon.Moving().At(0, 1.9f).Floating(.5f, period),
            new("shadow") { new GroundShadow { Box = new(new(-2, 0, -2), new(2, 2, 2)), Strength = .3f } },
        ],
    };

    /// <summary>Flamingos around a pink pool. They came for the colour.</summary>
    public static readonly Prop Flamingos = new("flamingos", mesh =>
    {
        Landmarks.Pond(0xFFFFFF, 0xF8C8DC, 0x7CE0DC, 0x2CC0D0).AddTo(mesh, 0, 0);
        foreach (var (x, z, turn) in new[] { (-2, .4f, 10), (-.6f, -.9f, 170), (.7f, .9f, -20), (2.1f, -.3f, 190), (-.9f, 1.6f, 150) })
            Animals.Flamingo.AddTo(mesh, x, z, turn);
    });

    /// <summary>Two drivers who have been about to race since Friday.</summary>
    public static readonly Prop Paddock = new("paddock", mesh =>
    {
        for (var i = 0; i < 20; i++)
            mesh.Flat(Side.Lying(new(i % 10 * .9f - 4.05f, .02f, 3 + i / 10 * .9f), .9f, .9f), (i + i / 10) % 2 == 0 ? 0x39404F : 0xFFFFFF);
        mesh.Parked(Cars.MuscleCar, 0xFF7A2E, -2.4f, 0, 180).Parked(Cars.MuscleCar, 0x7A5BE0, 2.4f, 0, 180).Person(11, Move.HandsUp, 0, 2.2f);
        foreach (var side in new[] { -1, 1 })
            Street.Pennant(0x39404F).AddTo(mesh, side * 4.8f, 3.4f, scale: .7f);
    });

    static readonly Prop LandYacht = new("land yacht", mesh =>
    {
        mesh.Box(new(0, .3f, 0), new(.6f, .4f, 2.8f), 0x2E8BFF, .12f).Axle(new(0, .3f, 1), .3f, 2.2f, 0x33343C, 6)
            .Tube([new(0, .5f, -.7f), new(0, 4.2f, -.4f)], .06f, 0xFFFFFF, sides: 3);
        Vector3 foot = new(0, 1, -.65f), top = new(0, 4.2f, -.4f), clew = new(.7f, 1.1f, 1.6f);
        mesh.Triangle(foot, top, clew, 0xFFC62E).Triangle(top, foot, clew, 0xFF5A2E).Ball(new(0, .9f, .6f), new(.32f), 0xE8392F, 0);
    });

    static Node Yacht()
    {
        var yacht = LandYacht.Moving();
        yacht.Add(new GroundShadow { Box = new(new(-.9f, 0, -1.4f), new(.9f, 1.6f, 1.4f)) });
        return yacht;
    }

    public static readonly Prop Regatta = new("regatta", mesh => GroundMarks.Rings(Crack, .16f, 3.2f, 5).AddTo(mesh, 0, 0))
    {
        Life = () => [Yacht().Circling(new(4.1f), 8), Yacht().Circling(new(4.1f), 8, 130)],
    };

    public static readonly Prop Heap = new("salt heap", mesh => mesh
        .Lathe(default, [(2.1f, 0), (1.5f, .8f), (.75f, 1.7f), (.15f, 2.1f)], [0xFFFFFF, 0xF4F2F6, 0xFFFFFF], 14)
        .Lathe(new(2.2f, 0, .5f), [(1.4f, 0), (.9f, .6f), (.1f, 1.3f)], [0xF8F6FA, 0xFFFFFF], 12));

    static readonly Sign Speedway = SignPainter.Paint(9, 1.5f, canvas =>
    {
        canvas.Clear(SKColors.White);
        using var black = new SKPaint { Color = SignPainter.Ink(Color.Hex(0x1B2545)) };
        for (var i = 0; i < 72; i++)
            if ((i / 24 + i) % 2 == 0)
                canvas.DrawRect(i % 24 * 37.5f, i / 24 * 50, 37.5f, 50, black);
        using var middle = new SKPaint { Color = SignPainter.Ink(Color.Hex(0xE8392F)), IsAntialias = true };
        canvas.DrawRoundRect(190, 14, 520, 122, 30, 30, middle);
        SignPainter.Text(canvas, "SALT SPEEDWAY", 450, 75, 470, 84, SignColors.Red);
    });

    public static readonly Prop FinishLine = new("finish line", mesh =>
    {
        foreach (var side in new[] { -1, 1 })
            mesh.Cylinder(new(side * Gantry.HalfSpan, 0, 0), .34f, .5f, 0xC9C2C6, sides: 10)
                .Cylinder(new(side * Gantry.HalfSpan, .4f, 0), .16f, 5.6f, 0xFFFFFF, sides: 10);
        mesh.Board(Speedway, 0, 4.7f, .2f, 0xFFFFFF, .2f, legs: false);
    });
}
