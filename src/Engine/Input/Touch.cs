using System.Numerics;

namespace Engine;

/// <summary>A finger on the screen, in pixels from the lower left corner. The id stays the same until it is lifted.</summary>
/// <param name="Delta">The way since the last frame.</param>
public readonly record struct Touch(int Id, Vector2 Position, Vector2 Delta = default, TouchPhase Phase = TouchPhase.Began);

/// <summary>A lifted finger is seen for one more frame, as ended.</summary>
public enum TouchPhase { Began, Moved, Resting, Ended }
