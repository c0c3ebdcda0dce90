namespace Game;

/// <summary>
/// Builds the models of windows that players open on every visit, while the player still looks at the road, so that he needn't wait for them later.
/// They are kept as long as he is on the level.
/// </summary>
public sealed class PlacesAhead(Runtime game, GameStats stats, IEnumerable<IPlaceAhead> places)
{
    readonly List<Mesh> _meshes = [];

    /// <summary>The models of the income for an absence, which a returning player sees first.</summary>
    static IEnumerable<Prop> Welcome => [Till.Counter, Till.Body, Till.Change, Till.Drawer(.5f), NightWatch.Dale];

    public void OnAwake() => Keep(() => Welcome.Select(prop => prop.Mesh)).Detach();

    /// <summary>Builds all other models once the player can tap. Earlier, they would delay the level.</summary>
    public void OnStart() => KeepAll().Detach();

    /// <param name="level">The player's present level, counted from 0.</param>
    public static Mesh[] Build(int level)
    {
        Prop[] props =
        [
            .. Welcome, DriveIn.Car, DriveIn.Speakers,
            Departure.Camper, Departure.Arm, Departure.Post, Departure.Asking, Departure.Answering, Departure.Red, Departure.Green, Meter.Itself, Meter.Left, Meter.Right,
            StaffFront.Of(3), StaffFront.Awning, StaffFront.Shutter, StaffFront.Bell,
        ];
        return
        [
            .. props.Select(prop => prop.Mesh), Departure.Road(Campaign.Level(level).Land),
            .. StateTable.Ahead(level), .. Campaign.Level(level + 1).Emblem is { } emblem ? new[] { emblem.Mesh } : [],
        ];
    }

    async Task KeepAll()
    {
        await Keep(() => Build(stats.LevelNumber));
        foreach (var place in places.Where(place => place.IsOpen).ToArray())
            await Keep(place.Build);
    }

    async Task Keep(Func<IEnumerable<Mesh>> build)
    {
        if (game.Display.IsWatched)
            _meshes.AddRange(await Background.Run(() => build().Select(mesh => mesh.Pack()).ToArray()));
    }
}
