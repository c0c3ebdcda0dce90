using R3;

namespace Events;

/// <summary>The shelf with Victor's five chests. Those that were won are gone, and the next one is marked.</summary>
sealed class SavingsShelf : Component
{
    /// <summary>The distance from one chest to the next.</summary>
    public const float Step = 252;

    const float UprightStep = 286;

    static readonly Sprite Board = new("savings shelf", new Drawing(64, 330, (canvas, size) =>
    {
        using var board = Shape.Box(-40, 0, size.Width + 80, size.Height + 40);
        canvas.Outline(board, 7);
        canvas.Fill(board, 0xE0A25C, 0xB06A34, bevel: 7);
        for (var y = 92f; y < size.Height; y += 92)
            canvas.Fill(Shape.Box(0, y, size.Width, 5), 0x8A4E26, .7f);
    }) { Detail = 1.5f, Bleed = new(0, 12, 0, 0) });

    /// <summary>The same shelf upright, for landscape windows.</summary>
    static readonly Sprite Cupboard = new("savings cupboard", new Drawing(Step + 40, 1480, (canvas, size) =>
    {
        using var board = Shape.Box(0, 0, size.Width + 60, size.Height + 60, 40);
        canvas.Shadow(board, 0, 14, .4f);
        canvas.Outline(board, 7);
        canvas.Fill(board, 0xE0A25C, 0xB06A34, bevel: 7);
        for (var place = 1; place < 5; place++)
            canvas.Fill(Shape.Box(4, size.Height / 2 + (place - 2.5f) * UprightStep - 4, size.Width, 8), 0x8A4E26, .7f);
    }) { Detail = 1.5f, Bleed = new(40, 40, 0, 0) });

    readonly Node[] _places = new Node[Savings.All.Count];
    readonly Image[] _marks = new Image[Savings.All.Count];
    readonly Label[] _names = new Label[Savings.All.Count];
    readonly Subject<int> _tapped = new();
    Image _next, _board;

    /// <summary>The sign that says how often the shelf was filled.</summary>
    public Pill Stage { get; } = new Kit().Tag("", TagLook.Brown, 40, 70, width: 330);

    /// <summary>A chest was tapped.</summary>
    public Observable<int> Tapped => _tapped;

    protected override void OnCreate()
    {
        var kit = new Kit();
        Node.Add((_board = kit.Surface(Board).Fill()).Node, (_next = kit.Surface(Surfaces.Block(new(0xFFE45C, 0xFF9F0F), 34)).Sized(250, 262)).Node);
        foreach (var (place, (name, chest)) in Savings.All.Index())
        {
            var tap = kit.TapArea().Sized(Step, 262);
            tap.Clicked += () => _tapped.OnNext(place);
            _places[place] = tap.With(
                kit.ClosedChest(chest, 168 + place * 12).At(Corner.Bottom, 0, 64),
                _names[place] = kit.Text(name, Letters.Outlined(36, 0x4A2412)).Sized(236, 50).At(Corner.Bottom, 0, 14),
                _marks[place] = kit.Icon(Icon.Done, 74).At(Corner.Top, Corner.Center, 70, -80)).Node;
            Node.Add(_places[place]);
        }
        Node.Add(Stage.Node);
        Show(Next);
    }

    /// <param name="next">The chest for which the player digs; past the last one, all are gone.</param>
    public void Show(int next)
    {
        Next = next;
        if (_next is null)
            return;
        foreach (var (place, mark) in _marks.Index())
        {
            mark.Node.ActiveSelf = place < next;
            _names[place].Style = Letters.Outlined(36, place == next ? 0x8A3E04u : 0x4A2412);
        }
        _next.Node.ActiveSelf = next < _places.Length;
        OnRectSizeChanged();
    }

    public int Next { get; private set; }

    /// <summary>Puts the chests side by side, or one above the other where the shelf is upright.</summary>
    protected override void OnRectSizeChanged()
    {
        if (_next is null)
            return;
        var stands = Rect.Height > Rect.Width;
        _board.Sprite = stands ? Cupboard : Board;
        Stage.At(Corner.Top, Corner.Center, 0, stands ? -36 : 34).Transform.LocalScale = new(stands ? .8f : 1);
        foreach (var (place, chest) in _places.Index())
        {
            var along = (place - (_places.Length - 1) / 2f) * Step;
            chest.At(Corner.Center, stands ? 0 : along, stands ? -along / Step * UprightStep : 44);
        }
        if (Next < _places.Length)
            _next.At(Corner.Center, _places[Next].Rect.AnchoredPosition.X, _places[Next].Rect.AnchoredPosition.Y);
    }
}
