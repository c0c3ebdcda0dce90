using System.Numerics;

namespace Game;

// A packed camper at a barrier, with a coyote as lookout on its roof. The landmark of the next place rises on the horizon.
partial class LevelUpPopup
{
    /// <summary>Room for the rewards in the open boot.</summary>
    static readonly Vector2 Boot = new(470, 280);

    const float Card = 216;

    /// <summary>More rewards stand in two rows.</summary>
    const int MostInRow = 3;

    const float Column = 1180, LyingMetres = 6.6f;

    static readonly Lighting LastLight = Lighting.GoldenHour with
    {
        HazeStart = 34, HazeEnd = 150, HazeAmount = .5f, Haze = new(1, .62f, .42f), Sky = new Vector3(.7f, .56f, .86f) * .8f,
        ToSun = new(-.8f, .5f, .9f), Surfaces = new(.95f), Rim = .7f, IsStudio = true,
    };

    readonly Kit _kit = new();
    readonly List<(Image Sign, Bar Bar, Node Done)> _goals = [];
    readonly Node _scene = new("departure") { Departure.Camper.Standing(), Departure.Post.Standing() };
    readonly Node _arm = Departure.Arm.Moving(), _lookout = Coyote.Make(), _red = Departure.Red.Standing(), _green = Departure.Green.Standing(),
        _asking = Departure.Asking.Standing(), _answering = Departure.Answering.Standing();
    ModelView _view;
    Label _place, _caption;
    Image _bridge, _sign;
    RowLayout _conditions;
    GridLayout _rewards;
    KitButton _leave, _map;
    bool? _isReady;

    protected override Node Build(Kit kit)
    {
        _scene.Add(_arm.Placed(Departure.Hinge.X, Departure.Hinge.Y, Departure.Hinge.Z), _lookout.Placed(.78f, 3.05f, -.8f, 196, .95f), _asking, _answering,
            _red.Placed(Departure.Lamp.X, Departure.Lamp.Y, Departure.Lamp.Z), _green.Placed(Departure.Lamp.X, Departure.Lamp.Y, Departure.Lamp.Z));
        _view = kit.Outlook(_scene, LastLight, pitch: 4, field: 30);
        var letters = Letters.Outlined(112, 0x0B4A26);
        _sign = kit.Surface(Surfaces.GuideSign()).Sized(960, 240).With(
            kit.Text("next_stop", Letters.Outlined(46, 0x0B4A26)).Sized(800, 60).At(Corner.Top, 0, -28), _place = kit.Text("", letters).Sized(860, 124).At(Corner.Bottom, 0, 30));
        var close = kit.CloseButton().At(Corner.TopRight, -29, -22);
        var front = Node.Ui("front").With(
            kit.Surface(Surfaces.Sky("evening", (0x4A48C8, 0), (0x9A5AD0, .14f), (0xF47A92, .28f), (0xFFB06A, .38f), (0xFFD890, .44f), (0xE2955A, .5f), (0xC87A48, 1))).Fill(),
            _view.With(_rewards = kit.Grid(1, Card, Card), _caption = kit.Text("level_up_brings", Letters.Outlined(42, 0x2A1838) with { Color = Color.Hex(0xFFE9A8) }).Sized(460, 54)),
            _bridge = kit.Surface(Surfaces.SignBridge()), _sign, _conditions = kit.Row(20).Sized(Column, 236),
            _map = kit.IconButton(Look.Blue, Icon.Map, 220), _leave = kit.Button(Look.Orange, "level_up").Sized(930, 220), close);
        return kit.GameFrame("departure", close, front, Arrange, front).Node;
    }

    /// <summary>In a window that is wider than high, the road has the left side, and what is still to be done stands on the right.</summary>
    void Arrange(PageShape shape)
    {
        var aside = shape.Lies ? Column + 100 : 0;
        _view.Fill();
        if (shape.Lies)
            _view.Look(new(aside / 2 * LyingMetres / shape.Size.Y, 2.62f, 0), LyingMetres);
        else
            _view.Look(new(0, 2.05f, 0), 5.8f / 1320 * shape.Size.Y);
        _rewards.On(_view, new(0, 1.8f, .1f));
        _caption.On(_view, new(0, 1, .1f));
        _bridge.Sized(shape.Size.X, 200).At(Corner.Top, 0, -60);
        _sign.At(shape.Lies ? Corner.TopRight : Corner.Top, shape.Lies ? -(aside - 960) / 2 - 60 : -60, -40);
        var (corner, x, y) = shape.Lies ? (Corner.BottomRight, -50f, 320f) : (Corner.Bottom, 0, 90);
        _conditions.At(corner, x, y + 282);
        _map.At(corner, shape.Lies ? x - 960 : -480, y);
        _leave.At(corner, shape.Lies ? x : 125, y);
    }

