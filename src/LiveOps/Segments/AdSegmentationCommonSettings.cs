using MessagePack;

namespace LiveOps;

/// <summary>Whether ads are told apart by country, and the tier of the countries not listed.</summary>
[MessagePackObject]
public sealed record AdSegmentationCommonSettings
{
    [Key(0)] public bool IsEnabled { get; init; }
    [Key(1)] public string? DefaultTier { get; init; }
}
