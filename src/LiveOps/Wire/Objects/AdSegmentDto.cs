using MessagePack;

namespace LiveOps;

/// <summary>What showing ads to a tier of countries brings.</summary>
[MessagePackObject]
public sealed class AdSegmentDto
{
    [Key(0)] public string? Tier { get; init; }
    [Key(1)] public double EcpmMedian { get; init; }
    [Key(2)] public int ImpressionNumber { get; init; }
}
