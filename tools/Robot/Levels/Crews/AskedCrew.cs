using Engine;
using Game;

namespace Robot;

/// <summary>Gives every station just the manager that its prices count on, whatever the chests hold.</summary>
public sealed class AskedCrew : ICrew
{
    /// <summary>The legend's level, as his card shows it.</summary>
    const int LegendLevel = 3;

    /// <summary>Whether a legend runs the first station.</summary>
    public bool HasLegend { get; init; }

    public void Tend(Scope level)
    {
        var (managers, balance) = (level.Get<MManagers>(), level.Get<CoreLevelBalanceService>());
        foreach (var (index, station) in balance.Stations.Index())
        {
            var reached = level.Get<MLevelStats>().Stats.GetStat(station).UpgradedLevelNumber.Value;
            if (reached == 0 || reached < balance.BalanceConfig.GetLevel1CoefficientThreshold(index))
                continue;
            var asked = HasLegend && index == 0 ? new(LegendLevel - 1, ManagerRarity.Legendary) : level.Get<ManagerAutomation>().GetRequirement(station);
            var card = managers.GetAssigned(station) is [var main, ..] ? main : Hire(managers, station, asked.Rarity);
            if (card.Level != asked.Level)
                managers.Inventory.SetManagerLevelDebug(card, asked.Level);
        }
    }

    static ManagerCard Hire(MManagers managers, StationId station, ManagerRarity rarity)
    {
        var config = ManagersConfig.CoreCards.First(config => config.Rarity == rarity && config.CanBeSelected(ManagersConfig.GetCorrespondingType(station.Type))
            && (managers.Inventory.GetManagerCard(config.ID) is not { } found || managers.GetStationOf(found) is null));
        var card = managers.Inventory.GetManagerCard(config.ID) ?? managers.Inventory.AddCard(config, 1, RewardSource.DebugMenu);
        managers.Assign(card, station);
        return card;
    }
}
