namespace Features;

/// <summary>Gives badges access to everything that they count.</summary>
public sealed class BadgeCounts(
    QuestEvents events, GameStats stats, MLevelStats level, LevelKeys keys, IEnumerable<ICompensatedVault> vaults,
    IEnumerable<IEvidenceCount> evidence, PromoCodeController promos)
{
    public QuestEvents Events => events;
    public GameStats Stats => stats;

    /// <summary>Managers of the campaign, also while the player is in an event's level.</summary>
    public int ManagerAmount => ManagersInventorySaveLoader.LoadRecords(PrefKeys.ManagersSave).Count;

    /// <summary>The level of each vault card that the player has.</summary>
    public IEnumerable<int> CardLevels => vaults.SelectMany(vault => vault.Cards).Select(card => card.Level).OfType<int>();

    public bool HasAllCards => vaults.SelectMany(vault => vault.Cards).All(card => card.Level is not null);

    /// <summary>Pieces of evidence found, in all states.</summary>
    public int EvidenceAmount => evidence.Sum(desk => desk.Collected);

    public int PromoCodeAmount => promos.ReceivedPromoCodes.Count();

    /// <summary>Businesses that were built before their count was saved, as far as the progress tells.</summary>
    public int BuiltBefore =>
        Enumerable.Range(0, stats.LevelNumber).Sum(number => Campaign.Level(number).Plots.Count) + (keys.IsCore ? level.Stats.GetUnlockedBuildingAmount() : 0);

    /// <summary>Counts how often something happens.</summary>
    /// <param name="key">Where the count is saved.</param>
    /// <param name="listen">Subscribes the given action to what is counted.</param>
    /// <param name="known">What the count begins with.</param>
    public BadgeCount Each(string key, Action<Action> listen, Func<int>? known = null)
    {
        if (known is not null && !PrefsManager.HasKey(key))
            PrefsManager.SetInt(key, known());
        return Latest(key, count => listen(() => count(PrefsManager.GetInt(key) + 1)));
    }

    /// <summary>Saves the latest number that is reported, also when it is lower than the one before.</summary>
    /// <param name="listen">Subscribes the given action, which takes that number.</param>
    public BadgeCount Latest(string key, Action<Action<int>> listen) => new(() => PrefsManager.GetInt(key), changed => listen(count => PrefsManager.Together(() =>
    {
        PrefsManager.SetInt(key, count);
        changed();
    })));
}

/// <summary>What a badge counts.</summary>
/// <param name="Follow">Subscribes the given action to changes of the count. None: it changes only from level to level.</param>
public sealed record BadgeCount(Func<int> Value, Action<Action>? Follow = null);
