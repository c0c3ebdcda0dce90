namespace Game;

/// <summary>The log of events.</summary>
sealed class AnalyticsModule : IGameModule
{
    public void Root(ScopeBuilder services) => services
        .SingleWithInterfaces<MAnalytics>()
        .Wake(BootStep.Analytics, (Scope run) =>
        {
            var analytics = run.Get<MAnalytics>();
            analytics.OnAwake(run.Get<GameStats>());
            run.Get<MSceneLoader>().SceneLoaded += analytics.OnLoadingEnded;
        });

    public void Core(ScopeBuilder services) => services
        .Single<LevelCompletedInOneDayChecker>()
        .Single<LevelIncomeLog>()
        .Wake(GameplayStep.AnalyticsLevel, (LevelCompletedInOneDayChecker checker) => checker.OnAwake())
        .Wake(GameplayStep.AnalyticsLevel, (LevelIncomeLog income) => income.OnAwake())
        .Wake(LevelUpStep.StartEvents, (LevelCompletedInOneDayChecker checker) => checker.OnLevelUp())
        .Wake(LevelUpStep.StartEvents, (LevelIncomeLog income) => income.OnLevelUp())
        .Wake(GameplayStep.AnalyticsInGame, (Scope level) =>
            level.Get<MAnalytics>().SetGameplayMode("core", $"level_{level.Get<GameStats>().LevelNumber}"));
}
