using System.Numerics;

namespace Engine.Tests;

public sealed class PointerTests : IDisposable
{
    readonly Stage _stage = new();
    readonly List<string> _calls = [];

    public void Dispose() => _stage.Dispose();

    sealed class Spy(List<string> calls) : Component, IPressable, IClickable, IDraggable
    {
        void IPressable.OnPress(Pointer pointer) => calls.Add("down");
        void IPressable.OnMove(Pointer pointer) => calls.Add("move");
        void IPressable.OnRelease(Pointer pointer) => calls.Add("up");
        void IPressable.OnCancel(Pointer pointer) => calls.Add("cancel");
        void IClickable.OnClick(Pointer pointer) => calls.Add("click");
        void IDraggable.OnDragPossible(Pointer pointer) => calls.Add("may drag");
        void IDraggable.OnDragBegin(Pointer pointer) => calls.Add("drag begins");
        void IDraggable.OnDrag(Pointer pointer) => calls.Add("drag");
        void IDraggable.OnDragEnd(Pointer pointer) => calls.Add("drag ends");
    }

    Node Target(float width = 400)
    {
        var node = _stage.Add(new Image(), 0, 0, width, 100).Node;
        node.Add(new Spy(_calls));
        return node;
    }

    string Taken()
    {
        var taken = string.Join(", ", _calls);
        _calls.Clear();
        return taken;
    }

    [Fact]
    public void A_finger_is_followed_in_order()
    {
        var target = Target();
        _stage.Tap(target);
        Assert.Equal("down, may drag, up, click", Taken());

        // 10 units are still a tap; 30 drag, and end over the same node.
        _stage.Swipe(target, new(10, 0), 1);
        Assert.Equal("down, may drag, move, up, click", Taken());
        _stage.Swipe(target, new(30, 0), 2);
        Assert.Equal("down, may drag, move, drag begins, drag, move, drag, up, click, drag ends", Taken());

        _stage.Swipe(target, new(0, 300), 1);
        Assert.Equal("down, may drag, move, drag begins, drag, up, drag ends", Taken());
    }

    [Fact]
    public void A_scroll_view_takes_the_press_over()
    {
        var view = _stage.Add(new ScrollView(), 0, 0, 400, 400);
        view.Node.Add<Mask>();
        view.Content = _stage.Box(0, -300, 400, 1000, view.Node).Rect;
        var target = _stage.Add(new Image(), 0, 300, 300, 100, view.Content.Node).Node;
        target.Add(new PressSpy(_calls));

        _stage.Swipe(target, new(0, 100), 2);
        Assert.Equal("down, move, cancel", Taken());
        _stage.Tap(target);
        Assert.Equal("down, up, click", Taken());
    }

    sealed class PressSpy(List<string> calls) : Component, IPressable, IClickable
    {
        void IPressable.OnPress(Pointer pointer) => calls.Add("down");
        void IPressable.OnMove(Pointer pointer) => calls.Add("move");
        void IPressable.OnRelease(Pointer pointer) => calls.Add("up");
        void IPressable.OnCancel(Pointer pointer) => calls.Add("cancel");
        void IClickable.OnClick(Pointer pointer) => calls.Add("click");
    }

    [Fact]
    public void Taps_meet_what_lies_on_top()
    {
        Target();
        var above = _stage.Add(new Image(), 0, 0, 200, 200);
        _stage.Tap(above);
        Assert.Equal("", Taken());

        var group = above.Node.Add<Group>();
        group.Alpha = 0;
        _stage.Tap(above);
        Assert.Equal("", Taken());

        group.BlocksTaps = false;
        _stage.Tap(above);
        Assert.Equal("down, may drag, up, click", Taken());
    }

    [Fact]
    public void The_mouse_is_a_finger_too()
    {
        var target = Target();
        _stage.Hand.State.Position = Hand.PlaceOf(target.Rect);
        _stage.Hand.State.Buttons[MouseButton.Left] = true;
        _stage.Game.Step();
        _stage.Hand.State.Buttons[MouseButton.Left] = false;
        _stage.Game.Step();
        Assert.Equal("down, may drag, up, click", Taken());
    }

    [Fact]
    public void What_vanishes_under_a_finger_hears_nothing_more()
    {
        var target = Target();
        _stage.Hand.Press(Hand.PlaceOf(target.Rect));
        _stage.Game.Step();
        target.Destroy();
        _stage.Game.Step();
        _stage.Hand.Release();
        _stage.Game.Step();
        Assert.Equal("down, may drag, move", Taken());
    }

    [Fact]
    public void One_button_at_a_time_can_be_pressed()
    {
        var (first, second) = (new Button(), new Button());
        first.Clicked += () => _calls.Add("first");
        second.Clicked += () => _calls.Add("second");
        _stage.Add(new Image(), 0, 0, 100, 100).Node.Add(first);
        _stage.Add(new Image(), 200, 0, 100, 100).Node.Add(second);
        _stage.Game.Input.IsMultiTouch = true;

        _stage.Hand.Press(Hand.PlaceOf(first.Rect));
        _stage.Game.Step();
        TapSecond();
        Assert.Equal("", Taken());
        _stage.Hand.Release();
        _stage.Game.Step();
        Assert.Equal("first", Taken());

        // A held button that goes away keeps nobody else from acting.
        _stage.Hand.Press(Hand.PlaceOf(first.Rect));
        _stage.Game.Step();
        first.Node.ActiveSelf = false;
        TapSecond();
        Assert.Equal("second", Taken());

        void TapSecond()
        {
            _stage.Hand.Press(Hand.PlaceOf(second.Rect), finger: 2);
            _stage.Game.Step();
            _stage.Hand.Release(2);
            _stage.Game.Step();
        }
    }

