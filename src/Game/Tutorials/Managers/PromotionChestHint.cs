using R3;

namespace Game;

/// <summary>
/// A chapter begins whose first chest holds what a manager's promotion takes: June says so beside it. Whoever leaves the game before he has read it finds
/// her there when he comes back.
/// </summary>
sealed class PromotionChestHint(MLevelQuest quests, MUI ui, Signpost signpost, TipController tips, ClocksService clocks, Linker level)
{
    /// <summary>Seconds for which the hint is on the screen. They don't pass while the player is elsewhere, or reads a tip.</summary>
    const int Seconds = 8;

    public void OnStart()
    {
        TryShow(quests.Chapters.CurrentChapterIndex);
        quests.OnNextChapterStarted += TryShow;
    }

    bool IsOnRoad => ui.OpenedWindows is [GameScreen];
    Milestone Chest => ui.GetWindow<GameScreen>().LevelQuestViewContainer.RewardContainer.AllButtons[0];

    void TryShow(int chapter)
    {
        if (chapter == LevelQuestChapters.StagedChestChapter && ManagersActivator.AwaitsUpgradeLesson
            && !PrefsManager.GetBool(PrefKeys.PromotionChestShown) && Chest.State == MilestoneState.Locked)
            Show().Detach();
    }

    async Task Show()
    {
        // An offer that comes with the chapter is looked at first.
        await Wait.NextFrame(level.Token);
        await signpost.WaitFree(level.Token);
        var chest = Chest;
        using (signpost.PointAt(() => IsOnRoad ? chest.Node : null, "hint_promotion_chest"))
            await Flow.Race(level.Token, token => clocks.Seconds.Where(_ => IsOnRoad && !tips.IsShown).ElementAtAsync(Seconds - 1, token), chest.NextClick,
                token => Wait.Until(() => !chest.Exists() || chest.State != MilestoneState.Locked, token));
        PrefsManager.SetBool(PrefKeys.PromotionChestShown, true);
    }
}
