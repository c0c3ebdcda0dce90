namespace Engine;

/// <summary>How fast a gamepad moves things. Speeds are screen heights a second with the stick pushed all the way.</summary>
public sealed record GamepadCursorConfig
{
    public float CursorSpeed { get; init; } = .9f;

    /// <summary>Makes small pushes finer: 2 turns half the way into a quarter of the speed.</summary>
    public float CursorResponsePower { get; init; } = 2;

    public float PanSpeed { get; init; } = .8f;
    public float ScrollSpeed { get; init; } = .6f;

    /// <summary>Shares of the camera's whole range a second.</summary>
    public float ZoomSpeed { get; init; } = .5f;

    /// <summary>How many pixels the mouse moves in a frame to take over again.</summary>
    public float MouseWakeThreshold { get; init; } = 3;
}
