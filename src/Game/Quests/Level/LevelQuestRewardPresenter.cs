namespace Game;

/// <summary>Shows the rewards of the chapter on their strip, and gives each once: when the player has collected enough quests for it.</summary>
public sealed class LevelQuestRewardPresenter(LevelQuestChapters chapters, LevelQuestSaves saves, LevelQuestPayer payer)
{
    LevelQuestRewardContainer _view;

    /// <summary>The last one stays when all are done.</summary>
    int ShownChapter => Math.Min(chapters.CurrentChapterIndex, Chapters.Count - 1);

    int Got => chapters.MaxChapterReached ? Chapters[^1].Quests.Count : chapters.ChapterGotQuestAmount.CurrentValue;

    IReadOnlyList<QuestChapter> Chapters => chapters.Config.Chapters;

    internal void OnAwake(LevelQuestRewardContainer view)
    {
        _view = view;
        ClaimEarnedRewards();
    }

    /// <summary>Gives at once what was earned and not given, because the game ended or the screen closed in between.</summary>
    internal void ClaimEarnedRewards()
    {
        for (var chapter = 0; chapter <= ShownChapter; chapter++)
            ClaimAtOnce(chapter, chapter < ShownChapter ? Chapters[chapter].Quests.Count : Got);
        RefreshView();
    }

    /// <summary>The level is over: a quest counts that is done, whether it was ever shown or not.</summary>
    internal void ClaimAllPossibleRewards()
    {
        for (var chapter = 0; chapter < Chapters.Count; chapter++)
            ClaimAtOnce(chapter, chapters.GetCompetedQuestAmount(chapter));
    }

    internal void RefreshView()
    {
        var chapter = ShownChapter;
        if (chapter < 0 || Chapters[chapter].Rewards.Count == 0)
            return;
        _view.Initialize(new(Chapters[chapter], chapter + 1, Chapters.Count, Got, reward => saves.IsClaimed(chapter, reward)));
    }

    /// <summary>Fills the bar up to the quests that the player has. False when something else took over.</summary>
    internal Task<bool> UpdateBars(CancellationToken token) => _view.UpdateBars(Got, token);

    /// <summary>Lets the first reward fly that the bar has reached, and ends with its show.</summary>
    internal Task ClaimFirstReward()
    {
        var index = _view.GetFirstUnclaimed();
        var button = _view.AllButtons[index];
        button.State = MilestoneState.Completed;
        return Claim(ShownChapter, index, button);
    }

    void ClaimAtOnce(int chapter, int quests)
    {
        for (var reward = 0; reward < Chapters[chapter].Rewards.Count; reward++)
            if (!saves.IsClaimed(chapter, reward) && quests >= Chapters[chapter].GetRequired(reward))
                Claim(chapter, reward, null);
    }

    Task Claim(int chapter, int reward, Milestone? button) => PrefsManager.Together(() =>
    {
        saves.SetClaimed(chapter, reward);
        var show = payer.PayChapterReward(Chapters[chapter].Rewards[reward], button?.StartPoint);
        return Chapters[chapter].Extras.TryGetValue(reward, out var extra) ? Task.WhenAll(show, payer.PayChapterReward(extra, button?.StartPoint)) : show;
    });
}
