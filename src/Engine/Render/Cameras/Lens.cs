using System.Numerics;

namespace Engine;

/// <summary>The optics of a camera.</summary>
/// <param name="FieldOfView">From the bottom to the top of the picture, in degrees.</param>
/// <param name="Near">Metres from the camera to the nearest thing that appears.</param>
/// <param name="Orthographic">Without perspective: half the height of the picture in metres. 0 for a lens with perspective.</param>
public readonly record struct Lens(float FieldOfView, float Near, float Far, float Orthographic = 0)
{
    /// <summary>That of the level's camera.</summary>
    public static readonly Lens Default = new(30, 10, 600);

    public CameraView At(Vector3 position, Quaternion rotation, float aspect) => Orthographic > 0
        ? CameraView.Orthographic(position, rotation, Orthographic, aspect, Near, Far)
        : CameraView.Perspective(position, rotation, FieldOfView, aspect, Near, Far);

    public static Lens Lerp(Lens from, Lens to, float t) => new(
        float.Lerp(from.FieldOfView, to.FieldOfView, t), float.Lerp(from.Near, to.Near, t), float.Lerp(from.Far, to.Far, t),
        from.Orthographic > 0 && to.Orthographic > 0 ? float.Lerp(from.Orthographic, to.Orthographic, t) : to.Orthographic);
}
