namespace LiveOps;

/// <summary>Tells whether showing an ad to this player pays.</summary>
public sealed class AdSegmentationService(
    UserSegmentationRepository segmentation, AdSegmentationSettingsRepository settings, DeviceInfo device)
{
    /// <summary>Null when ads are not told apart.</summary>
    public AdSegmentResult? GetSegment(double adRevenue)
    {
        if (!settings.IsSegmentationEnabled)
            return null;
        if (device.CountryCode.Length == 0)
            return new(AdSegmentType.None, Message: "CountryCode is empty");

        var defaultTier = settings.Data?.Common?.DefaultTier;
        var tier = settings.GetTier(device.CountryCode);
        var note = tier is null ? $"Tier not found for country {device.CountryCode}. Using default tier {defaultTier}" : null;
        tier ??= defaultTier;
        if (segmentation.AdSegmentContainer?.Segments?.FirstOrDefault(item => item.Tier == tier) is not { } segment)
            return new(AdSegmentType.None, Message: $"Segmentation not found for tier: {tier}");
        var type = adRevenue * 1000 < segment.EcpmMedian ? AdSegmentType.Low : AdSegmentType.High;
        return new(type, tier, device.CountryCode, segment.ImpressionNumber, note);
    }
}
