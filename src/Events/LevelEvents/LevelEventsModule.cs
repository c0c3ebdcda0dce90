using LiveOps;

namespace Events;

/// <summary>What all events with a level of their own share.</summary>
sealed class LevelEventsModule : IGameModule
{
    public void Root(ScopeBuilder services) => services.Single<LevelEventCheck>();

    public void Gameplay(ScopeBuilder services) => services
        .Single<LevelEvents>(typeof(IRunningLevelEvents))
        .Single<LevelEventBalanceService>()
        .Single<EventPasses>(typeof(IRewardProvider), typeof(IRewardVisualSource))
        .Single<PassDesk>()
        .Single<LevelEventRaces>(typeof(IClientValueSource), typeof(IProfilePrizes))
        .Wake(GameplayStep.GeneralLeaderboardController, (LevelEventRaces races) => races.OnAwake());

    public void Core(ScopeBuilder services) => services
        .Single<LevelEventEntry>()
        .Single<LevelEventEnding>(typeof(IGameStartEvent))
        .Single<Detours>()
        .Single<LandmarkAhead>(typeof(IPlaceAhead))
        .Single<LevelEventsButton>(typeof(ISideButton), typeof(IEventSigns), typeof(IQuestGuide))
        .Single<LevelEventInvitation>(typeof(IEventInvitation));

    public void EventLevel(ScopeBuilder services) => services
        .Single<LevelEventEndChecker>()
        .Single<LevelEventConnection>()
        .Single<EventEarnings>()
        .Single<EventBusinesses>()
        .Single<EventGifts>()
        .Single<EventShopButton>(typeof(ISideButton))
        .Single<LevelEventRaceButton>(typeof(ISideButton))
        .Wake(GameplayStep.LevelIsThere, (EventEarnings earnings) => earnings.OnAwake())
        .Wake(GameplayStep.LevelIsThere, (EventBusinesses businesses) => businesses.OnAwake())
        .Wake(GameplayStep.BeforeCalendar, (LevelEventEndChecker end) => end.OnAwake())
        .Wake(SessionStep.UnlockClicks, (LevelEventConnection connection) => connection.OnStart());
}
