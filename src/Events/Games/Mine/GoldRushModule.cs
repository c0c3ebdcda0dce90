using R3;

namespace Events;

/// <summary>The mine, and all ways to it.</summary>
sealed class GoldRushModule : IGameModule
{
    public void Core(ScopeBuilder services) => services
        .Single<GoldMine>()
        .Game<GoldRushGame, GoldRushComingSoonPopup, GoldRushActiveAnnouncePopup>(GoldRushGame.Definition,
            new(GameScreenScrollElementType.GoldRush, new(0xFFC24A, 0xD8701A), MineIcons.Nugget, RewardId.CurrencyDrill, RewardId.CurrencyGoldNugget) { LessonEnded = GoldRushKeys.LessonEnded })
        .Single<GoldRushStall>()
        .Single<GoldPassProvider>(typeof(IRewardProvider))
        .Single<GoldRushLastChance>(typeof(ICalendarListener))
        .Single<GoldRushReminders>(typeof(ICalendarListener))
        .Single<GoldRushCalls>(typeof(ICalendarListener))
        .Lazy<GoldRushDebugPage>(typeof(IDebugPage));
}

/// <summary>When the mine has closed, players can spend the rest of their nuggets, even if they come back later.</summary>
sealed class GoldRushLastChance(GoldRushGame game, QueuedEventsController queue, Attention attention, Linker level) : ICalendarListener
{
    public void OnAwake() => level.Own(game.Event.State
        .Select(state => state is CalendarEventState.Inactive or CalendarEventState.StartingSoon).DistinctUntilChanged()
        // While this waits for its turn, other offers do, too. So it is only queued for players who can trade something.
        .Where(isOver => isOver && game.HasLastChance)
        .Subscribe(_ => queue.AddEvent(new(Urgency.EventEnd, game.OfferLastChanceAsync) { IsReady = () => attention.IsOnRoad })));
}
