namespace Game;

/// <summary>What happens, in this order, between the boot screen and the first level.</summary>
public enum BootStep
{
    Analytics,
    PlayerFirstSession,
    FeatureFlagsUpdate,
    Ads,
}
