namespace Game;

/// <summary>How the angle, the lens and the range of the camera change towards its nearest and its farthest place. Everything is added to the usual values.</summary>
/// <param name="ClosePitch">Degrees downwards at the nearest place. Below 0, the camera looks more at the fronts.</param>
/// <param name="FarPitch">Degrees downwards at the farthest place.</param>
/// <param name="CloseMetres">Metres added to the nearest distance. Below 0, the camera comes nearer than usual.</param>
/// <param name="FarMetres">Metres added to the farthest distance.</param>
public sealed record ZoomTilt(float ClosePitch = -15, float FarPitch = 0, float CloseField = 0, float FarField = 0, float CloseMetres = 0, float FarMetres = 0)
{
    public static readonly ZoomTilt Usual = new();
    public static readonly ZoomTilt None = new(ClosePitch: 0);
}
