using System.Numerics;

namespace Game;

/// <summary>What the camera shows.</summary>
/// <param name="Middle">The point in the middle of the picture.</param>
/// <param name="Width">Metres that fit into an upright window from side to side. A wide window shows more around them.</param>
/// <param name="Yaw">From where it looks: around the set and down at it, in degrees.</param>
/// <param name="Aside">How much of what lies at the sides a wide window shows. Below 1, it comes nearer instead, so that nobody sees where the set ends.</param>
readonly record struct Shot(Vector3 Middle, float Width, float Yaw = 0, float Pitch = 10, float Aside = 1)
{
    /// <summary>Of an upright window, as which all shots are composed.</summary>
    public const float Aspect = 9 / 16f;

    public static Shot Lerp(Shot from, Shot to, float t) => new(
        Vector3.Lerp(from.Middle, to.Middle, t), float.Lerp(from.Width, to.Width, t),
        float.Lerp(from.Yaw, to.Yaw, t), float.Lerp(from.Pitch, to.Pitch, t), float.Lerp(from.Aside, to.Aside, t));
}
