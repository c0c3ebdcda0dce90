using Raylib_cs;

namespace Engine;

/// <summary>
/// The mouse as the window library reports it on every system. The first finger on a screen counts as the mouse, and others aren't noticed.
/// A click between two frames is lost, and of the wheel only the last turn of a frame is left.
/// </summary>
sealed class PlainMouse(params MouseButton[] heard) : IPointerDevice
{
    static readonly (MouseButton Button, Raylib_cs.MouseButton On)[] Buttons =
    [
        (MouseButton.Left, Raylib_cs.MouseButton.Left), (MouseButton.Right, Raylib_cs.MouseButton.Right),
        (MouseButton.Middle, Raylib_cs.MouseButton.Middle), (MouseButton.Back, Raylib_cs.MouseButton.Side),
    ];

    readonly (MouseButton Button, Raylib_cs.MouseButton On)[] _buttons = [.. Buttons.Where(button => heard.Contains(button.Button))];

    public PlainMouse() : this(Enum.GetValues<MouseButton>()) { }

    public void Poll(PointerQueue queue)
    {
        var (position, wheel) = (Raylib.GetMousePosition(), Raylib.GetMouseWheelMoveV());
        queue.MoveMouse(position);
        // The window library counts turns to the left.
        queue.TurnWheel(wheel with { X = -wheel.X });
        foreach (var (button, on) in _buttons)
            if (Raylib.IsMouseButtonPressed(on) || Raylib.IsMouseButtonReleased(on))
                queue.SwitchButton(button, Raylib.IsMouseButtonDown(on), position);
    }
}
