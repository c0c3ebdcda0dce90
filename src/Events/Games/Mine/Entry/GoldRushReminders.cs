namespace Events;

/// <summary>Reminds players who have closed the game: when Clem has dug through his block, when he has nothing to do, and when the mine closes soon.</summary>
sealed class GoldRushReminders(Runtime runtime, GoldRushGame game, GoldMine mine, MobileNotification notifications) : ICalendarListener, IDisposable
{
    static readonly MinePush[] Own =
    [
        new(MinePushKind.Ready, TimeSpan.Zero, "gold_rush_ready_title", "gold_rush_ready_text"),
        new(MinePushKind.NextDig, TimeSpan.FromHours(3), "gold_rush_next_title", "gold_rush_next_text"),
        new(MinePushKind.LastChance, TimeSpan.FromHours(4), "gold_rush_last_title", "gold_rush_last_text"),
    ];

    /// <summary>The reminders that were planned when the player closed the game, with their time by his clock.</summary>
    readonly Dictionary<MinePushKind, DateTime> _planned = [];

    public void OnAwake()
    {
        runtime.Application.Paused += Plan;
        runtime.Application.Resumed += Cancel;
    }

    public void Dispose()
    {
        runtime.Application.Paused -= Plan;
        runtime.Application.Resumed -= Cancel;
        Cancel();
    }

    void Plan()
    {
        Cancel();
        if (game.Event.State.CurrentValue != CalendarEventState.Active || !PrefsManager.GetBool(GoldRushKeys.LessonEnded))
            return;
        var pushes = mine.Numbers.Pushes is { Count: > 0 } sent ? sent.DistinctBy(push => push.Kind) : Own;
        var left = TimeSpan.FromSeconds(game.Event.SecondsLeft.CurrentValue);
        var seen = PrefsManager.GetRecord<Seen>(GoldRushKeys.Calls);
        foreach (var push in pushes)
        {
            if (AfterOf(push, left) is not { } after || after >= left)
                continue;
            var time = runtime.Clock.Provider.GetLocalNow() + after;
            if (_planned.Values.Count(other => other.Date == time.Date) + seen.On(time.Date) >= mine.Numbers.PushesADay)
                continue;
            notifications.ScheduleLocal(IdOf(push.Kind), push.Title.Localized(), push.Text.Localized(), time);
            if (notifications.TimeOf(IdOf(push.Kind)) is not null)
                _planned.Add(push.Kind, time.DateTime);
        }
    }

    /// <returns>How long after closing the game it comes; null when there is nothing to say.</returns>
    TimeSpan? AfterOf(MinePush push, TimeSpan left) => push.Kind switch
    {
        MinePushKind.Ready => mine.Digging is null ? null : mine.Left - mine.Rested + push.Time,
        MinePushKind.NextDig => mine is { Call: MineCall.Dig or MineCall.BuyPass, CanLeave: false } ? push.Time : null,
        _ => game.Event.IsJoined.CurrentValue ? left - push.Time : null,
    };

    /// <summary>Cancels all reminders. Those whose time has passed were seen, and count for the day.</summary>
    void Cancel()
    {
        if (_planned.Count == 0)
            return;
        var seen = PrefsManager.GetRecord<Seen>(GoldRushKeys.Calls);
        foreach (var (kind, time) in _planned.OrderBy(call => call.Value))
            if (notifications.TimeOf(IdOf(kind)) is null)
                seen = new() { Day = time.Date.Ticks, Count = seen.On(time.Date) + 1 };
            else
                notifications.CancelLocal(IdOf(kind));
        _planned.Clear();
        PrefsManager.SetRecord(GoldRushKeys.Calls, seen);
    }

    static string IdOf(MinePushKind kind) => $"gold_rush_{kind}";

    /// <summary>How many reminders there were on the last day that had any.</summary>
    sealed class Seen
    {
        public long Day;
        public int Count;

        public int On(DateTime day) => day.Ticks == Day ? Count : 0;
    }
}
