using R3;

namespace Game;

/// <summary>
/// The first daily challenge. Its first quest is to open this page, which pays for the first milestone. Where the player left off, the
/// tokens and milestones themselves tell.
/// </summary>
sealed class DailyChallengeTutorial(BaseTutorialService tutorials, MDailyChallengeEvent challenge, MUI ui)
    : QueuedTutorial(tutorials, PrefKeys.DailyChallengeTutorialStep, Urgency.Lesson)
{
    DailyChallengeTrack Day => challenge.Progress.Daily;

    /// <summary>A player who has claimed a milestone, or earned tokens on another day, needs no lesson.</summary>
    bool IsKnown => Day.IsClaimed(0) || Day.Tokens.CurrentValue == 0 && challenge.Progress.Weekly.Tokens.CurrentValue > 0;

    protected override bool IsNews => true;

    public override void Subscribe()
    {
        if (!challenge.IsEnabled)
            return;
        if (IsKnown)
            End();
        else
            Disposable.Add(challenge.State.Where(state => state == CalendarEventState.Active).Take(1).Subscribe(_ => CreateEvent()));
    }

    protected override async Task Play(CancellationToken token)
    {
        if (IsKnown)
        {
            End();
            return;
        }
        // A server may send days without milestones. There is nothing to be led to, so the lesson comes another day.
        if (Day.Milestones.Count == 0)
            return;
        var (guide, page) = (Run.Guide(typeof(DailyChallengePopup)), ui.GetWindow<DailyChallengePopup>());
        await guide.LeadAside(GameScreenScrollElementType.DailyChallenge, () => page.IsOpened.CurrentValue, "hint_challenge");
        using (Run.Take(() => page.IsLocked = true, () => page.IsLocked = false))
        {
            // At midnight the tokens are gone, and the quest pays again.
            while (!Day.IsClaimed(0))
            {
                if (Day.Milestones.Count == 0)
                    return;
                if (Day.ReachedCount > 0)
                    await guide.Lead(() => page.DailyMilestones.FirstOrDefault()?.Node, () => Day.IsClaimed(0) || Day.ReachedCount == 0, "hint_challenge_milestone");
                else
                    await ClaimFirstQuest(guide, page);
            }
            await challenge.WaitForMilestoneRewards(token);
            End();
        }
        await ui.ShowWindowByFade<DailyChallengeInfoPopup>().WaitClosed(token);
        await guide.LetLookAround(page);
    }

    async Task ClaimFirstQuest(Guide guide, DailyChallengePopup page)
    {
        var hasArrived = false;
        page.ShowTutorialRow("daily_challenge_task_join_challenge".Localized(), () => { }, () => hasArrived = true);
        using (Run.Undo(page.HideTutorialRow))
        {
            await guide.Lead(() => page.TutorialRow?.Button.Node, () => page.TutorialRow is not { State: DailyChallengeQuestState.ReadyToClaim }, "hint_challenge_quest");
            await guide.Expect(() => hasArrived);
        }
    }
}

/// <summary>Apart from the challenge itself, for games without lessons.</summary>
sealed class DailyChallengeLessonModule : ITutorialModule
{
    public void Core(ScopeBuilder services) => services.Tutorial<DailyChallengeTutorial>(TutorialOrder.DailyChallenge);
}
