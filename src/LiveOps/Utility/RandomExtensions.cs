namespace LiveOps;

/// <summary>Random values of a range, which may run backwards.</summary>
public static class RandomExtensions
{
    public static int Next(this Random random, Range<int> range) =>
        random.Next(Math.Min(range.Min, range.Max), Math.Max(range.Min, range.Max) + 1);

    public static TimeSpan Next(this Random random, Range<TimeSpan> range) =>
        range.Min + (range.Max - range.Min) * random.NextDouble();
}
