namespace Events;

/// <summary>Tells a player who has put the game away that Clem is through, that he has nothing to do, or that the mine closes soon.</summary>
sealed class GoldRushReminders(Runtime runtime, GoldRushGame game, GoldMine mine, MobileNotification notifications) : ICalendarListener, IDisposable
{
    static readonly MinePush[] Own =
    [
        new(MinePushKind.Ready, TimeSpan.Zero, "gold_rush_ready_title", "gold_rush_ready_text"),
        new(MinePushKind.NextDig, TimeSpan.FromHours(3), "gold_rush_next_title", "gold_rush_next_text"),
        new(MinePushKind.LastChance, TimeSpan.FromHours(4), "gold_rush_last_title", "gold_rush_last_text"),
    ];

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

    void Plan()
    {
        if (game.Event.State.CurrentValue != CalendarEventState.Active || !PrefsManager.HasKey(GoldRushKeys.LessonEnded))
            return;
        var pushes = mine.Numbers.Pushes is { Count: > 0 } sent ? sent.DistinctBy(push => push.Kind) : Own;
        var left = TimeSpan.FromSeconds(game.Event.SecondsLeft.CurrentValue);
        var days = new Dictionary<int, int>();
        foreach (var push in pushes)
            if (AfterOf(push, left) is { } after && after < left && days.GetValueOrDefault(DayOf(after)) is var planned && planned < mine.Numbers.PushesADay)
            {
                days[DayOf(after)] = planned + 1;
                notifications.ScheduleLocal(IdOf(push.Kind), push.Title.Localized(), push.Text.Localized(), runtime.Clock.Provider.GetUtcNow() + after);
            }
    }

    /// <returns>None when there is nothing to say.</returns>
    TimeSpan? AfterOf(MinePush push, TimeSpan left) => push.Kind switch
    {
        MinePushKind.Ready => mine.Digging is null ? null : mine.Left + push.Time,
        MinePushKind.NextDig => mine.Digging is null ? push.Time : null,
        _ => left - push.Time,
    };

    int DayOf(TimeSpan after) => (runtime.Clock.Provider.GetLocalNow() + after).DayOfYear;

    void Cancel()
    {
        foreach (var kind in Enum.GetValues<MinePushKind>())
            notifications.CancelLocal(IdOf(kind));
    }

    static string IdOf(MinePushKind kind) => $"gold_rush_{kind}";
}
