using Engine;

namespace Game;

/// <summary>Wide screens show no more of the world from side to side than one that is nearly square; they would see past its edges.</summary>
public static class ScreenFit
{
    public const float WidestAspect = .85f;

    public static CameraPose Fit(CameraPose pose, float aspect) =>
        pose with { Lens = pose.Lens with { FieldOfView = FieldOfView(pose.Lens.FieldOfView, aspect) } };

    /// <summary>From the bottom to the top of the picture, in degrees.</summary>
    public static float FieldOfView(float usual, float aspect) => aspect <= WidestAspect ? usual
        : 2 * float.RadiansToDegrees(MathF.Atan(MathF.Tan(float.DegreesToRadians(usual) / 2) * WidestAspect / aspect));
}
