using Engine;

namespace Game;

/// <summary>Wide screens show no more of the world from side to side than one that is nearly square; they would see past its edges.</summary>
public static class ScreenFit
{
    public const float WidestAspect = .85f;
    const float StagedAspect = 9 / 16f;

    public static CameraPose Fit(CameraPose pose, float aspect) =>
        pose with { Lens = pose.Lens with { FieldOfView = FieldOfView(pose.Lens.FieldOfView, aspect) } };

    /// <summary>Scenes are staged for 9:16. A narrower screen sees more sky and ground, and loses nobody at its sides.</summary>
    public static CameraPose KeepWidth(CameraPose pose, float aspect) => aspect >= StagedAspect ? pose
        : pose with { Lens = pose.Lens with { FieldOfView = Scaled(pose.Lens.FieldOfView, StagedAspect / aspect) } };

    /// <summary>From the bottom to the top of the picture, in degrees.</summary>
    public static float FieldOfView(float usual, float aspect) => aspect <= WidestAspect ? usual : Scaled(usual, WidestAspect / aspect);

    static float Scaled(float degrees, float factor) => 2 * float.RadiansToDegrees(MathF.Atan(MathF.Tan(float.DegreesToRadians(degrees) / 2) * factor));
}
