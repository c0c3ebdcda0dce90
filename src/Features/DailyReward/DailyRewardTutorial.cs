using R3;

namespace Features;

/// <summary>The motel opens its first door.</summary>
sealed class DailyRewardTutorial(BaseTutorialService tutorials, DailyRewardService daily, MUI ui)
    : QueuedTutorial(tutorials, DailyRewardKeys.DailyRewardMechanicTutorialEndedV2, Urgency.Lesson)
{
    protected override bool IsNews => true;

    /// <summary>Players who have taken a reward don't need the lesson.</summary>
    public override void Subscribe()
    {
        if (daily.Today.CurrentValue is not (1, false))
            End();
        else
            Disposable.Add(daily.Gate.State.Where(state => state == GateState.Open).Take(1).Subscribe(_ => CreateEvent()));
    }

    protected override async Task Play(CancellationToken token)
    {
        End();
        // He may have taken one meanwhile, even yesterday if the game stayed open.
        if (daily.Today.CurrentValue is not (1, false))
            return;
        var (guide, motel) = (Run.Guide(typeof(DailyRewardScreenV2)), ui.GetWindow<DailyRewardScreenV2>());
        await guide.LeadAside(GameScreenScrollElementType.DailyLoginReward, () => motel.IsOpened.CurrentValue, "hint_daily");
        Report(TutorialKey.DailyRewardsScreenOpened);
        await guide.Lead(() => motel.ClaimButton.Node, () => !daily.CanClaim, "hint_daily_claim", () => motel.TodaysRoom);
        Report(TutorialKey.DailyRewardsFirstRewardGot);
    }
}

/// <summary>A module of its own, so that games without lessons can leave it out.</summary>
sealed class DailyRewardLessonModule : ITutorialModule
{
    public void Core(ScopeBuilder services) => services.Tutorial<DailyRewardTutorial>(TutorialOrder.DailyRewardMechanic);
}
