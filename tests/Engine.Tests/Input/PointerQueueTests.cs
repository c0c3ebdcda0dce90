using System.Numerics;

namespace Engine.Tests;

/// <summary>All that is told here happens between two frames.</summary>
public sealed class PointerQueueTests
{
    readonly PointerQueue _queue = new();

    [Fact]
    public void Each_click_is_seen_where_it_was_made()
    {
        Click(10);
        Click(20);
        _queue.MoveMouse(new(30, 0));
        Assert.Equal(["10 down", "10 up", "20 down", "20 up", "30 up"], Frames(5, Mouse));
    }

    [Fact]
    public void A_flick_is_seen_at_both_ends_and_a_second_finger_in_the_same_frames()
    {
        _queue.PutFinger(7, new(10, 0));
        _queue.PutFinger(8, new(50, 0));
        _queue.MoveFinger(7, new(20, 0));
        _queue.MoveFinger(8, new(60, 0));
        _queue.MoveFinger(7, new(30, 0));
        _queue.LiftFinger(7);
        Assert.Equal(["7:10 8:50", "7:30 8:60", "8:60"], Frames(3, state => string.Join(' ', state.Touches.Select(touch => $"{touch.Id}:{touch.Position.X}"))));
    }

    [Fact]
    public void Turns_and_pinches_add_up_and_are_seen_once()
    {
        for (var i = 0; i < 3; i++)
        {
            _queue.TurnWheel(new(0, 1));
            _queue.Pinch(2);
        }
        Assert.Equal([(new Vector2(0, 3), 8f), (default, 1)], Frames(2, state => (state.Wheel, state.Pinch)));
    }

    [Fact]
    public void Of_the_clicks_on_a_frozen_picture_only_the_last_few_are_left()
    {
        for (var i = 1; i <= 30; i++)
            Click(i);
        Assert.Equal(["27 down", "28 down", "29 down", "30 down"], Frames(60, Mouse).Where(frame => frame.EndsWith("down")));
    }

    static string Mouse(InputState state) => $"{state.Position.X} {(state.Buttons[MouseButton.Left] ? "down" : "up")}";

    void Click(float x)
    {
        _queue.SwitchButton(MouseButton.Left, true, new(x, 0));
        _queue.SwitchButton(MouseButton.Left, false, new(x, 0));
    }

    T[] Frames<T>(int count, Func<InputState, T> seen) =>
    [
        .. Enumerable.Range(0, count).Select(_ =>
        {
            _queue.NextFrame();
            return seen(_queue.State);
        }),
    ];
}
