using MessagePack;

namespace LiveOps;

/// <summary>The ad tier of each country.</summary>
[MessagePackObject]
public sealed record AdSegmentationSettings
{
    [Key(0)] public AdSegmentationCommonSettings? Common { get; init; }
    [Key(1)] public IReadOnlyDictionary<string, string>? Tiers { get; init; }
}

/// <summary>Whether ads are told apart by country, and the tier of the countries not listed.</summary>
[MessagePackObject]
public sealed record AdSegmentationCommonSettings
{
    [Key(0)] public bool IsEnabled { get; init; }
    [Key(1)] public string? DefaultTier { get; init; }
}

/// <summary>Knows the ad tier of each country.</summary>
public sealed class AdSegmentationSettingsRepository
{
    public AdSegmentationSettings? Data { get; internal set; }

    public bool IsSegmentationEnabled => Data?.Common?.IsEnabled ?? false;

    public string? GetTier(string countryCode) => Data?.Tiers?.GetValueOrDefault(countryCode);
}
