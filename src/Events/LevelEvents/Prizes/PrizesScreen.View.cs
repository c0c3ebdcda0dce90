namespace Events;

// The billboard from close by. Below it the road that leads there, with what lies beside it; or the stairs for the winners.
partial class PrizesScreen
{
    const float Side = 36, BoardHeight = 620, BoardTop = 92, SignHeight = 128, Foot = 236, LyingList = 1320;

    readonly Kit _kit = new();
    readonly PrizeSign[] _signs = new PrizeSign[2];
    GameFrame _frame;
    Node _board, _panel, _steps, _places, _foot, _posts;
    KitButton _enter;

    protected override Node Build(Kit kit)
    {
        var close = kit.CloseButton().At(Corner.TopRight, -29, -29);
        var front = Node.Ui("front").With(
            _posts = Node.Ui("posts").Fill(), _panel = Node.Ui("panel").With(_steps = Node.Ui("steps").Fill(), _places = Node.Ui("places").Fill()),
            _signs[0] = PrizeSign.Make(kit, "prizes_steps", Icon.Road), _signs[1] = PrizeSign.Make(kit, "prizes_places", Icon.Trophy),
            _board = Node.Ui("board"), _foot = Node.Ui("foot").With(_enter = kit.Button(Look.Green, "").Sized(640, 184)), close);
        return (_frame = kit.GameFrame("prizes", close, front, Arrange, kit.Surface(ScaffoldSurfaces.Evening).Fill(), front)).Node;
    }

    void Dress(EventPrizes prizes)
    {
        var (detour, one) = (prizes.Detour, prizes.Detour.Event);
        _board.With(PrizeBoard.Make(_kit, prizes, detour.Until - prizes.Now).Fill());
        var ground = _kit.Surface(Surfaces.Panel(one.Poster.Sky, 54)).Fill();
        _panel.With(ground, _kit.Pattern(one.Pass.Mark).Fill(new(14)));
        foreach (var below in new[] { _panel.Children[^1], ground.Node })
            below.MoveToBack();
        _steps.With(PrizeRoad.Heads(_kit, one.Pass).At(Corner.Top, 0, -26),
            _kit.List(0, [.. prizes.IsOpen ? Array.Empty<Node>() : [PrizeRoad.Barrier(_kit, _portraits.Of(one.Visitor))], .. prizes.Steps.Select((step, number) => PrizeRoad.Stop(_kit, prizes, step, number, _portraits))]).Fill(new(24, 130, 24, 14)));
        _places.With(_kit.List(0, PrizeStairs.Make(_kit, prizes, _portraits)).Fill(new(24, 14)));
        _enter.Text = detour.IsJoined ? "prizes_continue" : "prizes_start";
        _foot.ActiveSelf = prizes.IsOpen;
        _frame.Arrange();
    }

    void Arrange(PageShape shape)
    {
        var (size, foot) = (shape.Size, _foot.ActiveSelf ? Foot : Side);
        var left = size.X - LyingList - Side;
        if (shape.Lies)
        {
            _board.Sized(left - 2 * Side, size.Y - BoardTop - foot - 40).At(Corner.TopLeft, Side, -BoardTop);
            _foot.Sized(left, Foot).At(Corner.BottomLeft);
        }
        else
        {
            _board.Sized(size.X - 2 * Side, BoardHeight).At(Corner.TopLeft, Side, -BoardTop);
            _foot.Sized(size.X, Foot).At(Corner.Bottom);
        }
        var (x, top, width) = shape.Lies ? (left, 150f, LyingList - 20f) : (Side / 2, BoardTop + BoardHeight + SignHeight + 26, size.X - Side);
        _panel.Sized(width, size.Y - top - (shape.Lies ? Side : foot)).At(Corner.TopLeft, x, -top);
        foreach (var (i, sign) in _signs.Index())
            sign.Sized(shape.Lies ? 520 : 590, SignHeight + 20).At(Corner.TopLeft, x + 30 + i * (shape.Lies ? 540 : 614), -(top - SignHeight));
        _enter.At(Corner.Center, 0, 6);
        _posts.DestroyChildren();
        foreach (var post in new[] { .14f, .86f })
            _posts.Add(_kit.Surface(ScaffoldSurfaces.Post).At(Corner.TopLeft, Corner.Top, (shape.Lies ? left : size.X) * post, 0));
    }
}
