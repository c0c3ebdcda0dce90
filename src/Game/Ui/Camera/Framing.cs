using System.Numerics;
using Engine;

namespace Game;

/// <summary>Finds views that show lots whole, between the panels of the main screen.</summary>
/// <param name="screen">In pixels.</param>
public sealed class Framing(Vector2 screen)
{
    /// <summary>What the panels above and the bar below take of the screen, and a margin at its sides. In canvas units.</summary>
    public static readonly Edges Hud = new(30, 400, 30, 420);

    /// <summary>Metres up to the product on a roof, and from the lot's middle to it.</summary>
    const float Roof = 7, RoofZ = -4.5f;

    /// <summary>The newest lot lies below the middle of the picture, for its window to stand above it.</summary>
    const float Newest = .36f;

    readonly Vector2 _min = new Vector2(Hud.Left, Hud.Bottom) * CanvasScale.For(screen) / screen;
    readonly Vector2 _max = Vector2.One - new Vector2(Hud.Right, Hud.Top) * CanvasScale.For(screen) / screen;

    float Aspect => screen.X / screen.Y;

    /// <summary>
    /// All lots and the landmark, from no further away than it takes. If the screen can't hold them, all lots; the open ones; or as many
    /// of the newest of those as it can.
    /// </summary>
    /// <param name="open">In the order in which they opened.</param>
    /// <param name="landmark">Its corners, if there is one.</param>
    public LevelView StartView(LevelView eye, IReadOnlyList<Site> all, Site[] open, params IReadOnlyList<Vector3> landmark)
    {
        var (newest, lots) = (open[^1].Center, Corners(all));
        eye = eye with { Ground = new(newest.X, newest.Z) };
        return Nearest([.. lots, .. landmark]) ?? Nearest(lots) ?? Nearest(Corners(open))
            ?? open.Select((_, oldest) => Holding(Corners(open[oldest..]), LevelView.Farthest)).FirstOrDefault(view => view is not null) ?? eye;

        LevelView? Nearest(Vector3[] things)
        {
            for (var distance = LevelView.Usual; distance <= LevelView.Farthest; distance += 2)
                if (Holding(things, distance) is { } view)
                    return view;
            return null;
        }

        LevelView? Holding(Vector3[] things, float distance) =>
            Move(eye with { Distance = distance }, things, Wish) is var view && Shows(view, things) ? view : null;

        Vector2 Wish(LevelView view)
        {
            var (min, max) = Extent(view, lots);
            return new((1 - min.X - max.X) / 2, Newest - view.Seen(Aspect).ToViewport(newest).Y);
        }
    }

    /// <summary>Moved just as far as a lot would be cut.</summary>
    public LevelView Including(LevelView view, Site lot) => Move(view, Corners([lot]), _ => default);

    public bool Shows(LevelView view, IReadOnlyList<Site> lots) => Shows(view, Corners(lots));

    bool Shows(LevelView view, Vector3[] things)
    {
        const float tolerance = .002f;
        var (min, max) = Extent(view, things);
        return Vector2.GreaterThanAll(min + new Vector2(tolerance), _min) && Vector2.LessThanAll(max - new Vector2(tolerance), _max);
    }

    /// <summary>Moves the picture as far towards a wish as the things stay in it.</summary>
    /// <param name="wish">The way that is left from a view, in shares of the screen.</param>
    LevelView Move(LevelView view, Vector3[] things, Func<LevelView, Vector2> wish)
    {
        // Near things move faster across the picture than far ones, so the place is found step by step.
        for (var step = 0; step < 12; step++)
        {
            var (min, max) = Extent(view, things);
            var way = Vector2.Max(Vector2.Min(wish(view), _max - max), _min - min);
            view = view.Showing(view.Ground, new Vector2(.5f) + Vector2.Clamp(way * .7f, new(-.3f), new(.3f)), Aspect);
        }
        return view;
    }

    (Vector2 Min, Vector2 Max) Extent(LevelView view, Vector3[] things)
    {
        var (camera, min, max) = (view.Seen(Aspect), new Vector2(float.MaxValue), new Vector2(float.MinValue));
        foreach (var corner in things)
        {
            var seen = camera.ToViewport(corner).AsVector2();
            (min, max) = (Vector2.Min(min, seen), Vector2.Max(max, seen));
        }
        return (min, max);
    }

    static Vector3[] Corners(IReadOnlyList<Site> lots) =>
    [
        .. from lot in lots
           from x in new[] { -Lot.Width / 2, Lot.Width / 2 }
           from corner in new[] { lot.At(x, Lot.Front), lot.At(x, -Lot.Back), lot.At(x / 2, RoofZ, Roof) }
           select corner,
    ];
}
