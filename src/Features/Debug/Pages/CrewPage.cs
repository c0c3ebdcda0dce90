namespace Features;

/// <summary>Hires and trains managers.</summary>
sealed class CrewPage(ManagersDebug crew, ManagerOnboardingState onboarding) : IDebugPage
{
    public string Name => "Crew";

    [DebugAction("Hire everybody", "A card of each manager that is missing.")]
    void HireAll()
    {
        onboarding.UnlockManagersButton();
        crew.UnlockAllDebug();
    }

    [DebugAction("Raise all managers to", "A level from 1 to 20.")]
    void Raise(int level) => crew.SetLevelDebug(Math.Clamp(level, 1, 20));

    [DebugAction("Send everybody to work", "Each business gets a manager who collects for it.")]
    void Assign()
    {
        HireAll();
        onboarding.RevealSlot();
        crew.SetAllManagersToStationsDebug();
    }

    [DebugAction("Fill up the free chests")]
    void FillUpChests() => PrefsManager.Together(() =>
    {
        foreach (var key in (string[])[PrefKeys.ManagerFreeChestsAmount, PrefKeys.ManagerAdChestsAmount, PrefKeys.ManagerLastFreeChestRedeemed, PrefKeys.ManagerLastAdChestRedeemed])
            PrefsManager.DeleteKey(key);
    });
}
