namespace Gallery;

/// <summary>What the player buys at a business.</summary>
sealed class BuildingWindows : IExhibits
{
    public IEnumerable<Exhibit> List()
    {
        yield return Of<UIBuildingUnlockWindow>("unlock", level: 0);
        yield return Of<UIBuildingUnlockWindow>("unlock-swamp", level: 0) with { Event = "swamp" };
        yield return Of<UIBuildingUnlockWindow>("unlock-quarry", level: 0) with { Event = "gem_quarry" };
        yield return Of<UIBuildingRenovateWindow>("renovate", level: 25);
        yield return Of<UIBuildingUpgradeWindow>(nameof(UIBuildingUpgradeWindow), level: 7);
        yield return Of<UIBuildingUpgradeWindow>("upgrade-swamp", level: 47) with { Event = "swamp" };
        yield return Of<UIBuildingUpgradeWindow>("upgrade-end", level: 10);
        yield return Of<UIBuildingUpgradeWindow>("upgrade-star", level: 24, buys: true);
        yield return new WindowExhibit(typeof(UIObjectUnlockWindow), nameof(UIObjectUnlockWindow), services => Places.Offer(services).Button.Click());
    }

    static WindowExhibit Of<T>(string name, int level, bool buys = false) where T : UIBuildingWindow => new(typeof(T), name, services =>
    {
        services.Get<MLevelStats>().Stats.SetMoney(new(buys ? 1e9 : 5000));
        var building = services.Get<ICurrentLevel>().Level.Node.All<BuildingComponent>().First();
        building.Building.Stat.UpgradedLevelNumber.Value = level;
        if (buys)
            services.Get<MLevelStats>().Stats.SetBuildingMaxLevel(50);
        services.Get<UIBuildingWindowProvider>().Show<T>(building);
        if (buys)
            services.Get<MUI>().GetWindow<T>().BuyButton.Require<KitButton>().Click();
    });
}
