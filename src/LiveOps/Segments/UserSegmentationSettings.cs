using MessagePack;

namespace LiveOps;

/// <summary>From which payments, absences and numbers of payments on a segment begins.</summary>
[MessagePackObject]
public sealed record UserSegmentationSettings
{
    [Key(0)] public EmptySettings? Common { get; init; }
    [Key(1)] public IReadOnlyDictionary<FilterType, IReadOnlyList<SegmentThreshold<SpendSegment>>>? SpendSegments { get; init; }
    [Key(2)] public IReadOnlyList<SegmentThreshold<ActivitySegment>>? ActivitySegments { get; init; }
    [Key(3)] public IReadOnlyList<SegmentThreshold<PaymentCountSegment>>? PaymentCountSegments { get; init; }
}
