namespace OldSaves;

/// <summary>In earlier versions, a manager collected the income from any window. Whoever did so behind another one goes to the first window, once.</summary>
sealed class CollectorsFirst(MManagers managers, MLevelStats levelStats, ManagerAutomation automation)
{
    public void OnAwake()
    {
        if (PrefsManager.GetBool(PrefKeys.CollectorsStandFirst))
            return;
        PrefsManager.Together(() =>
        {
            foreach (var station in levelStats.Stats.Stations.Keys)
                if (!automation.IsAutomatisatedByManager(station) && managers.GetAssigned(station) is [var main, _, ..] crew
                    && crew.FirstOrDefault(card => card.CanAutomate(automation.GetRequirement(station))) is { } collector)
                {
                    managers.Assign(collector, station, insteadOf: main);
                    managers.Assign(main, station);
                }
            PrefsManager.SetBool(PrefKeys.CollectorsStandFirst, true);
        });
    }
}
