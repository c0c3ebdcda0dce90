using System.Numerics;
using System.Text;
using Raylib_cs;

namespace Engine;

/// <summary>The player's own devices, as the window sees them.</summary>
public sealed class DeviceInput(Window window) : IInputSource
{
    /// <summary>The sticks of worn gamepads never come quite to rest.</summary>
    const float DeadZone = .12f;

    static readonly (GamepadButton Button, Raylib_cs.GamepadButton On)[] Buttons =
    [
        (GamepadButton.South, Raylib_cs.GamepadButton.RightFaceDown), (GamepadButton.East, Raylib_cs.GamepadButton.RightFaceRight),
        (GamepadButton.West, Raylib_cs.GamepadButton.RightFaceLeft), (GamepadButton.North, Raylib_cs.GamepadButton.RightFaceUp),
        (GamepadButton.LeftShoulder, Raylib_cs.GamepadButton.LeftTrigger1), (GamepadButton.RightShoulder, Raylib_cs.GamepadButton.RightTrigger1),
        (GamepadButton.LeftTrigger, Raylib_cs.GamepadButton.LeftTrigger2), (GamepadButton.RightTrigger, Raylib_cs.GamepadButton.RightTrigger2),
        (GamepadButton.Select, Raylib_cs.GamepadButton.MiddleLeft), (GamepadButton.Start, Raylib_cs.GamepadButton.MiddleRight),
        (GamepadButton.LeftStick, Raylib_cs.GamepadButton.LeftThumb), (GamepadButton.RightStick, Raylib_cs.GamepadButton.RightThumb),
        (GamepadButton.Up, Raylib_cs.GamepadButton.LeftFaceUp), (GamepadButton.Down, Raylib_cs.GamepadButton.LeftFaceDown),
        (GamepadButton.Left, Raylib_cs.GamepadButton.LeftFaceLeft), (GamepadButton.Right, Raylib_cs.GamepadButton.LeftFaceRight),
        (GamepadButton.Home, Raylib_cs.GamepadButton.Middle),
    ];

    readonly List<KeyboardKey> _struck = [];
    readonly List<Rune> _letters = [];

    public void Read(InputState state)
    {
        var pointers = window.Pointers;
        (state.Position, state.Buttons, state.Wheel, state.Pinch) = (InPixels(pointers.Position), pointers.Buttons, pointers.Wheel, pointers.Pinch);
        foreach (var touch in pointers.Touches)
            state.Touches.Add(touch with { Position = InPixels(touch.Position) });
        ReadKeys(state);
        // Unlike keys, the system tells a gamepad's buttons to all programs: the player may be busy with another game.
        if (window.HasFocus && Raylib.IsGamepadAvailable(0))
            ReadGamepad(state);
    }

    /// <summary>Counts a key as pressed even if it is up again by now.</summary>
    void ReadKeys(InputState state)
    {
        Keystrokes.Hold(state);
        for (var code = Raylib.GetKeyPressed(); code != 0; code = Raylib.GetKeyPressed())
            _struck.Add((KeyboardKey)code);
        for (var letter = Raylib.GetCharPressed(); letter != 0; letter = Raylib.GetCharPressed())
            _letters.Add(new(letter));
        Keystrokes.Tell(state, _struck, _letters);
        _struck.Clear();
        _letters.Clear();
    }

    static void ReadGamepad(InputState state)
    {
        foreach (var (button, on) in Buttons)
            state.Gamepad[button] = Raylib.IsGamepadButtonDown(0, on);
        state.LeftStick = Stick(GamepadAxis.LeftX, GamepadAxis.LeftY);
        state.RightStick = Stick(GamepadAxis.RightX, GamepadAxis.RightY);
    }

    static Vector2 Stick(GamepadAxis across, GamepadAxis down)
    {
        var stick = new Vector2(Raylib.GetGamepadAxisMovement(0, across), -Raylib.GetGamepadAxisMovement(0, down));
        var way = stick.Length();
        return way <= DeadZone ? Vector2.Zero : stick / way * Math.Min(1, (way - DeadZone) / (1 - DeadZone));
    }

    /// <summary>The system counts down from the top, and on some screens in units of several pixels.</summary>
    Vector2 InPixels(Vector2 point)
    {
        point *= window.PixelsPerUnit;
        return point with { Y = window.Height - point.Y };
    }
}
