namespace Game;

/// <summary>Hides the upgrade that collects a station's income by itself where a manager collects it already.</summary>
sealed class CollectedAlready(IAutomatisationDependentHelper managers) : IUpgradeUse
{
    public string? WhyNot(LevelUpgrade upgrade) =>
        upgrade.Info.Type == LevelUpgradeType.st_autocollect && managers.IsAutomatisatedByManager(upgrade.Info.Station) ? "" : null;
}
