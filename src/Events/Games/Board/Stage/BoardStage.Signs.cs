using System.Numerics;
using R3;

namespace Events;

// The signs over the stage. Each stays at the thing to which it belongs, in a window of any shape.
partial class BoardStage
{
    /// <summary>How many chests are shown: the first that are still closed, and always the grand prize.</summary>
    const int ShownChests = 3;

    static readonly Vector3 HubPlace = new(0, 1.1f, 0);

    readonly Node _signs = Node.Ui("signs").Fill(), _roadSigns = Node.Ui("road signs").Fill(), _round = Node.Ui("round").Sized(660, 600).At(Corner.Center);
    readonly Group _roadFade = new(), _boardFade = new();
    readonly List<(Node Sign, Func<Vector3> Place, float Up)> _placed = [];
    readonly FlyingNumber _number = new();
    readonly ParticleSystem _gold = new Kit().Effect(Glints.Fountain());
    readonly ChestSign _sign = Make("sign", new ChestSign(), 606, 116);
    readonly BuilderPin _player = Make("player", new BuilderPin(), 134, 169);
    readonly Button _skip = new Kit().TapArea(isBackdrop: true).Fill();
    readonly HashSet<int> _open;
    readonly Subject<(int Number, Rect Place)> _stopClicked = new(), _chestClicked = new(), _roadClicked = new();
    PartnerSign[] _partners;
    Label _hub;
    Edges _room;
    bool _lies;

    public Node Room => _skip.Node;
    public Node Sign => _sign.Node;
    public Node Wheel => _round;
    public Node Stop => _stops[_car.Stop].Light;
    public IEnumerable<Node> Multipliers => _stops[_car.Stop..].Concat(_stops[.._car.Stop]).Where(stop => !stop.Stop.HoldsMiles).Select(stop => stop.Light);
    public Node? Partner => Roads.All[Roads.Played].Partner is null ? null : _partners[Roads.Played].Tap.Node;

    bool IsOver => _open.Contains(_table.Chests[^1].Number);

    /// <summary>Shows the multiplier in the hub of the wheel.</summary>
    int Multiplier { set => _hub.Text = value > 0 ? $"x{value}" : ""; }

    /// <summary>The player has tapped a stop, a chest or a road. A tip about it belongs beside the given place.</summary>
    public Observable<(int Number, Rect Place)> StopClicked => _stopClicked;
    public Observable<(int Number, Rect Place)> ChestClicked => _chestClicked;
    public Observable<(int Number, Rect Place)> RoadClicked => _roadClicked;

    /// <summary>Shows the values of all stops.</summary>
    public void ShowStops(IReadOnlyList<int> values)
    {
        foreach (var (stop, value) in _stops.Zip(values))
            stop.Stop = stop.Stop with { Value = value };
    }

    /// <summary>Fits the stage into the room that the bars leave.</summary>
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
        _crossroads.Lay(_lies, _lies ? sight.Middle.X + Rect.Width / 2 / sight.Metre - 2 : 0);
        _guest.Transform.LocalPosition = _lies ? new(12.3f, 0, 2.2f) : new(2.75f, 0, -10.6f);
        // Covers the mesas at the upper edge of the stage.
        _sky.Rect.Size = new(Rect.Width, 130);
        _sky.Rect.AnchoredPosition = new(0, Rect.Height / 2 - 90);
        _view.Open(Rect.Size / sight.Metre, BoardSight.Distance);
        _view.Middle = sight.Middle;
        _number.Size = sight.Metre / BoardSight.Drawn;
        _gold.Rect.LocalScale = new(_number.Size);
        foreach (var (place, chest) in _chests.Index())
        {
            chest.Chest.Transform.LocalPosition = PlaceOf(place);
            chest.Chest.Transform.LocalScale = new(_lies ? 1.35f : 1);
        }
        Place();
    }

    protected override void OnUpdate() => Place();

    void MakeSigns(Portraits portraits)
    {
        var kit = new Kit();
        _roadSigns.Add(_roadFade);
        _signs.Add(_boardFade);
        Put(_roadSigns, _sign, () => _lies ? new(.3f, 0, -7.3f) : new(-3.78f, 0, -7.05f));
        _sign.Tap.Clicked += () => Tell(_chestClicked, _sign.Next, _sign.Rect);
        foreach (var (number, stop) in _stops.Index())
        {
            Put(_signs, stop.Tap, () => stop.Top);
            stop.Tap.Clicked += () => Tell(_stopClicked, number, stop.Tap.Rect);
        }
        _hub = kit.Value("", Letters.OnGold(100)).Sized(220, 130).With(_round);
        Put(_signs, _hub, () => HubPlace, 2);
        foreach (var (number, place) in _chests.Index())
        {
            foreach (var sign in place.Signs)
                Put(_roadSigns, sign, () => PlaceOf(number) + place.Before, -8);
            Put(_roadSigns, place.Tap, () => PlaceOf(number), 60);
            place.Tap.Clicked += () => Tell(_chestClicked, place.Shown.Number, place.Tap.Rect);
        }
        _player.Show(_table.Player, portraits);
        _player.Rect.Pivot = Corner.Bottom;
        Put(_roadSigns, _player, () => _crossroads.Front);
        _partners = [.. _table.Roads.All.Select(_ => Make("partner", new PartnerSign(), PartnerSign.Width, PartnerSign.Height))];
        foreach (var (road, partner) in _partners.Index())
        {
            partner.Rect.Pivot = Corner.Bottom;
            Put(_roadSigns, partner, () => _crossroads.EndOf(road));
            partner.Tap.Clicked += () => Tell(_roadClicked, road, partner.Rect);
        }
        _skip.Node.Add(new SilentButton());
        _skip.Clicked += Skip;
        _signs.With(_number.Label);
    }

    /// <summary>While an act plays, a tap only ends that.</summary>
    void Tell(Subject<(int Number, Rect Place)> asked, int number, Rect place)
    {
        if (_acts.ArePlaying)
            Skip();
        else
            asked.OnNext((number, place));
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

    /// <summary>The scale of a sign at a point: signs that are nearer are a little larger.</summary>
    float SizeAt(Vector3 place) => Vector2.Distance(_view.Seen(place), _view.Seen(place + Vector3.UnitX)) / BoardSight.Drawn;

    void ShowChests()
    {
        var roads = Roads;
        var next = _table.Chests.FirstOrDefault(chest => chest.Pieces > roads.Done);
        _sign.Show(next, next is null ? 0 : roads.MilesTo(next.Pieces));
        var first = Math.Min(_table.Chests.TakeWhile(chest => _open.Contains(chest.Number)).Count(), _table.Chests.Count - _chests.Length);
        foreach (var (number, place) in _chests.Index())
        {
            var chest = number == _chests.Length - 1 ? _table.Chests[^1] : _table.Chests[first + number];
            place.Show(chest with { IsOpened = _open.Contains(chest.Number) }, roads.Done, chest == next);
        }
    }
}
