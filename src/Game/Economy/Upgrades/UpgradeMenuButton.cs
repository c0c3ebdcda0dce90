using R3;

namespace Game;

/// <summary>The way to the level's upgrades. An arrow says that the player can afford one.</summary>
public sealed class UpgradeMenuButton(MLevelUpgrades upgrades, MLevelStats levelStats, Linker level) : IBottomTab
{
    public BottomPlace Place => BottomPlace.Upgrades;
    public Type Page => typeof(LevelUpgradeScreen);
    public BottomTab Tab { get; private set; }

    public BottomTab Build(Kit kit)
    {
        var tab = Tab = kit.BottomTab(Icon.Wrench, "upgrades_tab");
        var stats = levelStats.Stats;
        level.Own(Observable.Merge([stats.Money.AsUnitObservable(), upgrades.UpgradesListUpdated,
            .. stats.Stations.Values.Select(station => station.UpgradedLevelNumber.AsUnitObservable())])
            .Subscribe(_ => tab.CanUpgrade = upgrades.UncompletedUpgrades.Any(upgrade => !upgrade.Info.CostsGems && upgrades.CanBuy(upgrade))));
        return tab;
    }
}
