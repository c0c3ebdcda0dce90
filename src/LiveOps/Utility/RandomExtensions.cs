namespace LiveOps;

/// <summary>Random spans and orders.</summary>
public static class RandomExtensions
{
    public static TimeSpan Next(this Random random, Range<TimeSpan> range) =>
        range.Min + (range.Max - range.Min) * random.NextDouble();
}
