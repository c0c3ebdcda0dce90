namespace Features;

/// <summary>A card of the vault: what it does, and how far the player has brought it. <see cref="VaultBuffsService"/> changes it.</summary>
public sealed class VaultBuff
{
    internal const int Levels = 25, UniqueLevels = 10;

    readonly VaultBuffData _data;
    readonly VaultBuffPersistentState _saved;

    internal VaultBuff(VaultBuffData data, RewardId reward)
    {
        (_data, Reward) = (data, reward);
        Stats = [.. GetStats(data)];
        _saved = PrefsManager.GetRecord<VaultBuffPersistentState>(Key);
    }

    /// <summary>Names it in saves.</summary>
    public string Key => _data.ID;

    public RewardId Reward { get; }
    public VaultBuffRarity Rarity => _data.Rarity;
    public bool IsUnique => Rarity == VaultBuffRarity.Unique;
    public string Name => _data.Texts.Name;
    public string Story => _data.Texts.StoryDescription;

    /// <summary>The card comes as a blueprint, and is made of others.</summary>
    public bool IsForgeable => Rarity > VaultBuffRarity.Epic && !IsUnique;

    public bool IsOwned => _saved.Available;

    /// <summary>The player hasn't looked at it yet.</summary>
    public bool IsNew => IsOwned && !_saved.Viewed;

    /// <summary>From 0.</summary>
    public int Level => Math.Clamp(_saved.CurrentLevelIndex, 0, MaxLevel);
    public int MaxLevel => (IsUnique ? UniqueLevels : Levels) - 1;
    public bool IsMaxLevel => Level >= MaxLevel;

    /// <summary>Copies that the player hasn't spent.</summary>
    public int Copies => _saved.CurrentCollectedAmount;

    /// <summary>What it does at its level, and at the next.</summary>
    public IEnumerable<(VaultStat Stat, float Now, float Next)> Gains =>
        Stats.Select(row => (row.Stat, At(row.Values, Level), At(row.Values, Level + 1)));

    IReadOnlyList<(VaultStat Stat, IReadOnlyList<float> Values)> Stats { get; }

    /// <summary>What the card does, without what this version doesn't know.</summary>
    internal static IEnumerable<(VaultStat Stat, IReadOnlyList<float> Values)> GetStats(VaultBuffData data) =>
        from row in data.Stats let stat = VaultStats.Find(row.ID) where !row.IsGolden && stat is not null select (stat, row.Values);

    static float At(IReadOnlyList<float> values, int level) => values[Math.Min(level, values.Count - 1)];

    internal void Add(int copies) => Change(() =>
    {
        _saved.Available = true;
        _saved.CurrentCollectedAmount += copies;
    });

    internal void View() => Change(() => _saved.Viewed = true);

    internal void Raise(int copies) => Change(() =>
    {
        _saved.CurrentCollectedAmount -= copies;
        _saved.CurrentLevelIndex = Level + 1;
    });

    internal void SetLevel(int level) => Change(() => _saved.CurrentLevelIndex = Math.Clamp(level, 0, MaxLevel));

    internal void Lock() => Change(() => (_saved.Available, _saved.Viewed, _saved.CurrentCollectedAmount, _saved.CurrentLevelIndex) = (false, false, 0, 0));

    /// <summary>Takes a copy for the forge. The last copy of a card that was never raised takes the card with it.</summary>
    internal void Melt() => Change(() =>
    {
        if (--_saved.CurrentCollectedAmount == 0 && Level == 0)
            _saved.Available = false;
    });

    void Change(Action change)
    {
        change();
        PrefsManager.SetRecord(Key, _saved);
    }
}