    void Fill()
    {
        var (here, next) = (Campaign.Level(Model.Level), Campaign.Level(Model.Level + 1));
        _scene.Add(new Node("road") { new MeshRenderer { Mesh = Departure.Road(here.Land), Material = SignPainter.Material } });
        if (next.Emblem is { } emblem)
            _scene.Add(OnHorizon(emblem));
        _place.Text = next.Id.Localized().InCapitals();
        if (Model.IsBrief)
            _conditions.With(Sign().With(_kit.Text("LevelUpCondition0", Letters.Outlined(42, 0x0B4A26) with { Wrap = true }, _maxStationLevel).Fill(new(40, 24))));
        foreach (var condition in Model.IsBrief ? [] : Model.Conditions)
        {
            var (bar, done, sign) = (_kit.Bar(Tones.Sky, height: 62).Fill(new(32, 146, 32, 28)), _kit.Icon(Icon.Done, 88).At(Corner.TopRight, Corner.Center, -14, -14), Sign());
            _conditions.With(sign.With(_kit.Icon(condition.Icon, 104).At(Corner.TopLeft, 30, -28),
                _kit.Text(condition.Text, Letters.Outlined(40, 0x0B4A26) with { Align = TextAlign.Left, Wrap = true, LineHeight = .95f }).Fill(new(148, 26, 30, 104)), bar, done));
            _goals.Add((sign, bar, done.Node));
        }
        Node[] rewards = [.. Model.Rewards.AsCards().ByRarity().Select(reward => _kit.RewardPreview(reward, Card).Node)];
        var rows = rewards.Length > MostInRow ? 2 : 1;
        _rewards.Columns = (rewards.Length + rows - 1) / rows;
        _rewards.With(rewards);
        var size = Math.Min(1, Math.Min(Boot.X / Length(_rewards.Columns), Boot.Y / Length(rows)));
        _rewards.Rect.LocalScale = new(size, size, 1);
        // The camper shakes, as if somebody had just thrown in the last bag.
        _ = _scene.Children[0].ScaleTo(1, .4f).From(new Vector3(1, .95f, 1)).Ease(Ease.OutElastic).Unscaled();
    }

    static float Length(int cards) => cards * (Card + Kit.Gap) - Kit.Gap;

    Image Sign() => _kit.Surface(Surfaces.GuideSign()).Sized(560, 236).Grow().Across();

    /// <summary>The landmark of the next place, always as high as a hill.</summary>
    static Node OnHorizon(Prop emblem)
    {
        var points = emblem.Mesh.Positions;
        var (min, max) = (points.Aggregate(Vector3.Min), points.Aggregate(Vector3.Max));
        var scale = 10 / Math.Max(max.Y - min.Y, (max.X - min.X) * .8f);
        return emblem.Standing().Placed(-9, -.3f, -42, 160, scale);
    }

    void ShowProgress(IList<LevelUpProgress> all)
    {
        for (var i = 0; i < _goals.Count; i++)
        {
            _goals[i].Bar.Set(all[i].Done, all[i].All);
            _goals[i].Bar.Tones = all[i].IsMet ? Tones.Green : Tones.Sky;
            _goals[i].Done.ActiveSelf = all[i].IsMet;
        }
        var isReady = all.All(progress => progress.IsMet);
        _leave.Look = isReady ? Look.Orange : Look.Disabled;
        if (isReady != _isReady)
            Raise(isReady);
    }

    /// <summary>The lamp turns green, the barrier goes up, and the lookout looks ahead. Otherwise he looks back at the player.</summary>
    void Raise(bool isReady)
    {
        var seconds = _isReady is null ? 0 : .6f;
        _isReady = _green.ActiveSelf = _answering.ActiveSelf = isReady;
        _red.ActiveSelf = _asking.ActiveSelf = !isReady;
        var (arm, gaze) = (Rotations.Euler(0, 0, isReady ? -97 : -2), Rotations.Yaw(isReady ? 20 : 196));
        if (seconds == 0)
            (_arm.Transform.LocalRotation, _lookout.Transform.LocalRotation) = (arm, gaze);
        else
            new Sequence(_scene).Unscaled().Join(_arm.RotateLocalTo(arm, seconds)).Join(_lookout.RotateLocalTo(gaze, seconds));
    }
}
