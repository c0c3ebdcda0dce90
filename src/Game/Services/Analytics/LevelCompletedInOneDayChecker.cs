namespace Game;

/// <summary>Tells quests and the log of events who finishes a level within a day of entering it.</summary>
sealed class LevelCompletedInOneDayChecker(FairClock time, GameStats stats, QuestEvents quests, MAnalytics analytics)
{
    public void OnAwake()
    {
        if (time.GetBegin(PrefKeys.CurrentLevelStartDate) is null)
            time.Begin(PrefKeys.CurrentLevelStartDate);
    }

    /// <summary>Called when the player's level number is already that of the next level.</summary>
    public void OnLevelUp()
    {
        if (time.GetLeft(PrefKeys.CurrentLevelStartDate, TimeSpan.FromDays(1)) > TimeSpan.Zero)
        {
            quests.OnLevelCompletedFromStartToFinish();
            analytics.OnLevelCompletedInOneDay(stats.LevelNumber - 1);
        }
        time.Begin(PrefKeys.CurrentLevelStartDate);
    }
}
