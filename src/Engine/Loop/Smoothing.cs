namespace Engine;

/// <summary>Motions that were tuned in frames of a sixtieth of a second, at any frame rate.</summary>
public static class Smoothing
{
    /// <summary>The share of the way to go in a frame of this length, if a sixtieth of a second goes the given share.</summary>
    public static float Share(float perSixtieth, float seconds) => 1 - MathF.Pow(1 - perSixtieth, 60 * seconds);
}
