namespace Events;

/// <summary>Tells a player who has put the game away that a chest is near, or that the board is packed up soon. Nobody is woken for it.</summary>
sealed class BoardGameReminders(Runtime runtime, RoadTrip game, BoardGameProgress trip, GameStats stats, MobileNotification notifications) : ICalendarListener, IDisposable
{
    /// <summary>Hours of the player's day between which he wants to sleep.</summary>
    const int Night = 22, Morning = 10;

    /// <summary>With less, he couldn't do much about it.</summary>
    const int EnoughFuel = 100;

    static readonly TimeSpan Near = TimeSpan.FromHours(4), Day = TimeSpan.FromHours(24), Last = TimeSpan.FromHours(3);

    static readonly string[] Ids = ["boardgame_start", "boardgame_end_24h", "boardgame_end_3h", "boardgame_near_checkpoint", "boardgame_near_prize"];

    public void OnAwake()
    {
        runtime.Application.Paused += Plan;
        runtime.Application.Resumed += Cancel;
    }

    public void Dispose()
    {
        runtime.Application.Paused -= Plan;
        runtime.Application.Resumed -= Cancel;
    }

    /// <summary>The morning after, for what would come at night.</summary>
    public static DateTimeOffset AfterSleep(DateTimeOffset time) =>
        time.Hour is >= Morning and < Night ? time : new DateTimeOffset(time.Date, time.Offset).AddHours(time.Hour < Morning ? Morning : 24 + Morning);

    void Plan()
    {
        var (now, left) = (runtime.Clock.Provider.GetLocalNow(), TimeSpan.FromSeconds(game.Event.SecondsLeft.CurrentValue));
        if (game.Event.State.CurrentValue == CalendarEventState.StartingSoon)
            Schedule(Ids[0], AfterSleep(now + left));
        if (game.Event.State.CurrentValue != CalendarEventState.Active)
            return;
        Schedule(Ids[1], now + left - Day);
        Schedule(Ids[2], now + left - Last);
        if (stats.Get(RewardId.Fuel).CurrentAmount >= EnoughFuel && trip.NextChest is { } next && next.Miles <= trip.Numbers.SegmentCost)
            Schedule(next.IsLast ? Ids[4] : Ids[3], AfterSleep(now + Near), next.Miles);
    }

    void Schedule(string id, DateTimeOffset at, int miles = 0) => notifications.ScheduleLocal(id, $"{id}_title".Localized(), $"{id}_text".Localized(miles), at);

    void Cancel()
    {
        foreach (var id in Ids)
            notifications.CancelLocal(id);
    }
}
