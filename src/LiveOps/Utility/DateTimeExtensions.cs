using System.Globalization;

namespace LiveOps;

/// <summary>Rounds dates and shows spans in log lines.</summary>
public static class DateTimeExtensions
{
    public static DateTime TrimToSpan(this DateTime time, TimeSpan span) => time.AddTicks(-(time.Ticks % span.Ticks));

    /// <summary>"12.5m", "3h" or "2d".</summary>
    public static string ToShortView(this TimeSpan span)
    {
        var (amount, unit) = span.Duration() switch
        {
            { TotalHours: < 1 } => (span.TotalMinutes, 'm'),
            { TotalDays: < 1 } => (span.TotalHours, 'h'),
            _ => (span.Days, 'd'),
        };
        return string.Create(CultureInfo.InvariantCulture, $"{amount:0.##}{unit}");
    }
}
