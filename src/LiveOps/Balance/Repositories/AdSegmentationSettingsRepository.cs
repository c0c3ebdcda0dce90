namespace LiveOps;

/// <summary>Knows the ad tier of each country.</summary>
public sealed class AdSegmentationSettingsRepository
{
    public AdSegmentationSettings? Data { get; internal set; }

    public bool IsSegmentationEnabled => Data?.Common?.IsEnabled ?? false;

    public string? GetTier(string countryCode) => Data?.Tiers?.GetValueOrDefault(countryCode);
}
