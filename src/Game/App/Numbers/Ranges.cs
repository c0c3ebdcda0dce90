using Engine;

namespace Game;

/// <summary>From one scale of numbers to another.</summary>
public static class Ranges
{
    /// <summary>As far between the second pair as the value is between the first, and never beyond.</summary>
    /// <param name="curve">Bends the way, from 0 to 1.</param>
    public static float Remap(this float value, float minA, float maxA, float minB, float maxB, Curve? curve = null)
    {
        var share = minA == maxA ? 0 : Math.Clamp((value - minA) / (maxA - minA), 0, 1);
        return float.Lerp(minB, maxB, Math.Clamp(curve?.At(share) ?? share, 0, 1));
    }
}
