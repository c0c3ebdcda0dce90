using Engine;
using Game;

namespace Robot;

/// <summary>Gives every station just the manager that its prices count on, whatever the chests hold.</summary>
sealed class AskedCrew(Scope level)
{
    readonly MManagers _managers = level.Get<MManagers>();

    public void Tend()
    {
        var balance = level.Get<CoreLevelBalanceService>();
        foreach (var (index, station) in balance.Stations.Index())
        {
            var reached = level.Get<MLevelStats>().Stats.GetStat(station).UpgradedLevelNumber.Value;
            if (reached == 0 || reached < balance.BalanceConfig.GetLevel1CoefficientThreshold(index))
                continue;
            var asked = level.Get<ManagerAutomation>().GetRequirement(station);
            var card = _managers.GetAssigned(station) is [var main, ..] ? main : Hire(station, asked.Rarity);
            if (card.Level != asked.Level)
                _managers.Inventory.SetManagerLevelDebug(card, asked.Level);
        }
    }

    ManagerCard Hire(StationId station, ManagerRarity rarity)
    {
        var config = ManagersConfig.CoreCards.First(config => config.Rarity == rarity && config.HasStationType(ManagersConfig.GetCorrespondingType(station.Type))
            && (_managers.Inventory.GetManagerCard(config.ID) is not { } found || _managers.GetStationOf(found) is null));
        var card = _managers.Inventory.GetManagerCard(config.ID) ?? _managers.Inventory.AddCard(config, 1, RewardSource.DebugMenu);
        _managers.Assign(card, station);
        return card;
    }
}
