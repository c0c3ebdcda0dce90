namespace Events;

partial class DetoursScreen
{
    /// <summary>The room above the boards, beside them, and between two of them, where their lamps are.</summary>
    const float Top = 262, Side = 36, Gap = 52;

    readonly List<Billboard> _boards = [];

    GameFrame _frame;
    Node _posts, _scaffold;
    RoundButton _rules;

    protected override Node Build(Kit kit)
    {
        var close = kit.CloseButton().At(Corner.TopRight, -29, -29);
        var front = Node.Ui("front").With(
            _posts = Node.Ui("posts").Fill(), _scaffold = Node.Ui("scaffold").Fill(),
            kit.Icon(ScaffoldSurfaces.Sign).Sized(740, 172).At(Corner.Top, 0, -30).With(kit.Text("detours", Letters.Title(108, 0x7A2E08)).Sized(620, 140)),
            _rules = kit.RoundButton(Icon.Info, 122).At(Corner.TopLeft, 31, -29),
            close);
        return (_frame = kit.GameFrame("detours", close, front, Arrange, kit.Surface(ScaffoldSurfaces.Evening).Fill(), front)).Node;
    }

    void Hang(IReadOnlyList<Detour> detours)
    {
        _scaffold.DestroyChildren();
        _boards.Clear();
        foreach (var detour in detours)
        {
            var board = Billboard.Of(detour, isNext: _boards.All(other => other.Detour.State != DetourState.Next));
            _boards.Add(board);
            Answer(board);
        }
        _frame.Arrange();
        ShowTime();
        foreach (var (i, board) in _boards.Index())
            board.Arrive(.1f + i * .09f);
    }

    /// <summary>Hangs the boards one above the other, in a landscape window on two scaffolds.</summary>
    void Arrange(PageShape shape)
    {
        if (_boards.Count == 0)
            return;
        var rows = RowsOf(_boards, shape.Lies).ToList();
        var columns = shape.Lies && rows.Count > 1 ? 2 : 1;
        var whole = rows.Sum(row => row[0].Share);
        var (left, sum) = (0, 0f);
        while (columns == 2 && left < rows.Count - 1 && sum < whole / 2)
            sum += rows[left++][0].Share;
        var width = Math.Min((shape.Size.X - Side * (columns + 1)) / columns, 1500);
        _posts.DestroyChildren();
        var start = (shape.Size.X - columns * width - (columns - 1) * Side) / 2;
        foreach (var column in columns == 2 ? new[] { rows[..left], rows[left..] } : [rows])
        {
            Arrange(column, start, width, shape.Size.Y);
            start += width + Side;
        }
    }

    void Arrange(IReadOnlyList<Billboard[]> rows, float x, float width, float height)
    {
        _posts.With([.. ScaffoldSurfaces.Posts(x, width)]);
        var stretch = Math.Min((height - Top - Side - Gap * (rows.Count - 1)) / rows.Sum(row => row[0].Share), 1.6f);
        var y = Top;
        foreach (var row in rows)
        {
            var (each, high) = ((width - Side * .6f * (row.Length - 1)) / row.Length, row[0].Share * stretch);
            foreach (var (i, board) in row.Index())
                _scaffold.With(board.Sized(each, high).At(Corner.TopLeft, x + i * (each + Side * .6f), -y));
            y += high + Gap;
        }
    }

    /// <summary>The boards by row. Those of later events share a row, unless a landscape window has room for them one by one.</summary>
    static IEnumerable<Billboard[]> RowsOf(IReadOnlyList<Billboard> boards, bool lies)
    {
        foreach (var board in boards.Where(board => board is not LaterBoard))
            yield return [board];
        var later = boards.Where(board => board is LaterBoard).ToArray();
        foreach (var row in later.Chunk((later.Length, lies) switch { (3, false) => 3, (<= 3, true) => 1, _ => 2 }))
            yield return row;
    }
}
