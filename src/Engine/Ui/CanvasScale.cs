using System.Numerics;

namespace Engine;

/// <summary>
/// How large things are on screens of all shapes: on tall ones a canvas is always as wide as the game was drawn, on wide
/// ones always as high.
/// </summary>
public static class CanvasScale
{
    public static readonly Vector2 Drawn = new(1320, 2347);

    const float FieldOfView = 60;

    /// <summary>Screen pixels for a canvas unit.</summary>
    public static float For(Vector2 screen) => screen.X / screen.Y <= .6f ? screen.X / Drawn.X : screen.Y / Drawn.Y;

    /// <summary>
    /// Pixels for a unit of what stands in the world: four times those of the interface at most. What would be larger lies beside the
    /// camera or is flown past, and its pictures would take a hundred megabytes.
    /// </summary>
    internal static float InWorld(Vector2 screen, float wanted) => Math.Min(wanted, 4 * For(screen));

    /// <summary>How far the eye is from the canvas, so that a canvas seen in perspective just fills the screen.</summary>
    internal static float EyeDistance(Vector2 canvas) => canvas.Y / 2 / MathF.Tan(float.DegreesToRadians(FieldOfView / 2));

    internal static Matrix4x4 View(Vector2 canvas, bool perspective)
    {
        var scale = Matrix4x4.CreateScale(2 / canvas.X, 2 / canvas.Y, 1);
        if (perspective)
        {
            var distance = EyeDistance(canvas);
            (scale.M33, scale.M34) = (0, -1 / distance);
        }
        return scale;
    }
}
