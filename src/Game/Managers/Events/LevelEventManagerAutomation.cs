using R3;

namespace Game;

/// <summary>In an event a station needs no tap once its manager is found and has the level, however rare he is.</summary>
public sealed class LevelEventManagerAutomation(MManagersInventory inventory, LevelBalanceService balance) : IAutomatisationDependentHelper
{
    public Observable<Unit> Changed => inventory.CollectionUpdated;

    public bool IsAutomatisatedByManager(StationId station) =>
        inventory.GetAnyManagerByStationType(ManagersConfig.GetCorrespondingType(station.Type)) is { } card
        && card.Level >= balance.ManagerBalance.GetCurrentAutomatisationParameters(station.Type, renovated: false).Level;
}
