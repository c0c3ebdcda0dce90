namespace Game;

/// <summary>The managers of the running level: whom the player has, and who works where.</summary>
public sealed class MManagers(MManagersInventory inventory, MLevelStats levelStats) : IIncomeFactor
{
    /// <summary>As the card shows it.</summary>
    public const int MaxLevel = 20;

    public MManagersInventory Inventory => inventory;

    /// <param name="level">From 0.</param>
    public static bool IsMaxLevel(int level) => level >= MaxLevel - 1;

    /// <summary>The managers of a station by their places; the first is the main one.</summary>
    public IReadOnlyList<ManagerCard> GetAssigned(StationId station) =>
        [.. levelStats.Stats.GetStat(station).AssignedManagers.Select(inventory.GetActiveCardByID)];

    /// <summary>Null while he works nowhere.</summary>
    public StationId? GetStationOf(ManagerCard card)
    {
        foreach (var (station, stat) in levelStats.Stats.Stations)
            if (stat.AssignedManagers.Contains(card.Config.ID))
                return station;
        return null;
    }

    /// <summary>Sends a manager to a station, away from where he was.</summary>
    /// <param name="insteadOf">Goes home and leaves him his place. Without one he takes the next free place.</param>
    public void Assign(ManagerCard card, StationId station, ManagerCard? insteadOf = null) => PrefsManager.Together(() =>
    {
        if (card == insteadOf)
            return;
        Recall(card);
        var stat = levelStats.Stats.GetStat(station);
        if (stat.AssignedManagers.ToList().IndexOf(insteadOf?.Config.ID ?? "") is >= 0 and var place)
            stat.ReplaceAssignedManagerTo(place, card.Config.ID);
        else
            stat.AddManagerToAssigned(card.Config.ID);
    });

    /// <summary>Sends a manager home. Those behind him move up.</summary>
    public void Recall(ManagerCard card)
    {
        foreach (var stat in levelStats.Stats.Stations.Values)
            stat.RemoveManagerFromAssigned(card.Config.ID);
    }

    /// <summary>A station whose save names somebody whom the player doesn't have begins without managers.</summary>
    internal void CheckBoundManagers() => levelStats.Stats.CheckBoundManagers(inventory.PlayerHas);

    bool IIncomeFactor.IsOfManagers => true;
    float IIncomeFactor.GetFactor(StationId station) => inventory.GetTotalMultiplier(station);
}
