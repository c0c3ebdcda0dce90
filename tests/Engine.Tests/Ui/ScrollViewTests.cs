using System.Numerics;

namespace Engine.Tests;

public sealed class ScrollViewTests : IDisposable
{
    readonly Stage _stage = new();
    readonly ScrollView _view;
    readonly Node[] _rows;

    public ScrollViewTests()
    {
        _view = _stage.Add(new ScrollView(), 0, 0, 400, 500);
        _view.Node.Add<Mask>();
        _view.Node.Add<Image>();
        _view.Content = _stage.Box(0, -250, 400, 1000, _view.Node).Rect;
        _rows = [.. Enumerable.Range(0, 10).Select(i => _stage.Box(0, 450 - i * 100, 400, 100, _view.Content.Node))];
    }

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void The_content_follows_the_finger_runs_on_and_springs_back()
    {
        Assert.Equal(1, _view.Position.Y);
        _stage.Swipe(_view, new(0, 100), 10);
        var dragged = _view.Offset.Y;
        Assert.InRange(dragged, 80, 100);
        _stage.Game.Play(1);
        Assert.InRange(_view.Offset.Y, dragged + 50, 500);

        _view.Stop();
        _view.Position = Vector2.Zero;
        _stage.Hand.Press(Hand.PlaceOf(_view.Rect));
        _stage.Game.Step();
        _stage.Hand.Move(Hand.PlaceOf(_view.Rect) + new Vector2(0, 10));
        _stage.Game.Step();
        _stage.Hand.Move(Hand.PlaceOf(_view.Rect) + new Vector2(0, 110));
        _stage.Game.Step();
        Assert.InRange(_view.Position.Y, -.4f, -.1f);

        _stage.Hand.Release();
        _stage.Game.Play(1);
        Assert.Equal(0, _view.Position.Y, .001f);
    }

    [Fact]
    public void Items_are_brought_into_view()
    {
        _view.Show(_rows[7].Rect);
        Assert.Equal(300, _view.Offset.Y, .01f);
        Assert.True(_view.IsVisible(_rows[3].Rect));
        Assert.False(_view.IsVisible(_rows[2].Rect));

        _view.Show(_rows[4].Rect);
        Assert.Equal(300, _view.Offset.Y, .01f);
        _view.Show(_rows[0].Rect);
        Assert.Equal(1, _view.Position.Y);
    }

    [Fact]
    public void The_wheel_scrolls_what_can_still_move()
    {
        _stage.Hand.State.Position = Hand.PlaceOf(_view.Rect);
        _stage.Hand.State.Wheel = new(0, -1);
        _stage.Game.Step();
        Assert.Equal(140, _view.Offset.Y, .01f);
        _stage.Hand.State.Wheel = new(0, 5);
        _stage.Game.Step();
        Assert.Equal(0, _view.Offset.Y, .01f);
    }

    [Fact]
    public void The_wheel_scrolls_a_page_also_over_a_strip_in_it()
    {
        var strip = new ScrollView { Horizontal = true, Vertical = false, Content = _stage.Box(200, 0, 800, 100, _rows[3]).Rect };
        _rows[3].Add(strip);
        _rows[3].Add<Image>();
        _stage.Hand.State.Position = Hand.PlaceOf(_rows[3].Rect);
        _stage.Hand.State.Wheel = new(0, -1);
        _stage.Game.Step();
        Assert.Equal((0, 140), (strip.Offset.X, _view.Offset.Y));
        _stage.Hand.State.Position = Hand.PlaceOf(_rows[3].Rect);
        _stage.Hand.State.Wheel = new(1, 0);
        _stage.Game.Step();
        Assert.Equal((140, 140), (strip.Offset.X, _view.Offset.Y));
    }

    [Theory]
    [InlineData(0, 1, 1)]
    [InlineData(5, 1, .4f)]
    [InlineData(9, 1, 0)]
    [InlineData(2, 2, .8333f)]
    [InlineData(9, .4f, 1)]
    public void An_item_is_put_in_the_middle_as_far_as_the_ends_allow(int row, float scale, float position)
    {
        _view.Content.LocalScale = new(scale);
        _view.Center(_rows[row].Rect);
        Assert.Equal(position, _view.Position.Y, .001f);
    }
}
