namespace Engine;

/// <summary>The game's one source of chance. With a seed, a run repeats exactly.</summary>
public sealed class Randomness(int? seed = null)
{
    readonly Random _random = seed is { } value ? new(value) : new();

    /// <summary>From min up to, but not including, max; min where the range is empty.</summary>
    public int Range(int min, int max) => max <= min ? min : _random.Next(min, max);

    /// <summary>Between both ends, which can occur themselves.</summary>
    public float Range(float min, float max) => min + (max - min) * (_random.Next(1 << 24) / (float)((1 << 24) - 1));

    /// <summary>From 0 up to, but not including, 1.</summary>
    public double Next() => _random.NextDouble();

    public bool Chance(double probability) => _random.NextDouble() < probability;
}
