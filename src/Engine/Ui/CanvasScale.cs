using System.Numerics;

namespace Engine;

/// <summary>
/// How large things are on screens of all shapes: on tall ones a canvas is always as wide as the game was drawn, on wide
/// ones always as high.
/// </summary>
public static class CanvasScale
{
    public static readonly Vector2 Drawn = new(1320, 2347);

    /// <summary>Screen pixels for a canvas unit.</summary>
    public static float For(Vector2 screen) => screen.X / screen.Y <= 9 / 16f ? screen.X / Drawn.X : screen.Y / Drawn.Y;

    /// <summary>
    /// Pixels for a unit of what stands in the world: four times those of the interface at most. What would be larger lies beside the
    /// camera or is flown past, and its pictures would take a hundred megabytes.
    /// </summary>
    internal static float InWorld(Vector2 screen, float wanted) => Math.Min(wanted, 4 * For(screen));

    internal static Matrix4x4 View(Vector2 canvas) => Matrix4x4.CreateScale(2 / canvas.X, 2 / canvas.Y, 1);
}
