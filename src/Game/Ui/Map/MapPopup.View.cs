using System.Numerics;

namespace Game;

// The state as a model on a table, in the light of a lamp.
partial class MapPopup
{
    /// <summary>The space at the left edge of a window that lies, which the bar with the tabs takes.</summary>
    const float BesideBar = 360;

    readonly Kit _kit = new();
    readonly Node _table = new("table");
    readonly List<Button> _stops = [];

    /// <summary>The places on the table that are already taken.</summary>
    readonly List<Vector3> _taken = [];
    StateMap _map;
    ModelView _view;
    Node _name, _board, _car, _coyote;

    protected override Node Build(Kit kit)
    {
        _map = StateMap.Of((StateName)_stats.StateNumber);
        _view = kit.Outlook(_table, StateTable.Lamp, pitch: 55, field: 18);
        Furnish();
        for (var stop = 0; stop < _map.Stops.Count; stop++)
            _stops.Add(Disc(stop));
        _name = kit.Column(0,
            kit.Text($"state_{_map.State}".Localized().InCapitals(), Letters.Title(130, 0x3A1A1E)),
            kit.Text("map_stop", Letters.Outlined(48, 0x3A1A1E), CurrentStop + 1, Campaign.LevelsInState)).Sized(860, 200).Node;
        var close = kit.CloseButton().At(Corner.TopRight, -29, -18);
        var front = Node.Ui("front").With(kit.Surface(Surfaces.TableTop()).Fill(), _view.With([.. _stops.Select(stop => stop.Node)]), _name, _board = Node.Ui("board").Sized(1232, 400), close);
        var frame = kit.GameFrame("map", close, front, Arrange, front);
        frame.HasBar = true;
        return frame.Node;
    }

    /// <summary>In a window that lies, the table fills the window, and the board hangs on the right.</summary>
    void Arrange(PageShape shape)
    {
        _view.Fill();
        var (land, width) = StateTable.Extent(_map);
        var isNarrow = shape.Lies && !Lying.Folds;
        if (isNarrow)
        {
            // In a narrow one, the board hangs below the land, and the name stands beside the board.
            var room = shape.Size.X - 1130;
            var metres = Math.Max(9.8f, (width + .5f) / room * shape.Size.Y);
            _view.Look(land + new Vector3((shape.Size.X / 2 - BesideBar - room / 2) * metres / shape.Size.Y, 0, .15f * metres), metres);
        }
        else if (shape.Lies)
        {
            const float room = 1240;
            var metres = Math.Max(8.3f, (width + .5f) / room * shape.Size.Y);
            var middle = (shape.Size.X - 1330 + BesideBar) / 2;
            _view.Look(land + new Vector3((shape.Size.X / 2 - middle) * metres / shape.Size.Y, 0, .05f), metres);
        }
        else
        {
            var metres = Math.Max(6.5f, width + .4f);
            _view.Look(land + new Vector3(0, 0, .2f * metres), metres / 1320 * shape.Size.Y);
        }
        _name.At(shape.Lies ? Corner.TopRight : Corner.Top, isNarrow ? -40 : shape.Lies ? -236 : 0, isNarrow ? -190 : shape.Lies ? -440 : -34);
        _board.At(shape.Lies ? Corner.BottomRight : Corner.Bottom, shape.Lies ? -50 : 0, isNarrow ? 40 : shape.Lies ? 560 : 290);
        foreach (var (stop, disc) in _stops.Index())
            disc.On(_view, StateTable.Number(_map, stop, isNext: stop == CurrentStop + 1));
    }

    /// <summary>Puts everything on the table. The landmarks of stops that the player has reached are seen; those of later stops are covered.</summary>
    void Furnish()
    {
        _table.Add([.. StateTable.Furnish(_map, _stats.LevelNumber - CurrentStop, CurrentStop)]);
        var here = StateTable.At(_map.Stops[CurrentStop]);
        _car = new("car") { new MeshRenderer { Mesh = Cars.Hatchback.Mesh(CarPaint.All[0]), Material = SignPainter.Material, Tint = CarPaint.All[0].Body } };
        _taken.AddRange(_map.Stops.SelectMany((place, stop) => new[] { StateTable.At(place) - Vector3.UnitZ * .3f, StateTable.Number(_map, stop, stop == CurrentStop + 1) }));
        var sign = StateTable.Beside(_map, here, 1.1f, .8f, _taken);
        _taken.Add(sign);
        _table.Add(_car.Placed(here.X + .1f, here.Y + .02f, here.Z + .3f, 120, .16f), StateTable.Here.Standing().Placed(sign.X, sign.Y, sign.Z, 6));
        // The coyote is about to look under the sheet of the next stop.
        var next = Math.Min(CurrentStop + 1, _map.Stops.Count - 1);
        var lookout = Lookout(next);
        _table.Add((_coyote = Coyote.Make()).Placed(lookout.X, lookout.Y, lookout.Z, Facing(lookout, Thing(next)), .7f));
    }

    Vector3 Thing(int stop) => StateTable.Thing(_map, stop);

    Vector3 Lookout(int stop) => StateTable.Beside(_map, Thing(stop), 1.4f, .2f, _taken);

    /// <summary>The direction from one point to another, in degrees.</summary>
    static float Facing(Vector3 from, Vector3 to) => 180 - float.RadiansToDegrees(MathF.Atan2(to.X - from.X, to.Z - from.Z));

    Button Disc(int stop)
    {
        var (isHere, size) = (stop == CurrentStop, stop == CurrentStop ? 128f : 100);
        var disc = Kit.Make($"stop {stop + 1}", new Button(), size, size);
        disc.Node.Add(new Image(Surfaces.Disc(isHere ? Tones.Gold : stop < CurrentStop ? Tones.Green : Tones.Locked, size)));
        disc.With(stop < CurrentStop
            ? _kit.Icon(Icon.Check, size * .6f).At(Corner.Center)
            : _kit.Value($"{_stats.OverallLevelNumber + stop - CurrentStop + 1}", Letters.Outlined(size * .52f)).Fill());
        disc.Clicked += () => Pick(stop);
        return disc;
    }

    void ShowBoard(int stop, LevelCardModel level)
    {
        var board = _kit.LevelCard(level, Leave).Fill();
        _board.Holding(board);
        board.ScaleTo(1, .25f).From(new Vector3(.92f)).Ease(Ease.OutBack).Unscaled();
        foreach (var (other, disc) in _stops.Index())
            disc.ScaleTo(other == stop ? 1.2f : 1, .25f).Ease(Ease.OutBack).Unscaled();
    }
}
