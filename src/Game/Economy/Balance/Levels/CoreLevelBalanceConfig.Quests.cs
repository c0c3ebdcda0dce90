namespace Game;

/// <summary>The level's quests and what they bring.</summary>
public sealed partial class CoreLevelBalanceConfig
{
    const int ChapterAmount = 3, ChapterRewardAmount = 3;

    /// <summary>Percent of the investor's money that a quest brings whose reward isn't known.</summary>
    const string EmptyQuestRewardPercent = "15";

    readonly List<LevelQuestData> _levelQuests = [];
    readonly List<RewardData> _levelQuestsRewards = [];
    readonly List<QuestChainData> _questChain = [];
    readonly List<RewardData> _chapterRewards = [];

    public IReadOnlyList<LevelQuestData> LevelQuests => _levelQuests;

    /// <summary>The reward of the quest with the same index.</summary>
    public IReadOnlyList<RewardData> LevelQuestRewards =>
    [
        .. _levelQuestsRewards.Select(reward => reward.Problem is null
            ? reward
            : new() { Source = "None", Par0 = nameof(RewardId.InvestorMoneyPercent), Par1 = nameof(RewardType.InvestorMoney), Par2 = EmptyQuestRewardPercent }),
    ];

    public IReadOnlyList<QuestChainData> QuestChain => _questChain;

    /// <param name="chapter">From 0 to 2.</param>
    public IEnumerable<RewardData> GetQuestChapterRewards(int chapter) => _chapterRewards.Skip(chapter * ChapterRewardAmount).Take(ChapterRewardAmount);

    void CheckQuests(BalanceReport report, string place)
    {
        if (_levelQuests.Count == 0 && _chapterRewards.Count == 0)
            return;
        if (_levelQuests.Count != _levelQuestsRewards.Count)
            report.AddError($"{place}: {_levelQuests.Count} quest(s) against {_levelQuestsRewards.Count} reward(s)");

        var known = new HashSet<string>();
        foreach (var (quest, reward) in _levelQuests.Zip(_levelQuestsRewards))
        {
            if (quest.Pref.Length == 0)
                report.AddError($"{place}: a quest has no key");
            else if (!known.Add(quest.Pref))
                report.AddError($"{place}: the '{quest.Pref}' quest key is used twice inside the level");
            if (quest.ChapterIndex is < 0 or >= ChapterAmount)
                report.AddError($"{place}: quest '{quest.Pref}' sits in chapter {quest.ChapterIndex}, the level has {ChapterAmount} of them");
            if (reward.Problem is { } problem)
                report.AddWarning($"{place}: the reward of quest '{quest.Pref}' {problem}");
        }

        if (_chapterRewards.Count != ChapterAmount * ChapterRewardAmount)
            report.AddError($"{place}: there are {_chapterRewards.Count} chapter rewards instead of {ChapterAmount * ChapterRewardAmount}");
        for (var i = 0; i < _chapterRewards.Count; i++)
            if (_chapterRewards[i].Problem is { } problem)
                report.AddError($"{place}: reward {i % ChapterRewardAmount} of chapter {i / ChapterRewardAmount} {problem}");
        foreach (var link in _questChain)
            if (!known.Contains(link.QuestId) || link.LinkedTo.Length > 0 && !known.Contains(link.LinkedTo))
                report.AddWarning($"{place}: there are no quests '{link.QuestId}' and '{link.LinkedTo}' to be linked");
    }
}
