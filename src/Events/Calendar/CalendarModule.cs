using LiveOps;

namespace Events;

/// <summary>The calendar of live events. All its listeners wake before it does.</summary>
sealed class CalendarModule : IGameModule
{
    public void Gameplay(ScopeBuilder services) => services
        .Single<EventCalendar>(typeof(IClientValueSource))
        .Single<EventEndReminder>()
        .Single<EventChestLoot>(typeof(IChestExtras))
        .Lazy<CalendarDebugPage>(typeof(IDebugPage))
        .Wake(GameplayStep.BackEndCalendar, (EventCalendar calendar) => calendar.OnAwake())
        .Wake(GameplayStep.BackEndCalendar, (EventEndReminder reminder) => reminder.OnAwake());

    public void Core(ScopeBuilder services) => services
        .Single<EventInvitations>(typeof(IGameStartEvent))
        .Single<EventFarewells>(typeof(ICalendarListener), typeof(IGameStartEvent))
        .Wake(GameplayStep.BeforeCalendar, (Scope level) =>
        {
            foreach (var listener in level.All<ICalendarListener>())
                listener.OnAwake();
        })
        .Wake(GameplayStep.BeforeCalendar, (EventInvitations news) => news.OnAwake());
}
