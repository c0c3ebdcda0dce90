using Engine;

namespace LiveOps;

/// <summary>Sorts players into segments by the thresholds of the balance.</summary>
public sealed class UserSegmentationSettingsRepository()
{
    static readonly Logger Log = Logger.For<UserSegmentationSettingsRepository>();

    public UserSegmentationSettings? Data { get; internal set; }

    public SpendSegment GetSpendSegment(FilterType type, float paymentMax)
    {
        if (Data?.SpendSegments?.GetValueOrDefault(type) is { } segments)
            return GetMaxSegment(segments, threshold => threshold <= paymentMax);
        Log.Error($"Not found SpendSegment for filter: {type}");
        return SpendSegment.Sleeping;
    }

    public ActivitySegment GetActivitySegment(int previousLoginDays) =>
        previousLoginDays == 0 ? ActivitySegment.Active : GetMaxSegment(Data?.ActivitySegments, threshold => threshold < previousLoginDays);

    public PaymentCountSegment GetPaymentCountSegment(int paymentCount) =>
        paymentCount == 0
            ? PaymentCountSegment.NonPayer
            : GetMaxSegment(Data?.PaymentCountSegments, threshold => threshold <= paymentCount);

    /// <summary>How many days of payments count; null for all.</summary>
    public static int? GetSpendSegmentPeriod(FilterType type) => type switch
    {
        FilterType.LifetimeSpendSegment => null,
        FilterType.MonthSpendSegment => 30,
        FilterType.TwoWeeksSpendSegment => 14,
        FilterType.WeekSpendSegment => 7,
        _ => throw new ArgumentException($"Not Implemented period for filter type '{type}'"),
    };

    /// <summary>The highest threshold that fits wins. Who is below all has the first member of the enumeration.</summary>
    static T GetMaxSegment<T>(IReadOnlyList<SegmentThreshold<T>>? segments, Func<float, bool> fits) where T : struct
    {
        var best = new SegmentThreshold<T>(default, float.MinValue);
        foreach (var segment in segments ?? [])
            if (fits(segment.Threshold) && segment.Threshold >= best.Threshold)
                best = segment;
        return best.Segment;
    }
}
