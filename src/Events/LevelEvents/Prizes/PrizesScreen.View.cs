namespace Events;

// At the top is the event's billboard. Below it are the steps of the pass as a road, or the prizes of the race as stairs.
partial class PrizesScreen
{
    const float Side = 36, BoardHeight = 620, BoardTop = 92, SignHeight = 128, Foot = 236, LyingList = 1320, StairsEdge = 14;

    readonly Kit _kit = new();
    readonly PrizeSign[] _signs = new PrizeSign[2];
    GameFrame _frame;
    PrizeBoard _board;
    ScrollView _road;
    Node _frontage, _panel, _ground, _steps, _places, _foot, _posts;
    Node? _goal, _winner;
    int _stairs;
    KitButton _enter;
    RoundButton _rules;

    protected override Node Build(Kit kit)
    {
        var close = kit.CloseButton().At(Corner.TopRight, -29, -29);
        var front = Node.Ui("front").With(
            _posts = Node.Ui("posts").Fill(), _panel = Node.Ui("panel").With(_ground = Node.Ui("ground").Fill(), _steps = Node.Ui("steps").Fill(), _places = Node.Ui("places").Fill()),
            _signs[0] = PrizeSign.Make(kit, "prizes_steps", Icon.Road), _signs[1] = PrizeSign.Make(kit, "prizes_places", Icon.Trophy),
            _frontage = Node.Ui("billboard"), _foot = Node.Ui("foot").With(_enter = kit.Button(Look.Green, "").Sized(640, 184).At(Corner.Center, 0, 6).Inviting()),
            _rules = kit.RoundButton(Icon.Info, 122).At(Corner.TopLeft, 31, -29), close);
        return (_frame = kit.GameFrame("prizes", close, front, Arrange, kit.Surface(ScaffoldSurfaces.Evening).Fill(), front)).Node;
    }

    void Dress(Detour detour, IReadOnlyList<LeaderboardPrize> places)
    {
        var one = detour.Event;
        _frontage.Holding((_board = PrizeBoard.Of(detour)).Fill());
        _board.Arrive(.1f);
        _ground.Holding(_kit.Surface(Surfaces.Panel(one.Poster.Sky, 54)).Fill(), _kit.Pattern(one.Pass.Mark).Fill(new(14)));
        _steps.Holding(PrizeRoad.Heads(_kit, one.Pass).At(Corner.Top, 0, -26), (_road = _kit.List(0, [.. Road(detour)])).Fill(new(24, 148, 24, 14)));
        var place = detour.IsJoined || detour.State == DetourState.Over ? detour.Place : 0;
        var stairs = PrizeStairs.Make(_kit, places, place, _portraits);
        (_winner, _stairs) = (stairs[0], places.Count);
        _places.Holding(_kit.List(0, stairs).Fill(new(24, StairsEdge)));
        _enter.Text = detour.IsJoined ? "prizes_continue" : "prizes_start";
        _foot.ActiveSelf = detour.State == DetourState.Open;
        _frame.Arrange();
        // Waits until all steps have their places.
        Tween.After(.05, Drive).Unscaled().Link(Node);
    }

    /// <summary>Scrolls from the first step to the one that the player has reached, or to the last on a tour, until he scrolls himself.</summary>
    void Drive()
    {
        if (_goal is null)
            return;
        _road.Center(_goal.Rect);
        Tween.Between(0, _road.Offset.Y, .9f, way =>
        {
            if (_road.IsDragging)
                Runtime.Current.Tweens.Kill(_road);
            else
                _road.Offset = new(0, way);
        }, _road).Ease(Ease.InOutCubic).Unscaled();
    }

    IEnumerable<Node> Road(Detour detour)
    {
        var (racer, reached) = (_portraits.Of(detour.Event.Visitor), _track?.Reached);
        _cells.Clear();
        _goal = null;
        if (detour.State == DetourState.Next || reached == 0)
            yield return PrizeRoad.Start(_kit, racer, isShut: detour.State == DetourState.Next);
        for (var step = 0; step < _rewards.Count; step++)
        {
            var isHere = reached == step + 1;
            var stop = PrizeRoad.Stop(_kit, step, isHere ? racer : null, [.. Cells(step)]);
            if (isHere || Model.IsTour && step == _rewards.Count - 1)
                _goal = stop;
            yield return stop;
        }
    }

    IEnumerable<PrizeCell> Cells(int step)
    {
        for (var row = 0; row < Math.Min(2, _rewards[step].Count); row++)
        {
            var (place, cell) = (new TrackPlace(step, row), PrizeRoad.Cell(_kit, row));
            cell.Clicked += () => Pick(place);
            yield return _cells[place] = cell;
        }
    }

    void Arrange(PageShape shape)
    {
        var (size, foot) = (shape.Size, _foot.ActiveSelf ? Foot : Side);
        var left = size.X - LyingList - Side;
        if (shape.Lies)
        {
            _frontage.Sized(left - 2 * Side, size.Y - BoardTop - foot - 40).At(Corner.TopLeft, Side, -BoardTop);
            _foot.Sized(left, Foot).At(Corner.BottomLeft);
        }
        else
        {
            _frontage.Sized(size.X - 2 * Side, BoardHeight).At(Corner.TopLeft, Side, -BoardTop);
            _foot.Sized(size.X, Foot).At(Corner.Bottom);
        }
        var (x, top, width) = shape.Lies ? (left, 150f, LyingList - 20f) : (Side / 2, BoardTop + BoardHeight + SignHeight + 26, size.X - Side);
        var height = size.Y - top - (shape.Lies ? Side : foot);
        _panel.Sized(width, height).At(Corner.TopLeft, x, -top);
        if (_winner is not null)
            PrizeStairs.Fit(_winner, _stairs, height - 4 * StairsEdge);
        foreach (var (i, sign) in _signs.Index())
            sign.Sized(shape.Lies ? 520 : 590, SignHeight + 20).At(Corner.TopLeft, x + 30 + i * (shape.Lies ? 540 : 614), -(top - SignHeight));
        _posts.DestroyChildren();
        _posts.With([.. ScaffoldSurfaces.Posts(0, shape.Lies ? left : size.X)]);
    }
}
