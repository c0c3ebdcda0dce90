using Grpc.Core;

namespace LiveOps;

/// <summary>The headers and trailers that client and backend know.</summary>
public static class HeaderName
{
    public const string ApiKey = "ak";
    public const string UserToken = "ut";
    public const string RequestId = "rid";
    public const string IsRetry = "isr";
    public const string PackageVersion = "pv";

    public const string UpdatedBalanceVersion = "balance-version";
    public const string UpdatedBalanceHash = "balance-hash";
    public const string ForcedBalanceVersion = "forced-balance-version";
    public const string ForcedApplicationUpdate = "forced-app-update";
    public const string TechWorks = "tech-works";
    public const string GameLocked = "game-locked";
    public const string AppDowngrade = "app-downgrade";
}

/// <summary>Headers that stand in a call once.</summary>
static class MetadataExtensions
{
    public static void Set(this Metadata headers, string name, string? value)
    {
        while (headers.Get(name) is { } entry)
            headers.Remove(entry);
        if (!string.IsNullOrEmpty(value))
            headers.Add(name, value);
    }
}
