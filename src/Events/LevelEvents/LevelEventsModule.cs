using LiveOps;

namespace Events;

/// <summary>What all events with a level of their own share.</summary>
sealed class LevelEventsModule : IGameModule
{
    public void Root(ScopeBuilder services) => services
        .Single<LevelEventCheck>()
        .Wake(RootStep.Quality, (Scope run) => Photograph(run));

    public void Gameplay(ScopeBuilder services) => services
        .Single<LevelEvents>(typeof(IRunningLevelEvents))
        .Single<LevelEventBalanceService>()
        .Single<EventPasses>(typeof(IRewardProvider), typeof(IRewardVisualSource))
        .Single<PassDesk>()
        .Single<LevelEventParticipationService>()
        .Single<LevelEventRaces>(typeof(IClientValueSource), typeof(IProfilePrizes))
        .Single<LevelEventLog>()
        .Wake(GameplayStep.GeneralLeaderboardController, (LevelEventRaces races) => races.OnAwake())
        .Wake(GameplayStep.TutorialFunnel, (LevelEventLog log) => log.OnAwake());

    public void Core(ScopeBuilder services) => services
        .Single<LevelEventEntry>()
        .Single<LevelEventEnding>(typeof(IGameStartEvent))
        .Lazy<LevelEventEndDebugPage>(typeof(IDebugPage))
        .Single<Detours>()
        .Single<LandmarkAhead>(typeof(IPlaceAhead))
        .Single<LevelEventsButton>(typeof(ISideButton), typeof(IEventSigns), typeof(IQuestGuide), typeof(IManagerFinder))
        .Single<LevelEventInvitation>(typeof(IEventInvitation));

    public void EventLevel(ScopeBuilder services) => services
        .Single<LevelEventEndChecker>(typeof(IOfflineBonus))
        .Single<LevelEventConnection>()
        .Single<EventEarnings>()
        .Single<EventBusinesses>()
        .Single<LevelEventValues>(typeof(IClientValueSource))
        .Single<EventGifts>()
        .Single<EventShopButton>(typeof(ISideButton), typeof(IManagerFinder))
        .Single<LevelEventRaceButton>(typeof(ISideButton))
        .Wake(GameplayStep.LevelIsThere, (LevelEventParticipationService visits) => visits.OnAwake())
        .Wake(GameplayStep.LevelIsThere, (EventEarnings earnings) => earnings.OnAwake())
        .Wake(GameplayStep.LevelIsThere, (EventBusinesses businesses) => businesses.OnAwake())
        .Wake(GameplayStep.BeforeCalendar, (LevelEventEndChecker end) => end.OnAwake())
        .Wake(SessionStep.UnlockClicks, (LevelEventConnection connection) => connection.OnStart());

    /// <summary>
    /// Takes the picture for the events button while the boot screen is up: the button is there as soon as the highway is seen, and shows the
    /// customers of the last event.
    /// </summary>
    static void Photograph(Scope run)
    {
        var begun = RunningEvents.Saved.Begun;
        if (run.All<LevelEvent>().Where(one => begun.ContainsKey(one.ExternalId)).MaxBy(one => begun[one.ExternalId].LastOrDefault()) is { } last)
            run.Get<Portraits>().Of(last.Visitor);
    }
}
