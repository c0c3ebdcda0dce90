using System.Numerics;
using R3;

namespace Engine;

/// <summary>
/// Lets a gamepad play what is made for fingers: the left stick moves a pointer that everything takes for the mouse, the
/// right one scrolls the list under it or moves the world. It wakes with the first push and sleeps when the mouse moves.
/// </summary>
public sealed class GamepadCursor(IInputSource devices, GamepadCursorConfig config) : IInputSource
{
    static readonly GamepadButton[] ZoomIn = [GamepadButton.RightShoulder, GamepadButton.RightTrigger];
    static readonly GamepadButton[] ZoomOut = [GamepadButton.LeftShoulder, GamepadButton.LeftTrigger];

    Held<GamepadButton> _before;
    Vector2? _mouseBefore;
    bool _clickSuppressed;

    public ReactiveProperty<bool> IsActive { get; } = new();

    /// <summary>In pixels from the lower left corner of the screen.</summary>
    public Vector2 Position { get; private set; }

    /// <summary>How far the world is to be moved in this frame, in pixels.</summary>
    public Vector2 PanDelta { get; private set; }

    /// <summary>How far to zoom in this frame, as a share of the range; out is positive.</summary>
    public float ZoomDelta { get; private set; }

    public bool IsScrolling { get; private set; }

    static Vector2 Size => Runtime.Current.Screen.Size;

    public void Read(InputState state)
    {
        devices.Read(state);
        var sticksRest = state.LeftStick == Vector2.Zero && state.RightStick == Vector2.Zero;
        if (!IsActive.Value && (!sticksRest || IsAnyPressed(state)))
            Wake(state);
        else if (IsActive.Value && IsPointerUsed(state))
            IsActive.Value = false;
        _mouseBefore = state.Position;
        (IsScrolling, ZoomDelta, PanDelta) = (false, 0, Vector2.Zero);
        if (IsActive.Value)
            Move(state);
        _before = state.Gamepad;
    }

    void Wake(InputState state)
    {
        var mouse = state.Position;
        var isOnScreen = mouse.X >= 0 && mouse.Y >= 0 && mouse.X < Size.X && mouse.Y < Size.Y;
        Position = isOnScreen ? mouse : Size / 2;
        // The press that wakes the cursor isn't meant for what happens to lie under it.
        _clickSuppressed = state.Gamepad[GamepadButton.South] || _before[GamepadButton.South];
        IsActive.Value = true;
    }

    void Move(InputState state)
    {
        var seconds = Runtime.Current.Clock.UnscaledDelta;
        var reach = seconds * Size.Y;
        if (!state.Gamepad[GamepadButton.South] && !_before[GamepadButton.South])
            _clickSuppressed = false;
        Position = Vector2.Clamp(Position + Response(state.LeftStick) * reach * config.CursorSpeed, Vector2.Zero, Size - Vector2.One);
        ZoomDelta = (IsAnyHeld(state, ZoomOut) - IsAnyHeld(state, ZoomIn)) * config.ZoomSpeed * seconds;

        state.Touches.Clear();
        state.Position = Position;
        state.Buttons = default;
        state.Buttons[MouseButton.Left] = state.Gamepad[GamepadButton.South] && !_clickSuppressed;
        if (state.RightStick == Vector2.Zero)
            return;
        var push = Response(state.RightStick) * reach;
        IsScrolling = Runtime.Current.Pointers.Scroll(Position, push * config.ScrollSpeed);
        if (!IsScrolling)
            PanDelta = push * config.PanSpeed;
    }

    Vector2 Response(Vector2 stick)
    {
        var push = stick.Length();
        return push == 0 ? Vector2.Zero : stick / push * MathF.Pow(Math.Min(push, 1), config.CursorResponsePower);
    }

    bool IsPointerUsed(InputState state) =>
        state.Touches.Count > 0 || state.Buttons[MouseButton.Left] || state.Buttons[MouseButton.Right] ||
        _mouseBefore is { } before && Vector2.Distance(state.Position, before) > config.MouseWakeThreshold;

    bool IsAnyPressed(InputState state)
    {
        for (var button = GamepadButton.South; button <= GamepadButton.Extra3; button++)
            if (state.Gamepad[button] && !_before[button])
                return true;
        return false;
    }

    static int IsAnyHeld(InputState state, GamepadButton[] buttons)
    {
        foreach (var button in buttons)
            if (state.Gamepad[button])
                return 1;
        return 0;
    }
}
