using System.Numerics;

namespace Events;

// What is written over the stage. It keeps to the things that it is about, in a window of any shape.
partial class BoardStage
{
    /// <summary>Metres behind the end of the road at which the two builders stand.</summary>
    const float PlayerBehind = 2.65f, PartnerBehind = 1.35f;

    static readonly Vector3 SignPlace = new(0, 0, -7.6f), HubPlace = new(0, 1.1f, 0), NearLane = new(0, 0, .4f);

    readonly Node _signs = Node.Ui("signs").Fill(), _roadSigns = Node.Ui("road signs").Fill();
    readonly Group _roadFade = new();
    readonly List<(Node Sign, Func<Vector3> Place, float Up)> _placed = [];
    readonly FlyingNumber _number = new();
    readonly ParticleSystem _gold = new Kit().Effect(Glints.Fountain());
    readonly ChestSign _sign = Make("sign", new ChestSign(), 606, 116);
    readonly BuilderPin _player = Make("player", new BuilderPin(), 134, 169), _partner = Make("partner", new BuilderPin(), 134, 169);
    readonly Button _skip = new Kit().TapArea().Fill();
    Label _hub;
    (Pill Miles, Node Done, Pill Ready)[] _prizes;
    Edges _room;
    bool _lies;

    public Node Sign => _sign.Node;

    /// <summary>The player wants to build this one.</summary>
    public event Action<int>? RoadClicked;

    /// <summary>What has been collected lies in the hub of the wheel.</summary>
    int Multiplier { set => _hub.Text = value > 0 ? $"x{value}" : ""; }

    /// <summary>The player asks about a stop or a chest. What he is told belongs beside it.</summary>
    public event Action<int, Rect>? StopClicked, ChestClicked;

    /// <summary>What the stops hold now, with this bet and all that has been collected.</summary>
    public void ShowStops(IReadOnlyList<int> values)
    {
        foreach (var (stop, value) in _stops.Zip(values))
            stop.Stop = stop.Stop with { Value = value };
    }

    /// <summary>Somebody joins him.</summary>
    public void Meet(RoadBuilder partner, Portraits portraits)
    {
        _partner.Node.ActiveSelf = true;
        _partner.Show(partner, portraits);
        _partner.Hop();
        Miles = Miles with { Partner = partner.Miles };
    }

    /// <summary>What of the window the bars leave, and whether it lies.</summary>
    public void Fit(Edges room, bool lies)
    {
        (_room, _lies) = (room, lies);
        if (Node is not null && IsRunning)
            OnRectSizeChanged();
    }

    protected override void OnEnable() => OnRectSizeChanged();

    protected override void OnRectSizeChanged()
    {
        var sight = BoardSight.In(Rect.Size, _room, _lies);
        if (_crossroads is not null)
        {
            sight = _lies ? sight with { Middle = sight.Middle + new Vector3(5.1f, 0, 0) } : sight with { Metre = 104, Middle = new(0, 0, -2.5f) };
            _crossroads.Lay(_lies, sight.Middle.X + Rect.Width / 2 / sight.Metre - 2);
        }
        _view.Open(Rect.Size / sight.Metre, BoardSight.Distance);
        _view.Middle = sight.Middle;
        _road.Course = sight.Course;
        _number.Size = sight.Metre / BoardSight.Drawn;
        _gold.Rect.LocalScale = new(_number.Size);
        foreach (var (place, chest) in _chests.Index())
        {
            chest.Transform.LocalPosition = PlaceOf(place);
            chest.Transform.LocalScale = new(_crossroads is not null && _lies ? 1.35f : 1);
        }
        Place();
    }

    protected override void OnUpdate() => Place();

