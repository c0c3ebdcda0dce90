namespace Game;

/// <summary>What happens, in this order, between two levels, when the old one has ended.</summary>
public enum SwitchStep
{
    LiveOpsTexts,
    FeatureFlagsUpdate,
    Migrations,
    ManagerOnboarding,
}
