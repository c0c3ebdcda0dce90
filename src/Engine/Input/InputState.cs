using System.Numerics;

namespace Engine;

/// <summary>What is held, pointed at and typed at one moment. A source fills it in every frame.</summary>
public sealed class InputState
{
    /// <summary>Of the mouse, in pixels from the lower left corner of the screen.</summary>
    public Vector2 Position { get; set; }

    /// <summary>How far the wheel was turned since the last frame, in notches. Away from the player, and to the right, is positive.</summary>
    public Vector2 Wheel { get; set; }

    /// <summary>By what factor two fingers on a touchpad have spread since the last frame.</summary>
    public float Pinch { get; set; } = 1;

    public Held<MouseButton> Buttons;
    public Held<Key> Keys;
    public Held<GamepadButton> Gamepad;

    /// <summary>From -1 to 1; up is positive.</summary>
    public Vector2 LeftStick { get; set; }
    public Vector2 RightStick { get; set; }

    /// <summary>The fingers on the screen, in the order in which they came.</summary>
    public List<Touch> Touches { get; } = [];

    /// <summary>The keys that went down since the last frame, each as often as it did.</summary>
    public List<Strike> Strikes { get; } = [];

    /// <summary>What was typed since the last frame.</summary>
    public string Text { get; set; } = "";

    public void Clear()
    {
        (Position, Wheel, Pinch, LeftStick, RightStick, Text) = (default, default, 1, default, default, "");
        (Buttons, Keys, Gamepad) = (default, default, default);
        Touches.Clear();
        Strikes.Clear();
    }
}

/// <param name="After">So much of the frame's text was written before.</param>
public readonly record struct Strike(Key Key, int After = 0);
