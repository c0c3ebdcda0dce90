namespace Art;

/// <summary>Land in the middle of the road: its lanes part before it, and meet again behind.</summary>
/// <param name="Width">Metres by which each lane swings out.</param>
/// <param name="Length">Metres from its middle to where they begin to.</param>
public sealed record Island(float Z, float Width, float Length)
{
    /// <summary>Metres by which the lanes keep aside there.</summary>
    public float Aside(float z) => Touches(z, z) ? Width * (.5f + .5f * MathF.Cos((z - Z) / Length * MathF.PI)) : 0;

    public bool Touches(float from, float to) => Math.Max(from, to) > Z - Length && Math.Min(from, to) < Z + Length;
}
