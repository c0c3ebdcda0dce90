using System.Numerics;

namespace Engine;

/// <summary>A lamp that lights what is near it.</summary>
/// <param name="Place">In the world.</param>
/// <param name="Reach">Metres to where its light ends.</param>
/// <param name="Tone">Linear, and may exceed 1.</param>
public readonly record struct NearLamp(Vector3 Place, float Reach, Vector3 Tone);
