namespace LiveOps;

/// <summary>Dates, days and spans as the whole numbers that rules compare.</summary>
public static class SegmentationConverter
{
    public static readonly DateTime StartDate = new(2025, 1, 1, 0, 0, 0, DateTimeKind.Utc);

    /// <summary>Whole minutes since 2025 began.</summary>
    public static int ToSegmentationFilter(this DateTime utc) => ToSegmentationFilter(utc - StartDate);

    public static int ToSegmentationFilter(this TimeSpan span) => (int)(span.Ticks / TimeSpan.TicksPerMinute);

    /// <summary>Monday is 1, Sunday 7.</summary>
    public static int ToSegmentationFilter(this DayOfWeek day) => ((int)day + 6) % 7 + 1;
}
