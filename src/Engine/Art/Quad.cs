using System.Numerics;

namespace Engine;

/// <summary>A rectangle showing a piece of a texture. Y runs down, from the top left corner of what it belongs to.</summary>
public readonly record struct Quad(Vector2 Min, Vector2 Max, Vector2 UvMin, Vector2 UvMax);
