using System.Numerics;
using Engine;
using SkiaSharp;
using static Game.Shape;

namespace Game;

/// <summary>A state as a map shows it, on a grid of 100.</summary>
/// <param name="Border">As SVG writes it.</param>
/// <param name="Stops">Where the levels lie along the highway, the first one first.</param>
sealed record StateMap(StateName State, Land Land, string Border, IReadOnlyList<Vector2> Stops, Action<SKCanvas, Land> Scenery)
{
    public const float Grid = 100;

    /// <summary>Levels in a state.</summary>
    public const int Levels = 6;

    static readonly StateMap[] All =
    [
        new(StateName.Nevada, Land.Nevada, "M14 6 H86 V83 L79 84 L77 95 L14 46 Z",
            [new(24, 17), new(44, 24), new(30, 38), new(53, 47), new(72, 58), new(73, 80)], Desert),
        new(StateName.Oregon, Land.Oregon, "M10 22 L20 14 L25 22 L42 21 L66 16 L91 15 L95 20 L88 34 L89 42 V82 H6 L5 70 L11 48 Z",
            [new(19, 30), new(34, 42), new(19, 64), new(44, 70), new(57, 45), new(77, 58)], Forest),
        new(StateName.California, Land.California, "M20 5 H52 V35 L88 76 L87 91 L66 95 L60 86 L46 80 L38 62 L27 48 L26 39 L17 20 Z",
            [new(33, 15), new(40, 31), new(37, 47), new(50, 58), new(56, 74), new(75, 82)], Coast),
    ];

    public static StateMap Of(StateName state) => All[(int)state % All.Length];

    /// <summary>The land with its border and the highway.</summary>
    public Sprite Picture => field ??= new($"map of {State}", new(Grid, Grid, Draw) { Bleed = new(4), Detail = 1.3f });

    void Draw(SKCanvas canvas)
    {
        using var border = Path(Border, round: 3);
        canvas.Shadow(border, 2.4f, 2, .4f);
        canvas.Outline(border, 1.5f);
        canvas.Outline(border, .8f, 0xFFFFFF);
        canvas.Fill(border, Hex(Land.LightGround), Hex(Land.Ground));

        canvas.Save();
        canvas.ClipPath(border, SKClipOperation.Intersect, true);
        Scenery(canvas, Land);
        canvas.Restore();

        using var road = Road();
        canvas.Line(road, 3.6f, 0xFBEFD8);
        canvas.Line(road, 2.7f, 0x626675);
        canvas.Line(road, .35f, 0xFFBE2A, 1.6f, 1.3f);
    }

    /// <summary>Runs smoothly through all stops.</summary>
    SKPath Road()
    {
        using var road = new SKPathBuilder();
        road.MoveTo(Stops[0].X, Stops[0].Y);
        for (var i = 0; i < Stops.Count - 1; i++)
        {
            var (before, from, to, after) = (Stops[Math.Max(0, i - 1)], Stops[i], Stops[i + 1], Stops[Math.Min(Stops.Count - 1, i + 2)]);
            var (leave, arrive) = (from + (to - before) / 6, to - (after - from) / 6);
            road.CubicTo(leave.X, leave.Y, arrive.X, arrive.Y, to.X, to.Y);
        }
        return road.Detach();
    }

    static void Desert(SKCanvas canvas, Land land)
    {
        foreach (var (x, y, size) in new[] { (72f, 20f, 1.1f), (58, 33, .8f), (29, 54, .7f), (78, 44, .8f), (57, 66, .8f) })
        {
            canvas.Fill(Path($"M{x - 7 * size} {y + 4 * size} L{x - 4.6f * size} {y - 4 * size} H{x + 4 * size} L{x + 7 * size} {y + 4 * size} Z", round: .5f),
                Hex(land.RockBands[0]));
            canvas.Fill(Path($"M{x - 4.6f * size} {y - 4 * size} H{x + 4 * size} L{x + 5 * size} {y - 1 * size} H{x - 5.5f * size} Z", round: .5f),
                Hex(land.RockTop));
        }
        foreach (var (x, y) in new[] { (35f, 12f), (60, 13), (20, 30), (45, 35), (64, 48), (45, 56), (82, 70), (68, 72) })
            canvas.Line(Path($"M{x} {y + 2} V{y - 2.4f} M{x - 1.6f} {y - 1.4f} V{y} H{x + 1.6f} V{y - 2}"), .9f, 0x4E9350);
    }

    static void Forest(SKCanvas canvas, Land land)
    {
        var random = new Random(3);
        for (var i = 0; i < 60; i++)
        {
            var (x, y) = (6 + random.NextSingle() * 84, 20 + random.NextSingle() * 60);
            canvas.Fill(Path($"M{x - 1.5f} {y + 1.6f} L{x} {y - 2.4f} L{x + 1.5f} {y + 1.6f} Z", round: .2f), i % 2 == 0 ? 0x2F7F55u : 0x3D9461);
        }
        foreach (var (x, y, size) in new[] { (31f, 28f, 1f), (70, 30, 1.1f), (36, 56, .9f), (70, 74, 1), (58, 62, .7f) })
        {
            canvas.Fill(Path($"M{x - 6 * size} {y + 4 * size} L{x} {y - 6 * size} L{x + 6 * size} {y + 4 * size} Z", round: .5f), Hex(land.RockBands[2]));
            canvas.Fill(
                Path($"M{x - 2.2f * size} {y - 2.4f * size} L{x} {y - 6 * size} L{x + 2.2f * size} {y - 2.4f * size} L{x} {y - 1.2f * size} Z"), 0xFFFFFF);
        }
    }

    static void Coast(SKCanvas canvas, Land land)
    {
        foreach (var (x, y, size) in new[] { (28f, 24f, .8f), (48, 14, .9f), (58, 50, .9f), (70, 66, .9f) })
            canvas.Fill(Path($"M{x - 7 * size} {y + 4 * size} C{x - 5 * size} {y - 5 * size} {x + 4 * size} {y - 5 * size} {x + 7 * size} {y + 4 * size} Z"),
                Hex(land.RockTop));
        foreach (var (x, y) in new[] { (26f, 33f), (46, 40), (34, 54), (46, 70), (62, 88), (81, 90), (67, 78), (25, 12) })
        {
            canvas.Line(Path($"M{x} {y + 2.2f} Q{x + .7f} {y} {x + .3f} {y - 1.4f}"), .7f, 0x8A5F3E);
            canvas.Line(Path($"M{x - 2} {y - .6f} Q{x - .8f} {y - 2.4f} {x + .3f} {y - 1.4f} Q{x + 1.4f} {y - 2.6f} {x + 2.6f} {y - .7f}"), .9f, 0x5FA548);
        }
    }

    static uint Hex(Color color) => (uint)(color.R * 255) << 16 | (uint)(color.G * 255) << 8 | (uint)(color.B * 255);
}
