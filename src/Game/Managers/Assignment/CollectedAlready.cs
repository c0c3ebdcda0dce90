namespace Game;

/// <summary>Where a manager collects, nobody needs a till that does.</summary>
sealed class CollectedAlready(IAutomatisationDependentHelper managers) : IUpgradeUse
{
    public string? WhyNot(LevelUpgrade upgrade) =>
        upgrade.Info.Type == LevelUpgradeType.st_autocollect && managers.IsAutomatisatedByManager(upgrade.Info.Station) ? "" : null;
}
