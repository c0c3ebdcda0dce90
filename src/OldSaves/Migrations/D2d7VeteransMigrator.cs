using static Game.PrefKeys;

namespace OldSaves;

/// <summary>Players who knew free chests and events before they were reworked don't see the new introductions, and get a chest.</summary>
static class D2d7VeteransMigrator
{
    const int PawnShopPassedLevelNumber = 2;

    public static void TryMigrate()
    {
        if (PrefsManager.GetBool(D2d7VeteransMigrated))
            return;
        if (Math.Max(PrefsManager.GetInt(LevelNumber), PrefsManager.GetInt(OverallLevelNumber)) >= PawnShopPassedLevelNumber)
        {
            PrefsManager.SetBool(ManagerFreeChestReworkTutorialShown, true);
            if (!PrefsManager.HasKey(ManagerFreeChestsAmount))
                PrefsManager.SetInt(ManagerFreeChestsAmount, 1);
        }
        if (PrefsManager.HasKey(LevelEventAppeared) || PrefsManager.HasKey(LevelEventLevelReached))
            PrefsManager.SetBool(LevelEventsUnlockTutorialEnded, true);
        PrefsManager.SetBool(D2d7VeteransMigrated, true);
    }
}
