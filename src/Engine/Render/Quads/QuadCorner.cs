using System.Numerics;

namespace Engine;

/// <summary>One corner of a flat picture: its place, the point of the texture shown there, and its colour.</summary>
/// <param name="Local">The place within the whole element, (0, 0) top left to (1, 1): what gradients and soft edges are measured in.</param>
/// <param name="Color">Packed and premultiplied, see <see cref="Tint"/>.</param>
public readonly record struct QuadCorner(Vector3 Position, Vector2 Uv, Vector2 Local, uint Color)
{
    public QuadCorner(Vector3 position, Vector2 uv, Vector2 local, Color color)
        : this(position, uv, local, Tint(color)) { }

    /// <summary>A colour as corners hold it.</summary>
    public static uint Tint(Color color) =>
        new Color(color.R * color.A, color.G * color.A, color.B * color.A, color.A).Packed;
}