    void MakeSigns(Portraits portraits)
    {
        var kit = new Kit();
        _roadSigns.Add(_roadFade);
        // Where the builders aren't: on the other side of them, once the road is long.
        Put(_roadSigns, _sign, () => _crossroads is not null ? _lies ? new(.3f, 0, -7.3f) : new(-3.6f, 0, -7.1f) : SignPlace with { X = float.Lerp(3, -3.5f, Math.Clamp((_road.End - 1.5f) / .9f, 0, 1)) });
        foreach (var (number, stop) in _stops.Index())
        {
            Put(_signs, stop.Tap, () => stop.Top);
            stop.Tap.Clicked += () => Tell(StopClicked, number, stop.Tap.Rect);
        }
        _hub = kit.Value("", Letters.OnGold(100)).Sized(220, 130);
        Put(_signs, _hub, () => HubPlace, 2);
        _prizes = [.. _table.Chests.Select((chest, place) => (
            kit.Tag($"{chest.Miles}", place == _table.Chests.Count - 1 ? TagLook.Red : TagLook.Purple, 40, 58),
            Node.Ui("done").With(kit.Tag($"{chest.Miles}", TagLook.Green, 40, 58).At(Corner.Center), kit.Icon(Icon.Done, 66).At(Corner.Center, 52, 100)),
            kit.Tag("boardgame_open".Localized(), TagLook.Green, 46, 66)))];
        foreach (var (place, (miles, done, ready)) in _prizes.Index())
        {
            var before = new Vector3(0, .1f, SizeOf(place) * 2.1f);
            done.ActiveSelf = _table.Chests[place].IsOpened;
            Put(_roadSigns, miles, () => PlaceOf(place) + before, -8);
            Put(_roadSigns, done, () => PlaceOf(place) + before, -8);
            // Whoever builds the road stands before it.
            Put(_roadSigns, ready, () => PlaceOf(place), 170);
            var tap = kit.TapArea().Sized(210, 230);
            Put(_roadSigns, tap, () => PlaceOf(place), 60);
            tap.Clicked += () => Tell(ChestClicked, place, tap.Rect);
        }
        _player.Show(_table.Player, portraits);
        _player.Rect.Pivot = _partner.Rect.Pivot = Corner.Bottom;
        foreach (var (number, road) in _table.Roads.Index())
        {
            var sign = Make("partner", new PartnerSign(road, number == _table.Played), PartnerSign.Width, PartnerSign.Height);
            sign.Rect.Pivot = Corner.Bottom;
            Put(_roadSigns, sign, () => _crossroads!.EndOf(number));
            sign.Tap.Clicked += () => RoadClicked?.Invoke(number);
        }
        Put(_roadSigns, _player, () => _crossroads?.Front ?? NewRoad.At(_road.End - PlayerBehind) + NearLane);
        Put(_roadSigns, _partner, () => NewRoad.At(_road.End - PartnerBehind) + NearLane);
        _partner.Node.ActiveSelf = _table.Partner is not null;
        if (_table.Partner is { } partner)
            _partner.Show(partner, portraits);
        _skip.Node.Add(new ButtonSound(null));
        _skip.Clicked += Skip;
        _signs.With(_number.Label);
    }

    /// <summary>While something plays, a tap ends that.</summary>
    void Tell(Action<int, Rect>? asked, int number, Rect place)
    {
        if (_acts.ArePlaying)
            Skip();
        else
            asked?.Invoke(number, place);
    }

    void Put(Node layer, Node sign, Func<Vector3> place, float up = 0)
    {
        layer.Add(sign);
        _placed.Add((sign, place, up));
    }

    void Place()
    {
        foreach (var stop in _stops)
            stop.MakeWay(_car.Transform.LocalPosition);
        foreach (var (sign, place, up) in _placed)
        {
            var size = SizeAt(place());
            sign.Rect.AnchoredPosition = _view.Seen(place()) + new Vector2(0, up * size);
            if (sign.Rect.LocalScale.Z != size)
                sign.Rect.LocalScale = new(size);
        }
    }

    /// <summary>How large a sign is at a point, against what it is drawn for. Near ones are a little larger.</summary>
    float SizeAt(Vector3 place) => Vector2.Distance(_view.Seen(place), _view.Seen(place + Vector3.UnitX)) / BoardSight.Drawn;

    void ShowMiles()
    {
        (_player.Miles, _partner.Miles) = (Miles.Player, Miles.Partner);
        if (_crossroads is not null)
            _player.Text = "boardgame_you".Localized();
        var next = _table.Chests.FirstOrDefault(chest => chest.Miles > Together + .01f);
        _sign.Show(next, Together);
        foreach (var (place, chest) in _chests.Index())
        {
            var isReady = _table.Chests[place].Miles <= Together + .01f && !_prizes[place].Done.ActiveSelf;
            chest.IsNext = _table.Chests[place] == next || isReady;
            (_prizes[place].Ready.Node.ActiveSelf, _prizes[place].Miles.Node.ActiveSelf) = (isReady, !isReady);
        }
    }
}
