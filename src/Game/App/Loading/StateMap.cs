using System.Numerics;
using Engine;
using SkiaSharp;
using static Art.Shape;

namespace Game;

/// <summary>A state as a map shows it, on a grid of 100.</summary>
/// <param name="Border">As SVG writes it.</param>
/// <param name="Stops">Where the levels lie along the highway, the first one first.</param>
sealed partial record StateMap(StateName State, Land Land, string Border, IReadOnlyList<Vector2> Stops, Action<SKCanvas> Scenery)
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
        canvas.Placed(0, 1.6f, 1, () =>
        {
            canvas.Outline(border, 1.5f);
            canvas.Outline(border, .8f, Inking.Shaded(Hex(Land.DarkGround), .8f));
        });
        canvas.Outline(border, 1.5f);
        canvas.Outline(border, .8f, 0xFFFFFF);
        canvas.Fill(border, Hex(Land.LightGround), Hex(Land.Ground));

        canvas.Save();
        canvas.ClipPath(border, SKClipOperation.Intersect, true);
        Scenery(canvas);
        canvas.Restore();

        using var road = Road();
        canvas.Tube(road, 4, 0xFBEFD8, outline: .4f);
        canvas.Line(road, 3.1f, 0x626675);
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

    static uint Hex(Color color) => (uint)(color.R * 255) << 16 | (uint)(color.G * 255) << 8 | (uint)(color.B * 255);
}
