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
