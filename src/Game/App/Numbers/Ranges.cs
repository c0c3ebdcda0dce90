namespace Game;

/// <summary>From one scale of numbers to another.</summary>
public static class Ranges
{
    /// <summary>Takes a value from the range of A to that of B, in proportion and never beyond its ends.</summary>
    /// <param name="curve">Bends the way, from 0 to 1.</param>
    public static float Remap(this float value, float minA, float maxA, float minB, float maxB, Curve? curve = null)
    {
        var share = minA == maxA ? 0 : Math.Clamp((value - minA) / (maxA - minA), 0, 1);
        return float.Lerp(minB, maxB, Math.Clamp(curve?.At(share) ?? share, 0, 1));
    }

    /// <summary>The factor of a round. The first round has none; beyond the table each adds what the last one in it did.</summary>
    public static double GetCycleModifier(this IReadOnlyList<double> modifiers, int cycle) =>
        cycle == 0 ? 1
        : cycle <= modifiers.Count ? modifiers[cycle - 1]
        : modifiers[^1] + (modifiers[^1] - modifiers[^2]) * (cycle - modifiers.Count);

    /// <summary>The shorter way between two places on a ring.</summary>
    public static float GetCycledDistance(float a, float b, float cycleLength) => MathF.Abs(MathF.IEEERemainder(a - b, cycleLength));
}
