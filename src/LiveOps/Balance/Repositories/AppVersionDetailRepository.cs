namespace LiveOps;

/// <summary>Which balance is loaded, and what it asks of each platform.</summary>
public sealed class AppVersionDetailRepository
{
    public AppVersionDetail? Data { get; internal set; }

    public PlatformVersionDetail? GetPlatform(AppPlatform platform) => Data?.Platforms?.GetValueOrDefault(platform);
}
