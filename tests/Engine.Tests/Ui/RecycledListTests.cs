namespace Engine.Tests;

public sealed class RecycledListTests : IDisposable
{
    readonly Stage _stage = new();
    readonly ScrollView _view;
    readonly RecycledList<Image> _list;
    readonly List<string> _calls = [];
    int _built;

    public RecycledListTests()
    {
        _view = _stage.Add(new ScrollView(), 0, 0, 400, 1000);
        _view.Content = _stage.Box(0, 0, 400, 0, _view.Node).At(Corner.Top).Rect;
        _view.Content.Pivot = Corner.Top;
        _list = new(() =>
        {
            _built++;
            var node = Node.Ui("row");
            node.Add<Image>();
            return node.Require<Image>();
        }) { Gap = 10 };
        _view.Node.Add(_list);
        _list.Shown += (_, index) => _calls.Add($"+{index}");
        _list.Hidden += (_, index) => _calls.Add($"-{index}");
        _list.Deleting += (_, index) => _calls.Add($"x{index}");
    }

    public void Dispose() => _stage.Dispose();

    string Taken()
    {
        var taken = string.Join(' ', _calls);
        _calls.Clear();
        return taken;
    }

    [Fact]
    public void Rows_that_leave_come_back_for_other_entries()
    {
        _list.Fill(Enumerable.Repeat(100f, 50));
        Assert.Equal(5490, _view.Content.Height);
        Assert.Equal("+0 +1 +2 +3 +4 +5 +6 +7 +8 +9", Taken());

        _view.Offset = new(0, 110);
        Assert.Equal("-0 +10", Taken());
        _list.Center(20);
        Assert.Equal(1750, _view.Offset.Y);
        Assert.Equal(Enumerable.Range(16, 9), _list.Visible.Select(visible => visible.Index));
        Assert.Equal(10, _built);
        foreach (var (index, row) in _list.Visible)
            Assert.Equal(1750 - index * 110, row.Transform.Position.Y - _view.Rect.Max.Y);
        Taken();

        _list.Delete(3);
        Assert.Equal(16, _list.Visible.First().Index);
        Taken();
        _list.Delete(16);
        Assert.Equal("x16 +24", Taken());
        Assert.Equal(48 * 110 - 10, _view.Content.Height);
    }

    [Fact]
    public void More_rows_are_built_when_more_are_seen()
    {
        _list.Fill(Enumerable.Repeat(100f, 50));
        _view.Offset = new(0, 95);
        _view.Rect.Height = 1300;
        _view.Offset = new(0, 96);
        Assert.Equal(Enumerable.Range(0, 13), _list.Visible.Select(visible => visible.Index));
        Assert.Equal(13, _list.Visible.Select(visible => visible.Row).Distinct().Count());
    }

    [Fact]
    public void Entries_have_heights_of_their_own()
    {
        _list.Fill(300, 50, 620, 80);
        Assert.Equal("+0 +1 +2", Taken());
        _view.Position = default;
        Assert.Equal("+3", Taken());

        _list.Fill();
        Assert.Equal("-3 -2 -1 -0", Taken());
        _list.Fill(40);
        Assert.Equal("+0", Taken());
    }
}
