using Engine;

namespace Game;

/// <summary>
/// Builds the places that windows of every visit show while the player still looks at the road, and keeps them as long as he is in the level:
/// nobody waits for them.
/// </summary>
public sealed class PlacesAhead(Runtime game, GameStats stats)
{
    Task<Mesh[]>? _meshes;

    public void OnAwake()
    {
        if (game.Display.IsWatched)
            _meshes = Background.Run(() => Build(stats.LevelNumber));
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
}
