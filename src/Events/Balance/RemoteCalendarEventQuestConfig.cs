namespace Events;

/// <summary>The quests of an event that runs beside the campaign, as a server sends them.</summary>
public sealed class RemoteCalendarEventQuestConfig : IVersionedConfig
{
    const int ProjectCodeVersion = 0;

    readonly int _version = 0;
    readonly int _codeVersion = 0;
    readonly List<LevelQuestData> _quests = [];
    readonly List<RewardData> _rewards = [];

    public int Version => _version;

    /// <summary>The quests that can be finished. Some documents still have quests for expeditions, which the game doesn't offer.</summary>
    public IReadOnlyList<QuestDefinition> CurrentQuests =>
    [
        .. from row in _quests.Zip(_rewards)
           where row.First.Type != (int)QuestUniqueType.complete_expedition && row.Second.Problem is null
           let quest = QuestDefinition.Of(row.First, row.Second.ToReward(RewardSource.EventReward))
           where QuestKind.GetProblem(quest) is null
           select quest,
    ];

    public void Check(BalanceReport report)
    {
        BalanceReport.Insist(_codeVersion == ProjectCodeVersion, $"the quests are for code version {_codeVersion}");
        report.Require(_rewards.Count >= _quests.Count, $"{_quests.Count} quest(s) against {_rewards.Count} reward(s)");
        report.Require(CurrentQuests.Count > 0, "nobody could finish a quest");
        foreach (var (quest, reward) in _quests.Zip(_rewards))
            if ((reward.Problem ?? QuestKind.GetProblem(QuestDefinition.Of(quest, reward.ToReward(RewardSource.EventReward)))) is { } problem)
                report.AddWarning($"quest '{quest.Pref}' is left out: it {problem}");
    }
}
