/*
 * Links segments and triggers in both directions. SegmentTriggers leads from a segment to the
 * trigger types of its rise and fall, while MapTriggerToSegmentFilter leads from a trigger's
 * filter type back to the segment, as BackendValueSource needs to find the stored state. The two
 * tables are written separately, so a new segment has to be added to both; a filter type without
 * an arm in the second one throws.
 */
namespace LiveOps;

/// <summary>Ties each segment to the triggers of its rise and fall.</summary>
public static class SegmentFilterUtility
{
    /// <summary>
    /// The ordered dictionary enumerates the segments in the order written here.
    /// </summary>
    public static readonly IReadOnlyDictionary<FilterType, (TriggerType Up, TriggerType Down)> SegmentTriggers =
        new OrderedDictionary<FilterType, (TriggerType, TriggerType)>
        {
            // Up comes first in each pair. A direction without a trigger holds TriggerType.None,
            // as the fall of PaymentCountSegment does, so code that reads a pair must allow for
            // None.
            [FilterType.LifetimeSpendSegment] = (TriggerType.LifetimeSpendSegmentUp, TriggerType.LifetimeSpendSegmentDown),
            [FilterType.MonthSpendSegment] = (TriggerType.MonthSpendSegmentUp, TriggerType.MonthSpendSegmentDown),
            [FilterType.WeekSpendSegment] = (TriggerType.WeekSpendSegmentUp, TriggerType.WeekSpendSegmentDown),
            [FilterType.TwoWeeksSpendSegment] = (TriggerType.TwoWeeksSpendSegmentUp, TriggerType.TwoWeeksSpendSegmentDown),
            [FilterType.ActivitySegment] = (TriggerType.ActivitySegmentUp, TriggerType.ActivitySegmentDown),
            [FilterType.PaymentCountSegment] = (TriggerType.PaymentCountSegmentUp, TriggerType.None),
        };

    /// <summary>The segment that a rule such as "spends more than before" watches.</summary>
    public static FilterType MapTriggerToSegmentFilter(FilterType type) => type switch
    {
        FilterType.TriggerLifetimeSpendSegmentUp or FilterType.TriggerLifetimeSpendSegmentDown => FilterType.LifetimeSpendSegment,
        FilterType.TriggerMonthSpendSegmentUp or FilterType.TriggerMonthSpendSegmentDown => FilterType.MonthSpendSegment,
        FilterType.TriggerWeekSpendSegmentUp or FilterType.TriggerWeekSpendSegmentDown => FilterType.WeekSpendSegment,
        FilterType.TriggerTwoWeeksSpendSegmentUp or FilterType.TriggerTwoWeeksSpendSegmentDown => FilterType.TwoWeeksSpendSegment,
        FilterType.TriggerActivitySegmentUp or FilterType.TriggerActivitySegmentDown => FilterType.ActivitySegment,
        FilterType.TriggerPaymentCountSegmentUp => FilterType.PaymentCountSegment,
        _ => throw new NotImplementedException($"Not Implemented for trigger '{type}'"),
    };
}
