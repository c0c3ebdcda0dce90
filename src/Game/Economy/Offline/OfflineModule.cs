namespace Game;

/// <summary>Income for the time away.</summary>
sealed class OfflineModule : IGameModule
{
    public void Gameplay(ScopeBuilder services) => services
        .Single<MoneyFlight>()
        .Single<OfflineEarningAnimationController>()
        .Single<OfflineEarningController>(typeof(IGameStartEvent))
        .Single<FullTillsReminder>()
        .Wake(GameplayStep.OfflineEarningController, (FullTillsReminder reminder) => reminder.OnAwake());
}
