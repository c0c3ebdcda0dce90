namespace Events;

/// <summary>Sends players who have closed the game a notification when an event in which they take part is about to end.</summary>
sealed class EventEndReminder(Runtime game, EventCalendar calendar, MobileNotification notifications) : IDisposable
{
    static readonly TimeSpan Before = TimeSpan.FromHours(2);

    public void OnAwake()
    {
        game.Application.Paused += Plan;
        game.Application.Resumed += Cancel;
    }

    public void Dispose()
    {
        game.Application.Paused -= Plan;
        game.Application.Resumed -= Cancel;
    }

    void Plan()
    {
        foreach (var live in calendar.Events)
            if (live.IsJoined.CurrentValue && !live.Definition.RemindsOfEnd)
                notifications.ScheduleLocal(IdOf(live), "event_ends_title".Localized(), "event_ends_text".Localized(),
                    game.Clock.Provider.GetUtcNow().AddSeconds(live.SecondsLeft.CurrentValue) - Before);
    }

    void Cancel()
    {
        foreach (var live in calendar.Events)
            notifications.CancelLocal(IdOf(live));
    }

    static string IdOf(LiveEvent live) => $"event_ends_{live.Definition.ExternalId}";
}
