using System.Numerics;

namespace Engine;

/// <summary>A finger or the mouse, from its press to its release.</summary>
public sealed class Pointer
{
    /// <summary>0 for the mouse, the finger's own for touches.</summary>
    public int Id { get; internal init; }

    public bool IsMouse => Id == 0;

    /// <summary>In pixels from the lower left corner of the screen.</summary>
    public Vector2 Position { get; internal set; }

    /// <summary>The way since the last frame.</summary>
    public Vector2 Delta { get; internal set; }

    public Vector2 PressPosition { get; internal init; }

    /// <summary>What it came down on.</summary>
    public Graphic? Pressed { get; internal init; }

    internal Beat Beat { get; init; }

    internal IPressable? PressTarget;
    internal IClickable? ClickTarget;
    internal IDraggable? DragTarget;
    internal bool HasDragged;

    /// <summary>The world's zone, if it came down on that or on a sign in the world.</summary>
    internal TouchZone? Zone;

    /// <summary>
    /// Whether the press is surely meant for what has been shown there since a time, in unscaled seconds. It isn't when that has only just
    /// appeared, or when the player was tapping there before and hasn't paused.
    /// </summary>
    public bool IsMeantFor(double shownAt) => Beat.IsMeantFor(shownAt);

    /// <summary>
    /// Whether it goes on with quick taps that were meant for what was there before. They count again after a while, but buy nothing as long as the player
    /// doesn't pause.
    /// </summary>
    public bool IsHurried => Beat.IsHurried;

    /// <summary>Where it is on a rectangle's plane, seen from the rectangle's pivot.</summary>
    public Vector2 On(Rect rect) => rect.FromScreen(Position) ?? Vector2.Zero;
}
