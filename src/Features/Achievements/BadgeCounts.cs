using R3;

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
    /// <param name="known">What the count begins with.</param>
    public BadgeCount Each<T>(string key, Observable<T> facts, Func<int>? known = null)
    {
        if (known is not null && !PrefsManager.HasKey(key))
            PrefsManager.SetInt(key, known());
        return Latest(key, facts.Select(_ => PrefsManager.GetInt(key) + 1));
    }

    /// <summary>Saves the latest number that is reported, also when it is lower than the one before.</summary>
    public BadgeCount Latest(string key, Observable<int> numbers) => new(
        () => PrefsManager.GetInt(key),
        Observable.Create<Unit>(changes => numbers.Subscribe(number => PrefsManager.Together(() =>
        {
            PrefsManager.SetInt(key, number);
            changes.OnNext(default);
        }))));
}

/// <summary>What a badge counts.</summary>
/// <param name="Changes">None: the count changes only from level to level.</param>
public sealed record BadgeCount(Func<int> Value, Observable<Unit>? Changes = null);
