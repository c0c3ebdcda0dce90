namespace Game;

/// <summary>
/// Adapts the camera to the shape of the screen. The world is arranged for 9:16. A narrower screen shows more sky and ground, and just as much at the
/// sides. A nearly square one shows less of the height, and one that lies shows more land at the sides the wider it is.
/// </summary>
public static class ScreenFit
{
    /// <summary>The shape of an upright window, in which scenes are laid out.</summary>
    internal const float Upright = 9 / 16f;

    const float Widest = .85f;

    /// <summary>Times the usual height: a window as thin as a pencil would see the horizon.</summary>
    const float Tallest = 1.27f;

    /// <summary>How much nearer the world seems in a wide window, whose lens is longer.</summary>
    public static float Magnification(float aspect) => Math.Max(1, Math.Min(aspect, Lying.From) / Widest);

    public static CameraPose Fit(CameraPose pose, float aspect)
    {
        var height = MathF.Tan(float.DegreesToRadians(pose.Lens.FieldOfView) / 2) * Math.Min(Math.Clamp(aspect, Upright, Widest) / Math.Min(aspect, Lying.From), Tallest);
        return pose with { Lens = pose.Lens with { FieldOfView = 2 * float.RadiansToDegrees(MathF.Atan(height)) } };
    }
}
