using System.Numerics;

namespace Events;

/// <summary>The place of the board game: a toy board in the desert, and beside it the road that it pays for.</summary>
sealed partial class BoardStage : Component
{
    readonly BoardGameTable _table;
    readonly ModelView _view;
    readonly BoardBox _box = new();
    readonly FortuneWheel _wheel = new();
    readonly RoadWorks _road = new();
    readonly Crossroads? _crossroads;
    readonly BoardCar _car;
    readonly StopView[] _stops;
    readonly PrizeChest[] _chests;
    readonly Node[] _toys;
    readonly Node _wheelPlace = new("wheel"), _lines;

    public BoardStage(BoardGameTable table, Portraits portraits)
    {
        _table = table;
        var theme = BoardGameSeasonTheme.Of(table.Season);
        _toys = [.. theme.Corners()];
        _car = new(table.Stops.Count);
        _stops = [.. table.Stops.Select((stop, place) => new StopView(stop, BoardRoute.At(place, table.Stops.Count)))];
        _chests = [.. table.Chests.Select((chest, place) => new PrizeChest(chest, SizeOf(place)))];
        _lines = new("lines") { BoardModel.Lines(table.Stops.Count) };
        _wheelPlace.Add(_wheel);
        _crossroads = table.Roads.Count > 0 ? new(table.Roads, table.Played) : null;
        var scene = new Node("board game") { DesertModel.Ground(_crossroads is null), new Node("road") { _crossroads is null ? _road : _crossroads }, new Node("box") { _box }, _lines, _wheelPlace, new Node("car") { _car }, theme.Guest() };
        scene.Add([.. _stops.Select(stop => stop.Model)]);
        scene.Add(_toys);
        scene.Add([.. _chests.Select(chest => new Node("prize") { chest })]);
        _view = Make("view", new ModelView(scene) { Pitch = BoardSight.Pitch, Lighting = theme.Light, LargestDetailed = 1536, IsLively = true }).Fill();
        _wheelPlace.Transform.LocalPosition = new(0, BoardModel.Height, 0);
        foreach (var toy in _toys)
            toy.Transform.LocalPosition = new(0, BoardModel.Height, 0);
        MakeSigns(portraits);
        _car.Landed += Land;
        _wheel.Ticked += () => Heard?.Invoke(AudioEvent.BoardGameWheelTick);
    }

    /// <summary>Builds all that is large here.</summary>
    public static object Rehearse(BoardGameTable table) => new object[]
    {
        DesertModel.Ground(), new RoadWorks(), new FortuneWheel(), BoardModel.Half(), BoardModel.Lid(), BoardModel.Lines(table.Stops.Count), BoardGameSeasonTheme.Of(table.Season).Corners().ToArray(),
        table.Chests.Select(chest => new PrizeChest(chest, 1)).ToArray(),
    };

    /// <summary>The miles of the player, and those of whoever drives with him.</summary>
    (float Player, float Partner) Miles
    {
        get;
        set
        {
            field = value;
            _road.Built = Math.Clamp(Together / _table.Chests[^1].Miles, 0, 1);
            ShowMiles();
        }
    }

    float Together => Miles.Player + Miles.Partner;

    /// <summary>Everything is as the table says.</summary>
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
        Miles = (_table.Player.Miles, _table.Partner?.Miles ?? 0);
    }

    protected override void OnCreate()
    {
        Node.Add(_view, _skip, _roadSigns, _signs, _gold);
        Rest();
    }

    /// <summary>The last one is the largest.</summary>
    float SizeOf(int chest) => _table.Roads.Count > 0 ? .26f + .045f * chest : .42f - .08f * (_table.Chests.Count - 1 - chest) * 2 / Math.Max(2, _table.Chests.Count - 1);

    /// <summary>Behind the road, where its miles are full.</summary>
    Vector3 PlaceOf(int chest) => _crossroads is not null ? _lies ? new(-2.9f + 3.1f * chest, 0, -9.4f) : new(2.15f + (1.35f + .1f * chest) * chest, 0, -7.2f) : new(_road.PlaceOf((float)_table.Chests[chest].Miles / _table.Chests[^1].Miles), 0, -12.6f);
}
