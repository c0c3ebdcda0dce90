using R3;

namespace Events;

/// <summary>The mine, and the ways into it.</summary>
sealed class GoldRushModule : IGameModule
{
    public void Core(ScopeBuilder services) => services
        .Single<GoldMine>()
        .Game<GoldRushGame, GoldRushComingSoonPopup, GoldRushActiveAnnouncePopup>(GoldRushGame.Definition,
            new(GameScreenScrollElementType.GoldRush, new(0xFFC24A, 0xD8701A), MineIcons.Nugget, RewardId.CurrencyDrill, RewardId.CurrencyGoldNugget) { LessonEnded = GoldRushKeys.LessonEnded })
        .Single<GoldRushStall>()
        .Single<GoldPassProvider>(typeof(IRewardProvider))
        .Single<GoldRushLastChance>(typeof(IGameStartEvent))
        .Single<GoldRushReminders>(typeof(ICalendarListener))
        .Single<GoldRushCalls>(typeof(ICalendarListener));
}

/// <summary>Who comes back after the end finds the salesman waiting for the rest of his nuggets.</summary>
sealed class GoldRushLastChance(GoldRushGame game, EventCalendar calendar, QueuedEventsController queue, Linker level) : IGameStartEvent
{
    public GameStartEventType EventType => GameStartEventType.GameEventsEndingAnnounce;

    public Task TryShow(GameStart start, CancellationToken token)
    {
        calendar.Refresh();
        if (game.Event.State.CurrentValue != CalendarEventState.Undefined)
            return game.OfferLastChanceAsync(token);
        // Whoever has just opened the game is there before the backend's answer.
        level.Own(game.Event.State.Where(state => state != CalendarEventState.Undefined).Take(1).Subscribe(_ => queue.AddEvent(new(Urgency.Scene, game.OfferLastChanceAsync))));
        return Task.CompletedTask;
    }
}
