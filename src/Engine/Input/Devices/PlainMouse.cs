using Raylib_cs;

namespace Engine;

/// <summary>
/// The mouse as the window library has it on every system. It knows no fingers: the first one on a screen arrives as the mouse. A click
/// between two frames is lost to it, and of the wheel only the last turn of a frame is left.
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
        // It counts to the left.
        queue.TurnWheel(wheel with { X = -wheel.X });
        foreach (var (button, on) in _buttons)
            if (Raylib.IsMouseButtonPressed(on) || Raylib.IsMouseButtonReleased(on))
                queue.SwitchButton(button, Raylib.IsMouseButtonDown(on), position);
    }
}
