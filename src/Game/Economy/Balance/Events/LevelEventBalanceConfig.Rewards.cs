using Engine;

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
           from quest in line.Index()
           orderby quest.Index, line.Key
           select QuestDefinition.Of(quest.Item.First, quest.Item.Second.ToReward(RewardSource.LevelEventQuest)) with
           {
               LinkedQuest = quest.Index > 0 ? line.ElementAt(quest.Index - 1).First.Pref : "",
               Chest = _qRews.ElementAtOrDefault(line.Key)?.List.ElementAtOrDefault(quest.Index) is { } chest and not LootBoxType.none ? chest.AsReward(RewardSource.LevelEventQuest) : null,
           },
    ], [])]);

    [field: NotSaved]
    public IReadOnlyList<LevelEventBattlePassTier> BattlePassTierConfigs => field ??=
        [.. _bpTiers.Select(tier => new LevelEventBattlePassTier(tier._req, tier._rew.ToRewards(RewardSource.LevelEventBattlePass)))];

    [field: NotSaved]
    public IReadOnlyList<LevelEventLeaderboardReward> LeaderboardRewards => field ??=
        [.. _lRws.Select(places => new LevelEventLeaderboardReward(
            (places._p.x, places._p.y), places._r.Where(reward => reward.Problem is null).ToRewards(RewardSource.LevelEventLeaderboard)))];

    void CheckRewards(BalanceReport report)
    {
        report.Require(_lQs.Count <= _lQrews.Count, $"{_lQs.Count} quest(s) against {_lQrews.Count} reward(s)");
        report.CheckRewards(_lQrews.Take(_lQs.Count), "a quest");
        report.CheckRewards(_bpTiers.SelectMany(tier => tier._rew), "the battle pass");
        report.Require(_bpTiers.Count > 0 && _bpTiers.TrueForAll(tier => tier._rew.Count == 2), "Add steps to \"_bpTiers\", and to each a reward for everybody and one that is bought");
        report.WarnOfRewards(_lRws.SelectMany(places => places._r), "the leaderboard");
    }

    void CheckQuests(IReadOnlyList<StationId> stations, BalanceReport report)
    {
        foreach (var quest in _lQs.Zip(_lQrews, (row, reward) => QuestDefinition.Of(row, reward.ToReward(RewardSource.LevelEventQuest))))
        {
            var isThere = quest.Type is not (QuestUniqueType.add_station_employee or QuestUniqueType.unlock_spec_building or QuestUniqueType.upgrade_spec_build)
                || Enum.TryParse(quest.Subject, out StationType type) && stations.Any(station => station.Type == type);
            report.Require(isThere, $"quest '{quest.PrefsKey}' is about a {quest.Subject}, which isn't there");
            report.Require(QuestKind.GetProblem(quest) is null, $"quest '{quest.PrefsKey}' {QuestKind.GetProblem(quest)}");
        }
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
