namespace Events;

/// <summary>Tells a player who has put the game away that a chest is near, or that the board is packed up soon. Nobody is woken for it.</summary>
sealed class BoardGameReminders(Runtime runtime, RoadTrip game, BoardGameProgress trip, GameStats stats, BoardGameThemeService themes, MobileNotification notifications) : ICalendarListener, IDisposable
{
    /// <summary>Hours of the player's day between which he wants to sleep.</summary>
    const int Night = 22, Morning = 10;

    /// <summary>With less, he couldn't do much about it.</summary>
    const int EnoughFuel = 100;

    /// <summary>So much of a piece of road may be missing, and the chest behind it is near.</summary>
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
        if (stats.Get(RewardId.Fuel).CurrentAmount >= EnoughFuel && NearChest is { } chest)
            Schedule(BoardGameProgress.IsGrandPrize(chest) ? Ids[4] : Ids[3], AfterSleep(now + Near), trip.Roads.Nearest);
    }

    /// <summary>Only a piece of road is missing, and of that not much.</summary>
    int? NearChest => trip.NextChest is { } next && trip.PiecesTo(next) == trip.Roads.Done + 1 && trip.Roads.Nearest <= MathF.Round(NearShare * trip.Numbers.SegmentCost) ? next : null;

    /// <summary>All of them, one after the other, for whoever tries them out.</summary>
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
