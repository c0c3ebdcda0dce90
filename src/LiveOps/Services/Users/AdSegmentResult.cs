namespace LiveOps;

/// <summary>What an ad is worth, and why there is no answer when there is none.</summary>
public sealed record AdSegmentResult(
    AdSegmentType Type, string? Tier = null, string? CountryCode = null, int ImpressionNumber = 0, string? Message = null);
