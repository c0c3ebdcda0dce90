using System.Numerics;

namespace Events;

/// <summary>The place of the board game: a toy board in the desert, with three roads beside it.</summary>
sealed partial class BoardStage : Component
{
    readonly BoardGameTable _table;
    readonly ModelView _view;
    readonly BoardBox _box = new();
    readonly FortuneWheel _wheel = new();
    readonly Crossroads _crossroads;
    readonly BoardCar _car;
    readonly StopView[] _stops;
    readonly ChestPlace[] _chests;
    readonly Node[] _toys;
    readonly Node _wheelPlace = new("wheel"), _lines, _guest, _sky = Make("sky", new DriftingClouds()).Node;

    public BoardStage(BoardGameTable table, Portraits portraits)
    {
        _table = table;
        _open = [.. table.Chests.Where(chest => chest.IsOpened).Select(chest => chest.Number)];
        var theme = BoardGameSeasonTheme.Of(table.Season);
        _toys = [.. theme.Corners()];
        _car = new(table.Stops.Count);
        _stops = [.. table.Stops.Select((stop, place) => new StopView(stop, BoardRoute.At(place, table.Stops.Count)))];
        _chests = [.. Enumerable.Range(0, Math.Min(ShownChests, table.Chests.Count)).Select(place => new ChestPlace(place, place == ShownChests - 1))];
        _lines = new("lines") { BoardModel.Lines(table.Stops.Count) };
        _wheelPlace.Add(_wheel);
        _crossroads = new(table.Roads);
        _guest = theme.Guest();
        var scene = new Node("board game") { DesertModel.Ground(), new Node("roads") { _crossroads }, new Node("box") { _box }, _lines, _wheelPlace, new Node("car") { _car }, _guest };
        scene.Add([.. _stops.Select(stop => stop.Model)]);
        scene.Add(_toys);
        scene.Add([.. _chests.Select(place => new Node("prize") { place.Chest })]);
        _view = Make("view", new ModelView(scene) { Pitch = BoardSight.Pitch, Lighting = theme.Light, LargestDetailed = 1536, IsLively = true }).Fill();
        _wheelPlace.Transform.LocalPosition = new(0, BoardModel.Height, 0);
        foreach (var toy in _toys)
            toy.Transform.LocalPosition = new(0, BoardModel.Height, 0);
        MakeSigns(portraits);
        _car.Landed += Land;
        _wheel.Ticked += () => Heard?.Invoke(AudioEvent.BoardGameWheelTick);
    }

    /// <summary>Builds all models that take long to build.</summary>
    public static object Rehearse(BoardGameTable table) => new object[]
    {
        DesertModel.Ground(), new Crossroads(table.Roads), new FortuneWheel(), BoardModel.Half(), BoardModel.Lid(), BoardModel.Lines(table.Stops.Count),
        BoardGameSeasonTheme.Of(table.Season).Corners().ToArray(),
        table.Chests.Select(chest => chest.Model.Closed).ToArray(),
    };

    /// <summary>The roads as they are shown.</summary>
    BoardRoads Roads
    {
        get => _crossroads.Roads;
        set
        {
            _crossroads.Roads = value;
            foreach (var (partner, road) in _partners.Zip(value.All.Index()))
                partner.Show(road.Item, road.Index == value.Played);
            // At the end of the last road, the player would stand behind his partner's sign.
            _player.Node.ActiveSelf = value.All.Any(road => road.Built < 1);
            ShowChests();
        }
    }

    /// <summary>Shows everything as the table says, without an act.</summary>
    public void Rest()
    {
        _box.Unfolded = 1;
        _car.Stand(_table.Car);
        _car.Arrival = 1;
        foreach (var part in _toys.Append(_wheelPlace))
            part.Transform.LocalScale = new(1);
        foreach (var stop in _stops)
            stop.Size = 1;
        _lines.ActiveSelf = true;
        Multiplier = _table.Multiplier;
        Roads = _table.Roads;
        if (IsOver)
            Park();
    }

    protected override void OnCreate()
    {
        Node.Add(_view, _sky, _skip, _roadSigns, _signs, _gold);
        Rest();
    }

    /// <summary>The place of a chest.</summary>
    Vector3 PlaceOf(int chest) => _lies ? new(-2.9f + 3.1f * chest, 0, -9.4f) : new(2.15f + (1.35f + .1f * chest) * chest, 0, -7.2f);
}
