using R3;

namespace Events;

/// <summary>Tells a player on the main screen what he could do in the mine: as soon as it is possible, and then every quarter of an hour.</summary>
sealed class GoldRushCalls(GoldRushGame game, GoldMine mine, QueuedEventsController queue, ClocksService clocks, TipController tips, MUI ui, Linker level)
    : ICalendarListener
{
    const GameScreenScrollElementType Place = GameScreenScrollElementType.GoldRush;
    const double Pause = 15 * 60, Seen = 2;

    static readonly QueuedEventType Turn = new(Urgency.Reminder);

    MineCall _last;
    double _next;

    static double Now => Runtime.Current.Clock.RealTime;

    /// <summary>Tells him now, for the debug menu.</summary>
    public void CallNow()
    {
        _next = 0;
        Refresh();
    }

    public void OnAwake() => level.Own(clocks.Seconds.Subscribe(_ => Refresh()));

    void Refresh()
    {
        var call = game.Event.State.CurrentValue == CalendarEventState.Active && PrefsManager.GetBool(GoldRushKeys.LessonEnded) ? mine.Call : MineCall.None;
        // A player in the mine sees it himself.
        if (ui.Open<MineScreen>() is not null)
            (_last, _next) = (call, Now + Pause);
        if (call != _last)
            (_last, _next) = (call, 0);
        if (call == MineCall.None || Now < _next || queue.HoldsEvent(Turn, includeCurrent: true))
            return;
        _next = Now + Pause;
        queue.AddEvent(new(Turn, ShowAsync, isGlobal: false));
    }

    async Task ShowAsync(CancellationToken token)
    {
        var (column, call) = (ui.GetWindow<GameScreen>().ColumnOf(Place), mine.Call);
        await column.Focus(Place, token);
        if (call == MineCall.None || column.Shown.FirstOrDefault(shown => shown.Type == Place).Button is not { } button)
            return;
        tips.ShowTip($"gold_rush_reminder_{(call == MineCall.Dig ? "start_" : "")}{NameOf(call)}", button.Rect, TipDirection.Sideways);
        FollowAsync(call).Detach();
    }

    /// <summary>Writes to the event log whether the player goes to the mine because of it.</summary>
    async Task FollowAsync(MineCall call)
    {
        Report("impression");
        var goes = await Flow.Race(level.Token, token => Wait.Until(() => ui.Open<MineScreen>() is not null, token), token => Wait.UnscaledSeconds(Seen, token)) == 0;
        Report(goes ? "click" : "closed");

        void Report(string action) => game.Event.Report("gold_rush_reminder_interaction", ("action_type", action), ("type", NameOf(call)), ("level", mine.Plan.Number));
    }

    static string NameOf(MineCall call) => call switch
    {
        MineCall.TakeOut => "reward_ready", MineCall.Dig => "next_dig", MineCall.GoDown => "go_to_next_mine", _ => "vip_path_only",
    };
}
