namespace Game;

/// <summary>A chapter begins whose first chest holds what a manager's promotion takes: June says so beside it.</summary>
sealed class PromotionChestHint(MLevelQuest quests, MUI ui, Signpost signpost, Linker level)
{
    const double Seconds = 8;

    public void OnAwake() => quests.OnNextChapterStarted += chapter =>
    {
        if (chapter == LevelQuestChapters.StagedChestChapter && ManagersActivator.IsLevel1Onboarding)
            Show().Detach();
    };

    async Task Show()
    {
        // An offer that comes with the chapter is looked at first.
        await Wait.NextFrame(level.Token);
        await signpost.WaitFree(level.Token);
        var chest = ui.GetWindow<GameScreen>().LevelQuestViewContainer.RewardContainer.AllButtons[0];
        using (signpost.PointAt(() => ui.OpenedWindows is [GameScreen] ? chest.Node : null, "hint_promotion_chest"))
            await Wait.Seconds(Seconds, level.Token);
    }
}
