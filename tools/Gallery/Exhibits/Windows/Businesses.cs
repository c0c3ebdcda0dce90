using Game;

namespace Gallery;

/// <summary>What the player buys at a business.</summary>
sealed class BuildingWindows : IExhibits
{
    public IEnumerable<Exhibit> List()
    {
        yield return Of<UIBuildingUnlockWindow>("unlock", level: 0);
        yield return Of<UIBuildingRenovateWindow>("renovate", level: 25);
        yield return Of<UIBuildingUpgradeWindow>(nameof(UIBuildingUpgradeWindow), level: 7);
        yield return Of<UIBuildingUpgradeWindow>("upgrade-end", level: 10);
    }

    static WindowExhibit Of<T>(string name, int level) where T : UIBuildingWindow => new(typeof(T), name, services =>
    {
        services.Get<MLevelStats>().Stats.SetMoney(new(5000));
        var building = services.Get<ICurrentLevel>().Level.Node.All<BuildingComponent>().First();
        building.Building.Stat.UpgradedLevelNumber.Value = level;
        services.Get<UIBuildingWindowProvider>().Show<T>(building);
    });
}
