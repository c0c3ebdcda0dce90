using R3;

namespace Game;

/// <summary>At an event nobody has to be hired: with each stage that a business reaches, somebody comes by himself to work there.</summary>
sealed class SLevelEventWorkerGiver(MLevelStats levelStats, LevelBalanceService balance, MLevelUpgrades upgrades, Linker level)
{
    /// <summary>Wakes before the businesses do, so that those who were there already don't come in a box again.</summary>
    public void OnAwake()
    {
        foreach (var (station, stat) in levelStats.Stats.Stations)
            level.Own(stat.UpgradedLevelNumber.Subscribe(reached => GiveWorkers(station, reached)));
    }

    void GiveWorkers(StationId station, int reached)
    {
        var workers = levelStats.Stats.GetStat(station).EmployeeIndices;
        for (var worker = 0; worker < balance.BalanceConfig.GetUnlockedStationsFor(reached); worker++)
            if (!workers.Contains(worker) && !IsForHire(station, worker))
                workers.Add(worker);
    }

    /// <summary>Whether the worker is sold as an upgrade. Visits to an event that began with older balance documents still have such workers.</summary>
    bool IsForHire(StationId station, int worker) =>
        upgrades.AllUpgrades.Any(upgrade => upgrade.Info.Type == LevelUpgradeType.buy_station_employee && upgrade.Info.Station == station && (int)upgrade.Info.Value == worker);
}
