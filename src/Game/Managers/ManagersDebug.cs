namespace Game;

/// <summary>Short cuts to a crew, for tools and for trying things out.</summary>
public sealed class ManagersDebug(MManagers managers, MLevelStats levelStats, LevelBalanceService balance, IManagerLevelCurve curve)
{
    MManagersInventory Inventory => managers.Inventory;

    public void UnlockAllDebug()
    {
        foreach (var config in Inventory.AllCards.Where(config => !Inventory.IsCardFound(config)))
            Inventory.AddCard(config, 1, RewardSource.DebugMenu);
    }

    /// <param name="level">As the cards show it.</param>
    public void SetLevelDebug(int level)
    {
        foreach (var card in Inventory.Cards)
            Inventory.SetManagerLevelDebug(card, level - 1);
    }

    /// <summary>Each station gets one manager, raised until he collects its income even after the renovation. The most demanding chooses first.</summary>
    public void SetAllManagersToStationsDebug()
    {
        var free = Inventory.Cards.ToList();
        var stations = levelStats.Stats.Stations.Keys.Select(
            station => (station, Requirement: balance.ManagerBalance.GetCurrentAutomatisationParameters(station.Type, renovated: true)));
        foreach (var (station, requirement) in stations.OrderByDescending(entry => entry.Requirement.Rarity))
        {
            if (GetSuitableCard(free, ManagersConfig.GetCorrespondingType(station.Type), requirement.Rarity) is not { } card)
                continue;
            free.Remove(card);
            while (card.Level < requirement.Level)
                Inventory.LevelUpManagerForFree(card);
            levelStats.Stats.GetStat(station).ClearAssignedManagers();
            managers.Assign(card, station);
        }
    }

    ManagerCard? GetSuitableCard(IEnumerable<ManagerCard> cards, ManagerStationType trade, ManagerRarity rarity) => cards
        .Where(card => card.Config.HasStationType(trade) && card.CanAutomateByRarity(rarity))
        .OrderByDescending(card => card.Config.Rarity)
        .MinBy(card => curve.GetCurrencyToManagerUpgrade(card));
}
