using System.Numerics;

namespace Engine;

/// <summary>What the player does in this frame, and what began or ended with it.</summary>
public sealed class Input
{
    InputState _now = new(), _before = new();

    internal Input(GameLoop loop) => loop.On(Phase.Input, Read, nameof(Input));

    /// <summary>Can be exchanged at any time; what was held is then released.</summary>
    public IInputSource? Source { get; set; }

    /// <summary>False: only the first finger counts.</summary>
    public bool IsMultiTouch { get; set; } = true;

    public InputState State => _now;
    public Vector2 Position => _now.Position;
    public IReadOnlyList<Touch> Touches => _now.Touches;

    public bool IsHeld(MouseButton button) => _now.Buttons[button];
    public bool IsPressed(MouseButton button) => _now.Buttons[button] && !_before.Buttons[button];
    public bool IsReleased(MouseButton button) => !_now.Buttons[button] && _before.Buttons[button];

    public bool IsHeld(Key key) => _now.Keys[key];
    public bool IsPressed(Key key) => _now.Keys[key] && !_before.Keys[key];
    public bool IsReleased(Key key) => !_now.Keys[key] && _before.Keys[key];

    public bool IsHeld(GamepadButton button) => _now.Gamepad[button];
    public bool IsPressed(GamepadButton button) => _now.Gamepad[button] && !_before.Gamepad[button];
    public bool IsReleased(GamepadButton button) => !_now.Gamepad[button] && _before.Gamepad[button];

    void Read()
    {
        (_now, _before) = (_before, _now);
        _now.Clear();
        Source?.Read(_now);
        if (!IsMultiTouch && _now.Touches.Count > 1)
            _now.Touches.RemoveRange(1, _now.Touches.Count - 1);
    }
}
