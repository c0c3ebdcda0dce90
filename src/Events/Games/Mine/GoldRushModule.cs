namespace Events;

/// <summary>The mine, and the ways into it.</summary>
sealed class GoldRushModule : IGameModule
{
    public void Gameplay(ScopeBuilder services) => services.Instance(GoldRushGame.Definition);

    public void Core(ScopeBuilder services) => services
        .Single<GoldMine>()
        .Single<GoldRushGame>(typeof(IMiniGame))
        .Single<GoldRushStall>(typeof(ISeller))
        .Single<GoldPassProvider>(typeof(IRewardProvider))
        .Single<GoldRushButton>(typeof(ISideButton))
        .Single<IEventInvitation>(level => new GameInvitation<GoldRushActiveAnnouncePopup>(level.Get<GoldRushGame>(), GoldRushKeys.LessonEnded, level.Get<MUI>(), level.Get<Linker>()))
        .Single<GoldRushLastChance>(typeof(IGameStartEvent))
        .Single<GoldRushReminders>()
        .Wake(GameplayStep.GoldRushEvent, (Scope level) =>
        {
            level.Get<GoldRushGame>().OnAwake();
            level.Get<GoldRushReminders>().OnAwake();
        });
}

/// <summary>Who comes back after the end finds the salesman waiting for the rest of his nuggets.</summary>
sealed class GoldRushLastChance(GoldRushGame game, EventCalendar calendar) : IGameStartEvent
{
    public GameStartEventType EventType => GameStartEventType.GameEventsEndingAnnounce;

    public Task TryShow(GameStart start, CancellationToken token)
    {
        calendar.Refresh();
        return game.OfferLastChanceAsync(token);
    }
}
