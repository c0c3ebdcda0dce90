using R3;

namespace Game;

/// <summary>What managers do beyond their own stations: some boost a whole trade, and in events one speeds up everything.</summary>
sealed class ManagersAbilityService(MManagers managers, MLevelStats levelStats, IManagerLevelCurve curve, Linker level)
{
    public void OnAwake()
    {
        var assignments = levelStats.Stats.Stations.Values.Select(stat => stat.AssignedManagers.Changes.Any).Merge();
        level.Own(assignments.Merge(managers.Inventory.CollectionUpdated).Subscribe(_ => Apply()));
        Apply();
    }

    /// <summary>Counted anew each time, so that nothing stays behind of a boost that has changed or gone.</summary>
    void Apply()
    {
        var boosts = (
            from station in levelStats.Stats.Stations.Keys
            from card in managers.GetAssigned(station)
            from boost in card.Config.Abilities.OfType<StationsBoostAbility>()
            from trade in boost.Types
            select (trade, card.Level)).ToLookup(boost => boost.trade, boost => curve.GetStationBoostMultiplier(boost.Level));
        foreach (var (station, stat) in levelStats.Stats.Stations)
            stat.ManagerProfitMultiplier.Value = boosts[ManagersConfig.GetCorrespondingType(station.Type)].Aggregate(1f, (all, boost) => all * boost);
        levelStats.Stats.ManagerSpeedMultiplier = managers.Inventory.GetManagerSpeedMultiplier();
    }
}
