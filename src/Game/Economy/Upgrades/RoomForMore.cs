namespace Game;

/// <summary>Sells workers only while the business has a free place for them, and more cars only while there is room for them to wait.</summary>
sealed class RoomForMore(LevelBalanceService balance, MLevelStats levelStats, ILevelFacts level) : IUpgradeUse
{
    public string? WhyNot(LevelUpgrade upgrade) => upgrade.Info.Type switch
    {
        LevelUpgradeType.buy_station_employee => OfWorker(upgrade.Info),
        LevelUpgradeType.add_visitor when Room == 0 => "upgrade_needs_station".Localized($"{level.Stations[0].Type}".LocalizedOrTerm()),
        LevelUpgradeType.add_visitor => levelStats.Stats.VisitorAmount.CurrentValue < Room ? null : "upgrade_needs_room".Localized(),
        _ => null,
    };

    /// <summary>The number of cars that the level can take. At each business, one can wait while the others are served.</summary>
    int Room => levelStats.Stats.Stations.Values.Where(station => station.UpgradedLevelNumber.Value > 0).Sum(station => PlacesOf(station) + 1);

    /// <summary>Every worker needs a place of his own.</summary>
    string? OfWorker(LevelUpgradeInfo worker) => worker.Value < PlacesOf(levelStats.Stats.GetStat(worker.Station))
        ? null
        : "opens_with_business".Localized(balance.BalanceConfig.Stages.ElementAtOrDefault((int)worker.Value), $"{worker.Station.Type}".LocalizedOrTerm());

    int PlacesOf(StationStat station) => balance.BalanceConfig.GetUnlockedStationsFor(station.UpgradedLevelNumber.Value);
}
