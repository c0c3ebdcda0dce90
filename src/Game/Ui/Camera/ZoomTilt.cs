namespace Game;

/// <summary>How the eye turns, and how much it takes in, while it comes nearer or leaves: on top of the usual degrees and metres.</summary>
/// <param name="ClosePitch">From the nearest place; below 0, it sinks towards the fronts.</param>
/// <param name="FarPitch">From the farthest one.</param>
/// <param name="CloseMetres">To the nearest place; below 0, it comes nearer than usual.</param>
/// <param name="FarMetres">To the farthest one.</param>
public sealed record ZoomTilt(float ClosePitch = -15, float FarPitch = 0, float CloseField = 0, float FarField = 0, float CloseMetres = 0, float FarMetres = 0)
{
    public static readonly ZoomTilt Usual = new();
    public static readonly ZoomTilt None = new(ClosePitch: 0);
}
