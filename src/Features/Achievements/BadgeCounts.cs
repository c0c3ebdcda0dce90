namespace Features;

/// <summary>Where the list of badges finds what it counts.</summary>
public sealed class BadgeCounts(
    QuestEvents events, GameStats stats, MLevelStats level, LevelKeys keys, Visits visits, IEnumerable<ICompensatedVault> vaults,
    IEnumerable<IEvidenceCount> evidence, PromoCodeController promos, Linker scene)
{
    public QuestEvents Events => events;
    public GameStats Stats => stats;
    public Visits Visits => visits;
    public Linker Level => scene;

    /// <summary>Those of the highway, also while the player is elsewhere.</summary>
    public int ManagerAmount => ManagersInventorySaveLoader.LoadRecords(PrefKeys.ManagersSave).Count;

    /// <summary>The levels of the workshop's cards, of those that the player has.</summary>
    public IEnumerable<int> CardLevels => vaults.SelectMany(vault => vault.Cards).Select(card => card.Level).OfType<int>();

    public bool HasAllCards => vaults.SelectMany(vault => vault.Cards).All(card => card.Level is not null);

    /// <summary>Of all states.</summary>
    public int EvidenceAmount => evidence.Sum(desk => desk.Collected);

    public int PromoCodeAmount => promos.ReceivedPromoCodes.Count();

    /// <summary>Of a game that began before anybody counted.</summary>
    public int BuiltBefore =>
        Enumerable.Range(0, stats.LevelNumber).Sum(number => Campaign.Level(number).Plots.Count) + (keys.IsCore ? level.Stats.GetUnlockedBuildingAmount() : 0);

    /// <summary>Counts how often something happens.</summary>
    /// <param name="key">Where the count is saved.</param>
    /// <param name="listen">Has the given action called each time.</param>
    /// <param name="known">What the count begins with.</param>
    public BadgeCount Each(string key, Action<Action> listen, Func<int>? known = null)
    {
        if (known is not null && !PrefsManager.HasKey(key))
            PrefsManager.SetInt(key, known());
        return Latest(key, count => listen(() => count(PrefsManager.GetInt(key) + 1)));
    }

    /// <summary>Remembers how far he has come, and begins anew when he does.</summary>
    /// <param name="listen">Has the given action called with it.</param>
    public BadgeCount Latest(string key, Action<Action<int>> listen) => new(() => PrefsManager.GetInt(key), changed => listen(count => PrefsManager.Together(() =>
    {
        PrefsManager.SetInt(key, count);
        changed();
    })));
}

/// <summary>What a badge counts.</summary>
/// <param name="Follow">Has the given action called when the count has changed. None: it changes only from level to level.</param>
public sealed record BadgeCount(Func<int> Value, Action<Action>? Follow = null);
