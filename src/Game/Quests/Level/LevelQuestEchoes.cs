namespace Game;

/// <summary>What the rest of the game makes of the player's dealings with the level's quests: sounds, cheers, the event log and ads.</summary>
public sealed class LevelQuestEchoes(LevelQuestChapters chapters, LevelKeys level, MAnalytics analytics, MAudio audio, MEmojiShower emoji, AdBreaks ads)
{
    /// <summary>The share of the workers who cheer.</summary>
    const float CheeringShare = .5f;

    internal void OnGoTapped(Quest quest) => Report(LevelQuestActionType.GoTapped, quest);

    internal void OnCompleted(Quest quest)
    {
        audio.Play(Effects.Notice);
        Report(LevelQuestActionType.Completed, quest);
    }

    internal void OnRewardGot(Quest quest)
    {
        audio.Play(Effects.Reward);
        emoji.Cheer(CheeringShare);
        Report(LevelQuestActionType.RewardGot, quest);
        ads.After(level.IsCore ? AdMoment.QuestRewarded : AdMoment.EventQuestRewarded).Detach();
    }

    internal void OnNewChapter()
    {
        audio.Play(Effects.Unlock);
        ads.After(AdMoment.ChapterBegun).Detach();
    }

    void Report(LevelQuestActionType action, Quest quest) => analytics.OnLevelQuestInteraction(action, quest.Name, chapters.IndexOf(quest) + 1);
}
