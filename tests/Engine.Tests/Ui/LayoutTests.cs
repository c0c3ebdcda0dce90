using System.Numerics;

namespace Engine.Tests;

public sealed class LayoutTests : IDisposable
{
    readonly Stage _stage = new();

    public void Dispose() => _stage.Dispose();

    /// <summary>The left, right, lower and upper edge on the canvas.</summary>
    static string Edges(Rect rect)
    {
        var (min, max) = (rect.ToWorld(new(rect.Min, 0)), rect.ToWorld(new(rect.Max, 0)));
        return $"{min.X:0} {max.X:0} {min.Y:0} {max.Y:0}";
    }

    [Fact]
    public void A_stretched_part_follows_its_parent_whichever_was_read_before()
    {
        var outer = _stage.Box(0, 0, 100, 100).Rect;
        var inner = _stage.Box(0, 0, 0, 0, outer.Node).Fill(new(10)).Rect;
        Assert.Equal(80, inner.Width);
        outer.Width = 200;
        Assert.Equal(180, inner.Width);
        Assert.Equal("-90 90 -40 40", Edges(inner));
        outer.Width = 300;
        Assert.Equal("-140 140 -40 40", Edges(inner));
    }

    [Fact]
    public void A_row_shares_what_is_left_and_gives_way_when_it_is_short()
    {
        var row = _stage.Add(new RowLayout { Gap = 10, Padding = new(20, 5, 20, 5) }, 0, 0, 400, 100);
        var icon = _stage.Box(0, 0, 60, 60, row.Node).Rect;
        var bar = _stage.Box(0, 0, 999, 30, row.Node).Rect;
        bar.Node.Add(new LayoutItem { Grow = 1, Stretch = true });

        _stage.Game.Step();
        Assert.Equal("-180 -120 -30 30", Edges(icon));
        Assert.Equal("-110 180 -45 45", Edges(bar));

        row.Rect.Width = 200;
        _stage.Game.Ui.LayOut(row.Rect);
        Assert.Equal("-10 80 -45 45", Edges(bar));

        bar.Node.ActiveSelf = false;
        _stage.Game.Step();
        Assert.Equal("-30 30 -30 30", Edges(icon));
    }

    [Fact]
    public void A_long_text_wraps_and_pushes_down_what_follows()
    {
        var card = _stage.Add(new ColumnLayout { Gap = 10, Padding = new(20), Align = new(.5f, 1) }, 0, 0, 500, 10);
        card.Node.Add(new SizeFitter { Width = false });
        var label = _stage.Add(new Label("Short", new() { Wrap = true }), 0, 0, 0, 0, card.Node);
        label.Node.Add(new LayoutItem { Stretch = true });
        var below = _stage.Box(0, 0, 100, 50, card.Node).Rect;
        _stage.Game.Step();
        var (oneLine, at) = (label.Rect.Height, below.LocalPosition.Y);

        label.Text = "A text so long that it needs three whole lines in this narrow card beside the road";
        _stage.Game.Step();

        Assert.True(label.Rect.Height > 2.5f * oneLine);
        Assert.Equal(460, label.Rect.Width);
        Assert.Equal(label.Rect.Height + 50 + 10 + 40, card.Rect.Height, .01f);
        Assert.True(below.LocalPosition.Y < at);
    }

    [Fact]
    public void What_a_tween_moves_stays_until_something_else_changes()
    {
        var column = _stage.Add(new ColumnLayout(), 0, 0, 100, 300);
        var first = _stage.Box(0, 0, 50, 50, column.Node).Rect;
        var second = _stage.Box(0, 0, 50, 50, column.Node).Rect;
        _stage.Game.Step();

        first.AnchoredPosition += new Vector2(0, 7);
        _stage.Game.Step();
        Assert.Equal("-25 25 7 57", Edges(first));

        second.Height = 70;
        _stage.Game.Step();
        Assert.Equal("-25 25 10 60", Edges(first));

        column.Enabled = false;
        second.Height = 10;
        first.AnchoredPosition = Vector2.Zero;
        _stage.Game.Ui.LayOut();
        Assert.Equal("-25 25 -25 25", Edges(first));
    }

    [Theory]
    [InlineData(5, 0, false, "-150 -50 -50 50 50 150 -150 -50 -50 50")]
    [InlineData(5, 0, true, "-150 -50 -50 50 50 150 -100 0 0 100")]
    [InlineData(3, 2, true, "-100 0 0 100 -50 50")]
    public void A_grid_fills_rows(int count, int columns, bool centered, string expected)
    {
        var grid = _stage.Add(new GridLayout { Cell = new(100), Columns = columns, CentersLastRow = centered, Align = new(0, 1) }, 0, 0, 300, 500);
        var cells = Enumerable.Range(0, count).Select(_ => _stage.Box(0, 0, 1, 1, grid.Node).Rect).ToArray();

        _stage.Game.Ui.LayOut();

        Assert.Equal(expected, string.Join(' ', cells.Select(cell => string.Join(' ', Edges(cell).Split(' ')[..2]))));
        Assert.Equal(250, cells[0].ToWorld(new(cells[0].Max, 0)).Y, .01f);
    }
}
