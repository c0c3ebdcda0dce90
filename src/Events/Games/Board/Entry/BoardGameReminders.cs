namespace Events;

/// <summary>Reminds players who have closed the game that a chest is near, or that the board game ends soon, but never at night.</summary>
sealed class BoardGameReminders(Runtime runtime, RoadTrip game, BoardGameProgress trip, GameStats stats, BoardGameThemeService themes, MobileNotification notifications)
    : ICalendarListener, IDisposable
{
    /// <summary>The hours between which no reminder is sent.</summary>
    const int Night = 22, Morning = 10;

    /// <summary>The least fuel for a reminder of a chest: with less, the player couldn't reach it.</summary>
    const int EnoughFuel = 100;

    /// <summary>A chest counts as near if at most this share of a piece of road is missing.</summary>
    const float NearShare = .3f;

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

    /// <summary>The same time, or the next morning if it is at night.</summary>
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
        // A reminder that comes after the end would send the player to a board that is gone.
        if (AfterSleep(now + Near) is var later && later < now + left && stats.Get(RewardId.Fuel).CurrentAmount >= EnoughFuel && NearChest is { } chest)
            Schedule(BoardGameProgress.IsGrandPrize(chest) ? Ids[4] : Ids[3], later, trip.Roads.Nearest);
    }

    /// <summary>The next chest, if it is near.</summary>
    int? NearChest => trip.NextChest is { } next && trip.PiecesTo(next) == trip.Roads.Done + 1 && trip.Roads.Nearest <= MathF.Round(NearShare * trip.Numbers.SegmentCost) ? next : null;

    /// <summary>Sends all reminders one after the other, for the debug menu.</summary>
    internal void TryAll()
    {
        foreach (var (number, id) in Ids.Index())
            Schedule(id, runtime.Clock.Provider.GetLocalNow() + TimeSpan.FromSeconds(120 + 30 * number), trip.Roads.Nearest);
    }

    void Schedule(string id, DateTimeOffset at, int miles = 0)
    {
        var theme = themes.CurrentTheme;
        notifications.ScheduleLocal(id, theme.Say($"{id}_title").Localized(), theme.Say($"{id}_text").Localized(miles), at);
    }

    void Cancel()
    {
        foreach (var id in Ids)
            notifications.CancelLocal(id);
    }
}
