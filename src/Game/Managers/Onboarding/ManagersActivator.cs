namespace Game;

/// <summary>Whether the player has managers yet: from the second level on everybody does, on the first only players who are taught about them there.</summary>
public static class ManagersActivator
{
    const int Undecided = 0, OnFirstLevel = 1, OnSecondLevel = 2;

    public static bool Activated => !IsFirstLevel || IsNewManagerOnboardingFlow;

    /// <summary>The player is on the first level, and meets his managers here.</summary>
    public static bool IsLevel1Onboarding => IsFirstLevel && IsNewManagerOnboardingFlow;

    /// <summary>The player meets, or has met, his managers on the first level.</summary>
    public static bool IsNewManagerOnboardingFlow => PrefsManager.GetInt(PrefKeys.NewManagerOnboardingAssigned) == OnFirstLevel;

    /// <summary>The player's save was older than managers, and he was given those that he would have had by then.</summary>
    public static bool IsCompensated => PrefsManager.GetInt(PrefKeys.ManagersCompensated) == 1;

    /// <summary>The player meets his managers only now, or was given them as a compensation for an old save.</summary>
    public static bool IsLateOnboarding => !IsFirstLevel && (!IsNewManagerOnboardingFlow || IsCompensated);

    /// <summary>On the first level, the first upgrade of a manager belongs to its lesson, which is still to come.</summary>
    public static bool AwaitsUpgradeLesson => IsLevel1Onboarding && !PrefsManager.GetBool(PrefKeys.ManagerUpgradeTutorialEnded);

    static bool IsFirstLevel => PrefsManager.GetInt(PrefKeys.LevelNumber) == 0;

    /// <summary>Decided once for good, as soon as remote values are in force.</summary>
    public static void TryCaptureOnboardingAssignment(MRemoteConfig remote)
    {
        if (PrefsManager.GetInt(PrefKeys.NewManagerOnboardingAssigned) == Undecided && remote.ConfigUpdated.CurrentValue)
            PrefsManager.SetInt(PrefKeys.NewManagerOnboardingAssigned,
                remote.GetBooleanValue(RemoteConfigNames.NewManagerOnboarding) ? OnFirstLevel : OnSecondLevel);
    }
}
