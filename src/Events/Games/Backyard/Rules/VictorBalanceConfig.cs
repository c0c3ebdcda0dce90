namespace Events;

/// <summary>The document of the garden: its beds, one after the other, and what Victor's chests hold.</summary>
public sealed class VictorBalanceConfig
{
    const int ProjectCodeVersion = 0, LeastSide = 3, MostSide = 6;

    static readonly LootBoxType[] VictorsChests = [LootBoxType.victor_chest_1, LootBoxType.victor_chest_2, LootBoxType.victor_chest_3, LootBoxType.victor_chest_4, LootBoxType.victor_chest_5];

    readonly int _codeVersion = 0;
    readonly List<DiggingLevelConfig> _levels = [];
    readonly List<RewardWrapper> _chests = [];

    public IReadOnlyList<DiggingLevelConfig> Levels => _levels;

    public static VictorBalanceConfig Load() => BalanceDocument.Read<VictorBalanceConfig>(BalanceDocument.Packaged("victors_backyard_balance"), (document, report) => document.Check(report));

    /// <returns>Null for a chest that isn't his.</returns>
    public IReadOnlyList<Reward>? GetChest(LootBoxType chest) =>
        Array.IndexOf(VictorsChests, chest) is var number and >= 0 ? _chests[number].Rewards.ToRewards(RewardSource.LootBox) : null;

    /// <summary>How many beds with a chest come before this one.</summary>
    public int CountChests(int level) => _levels.Take(level).Count(earlier => earlier.HasChest);

    /// <summary>Where the bed with this number among those of its mode comes; past the last one, if there is no such bed any more.</summary>
    public int Find(DiggingModeType mode, int number) =>
        _levels.Index().Where(level => level.Item.Mode == mode).Select(level => level.Index).Skip(number).FirstOrDefault(_levels.Count);

    /// <summary>Its number among the beds of its mode.</summary>
    public int GetNumber(int level) => _levels.Take(level).Count(earlier => earlier.Mode == _levels[level].Mode);

    public void Check(BalanceReport report)
    {
        report.Require(_codeVersion == ProjectCodeVersion, $"the garden is for code version {_codeVersion}");
        report.Require(_levels.Count > 0, "the garden has no beds");
        report.Require(_chests.Count == VictorsChests.Length && _chests.TrueForAll(chest => chest.Rewards.Count > 0), $"Victor has {_chests.Count} full chests");
        report.CheckRewards(_chests.SelectMany(chest => chest.Rewards), "Victor's chests");
        report.CheckRewards(_levels.SelectMany(level => level.AllRewards), "the garden");
        if (report.HasErrors)
            return;
        report.Require(CountChests(_levels.Count) % _chests.Count == 0, "the shelf with the chests isn't full at the end");
        foreach (var (number, level) in _levels.Index())
            if (level.GetProblem(LeastSide, MostSide) is { } problem)
                report.AddError($"bed {number}: {problem}");
    }
}

/// <summary>What one of Victor's chests holds.</summary>
public sealed class RewardWrapper
{
    readonly List<RewardData> _rewards = [];

    public IReadOnlyList<RewardData> Rewards => _rewards;
}
