using R3;

namespace Game;

/// <summary>Pays the start money of the player's cards, once on each level.</summary>
public sealed class StartMoneyService(ILevelFacts level, MLevelStats levelStats, Linker scene, IEnumerable<IStartMoney> sources)
{
    static readonly SafeDouble Least = .1.AsSafeDouble();

    readonly Saved _saved = PrefsManager.GetRecord<Saved>(PrefKeys.StartMoneyServicePrefKey);

    /// <summary>Raised once the money is there.</summary>
    public event Action<SafeDouble>? Paid;

    SafeDouble Amount => sources.Aggregate(SafeDouble.Zero, (sum, source) => sum + source.Amount);

    /// <summary>Pays the start money once the first station stands. A level that begins without such a card doesn't pay later either.</summary>
    public void TryStart()
    {
        if (levelStats.HasBegunAnew)
            _saved._addedMoneyIds.Remove(level.UniqueID);
        if (_saved._addedMoneyIds.Contains(level.UniqueID))
            return;
        if (Amount < Least)
            Remember();
        else
            scene.Own(levelStats.Stats.GetStat(level.Stations[0]).UpgradedLevelNumber
                .Where(stationLevel => stationLevel > 0).Take(1).Subscribe(_ => Pay()));
    }

    /// <summary>Called when the level is finished, so that it pays again in the campaign's next round.</summary>
    public void ClearProgress()
    {
        _saved._addedMoneyIds.Remove(level.UniqueID);
        PrefsManager.SetRecord(PrefKeys.StartMoneyServicePrefKey, _saved);
    }

    void Pay()
    {
        var amount = Amount;
        PrefsManager.Together(() =>
        {
            Remember();
            levelStats.Stats.AddMoney(amount);
            levelStats.Save();
        });
        Paid?.Invoke(amount);
    }

    void Remember()
    {
        _saved._addedMoneyIds.Add(level.UniqueID);
        PrefsManager.SetRecord(PrefKeys.StartMoneyServicePrefKey, _saved);
    }

    sealed class Saved
    {
        public List<string> _addedMoneyIds = [];
    }
}
