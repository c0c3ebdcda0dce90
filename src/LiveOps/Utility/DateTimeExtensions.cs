namespace LiveOps;

/// <summary>Rounds dates.</summary>
public static class DateTimeExtensions
{
    public static DateTime TrimToSpan(this DateTime time, TimeSpan span) => time.AddTicks(-(time.Ticks % span.Ticks));
}
