using System.Numerics;

namespace Engine;

/// <summary>What remains visible of a picture: a box in the batch's own space, and the opaque part of a shape laid over it.</summary>
/// <param name="ToShape">From the batch's space to the shape, whose corners are (0, 0) and (1, 1).</param>
/// <param name="Softness">How far inside the box things begin to fade, across and up.</param>
public readonly record struct QuadClip(Vector2 Min, Vector2 Max, Texture? Shape = null, Matrix3x2 ToShape = default, Vector2 Softness = default)
{
    public static readonly QuadClip None = new(new(float.NegativeInfinity), new(float.PositiveInfinity));
}
