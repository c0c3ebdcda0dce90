using MessagePack;

namespace LiveOps;

/// <summary>The ad tier of each country.</summary>
[MessagePackObject]
public sealed record AdSegmentationSettings
{
    [Key(0)] public AdSegmentationCommonSettings? Common { get; init; }
    [Key(1)] public IReadOnlyDictionary<string, string>? Tiers { get; init; }
}
