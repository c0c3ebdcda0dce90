using R3;

namespace Game;

/// <summary>Keeps the state of a level in the save: stations when they change, the money once a second.</summary>
sealed class LevelStatsLoadSaver(LevelStats stats, LevelKeys keys, ILevelFacts level, Linker scene)
{
    const float MoneyInterval = 1;

    /// <summary>The balance that replaces an infinite one, which older saves can contain, and which is read as the largest number.</summary>
    const double Boundless = 1e41;

    readonly Linker _saving = scene.Own(new Linker());
    bool _isOver;

    bool HasDynamicStations => keys.DynamicSlow.Length > 0;

    /// <summary>Loads the saved state. False when there is none for this level, so that the level begins anew.</summary>
    public bool Load()
    {
        var slow = PrefsManager.GetRecord<SlowlyChangingLevelStatsJsonNew>(keys.Slow);
        var isSaved = PrefsManager.HasKey(keys.Slow) && slow.IsOf(level.UniqueID);
        if (isSaved)
            LoadSaved(slow);
        else
            StartAnew();
        SaveMoneyEverySecond().Detach();
        scene.Own(Disposable.Create(SaveLastMoney));
        return isSaved;
    }

    public void SaveOnChange()
    {
        foreach (var stat in stats.Stations.Values)
        {
            SaveOn(stat.UpgradedLevelNumber.Skip(1));
            SaveOn(stat.ChestCollected.Skip(1));
            SaveOn(stat.RenovationVisited.Skip(1));
            SaveOn(stat.Renovated.Skip(1));
            SaveOn(stat.AssignedManagers.Changes.Any);
        }
        SaveOn(stats.InvestorSeenAmount.Skip(1));
        SaveOn(stats.UnlockedObjects.Changes.Any);
    }

    public void Save() => PrefsManager.Together(() =>
    {
        var slow = new SlowlyChangingLevelStatsJsonNew { UnlockableObjects = stats.UnlockedObjects.ToDictionary(), LevelID = level.UniqueID };
        var dynamic = new DynamicSlowlyChangingLevelStatsJson();
        foreach (var (station, stat) in stats.Stations)
            if (station.Type == StationType.Dynamic)
                dynamic.UpgradedStationStats[station.DynamicTypeId] = UpgradedStationStatNew.Of(stat);
            else
                slow.UpgradedStationStats[station.Type] = UpgradedStationStatNew.Of(stat);

        PrefsManager.SetRecord(keys.Slow, slow);
        if (HasDynamicStations)
            PrefsManager.SetRecord(keys.DynamicSlow, dynamic);
        PrefsManager.SetInt(keys.Investor, stats.InvestorSeenAmount.CurrentValue);
        SaveMoney();
    });

    /// <summary>Stops all saving, because the level is over or about to be deleted.</summary>
    public void LockSaving()
    {
        _isOver = true;
        _saving.Dispose();
    }

    public void ClearSaves()
    {
        PrefsManager.DeleteKey(keys.Slow);
        if (HasDynamicStations)
            PrefsManager.DeleteKey(keys.DynamicSlow);
        PrefsManager.DeleteKey(keys.Fast);
        PrefsManager.DeleteKey(keys.Investor);
    }

    void LoadSaved(SlowlyChangingLevelStatsJsonNew slow)
    {
        var dynamic = HasDynamicStations ? PrefsManager.GetRecord<DynamicSlowlyChangingLevelStatsJson>(keys.DynamicSlow) : new();
        foreach (var station in level.Stations)
        {
            var saved = station.Type == StationType.Dynamic
                ? dynamic.UpgradedStationStats.GetValueOrDefault(station.DynamicTypeId)
                : slow.UpgradedStationStats.GetValueOrDefault(station.Type);
            saved?.FillIn(stats.AddStat(station));
            if (saved is null)
                stats.AddStat(station);
        }
        foreach (var (index, state) in slow.UnlockableObjects)
            stats.UpdateObject(index, state);
        stats.SetInvestorSeenAmount(PrefsManager.GetInt(keys.Investor));
        var money = PrefsManager.GetRecord<FastChangingLevelStatsJson>(keys.Fast).Money;
        stats.SetMoney(new(money < double.MaxValue ? money : Boundless));
    }

    void StartAnew()
    {
        foreach (var station in level.Stations)
            stats.AddStat(station);
        stats.SetMoney(level.StartMoney);
    }

    void SaveMoney() =>
        PrefsManager.SetRecord(keys.Fast, new FastChangingLevelStatsJson { Money = (stats.Money.CurrentValue + stats.UncollectedMoney).GetValue() });

    /// <summary>Saves what was earned since the last second, when the player leaves the level for a while.</summary>
    void SaveLastMoney()
    {
        if (!_isOver)
            SaveMoney();
    }

    async Task SaveMoneyEverySecond()
    {
        while (true)
        {
            SaveMoney();
            await Wait.Seconds(MoneyInterval, _saving.Token);
        }
    }

    void SaveOn<T>(Observable<T> change) => _saving.Own(change.Subscribe(_ => Save()));
}
