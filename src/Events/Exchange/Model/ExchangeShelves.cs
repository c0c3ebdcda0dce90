namespace Events;

/// <summary>
/// How much an exchange has left of each good. Where it is stocked up again after a number of levels, unsold goods of the old stock stay on sale
/// beside the new.
/// </summary>
/// <param name="lastLevel">The level from which on goods are sold that name none.</param>
sealed class ExchangeShelves(string key, RemoteLteSoftShopConfig terms, int lastLevel = 0)
{
    /// <summary>Besides the new stock, the saved record holds the old stock, and the level at which the last stock came.</summary>
    const string Old = "old_", LastStock = "#cycle";

    readonly HESoftShopPlacementSavedDataList _saved = PrefsManager.GetRecord<HESoftShopPlacementSavedDataList>(key);

    /// <summary>The level of the event from which on the new stock of a good is sold. Old stock is always on sale, and so is what never runs out, once it was.</summary>
    public int GetLevel(PlacementConfigOptimized good) => good.RequiredLevel is { } level ? level + (good.AvailableAmount is null ? 0 : Read(LastStock, 0)) : lastLevel;

    public int GetOld(PlacementConfigOptimized good) => Read(Old + good.UniqueID, 0);

    /// <summary>The new stock of a good. In earlier saves it may be below 0.</summary>
    public int GetNew(PlacementConfigOptimized good) => Read(good.UniqueID, good.AvailableAmount ?? 1);

    public void Take(PlacementConfigOptimized good)
    {
        if (GetOld(good) is > 0 and var old)
            Write(Old + good.UniqueID, old - 1);
        else if (good.AvailableAmount is not null)
            Write(good.UniqueID, GetNew(good) - 1);
        Save();
    }

    /// <summary>Nothing is left of a good's new stock, however much there was.</summary>
    public void Clear(PlacementConfigOptimized good)
    {
        Write(good.UniqueID, 0);
        Save();
    }

    /// <summary>Fills the shelves when the event has reached a level at which new stock comes.</summary>
    public void StockUp(int level)
    {
        var stock = terms.ResetCycle > 0 ? level - level % terms.ResetCycle : 0;
        if (stock <= Read(LastStock, 0))
            return;
        foreach (var good in terms.SoftShopConfigs)
        {
            if (good is { AvailableAmount: not null, RequiredLevel: not null } && GetLevel(good) <= stock)
                Write(Old + good.UniqueID, GetOld(good) + Math.Max(0, GetNew(good)));
            _saved._placementData.Remove(good.UniqueID);
        }
        Write(LastStock, stock);
        Save();
    }

    int Read(string name, int fallback) => _saved._placementData.TryGetValue(name, out var entry) ? entry._currentAvailableAmount : fallback;
    void Write(string name, int amount) => _saved._placementData[name] = new() { _currentAvailableAmount = amount };
    void Save() => PrefsManager.SetRecord(key, _saved);
}
