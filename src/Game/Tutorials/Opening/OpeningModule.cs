namespace Game;

/// <summary>The first minutes of a new player.</summary>
sealed class OpeningModule : ITutorialModule
{
    public void Core(ScopeBuilder services) => services
        .Single<PendingOpening>(typeof(IQuestTutorial))
        .Single<FirstWorkerFund>()
        .Wake(GameplayStep.FirstWorkerFund, (FirstWorkerFund fund) => fund.Watch().Detach())
        .Single<LateButtons>()
        .Wake(GameplayStep.BeforeMainScreen, (LateButtons buttons) => buttons.OnAwake())
        .Single<FirstStepsArrow>()
        .Wake(GameplayStep.AfterMainScreen, (FirstStepsArrow arrow) => arrow.Watch().Detach())
        .Single<InvestorArrow>()
        .Wake(GameplayStep.AfterMainScreen, (InvestorArrow arrow) => arrow.Watch().Detach())
        .Single<FirstExitArrow>()
        .Wake(GameplayStep.AfterMainScreen, (FirstExitArrow arrow) => arrow.Watch().Detach())
        .Tutorial<StartTutorial>(TutorialOrder.Start)
        .Wake(GameplayStep.LevelStatsCheckForTutorial, (Scope level) =>
            level.Get<MLevelStats>().Stats.CheckForTutorial(level.Get<PendingOpening>().IsPending));
}
