using R3;

namespace Game;

/// <summary>Knows which manager spares the player the tapping at a station of the highway.</summary>
public sealed class ManagerAutomation(MManagers managers, MLevelStats levelStats, LevelBalanceService balance) : IAutomatisationDependentHelper
{
    public Observable<Unit> Changed => managers.Inventory.CollectionUpdated;

    /// <summary>What the station asks for as it is now: more once it is renovated.</summary>
    public AutomationRequirement GetRequirement(StationId station) =>
        balance.ManagerBalance.GetCurrentAutomatisationParameters(station.Type, levelStats.Stats.GetStat(station).Renovated.Value);

    /// <summary>The manager who collects the income: the main one, or a legend in any place. Null when nobody is good enough.</summary>
    public ManagerCard? GetAssignedCardGuaranteeingAutomatisation(StationId station) => FindCollector(station, GetRequirement(station));

    /// <summary>Whether a manager collects now, and nobody will be good enough for that once it is renovated.</summary>
    public bool IsLostByRenovating(StationId station) => !levelStats.Stats.GetStat(station).AutoCollect.Value && IsAutomatisatedByManager(station)
        && FindCollector(station, balance.ManagerBalance.GetCurrentAutomatisationParameters(station.Type, renovated: true)) is null;

    public bool IsAutomatisatedByManager(StationId station) => GetAssignedCardGuaranteeingAutomatisation(station) is not null;

    ManagerCard? FindCollector(StationId station, AutomationRequirement asked) => managers.GetAssigned(station)
        .Where((card, place) => (place == 0 || card.Config.Rarity > ManagerRarity.Epic) && card.CanAutomate(asked)).FirstOrDefault();
}
