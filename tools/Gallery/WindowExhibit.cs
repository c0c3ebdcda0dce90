using System.Numerics;

namespace Gallery;

/// <summary>A window over a running level, as the player meets it, with sample contents.</summary>
sealed record WindowExhibit(Type Window, string Name, Action<Engine.Scope> Open) : LevelExhibit("windows", Name, Open)
{
    /// <summary>Builds models that the game prepares in the background before the window opens.</summary>
    public Func<Engine.Scope, object>? Models { get; init; }

    /// <summary>What is wrong with the window, a second after it was opened.</summary>
    public IEnumerable<string> Faults(Engine.Scope level) =>
        from fault in level.Get<MUI>() is var ui && ui.OpenedWindows.LastOrDefault(Window.IsInstanceOfType) is { } shown
            ? TextRoom.Faults(shown.Node).Concat(shown.IsFullScreen ? Holes(ui.WorldZone) : []) : ["it isn't open"]
        select $"{Name}: {fault}";

    /// <summary>Places of a full window through which a tap would reach the world behind it.</summary>
    static IEnumerable<string> Holes(TouchZone world)
    {
        const int columns = 12, rows = 20;
        var holes = from place in Enumerable.Range(0, columns * rows)
                    let pixels = Runtime.Current.Screen.Size * new Vector2((place % columns + .5f) / columns, (place / columns + .5f) / rows)
                    where world.IsUnder(pixels)
                    select pixels;
        return holes.Take(1).Select(hole => $"a tap at {hole} reaches the world behind it");
    }

    public static object BuildAhead(Engine.Scope level) =>
        PlacesAhead.Build(0).Concat(level.All<IPlaceAhead>().SelectMany(place => place.Build())).Select(mesh => mesh.Pack()).ToArray();

    /// <param name="open">Opens it, and gives the level's services what it is to show. Without it, the window opens as it is.</param>
    /// <param name="name">Tells several states of one window apart.</param>
    /// <param name="event">The level of an event, for a window that the campaign hasn't got.</param>
    public static Exhibit Of<T>(Action<T, Engine.Scope>? open = null, string? name = null, string? @event = null) where T : Window =>
        new WindowExhibit(typeof(T), name ?? typeof(T).Name, level =>
        {
            var window = level.Get<MUI>().GetWindow<T>();
            if (open is null)
                window.OpenByFade();
            else
                open(window, level);
        }) { Event = @event, Models = BuildAhead };
}
