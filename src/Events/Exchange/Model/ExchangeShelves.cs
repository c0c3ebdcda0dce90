namespace Events;

/// <summary>
/// How much of everything an exchange has left. Where it is stocked up again after so many levels, what was on sale by then and wasn't sold stays,
/// beside the new.
/// </summary>
/// <param name="lastLevel">At which all is sold.</param>
sealed class ExchangeShelves(string key, RemoteLteSoftShopConfig terms, int lastLevel = 0)
{
    /// <summary>Beside the goods, the record holds what is left of older stock, and the level at which the last stock came.</summary>
    const string Old = "old_", LastStock = "#cycle";

    readonly HESoftShopPlacementSavedDataList _saved = PrefsManager.GetRecord<HESoftShopPlacementSavedDataList>(key);

    /// <summary>From which level of the event on its new stock is sold. The old one always is.</summary>
    public int GetLevel(PlacementConfigOptimized good) => good.RequiredLevel is { } level ? level + Read(LastStock, 0) : lastLevel;

    public int GetOld(PlacementConfigOptimized good) => Read(Old + good.UniqueID, 0);

    /// <summary>0: sold out, and there once more for a commercial. Below: that is taken, too.</summary>
    public int GetNew(PlacementConfigOptimized good) => Read(good.UniqueID, good.AvailableAmount ?? 1);

    /// <param name="hasOneMore">Whoever takes the last one can have another for a commercial.</param>
    public void Take(PlacementConfigOptimized good, bool hasOneMore = true)
    {
        if (GetOld(good) is > 0 and var old)
            Write(Old + good.UniqueID, old - 1);
        else if (good.AvailableAmount is not null)
            Write(good.UniqueID, GetNew(good) is 1 && !hasOneMore ? -1 : GetNew(good) - 1);
        Save();
    }

    /// <summary>The event has come to a level.</summary>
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
