namespace OldSaves;

/// <summary>Finds, once, a save that has vault cards and has lost the vault's progress, rebuilds it and says sorry with gems.</summary>
sealed class DailyStoriesCorruptionChecker(GameStats stats, IEnumerable<IVaultNumbers> vaults)
{
    /// <summary>What has been found and done: nothing was wrong; the vault is repaired; the managers are replaced too.</summary>
    public const int MarkedAsEnded = 1, MarkedAsResolved = 2, MarkedAsCompensated = 3;

    static readonly int[] GemsForLevel =
        [500, 1000, 2000, 2000, 3000, 3000, 4000, 5000, 5000, 5000, 6000, 6000, 6000, 7000, 7000, 7000, 8000, 8000, 8000, 10000];

    /// <summary>All players with such a save had begun to play by then.</summary>
    static readonly DateTime FixSessionDateTime = new(2026, 2, 1);

    /// <summary>0 while the save hasn't been checked.</summary>
    public static int Mark
    {
        get => PrefsManager.GetInt(PrefKeys.DailyStoriesCorruptChecked);
        set => PrefsManager.SetInt(PrefKeys.DailyStoriesCorruptChecked, value);
    }

    static bool IsDamaged =>
        !MLevelStats.IsNewPlayer
        && PrefsManager.GetRecord<VaultPersistentState>(PrefKeys.VaultPersistentState) == new VaultPersistentState()
        && PrefsManager.GetRecord<VaultBuffPersistentState>(PrefKeys.BourbonVaultCard)
            is { Available: true } or { Viewed: true } or { CurrentLevelIndex: > 0 } or { CurrentCollectedAmount: > 0 };

    /// <summary>Checks the save. A damaged one is repaired as soon as the game has the vault.</summary>
    public void OnAwake()
    {
        if (Mark != 0)
            return;
        if (!IsDamaged)
            Mark = MarkedAsEnded;
        else if (vaults.Only() is { } vault)
            PrefsManager.Together(() => Resolve(vault));
    }

    void Resolve(IVaultNumbers vault)
    {
        if (!(PrefsManager.GetTime(PrefKeys.FirstSessionDateTime) <= FixSessionDateTime))
            PrefsManager.SetTime(PrefKeys.FirstSessionDateTime, FixSessionDateTime);
        PrefsManager.SetRecord(PrefKeys.VaultPersistentState, Rebuild(vault));
        StartScreenPresenter.MarkShown(Campaign.Level(stats.LevelNumber));
        stats.Get(RewardId.CurrencyGem).Add(GemsForLevel[Math.Min(stats.LevelNumber, GemsForLevel.Length - 1)]);
        Mark = MarkedAsResolved;
        PrefsManager.ForceSave();
    }

    static VaultPersistentState Rebuild(IVaultNumbers vault)
    {
        var pulled = (
            from card in vault.Cards
            let saved = PrefsManager.GetRecord<VaultBuffPersistentState>(card.Key)
            select saved.CurrentCollectedAmount + card.UpgradeAmounts.Take(saved.CurrentLevelIndex).Sum()).Sum();
        var (steps, left) = (0, pulled);
        while (steps < vault.EvolutionSteps.Count && left >= vault.EvolutionSteps[steps])
            left -= vault.EvolutionSteps[steps++];
        return new() { CurrentEvolutionIndex = steps, LocalAchievedAmount = left, AllAchievedAmount = pulled, GivenNewEvolutionLevelRewardAmount = steps };
    }
}
