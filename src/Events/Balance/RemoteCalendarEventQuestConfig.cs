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

    /// <summary>Expeditions are gone from the game, but not from all documents.</summary>
    public IReadOnlyList<QuestDefinition> CurrentQuests =>
    [
        .. from quest in _quests.Zip(_rewards)
           where quest.First.Type != (int)QuestUniqueType.complete_expedition
           select QuestDefinition.Of(quest.First, quest.Second.ToReward(RewardSource.EventReward)),
    ];

    public void Check(BalanceReport report)
    {
        if (_codeVersion != ProjectCodeVersion)
            report.AddError($"the quests are for code version {_codeVersion}");
        if (_rewards.Count < _quests.Count)
            report.AddError($"{_quests.Count} quest(s) against {_rewards.Count} reward(s)");
        report.CheckRewards(_rewards, "a quest");
        foreach (var quest in report.HasErrors ? [] : CurrentQuests)
            if (QuestKind.GetProblem(quest) is { } problem)
                report.AddError($"quest '{quest.PrefsKey}' {problem}");
    }
}
