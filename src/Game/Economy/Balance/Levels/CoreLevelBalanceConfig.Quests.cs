namespace Game;

/// <summary>The level's quests and what they bring.</summary>
public sealed partial class CoreLevelBalanceConfig
{
    const int ChapterAmount = 3, ChapterRewardAmount = 3;

    /// <summary>Replaces a reward that the game doesn't know, unless another quest of the level pays a percentage of the investor's money: then that one does.</summary>
    static readonly RewardData EmptyQuestReward = new() { Par0 = nameof(RewardId.InvestorMoneyPercent), Par1 = nameof(RewardType.InvestorMoney), Par2 = "15" };

    readonly List<LevelQuestData> _levelQuests = [];
    readonly List<RewardData> _levelQuestsRewards = [];
    readonly List<QuestChainData> _questChain = [];
    readonly List<RewardData> _chapterRewards = [];

    /// <summary>The level's quests by chapter. A chapter without quests is left out.</summary>
    [field: NotSaved]
    public LevelQuestConfig LevelQuestConfig => field ??= new(
    [
        .. from quest in _levelQuests.Zip(_levelQuestsRewards)
           group Define(quest.First, quest.Second) by quest.First.ChapterIndex into chapter
           orderby chapter.Key
           select new QuestChapter([.. chapter], _chapterRewards.Chunk(ChapterRewardAmount).ElementAt(chapter.Key).ToRewards(RewardSource.QuestChapter)),
    ]);

    QuestDefinition Define(LevelQuestData row, RewardData reward)
    {
        var link = _questChain.Find(link => link.QuestId == row.Pref) ?? new();
        var paid = reward.Problem is null
            ? reward
            : _levelQuestsRewards.Find(other => other.Par0 == EmptyQuestReward.Par0 && other.Problem is null) ?? EmptyQuestReward;
        return QuestDefinition.Of(row, paid.ToReward(RewardSource.LevelQuest)) with { LinkedQuest = link.LinkedTo, Special = link.Special };
    }

    void CheckQuests(BalanceReport report)
    {
        if (!report.Require(_levelQuests.Count > 0, $"{Place}: there are no quests")
            || !report.Require(_levelQuestsRewards.Count > 0, $"{Place}: there are no quest rewards"))
            return;
        report.Require(_levelQuests.Count == _levelQuestsRewards.Count,
            $"{Place}: {_levelQuests.Count} quest(s) against {_levelQuestsRewards.Count} reward(s)");

        var known = new HashSet<string>();
        foreach (var (index, quest) in _levelQuests.Index())
        {
            var name = quest.Pref.Length > 0 ? quest.Pref : $"#{index}";
            if (report.Require(quest.Pref.Length > 0, $"{Place}: quest {index} has no key"))
                report.Require(known.Add(quest.Pref), $"{Place}: the '{name}' quest key is used twice inside the level");
            report.Require(quest.ChapterIndex is >= 0 and < ChapterAmount,
                $"{Place}: quest '{name}' sits in chapter {quest.ChapterIndex}, the level has {ChapterAmount} of them");
            if (_levelQuestsRewards.ElementAtOrDefault(index)?.Problem is { } problem)
                report.AddWarning($"{Place}: the reward of quest '{name}' {problem}");
        }
        foreach (var link in _questChain.Where(link => !known.Contains(link.QuestId) || link.LinkedTo.Length > 0 && !known.Contains(link.LinkedTo)))
            report.AddWarning($"{Place}: there are no quests '{link.QuestId}' and '{link.LinkedTo}' to be linked");
    }

    void CheckChapterRewards(BalanceReport report)
    {
        var (given, needed) = (_chapterRewards.Count / ChapterRewardAmount, _levelQuests.Select(quest => quest.ChapterIndex + 1).DefaultIfEmpty().Max());
        report.Require(given >= needed, $"{Place}: the chapter rewards cover {given} chapter(s) of {needed}");
        foreach (var (index, reward) in _chapterRewards.Take(needed * ChapterRewardAmount).Index())
            report.Require(reward.Problem is null, $"{Place}: reward {index % ChapterRewardAmount} of chapter {index / ChapterRewardAmount} {reward.Problem}");
    }

    /// <summary>Checks that every quest can be finished: the player can't leave the level before.</summary>
    void CheckReach(BalanceReport report)
    {
        var reached = new HashSet<string>();
        var keys = _levelQuests.Select(quest => quest.Pref).ToHashSet();
        foreach (var chapter in LevelQuestConfig.Chapters)
        {
            while (chapter.Quests.Any(quest => (reached.Contains(quest.LinkedQuest) || !keys.Contains(quest.LinkedQuest)) && reached.Add(quest.PrefsKey))) { }
            foreach (var quest in chapter.Quests)
                if ((reached.Contains(quest.PrefsKey) ? GetProblem(quest) : "waits for a quest that never comes before it") is { } problem)
                    report.AddError($"{Place}: quest '{quest.PrefsKey}' {problem}");
        }
    }

    string? GetProblem(QuestDefinition quest)
    {
        var station = Enum.TryParse(quest.Subject, out StationType type) && _stations.Contains(type) ? type : (StationType?)null;
        return quest.Type switch
        {
            _ when quest.Loops > 1 => "has loops, which no panel can show",
            QuestUniqueType.add_station_employee or QuestUniqueType.unlock_spec_building or QuestUniqueType.upgrade_spec_build when station is null =>
                $"is about a {quest.Subject}, which isn't there",
            _ when QuestKind.GetProblem(quest) is { } problem => problem,
            QuestUniqueType.add_station_employee =>
                Beyond(LevelUpgrades.Count(sold => sold.Type == LevelUpgradeType.buy_station_employee && sold.Station == type)),
            QuestUniqueType.upgrade_spec_build => Beyond(MaxBuildingsLevel),
            QuestUniqueType.upgrade_build_sum => Beyond(MaxBuildingsLevel * _stations.Count),
            _ => null,
        };

        string? Beyond(int most) => quest.Amount > most ? $"asks for {quest.Amount}, the level has only {most}" : null;
    }
}
