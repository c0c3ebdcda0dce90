namespace Game;

/// <summary>Knows which level events are running, as far as the player may visit them.</summary>
public interface IRunningLevelEvents
{
    IEnumerable<RunningLevelEvent> Running { get; }
}

/// <param name="EvtId">Tells this run of the event from its earlier ones.</param>
public sealed record RunningLevelEvent(LevelEventType Type, int EvtId, TimeSpan EndTimeRemaining);

/// <summary>The legendary chest that is on sale.</summary>
public sealed record LegendaryChestSale(LootBoxType Type, TimeSpan Remaining, int ChestsLeft, int ChestsLimit);

/// <summary>Sells a few legendary chests while their event is running.</summary>
public sealed class EventLegendaryChestsService(IEnumerable<IRunningLevelEvents> calendars, GameBalanceService balance, MRemoteConfig remote)
{
    int Limit => balance.BalanceConfig.LegendaryDrop.ChestsLimit;

    IEnumerable<RunningLevelEvent> Running =>
        calendars.SelectMany(calendar => calendar.Running).Where(running => running.Type.GetLegendaryChestType() != LootBoxType.none);

    /// <summary>None when there is no event, or the player has bought all.</summary>
    public LegendaryChestSale? GetShopChest() => !remote.GetBooleanValue(RemoteConfigNames.UseEventLegendaryChests) ? null : Running
        .Select(running => new LegendaryChestSale(running.Type.GetLegendaryChestType(), running.EndTimeRemaining, Limit - GetShopPurchases(running.EvtId), Limit))
        .FirstOrDefault(sale => sale.ChestsLeft > 0 && sale.Remaining > TimeSpan.Zero);

    public void RegisterShopPurchase(LootBoxType type)
    {
        if (Running.FirstOrDefault(running => running.Type.GetLegendaryChestType() == type) is { EvtId: var id })
            SetShopPurchases(id, GetShopPurchases(id) + 1);
    }

    /// <summary>Sets how many of the running event's chests were bought.</summary>
    /// <returns>False when there is no such event.</returns>
    internal bool TrySetShopPurchases(int count)
    {
        if (Running.FirstOrDefault() is not { EvtId: var id })
            return false;
        SetShopPurchases(id, count);
        return true;
    }

    static void SetShopPurchases(int eventId, int count) =>
        PrefsManager.SetRecord(PrefKeys.EventLegendaryChestShopPurchases, new ShopPurchases { EvtId = eventId, Count = count });

    static int GetShopPurchases(int eventId) =>
        PrefsManager.GetRecord<ShopPurchases>(PrefKeys.EventLegendaryChestShopPurchases) is var saved && saved.EvtId == eventId ? saved.Count : 0;

    sealed class ShopPurchases
    {
        public int EvtId, Count;
    }
}
