namespace Game;

/// <summary>What happens, in this order, between the boot screen and the first level.</summary>
public enum BootStep
{
    AttributionService,
    CloudBootstrapPart,
    ConsentService,
    Analytics,
    CampaignAttributionService,
    FeatureFlagService,
    PlayerFirstSession,
    StartLoginService,
    FeatureFlagsUpdate,
    Ads,
    AnalyticsFeatureFlagsReady,
}
