namespace Events;

/// <summary>The numbers of the garden: its beds in their order, and what Victor's chests hold.</summary>
public sealed class VictorBalanceConfig
{
    const int ProjectCodeVersion = 0, LeastSide = 3, MostSide = 6;

    static readonly LootBoxType[] VictorsChests = [LootBoxType.victor_chest_1, LootBoxType.victor_chest_2, LootBoxType.victor_chest_3, LootBoxType.victor_chest_4, LootBoxType.victor_chest_5];

    readonly int _codeVersion = 0;
    readonly List<DiggingLevelConfig> _levels = [], _simpleLevels = [];
    readonly List<RewardWrapper> _chests = [], _simpleChests = [];
    [NotSaved] bool _isSimple;

    /// <summary>The beds. In simple ones lies the chest itself; in the others lie the keys to a chest beside them.</summary>
    public IReadOnlyList<DiggingLevelConfig> Levels => _isSimple ? _simpleLevels : _levels;

    /// <summary>What the chests hold. The document needs no list for simple beds: then both kinds hold the same.</summary>
    List<RewardWrapper> Chests => _isSimple && _simpleChests.Count > 0 ? _simpleChests : _chests;

    /// <summary>How many chests are on Victor's shelf; below, how often it is emptied.</summary>
    public static int OnShelf => VictorsChests.Length;

    public int Stages => CountChests(Levels.Count) / OnShelf;

    /// <summary>The numbers of the last run that has begun. The run's exchange document says which kind of beds it has.</summary>
    internal static VictorBalanceConfig OfLastRun(MRemoteConfig remote) =>
        Load(isSimple: !BackyardGame.Definition.Exchange!.ReadTerms(remote, RunningEvents.DocumentsOf(BackyardGame.Definition)).CustomBool);

    public static VictorBalanceConfig Load(bool isSimple)
    {
        var numbers = BalanceDocument.Read<VictorBalanceConfig>("victors_backyard_balance", "", (document, report) => document.Check(report));
        numbers._isSimple = isSimple;
        return numbers;
    }

    /// <param name="stage">How often the shelf was emptied before, from 0. Later chests may hold more.</param>
    /// <returns>Null for chests that aren't Victor's.</returns>
    public IReadOnlyList<Reward>? GetChest(LootBoxType chest, int stage) => Array.IndexOf(VictorsChests, chest) is var number and >= 0
        ? Chests[Math.Min(stage, Chests.Count / VictorsChests.Length - 1) * VictorsChests.Length + number].Rewards.ToRewards(RewardSource.LootBox) : null;

    /// <summary>How many beds with a chest come before this one.</summary>
    public int CountChests(int level) => Levels.Take(level).Count(earlier => earlier.HasChest);

    /// <summary>The place of a bed among all beds, by its number among those of its mode; past the last one if there is no such bed any more.</summary>
    public int Find(DiggingModeType mode, int number) =>
        Levels.Index().Where(level => level.Item.Mode == mode).Select(level => level.Index).Skip(number).FirstOrDefault(Levels.Count);

    /// <summary>The number of a bed among those of its mode.</summary>
    public int GetNumber(int level) => Levels.Take(level).Count(earlier => earlier.Mode == Levels[level].Mode);

    public void Check(BalanceReport report)
    {
        BalanceReport.Insist(_codeVersion == ProjectCodeVersion, $"the garden is for code version {_codeVersion}");
        report.Require(_chests.Count > 0, "Victor has no chests");
        foreach (var chests in new[] { _chests, _simpleChests })
        {
            report.Require(chests.Count % VictorsChests.Length == 0 && chests.TrueForAll(chest => chest.Rewards.Count > 0), $"Victor has {chests.Count} full chests");
            report.CheckRewards(chests.SelectMany(chest => chest.Rewards), "Victor's chests");
        }
        foreach (var levels in new[] { _levels, _simpleLevels })
            Check(levels, report);
    }

    static void Check(List<DiggingLevelConfig> levels, BalanceReport report)
    {
        report.Require(levels.Count > 0, "the garden has no beds");
        report.CheckRewards(levels.SelectMany(level => level.AllRewards), "the garden");
        if (report.HasErrors)
            return;
        report.Require(levels.Count(level => level.HasChest) % VictorsChests.Length == 0, "the shelf with the chests isn't full at the end");
        foreach (var (number, level) in levels.Index())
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
