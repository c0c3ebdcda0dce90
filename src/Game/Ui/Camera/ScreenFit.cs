using Engine;

namespace Game;

/// <summary>
/// The world is staged for 9:16. A narrower screen sees more sky and ground, and loses nothing at its sides. One that is nearly square
/// shows no more from side to side; one that lies keeps the height, and sees the more land the wider it is.
/// </summary>
public static class ScreenFit
{
    const float Narrowest = 9 / 16f, Widest = .85f;

    /// <summary>Times the usual height: a window as thin as a pencil would see the horizon.</summary>
    const float Tallest = 1.27f;

    /// <summary>How much nearer the world seems in a wide window, whose lens is longer.</summary>
    public static float Magnification(float aspect) => Math.Max(1, Math.Min(aspect, Lying.From) / Widest);

    public static CameraPose Fit(CameraPose pose, float aspect)
    {
        var height = MathF.Tan(float.DegreesToRadians(pose.Lens.FieldOfView) / 2) * Math.Min(Math.Clamp(aspect, Narrowest, Widest) / Math.Min(aspect, Lying.From), Tallest);
        return pose with { Lens = pose.Lens with { FieldOfView = 2 * float.RadiansToDegrees(MathF.Atan(height)) } };
    }
}
