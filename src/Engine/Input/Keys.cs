namespace Engine;

public enum MouseButton : byte { Left, Right, Middle, Back }

/// <summary>The keys that the game listens to.</summary>
public enum Key : byte
{
    Digit0, Digit1, Digit2, Digit3, Digit4, Digit5, Digit6, Digit7, Digit8, Digit9,
    A, B, C, D, E, F, G, H, I, J, K, L, M, N, O, P, Q, R, S, T, U, V, W, X, Y, Z,
    F1, F2, F3, F4, F5, F6, F7, F8, F9, F10, F11, F12,
    Escape, Enter, Tab, Space, Backspace, Delete, Left, Right, Up, Down, Home, End, PageUp, PageDown,
    Shift, Control, Alt, Command, Plus, Minus,
}

/// <summary>The buttons of a gamepad, by their places.</summary>
public enum GamepadButton : byte
{
    South, East, West, North, LeftShoulder, RightShoulder, LeftTrigger, RightTrigger, Select, Start, LeftStick, RightStick,
    Up, Down, Left, Right, Home, Extra1, Extra2, Extra3,
}
