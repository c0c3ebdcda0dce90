using static Game.PrefKeys;

namespace OldSaves;

/// <summary>Players who knew free chests and events before they were reworked don't see the new introductions, and get a chest.</summary>
static class D2d7VeteransMigrator
{
    const int PawnShopPassedLevelNumber = 2;

    public static void TryMigrate()
    {
        if (PrefsManager.GetInt(D2d7VeteransMigrated) != 0)
            return;
        if (Math.Max(PrefsManager.GetInt(LevelNumber), PrefsManager.GetInt(OverallLevelNumber)) >= PawnShopPassedLevelNumber)
        {
            PrefsManager.SetInt(ManagerFreeChestReworkTutorialShown, 1);
            if (!PrefsManager.HasKey(ManagerFreeChestsAmount))
                PrefsManager.SetInt(ManagerFreeChestsAmount, 1);
        }
        if (PrefsManager.HasKey(LevelEventAppeared) || PrefsManager.HasKey(LevelEventLevelReached))
            PrefsManager.SetInt(LevelEventsUnlockTutorialEnded, 1);
        PrefsManager.SetInt(D2d7VeteransMigrated, 1);
    }
}
