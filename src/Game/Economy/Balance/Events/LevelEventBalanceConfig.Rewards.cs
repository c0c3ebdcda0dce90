namespace Game;

/// <summary>What the event pays: for quests, along its battle pass, and by the place on its leaderboard.</summary>
partial class LevelEventBalanceConfig
{
    readonly List<LevelQuestData> _lQs = [];
    readonly List<RewardData> _lQrews = [];
    readonly List<ListWrapper<LootBoxType>> _qRews = [];
    readonly List<Tier> _bpTiers = [];
    readonly List<Places> _lRws = [];

    /// <summary>
    /// The event's quests are lines that continue side by side, all in one chapter: first the first quest of every line, then every second one.
    /// So no line falls behind.
    /// </summary>
    [field: NotSaved]
    public LevelQuestConfig LevelQuestConfig => field ??= _lQs.Count == 0 ? LevelQuestConfig.None : new([new(
    [
        .. from line in _lQs.Zip(_lQrews).GroupBy(quest => quest.First.ChapterIndex)
           let known = line.Index().Where(quest => FindProblem(quest.Item.First, quest.Item.Second) is null).ToArray()
           from number in Enumerable.Range(0, known.Length)
           orderby number, line.Key
           let quest = known[number]
           select QuestDefinition.Of(quest.Item.First, quest.Item.Second.ToReward(RewardSource.LevelEventQuest)) with
           {
               LinkedQuest = number > 0 ? known[number - 1].Item.First.Pref : "",
               Chest = _qRews.ElementAtOrDefault(line.Key)?.List.ElementAtOrDefault(quest.Index) is { } chest and not LootBoxType.none ? chest.AsReward(RewardSource.LevelEventQuest) : null,
           },
    ], [])]);

    [field: NotSaved]
    public IReadOnlyList<LevelEventBattlePassTier> BattlePassTierConfigs => field ??=
        [.. _bpTiers.Zip(PassRow(0), PassRow(1)).Select(step =>
            new LevelEventBattlePassTier(step.First._req, new[] { step.Second, step.Third }.ToRewards(RewardSource.LevelEventBattlePass)))];

    [field: NotSaved]
    public IReadOnlyList<LevelEventLeaderboardReward> LeaderboardRewards => field ??=
        [.. _lRws.Select(places => new LevelEventLeaderboardReward(
            (places._p.x, places._p.y), places._r.Where(reward => reward.Problem is null).ToRewards(RewardSource.LevelEventLeaderboard)))];

    IReadOnlyList<RewardData> PassRow(int row) => _bpTiers.ConvertAll(tier => tier._rew.ElementAtOrDefault(row) ?? new()).Known();

    void CheckRewards(BalanceReport report)
    {
        report.Require(_lQs.Count <= _lQrews.Count, $"{_lQs.Count} quest(s) against {_lQrews.Count} reward(s)");
        report.WarnOfRewards(_bpTiers.SelectMany(tier => tier._rew), "the battle pass");
        if (_bpTiers.Exists(tier => tier._rew.Count(reward => !reward.IsEmpty) != 2))
            report.AddWarning("a step of the battle pass lacks a reward, or has one too many");
        report.Require(BattlePassTierConfigs.Count > 0, "Add steps to \"_bpTiers\", and to each a reward for everybody and one that is bought");
        report.WarnOfRewards(_lRws.SelectMany(places => places._r), "the leaderboard");
    }

    void CheckQuests(BalanceReport report)
    {
        string?[] problems = [.. _lQs.Zip(_lQrews, FindProblem)];
        foreach (var (quest, problem) in _lQs.Zip(problems).Where(quest => quest.Second is not null))
            report.AddWarning($"quest '{quest.Pref}' is left out: it {problem}");
        report.Require(problems is [] || problems.Contains(null), $"nobody could finish a quest: the first one {problems.FirstOrDefault()}");
    }

    /// <summary>Why a quest is left out; null when it can be finished.</summary>
    string? FindProblem(LevelQuestData row, RewardData reward)
    {
        if (reward.Problem is { } unknown)
            return unknown;
        var quest = QuestDefinition.Of(row, reward.ToReward(RewardSource.LevelEventQuest));
        var isThere = quest.Type is not (QuestUniqueType.add_station_employee or QuestUniqueType.unlock_spec_building or QuestUniqueType.upgrade_spec_build)
            || Enum.TryParse(quest.Subject, out StationType type) && Stations.Any(station => station.Type == type);
        return isThere ? QuestKind.GetProblem(quest) : $"is about a {quest.Subject}, which isn't there";
    }

    sealed class Tier
    {
        public double _req = 0;
        public List<RewardData> _rew = [];
    }

    sealed class Places
    {
        public IntPair _p = new();
        public List<RewardData> _r = [];
    }

    sealed class IntPair
    {
        public int x = 0, y = 0;
    }
}

/// <param name="SoftRequired">The event's money that has to be earned for the tier.</param>
public sealed record LevelEventBattlePassTier(double SoftRequired, IReadOnlyList<Reward> Rewards);

/// <summary>The rewards for a range of places.</summary>
public sealed record LevelEventLeaderboardReward((int From, int To) Positions, IReadOnlyList<Reward> Rewards);
