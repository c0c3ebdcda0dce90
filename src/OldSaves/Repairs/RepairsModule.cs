namespace OldSaves;

/// <summary>Mends the kinds of damage that saves are known to have had.</summary>
sealed class RepairsModule : IGameModule
{
    public void Root(ScopeBuilder services) => services
        .Single<DailyStoriesCorruptionChecker>()
        .Wake(RootStep.MoneyCorruptionChecker, (Scope _) => MoneyCorruptionChecker.OnAwake())
        .Wake(RootStep.DailyStoriesCorruptionChecker, (DailyStoriesCorruptionChecker checker) => checker.OnAwake());

    public void Core(ScopeBuilder services) => services.Single<DailyStoriesCorruptionPopupChecker>(typeof(ICompensator));
}
