using System.Numerics;

namespace Engine.Tests;

public sealed class GamepadCursorTests : IDisposable
{
    readonly Stage _stage = new();
    readonly GamepadCursor _cursor;
    readonly Button _button;
    int _clicks;

    public GamepadCursorTests()
    {
        _cursor = new(_stage.Hand, new());
        _stage.Game.Input.Source = _cursor;
        _button = _stage.Add(new Button(), 0, 0, 300, 300);
        _button.Node.Add<Image>();
        _button.Clicked += () => _clicks++;
        _stage.Hand.State.Position = Hand.PlaceOf(_button.Rect);
    }

    public void Dispose() => _stage.Dispose();

    void Press(GamepadButton button)
    {
        _stage.Hand.State.Gamepad[button] = true;
        _stage.Game.Step();
        _stage.Hand.State.Gamepad[button] = false;
        _stage.Game.Step();
    }

    [Fact]
    public void The_press_that_wakes_it_clicks_nothing_and_the_next_one_does()
    {
        Press(GamepadButton.South);
        Assert.True(_cursor.IsActive.Value);
        Assert.Equal(0, _clicks);
        _stage.Game.Step();
        Press(GamepadButton.South);
        Assert.Equal(1, _clicks);

        _stage.Hand.State.Position += new Vector2(3, 0);
        _stage.Game.Step();
        Assert.True(_cursor.IsActive.Value);
        _stage.Hand.State.Position += new Vector2(4, 0);
        _stage.Game.Step();
        Assert.False(_cursor.IsActive.Value);
    }

    [Fact]
    public void Sticks_and_shoulders_move_pointer_list_world_and_zoom()
    {
        _stage.Hand.State.LeftStick = new(.5f, 0);
        _stage.Game.Step(.1);
        Assert.Equal(330 + .25f * .1f * 1174 * .9f, _cursor.Position.X, .01f);

        _stage.Hand.State.LeftStick = default;
        _stage.Hand.State.RightStick = new(0, 1);
        _stage.Game.Step(.1);
        Assert.Equal(.1f * 1174 * .8f, _cursor.PanDelta.Y, .01f);

        var view = _stage.Add(new ScrollView(), 0, 0, 400, 400);
        view.Node.Add<Image>();
        view.Content = _stage.Box(0, -300, 400, 1000, view.Node).Rect;
        _stage.Hand.State.RightStick = new(0, -1);
        _stage.Game.Step(.1);
        Assert.True(_cursor.IsScrolling);
        Assert.Equal(.1f * 1174 * .6f * 2, view.Offset.Y, .01f);

        _stage.Hand.State.Gamepad[GamepadButton.RightShoulder] = true;
        _stage.Game.Step(.1);
        Assert.Equal(-.05f, _cursor.ZoomDelta, .0001f);
        _stage.Hand.State.Gamepad[GamepadButton.LeftTrigger] = true;
        _stage.Game.Step(.1);
        Assert.Equal(0, _cursor.ZoomDelta);
    }
}
