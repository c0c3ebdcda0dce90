using Engine;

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

    /// <summary>A chapter without quests is left out.</summary>
    [field: NotSaved]
    public LevelQuestConfig LevelQuestConfig => field ??= new(
    [
        .. from quest in _levelQuests.Zip(_levelQuestsRewards)
           group Define(quest.First, quest.Second) by quest.First.ChapterIndex into chapter
           orderby chapter.Key
           select new QuestChapter([.. chapter],
               [.. _chapterRewards.Chunk(ChapterRewardAmount).ElementAt(chapter.Key).Select(reward => reward.ToReward(RewardSource.QuestChapter))]),
    ]);

    QuestDefinition Define(LevelQuestData row, RewardData reward)
    {
        var link = _questChain.Find(link => link.QuestId == row.Pref) ?? new();
        var paid = reward.Problem is null
            ? reward.ToReward(RewardSource.LevelQuest)
            : new(RewardId.InvestorMoneyPercent, RewardType.InvestorMoney, EmptyQuestRewardPercent, RewardSource.LevelQuest);
        return QuestDefinition.Of(row, paid) with { LinkedQuest = link.LinkedTo, Special = link.Special };
    }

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

        try
        {
            if (!report.HasErrors)
                CheckReach(report, place);
        }
        catch (FormatException error)
        {
            report.AddError($"{place}: a quest can't be read: {error.Message}");
        }
    }

    /// <summary>One quest that nobody can finish would be the end of the game.</summary>
    void CheckReach(BalanceReport report, string place)
    {
        var reached = new HashSet<string>();
        var keys = _levelQuests.Select(quest => quest.Pref).ToHashSet();
        foreach (var chapter in LevelQuestConfig.Chapters)
        {
            while (chapter.Quests.Any(quest => (reached.Contains(quest.LinkedQuest) || !keys.Contains(quest.LinkedQuest)) && reached.Add(quest.PrefsKey))) { }
            foreach (var quest in chapter.Quests)
                if ((reached.Contains(quest.PrefsKey) ? GetProblem(quest) : "waits for a quest that never comes before it") is { } problem)
                    report.AddError($"{place}: quest '{quest.PrefsKey}' {problem}");
        }
    }

    string? GetProblem(QuestDefinition quest)
    {
        var station = Enum.TryParse(quest.Subject, out StationType type) && _stations.Contains(type) ? type : (StationType?)null;
        return quest.Type switch
        {
            _ when !QuestKind.All.ContainsKey(quest.Type) => $"is of the unknown kind {quest.Type}",
            _ when quest.Loops > 1 => "has loops, which no panel can show",
            QuestUniqueType.add_station_employee or QuestUniqueType.unlock_spec_building or QuestUniqueType.upgrade_spec_build when station is null =>
                $"is about a {quest.Subject}, which isn't there",
            QuestUniqueType.add_station_employee =>
                Beyond(LevelUpgrades.Count(sold => sold.Type == LevelUpgradeType.buy_station_employee && sold.Station == type)),
            QuestUniqueType.upgrade_spec_build => Beyond(MaxBuildingsLevel),
            QuestUniqueType.upgrade_build_sum => Beyond(MaxBuildingsLevel * _stations.Count),
            _ => null,
        };

        string? Beyond(int most) => quest.Amount > most ? $"asks for {quest.Amount}, the level has only {most}" : null;
    }
}
