using System.Numerics;

namespace Game;

/// <summary>Finds views that show lots whole, between the panels of the main screen.</summary>
/// <param name="screen">The size of the screen in pixels.</param>
public sealed class Framing(Vector2 screen)
{
    /// <summary>What the panels above and the bar below take of the screen, and a margin at its sides. In canvas units.</summary>
    static readonly Edges StandingHud = new(30, 400, 30, 420);

    /// <summary>The same in a window that lies: the bar stands at the left, and the upper edge holds one row.</summary>
    static readonly Edges LyingHud = new(500, 205, 60, 60);

    /// <summary>What the buttons at the sides take, rolled up: from each side, and from the upper edge.</summary>
    const float Columns = 172, ColumnsAtRight = 520, ColumnsBottom = 1190;

    /// <summary>The space of the quests in the lower left corner of a window that lies.</summary>
    static readonly Vector2 Quests = new(1420, 490);

    /// <summary>Where the product stands on a roof, in metres: its height, and its distance from the lot's middle.</summary>
    const float Roof = 7, RoofZ = -4.5f;

    /// <summary>How much of the signs over a lot has to be seen, in metres from their middle: of an upgrade's sign, and of a manager's.</summary>
    const float Sign = 1.6f, Face = .6f;

    /// <summary>The newest lot lies below the middle of the picture, for its window to stand above it.</summary>
    const float Newest = .36f;

    readonly Vector2 _min = new Vector2(Hud(screen).Left, Hud(screen).Bottom) * CanvasScale.For(screen) / screen;
    readonly Vector2 _max = Vector2.One - new Vector2(Hud(screen).Right, Hud(screen).Top) * CanvasScale.For(screen) / screen;

    readonly float _margin = Hud(screen).Right * CanvasScale.For(screen) / screen.X;
    readonly Vector2 _quests = Lying.Is(screen) ? Quests * CanvasScale.For(screen) / screen : default;
    readonly float _columns = (Lying.Is(screen) ? ColumnsAtRight : Columns) * CanvasScale.For(screen) / screen.X;
    readonly float _columnsBottom = 1 - ColumnsBottom * CanvasScale.For(screen) / screen.Y;

    float Aspect => screen.X / screen.Y;

    /// <summary>What panels take of a screen at each side, in canvas units.</summary>
    public static Edges Hud(Vector2 screen) => Lying.Is(screen) ? LyingHud : StandingHud;

    /// <summary>
    /// The nearest view that shows all lots. If the screen can't hold them, it shows the open ones, or as many of the newest as possible. Sights are added
    /// as long as there is room for them.
    /// </summary>
    /// <param name="open">The open lots, in the order in which they opened.</param>
    /// <param name="sights">The corners of each sight, the most important sight first.</param>
    public LevelView StartView(LevelView eye, IReadOnlyList<Site> all, Site[] open, params IReadOnlyList<IReadOnlyList<Vector3>> sights)
    {
        var (newest, lots) = (open[^1].Center, Corners(all));
        eye = eye with { Ground = new(newest.X, newest.Z) };
        var choices = new[] { lots, Corners(open) }.Select(things => (Things: things, View: Nearest(things)))
            .Concat(open.Select((_, oldest) => Corners(open[oldest..])).Select(things => (Things: things, View: Holding(things, LevelView.Farthest))));
        var (seen, held) = choices.FirstOrDefault(choice => choice.View is not null);
        if (held is not { } view)
            return eye;
        foreach (var sight in sights)
        {
            Corner[] more = [.. seen, .. sight.Select(corner => new Corner(corner, IsRead: true))];
            if (Nearest(more, view.Distance) is { } wider)
                (seen, view) = (more, wider);
        }
        return view;

        LevelView? Nearest(Corner[] things, float from = LevelView.Usual)
        {
            for (var distance = from; distance <= LevelView.Farthest; distance += 2)
                if (Holding(things, distance) is { } view)
                    return view;
            return null;
        }

        LevelView? Holding(Corner[] things, float distance) =>
            Move(eye with { Distance = distance }, things, Wish) is var view && Shows(view, things) ? view : null;

        Vector2 Wish(LevelView view)
        {
            var camera = view.Seen(Aspect);
            var across = lots.Select(corner => camera.ToViewport(corner.Place).X).ToArray();
            return new((1 - across.Min() - across.Max()) / 2, Newest - camera.ToViewport(newest).Y);
        }
    }

    /// <summary>Moves a view just as far as it takes to show a whole lot.</summary>
    public LevelView Including(LevelView view, Site lot) => Move(view, Corners([lot]), _ => default);

    public bool Shows(LevelView view, IReadOnlyList<Site> lots) => Shows(view, Corners(lots));

    bool Shows(LevelView view, Corner[] things)
    {
        const float tolerance = .002f;
        var (min, max) = Way(view, things);
        return Vector2.LessThanAll(min, new(tolerance)) && Vector2.GreaterThanAll(max, new(-tolerance));
    }

    /// <summary>Moves the picture as far towards a wish as the things stay in it.</summary>
    /// <param name="wish">Tells how far the picture is from the wish, as shares of the screen.</param>
    LevelView Move(LevelView view, Corner[] things, Func<LevelView, Vector2> wish)
    {
        // Near things move faster across the picture than far ones, so the place is found step by step.
        for (var step = 0; step < 12; step++)
        {
            var (min, max) = Way(view, things);
            var way = Vector2.Max(Vector2.Min(wish(view), max), min);
            view = view.Showing(view.Ground, new Vector2(.5f) + Vector2.Clamp(way * .7f, new(-.3f), new(.3f)), Aspect);
        }
        return view;
    }

    /// <summary>How far the picture has to move at least, and can at most, for all things to be in it.</summary>
    (Vector2 Min, Vector2 Max) Way(LevelView view, Corner[] things)
    {
        var (camera, min, max) = (view.Seen(Aspect), new Vector2(float.MinValue), new Vector2(float.MaxValue));
        foreach (var corner in things)
        {
            var seen = camera.ToViewport(corner.Place).AsVector2();
            var columns = corner.IsRead && seen.Y > _columnsBottom ? _columns : 0;
            var left = new Vector2(Math.Max(0, (seen.Y < _quests.Y ? _quests.X : columns) - _min.X), 0);
            var right = new Vector2(Math.Max(0, columns - _margin), 0);
            (min, max) = (Vector2.Max(min, _min + left - seen), Vector2.Min(max, _max - right - seen));
        }
        return (min, max);
    }

    static Corner[] Corners(IReadOnlyList<Site> lots) =>
    [
        .. from lot in lots
           from x in new[] { -Lot.Width / 2, Lot.Width / 2 }
           from corner in new Corner[] { new(lot.At(x, Lot.Front)), new(lot.At(x, -Lot.Back)), new(lot.At(x / 2, RoofZ, Roof), true) }
           select corner,
        .. from lot in lots
           from corner in new Corner[] { new(LotSigns.Manager(lot) - new Vector3(Face, 0, 0)), new(LotSigns.Upgrade(lot) + new Vector3(Sign, 0, 0), true) }
           select corner,
    ];

    /// <param name="IsRead">Whether players read or tap something there, so that no button at the sides may cover it.</param>
    readonly record struct Corner(Vector3 Place, bool IsRead = false);
}
