using System.Numerics;

namespace Game;

/// <summary>The outline of a state and its highway, on a grid of 100.</summary>
/// <param name="Border">As SVG writes it.</param>
/// <param name="Stops">Where the levels lie along the highway, the first one first.</param>
sealed record StateMap(StateName State, Land Land, string Border, IReadOnlyList<Vector2> Stops)
{
    static readonly StateMap[] All =
    [
        new(StateName.Nevada, Land.Nevada, "M14 6 H86 V83 L79 84 L77 95 L14 46 Z",
            [new(24, 17), new(44, 24), new(30, 38), new(53, 47), new(72, 58), new(73, 80)]),
        new(StateName.Oregon, Land.Oregon, "M10 22 L20 14 L25 22 L42 21 L66 16 L91 15 L95 20 L88 34 L89 42 V82 H6 L5 70 L11 48 Z",
            [new(19, 30), new(34, 42), new(19, 64), new(44, 70), new(57, 45), new(77, 58)]),
        new(StateName.California, Land.California, "M20 5 H52 V35 L88 76 L87 91 L66 95 L60 86 L46 80 L38 62 L27 48 L26 39 L17 20 Z",
            [new(33, 15), new(40, 31), new(37, 47), new(50, 58), new(56, 74), new(75, 82)]),
    ];

    public static StateMap Of(StateName state) => All[(int)state % All.Length];
}
