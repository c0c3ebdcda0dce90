namespace OldSaves;

/// <summary>Old saves have managers of the highway among those of the tanks, and the other way round. They are sorted out once.</summary>
static class InventoryConflictFixer
{
    public static void FixPossibleConflicts()
    {
        if (PrefsManager.GetBool(PrefKeys.InventoryConflictKey))
            return;
        var core = ManagersInventorySaveLoader.LoadRecords(PrefKeys.ManagersSave);
        var tanks = ManagersInventorySaveLoader.LoadRecords(PrefKeys.TanksEventManagerSaveKey);
        var strays = MoveStrays(core, ManagerContext.Everywhere, tanks) + MoveStrays(tanks, ManagerContext.LevelEventTank, core);
        PrefsManager.Together(() =>
        {
            if (strays > 0)
            {
                ManagersInventorySaveLoader.SaveRecords(PrefKeys.ManagersSave, core);
                ManagersInventorySaveLoader.SaveRecords(PrefKeys.TanksEventManagerSaveKey, tanks);
            }
            PrefsManager.SetBool(PrefKeys.InventoryConflictKey, true);
        });
    }

    /// <summary>A card that is already in the other list becomes one more duplicate there.</summary>
    static int MoveStrays(List<ManagerSaveJson> from, ManagerContext context, List<ManagerSaveJson> to)
    {
        var strays = from.FindAll(card => ManagersConfig.GetCardConfig(card.ID)?.ManagerContext != context);
        foreach (var stray in strays)
            if (to.Find(card => card.ID == stray.ID) is { } twin)
                twin.Duplicates += stray.Duplicates + 1;
            else
                to.Add(stray);
        return from.RemoveAll(strays.Contains);
    }
}
