namespace Game;

/// <summary>A worker needs a place to work at, and a further car a place to wait for.</summary>
sealed class RoomForMore(LevelBalanceService balance, MLevelStats levelStats) : IUpgradeUse
{
    public string? WhyNot(LevelUpgrade upgrade) => upgrade.Info.Type switch
    {
        LevelUpgradeType.buy_station_employee => OfWorker(upgrade.Info),
        LevelUpgradeType.add_visitor => levelStats.Stats.VisitorAmount.CurrentValue < Room ? null : "upgrade_needs_room".Localized(),
        _ => null,
    };

    /// <summary>At each business one car can wait while the others are served.</summary>
    int Room => levelStats.Stats.Stations.Values.Where(station => station.UpgradedLevelNumber.Value > 0).Sum(station => PlacesOf(station) + 1);

    /// <summary>Each has a place of his own.</summary>
    string? OfWorker(LevelUpgradeInfo worker) => worker.Value < PlacesOf(levelStats.Stats.GetStat(worker.Station))
        ? null
        : "upgrade_needs_place".Localized(balance.BalanceConfig.Stages.ElementAtOrDefault((int)worker.Value));

    int PlacesOf(StationStat station) => balance.BalanceConfig.GetUnlockedStationsFor(station.UpgradedLevelNumber.Value);
}
