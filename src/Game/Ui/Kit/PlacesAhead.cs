using Engine;

namespace Game;

/// <summary>
/// Builds the places that windows of every visit show while the player still looks at the road, and keeps them as long as he is in the level:
/// nobody waits for them.
/// </summary>
public sealed class PlacesAhead(Runtime game, GameStats stats, IEnumerable<IPlaceAhead> places)
{
    readonly List<Mesh> _meshes = [];

    public void OnAwake()
    {
        if (game.Display.IsWatched)
            BuildAll().Detach();
    }

    /// <param name="level">Where the player is.</param>
    public static Mesh[] Build(int level)
    {
        Prop[] props =
        [
            Till.Counter, Till.Body, Till.Change, Till.Drawer(.5f), NightWatch.Dale, DriveIn.Car, DriveIn.Speakers,
            Departure.Camper, Departure.Arm, Departure.Post, Departure.Asking, Departure.Answering, Departure.Red, Departure.Green, Meter.Itself, Meter.Left, Meter.Right,
            StaffFront.Of(3), StaffFront.Awning, StaffFront.Shutter, StaffFront.Bell,
        ];
        return
        [
            .. props.Select(prop => prop.Mesh), Departure.Road(Campaign.Level(level).Land),
            .. StateTable.Ahead(level), .. Campaign.Level(level + 1).Emblem is { } emblem ? new[] { emblem.Mesh } : [],
        ];
    }

    async Task BuildAll()
    {
        _meshes.AddRange(await Background.Run(() => Build(stats.LevelNumber)));
        foreach (var place in places.Where(place => place.IsOpen).ToArray())
            _meshes.AddRange(await Background.Run(() => place.Build().ToArray()));
    }
}