    [Fact]
    public void Where_one_finger_counts_another_clicks_only_if_it_comes_after_it()
    {
        var target = Target();
        _stage.Game.Input.IsMultiTouch = false;
        _stage.Hand.Press(Hand.PlaceOf(_stage.Add(new Image(), 0, 400, 100, 100).Rect));
        _stage.Game.Step();
        _stage.Hand.Press(Hand.PlaceOf(target.Rect), finger: 2);
        foreach (var finger in new[] { 1, 2 })
        {
            _stage.Game.Step();
            _stage.Hand.Release(finger);
        }
        _stage.Game.Step();
        Assert.Equal("", Taken());
        _stage.Tap(target);
        Assert.Equal("down, may drag, up, click", Taken());
    }

    [Fact]
    public void Taps_in_the_rhythm_of_those_that_ended_a_screen_reach_nothing_behind_it()
    {
        var (target, elsewhere) = (Target(), new Button());
        _stage.Add(new Image(), 0, 400, 100, 100).Node.Add(elsewhere);
        elsewhere.Clicked += () => _calls.Add("elsewhere");
        var screen = _stage.Add(new Image(), 0, 0, 400, 400);
        _stage.Tap(screen);
        screen.Node.Destroy();
        _stage.Game.Pointers.LetRest();

        for (var tap = 0; tap < 6; tap++)
        {
            _stage.Tap(target);
            _stage.Game.Play(.2);
        }
        Assert.Equal("", Taken());
        _stage.Tap(elsewhere);
        _stage.Game.Play(.4);
        _stage.Tap(target);
        Assert.Equal("elsewhere, down, may drag, up, click", Taken());

        // A tap after a second's pause is meant for the new.
        _stage.Game.Play(1);
        _stage.Game.Pointers.LetRest();
        _stage.Tap(target);
        Assert.Equal("down, may drag, up, click", Taken());

        // So are taps that go on without a pause, as on a chest that opens by tapping.
        _stage.Game.Pointers.LetRest();
        for (var tap = 0; tap < 9; tap++)
        {
            _stage.Game.Play(.2);
            _stage.Tap(target);
        }
        Assert.EndsWith("click", Taken());
    }

    [Fact]
    public void What_comes_by_itself_takes_no_tap_before_it_could_be_seen_however_long_it_took_to_come()
    {
        var target = Target();
        _stage.Game.Pointers.LetLook();
        _stage.Hand.Press(Hand.PlaceOf(target.Rect));
        _stage.Game.Step(5);
        _stage.Hand.Release();
        _stage.Game.Play(.4);
        _stage.Tap(target);
        Assert.Equal("", Taken());
        _stage.Game.Play(.4);
        _stage.Tap(target);
        Assert.Equal("down, may drag, up, click", Taken());
    }

    /// <summary>The tabs of a bar stay where they are when a page opens. Where the first is gone, both taps were for it.</summary>
    [Theory]
    [InlineData(true, "second")]
    [InlineData(false, "")]
    public void Quick_taps_on_neighbours_count_while_both_stay(bool firstStays, string heard)
    {
        var (first, second) = (new Button(), new Button());
        _stage.Add(new Image(), 0, 0, 90, 100).Node.Add(first);
        _stage.Add(new Image(), 100, 0, 90, 100).Node.Add(second);
        second.Clicked += () => _calls.Add("second");
        _stage.Tap(first);
        first.Node.ActiveSelf = firstStays;
        _stage.Game.Pointers.LetRest();
        _stage.Tap(second);
        Assert.Equal(heard, Taken());
    }

    [Fact]
    public void Whatever_covers_the_game_ends_presses_without_a_click()
    {
        var target = Target();
        _stage.Hand.Press(Hand.PlaceOf(target.Rect));
        _stage.Game.Step();
        _stage.Game.Application.Pause();
        Assert.Equal("down, may drag, cancel", Taken());
        _stage.Hand.Move(Hand.PlaceOf(target.Rect) + new Vector2(50, 0));
        _stage.Game.Step();
        _stage.Hand.Release();
        _stage.Game.Step();
        Assert.Equal("", Taken());
        _stage.Tap(target);
        Assert.Equal("down, may drag, up, click", Taken());
    }

    [Fact]
    public void Touches_tell_what_became_of_them()
    {
        var phases = new List<string>();
        _stage.Hand.Press(new(10, 10));
        Step();
        Step();
        _stage.Hand.Move(new(13, 10));
        Step();
        _stage.Hand.Release();
        Step();
        Step();
        Assert.Equal(["Began 0", "Resting 0", "Moved 3", "Ended 0", ""], phases);

        void Step()
        {
            _stage.Game.Step();
            phases.Add(string.Join(' ', _stage.Game.Input.Touches.Select(touch => $"{touch.Phase} {touch.Delta.X}")));
        }
    }
}
