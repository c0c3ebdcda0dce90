namespace Events;

/// <summary>What all events with a level of their own share.</summary>
sealed class LevelEventsModule : IGameModule
{
    public void Gameplay(ScopeBuilder services) => services.Single<LevelEvents>().Single<LevelEventBalanceService>();

    public void Core(ScopeBuilder services) => services
        .Single<LevelEventEntry>()
        .Single<LevelEventsButton>(typeof(ISideButton))
        .Single<LevelEventInvitation>(typeof(IEventInvitation));

    public void EventLevel(ScopeBuilder services) => services
        .Single<LevelEventEndChecker>()
        .Single<LevelEventConnection>()
        .Wake(GameplayStep.BeforeCalendar, (LevelEventEndChecker end) => end.OnAwake())
        .Wake(SessionStep.UnlockClicks, (LevelEventConnection connection) => connection.OnStart());
}
