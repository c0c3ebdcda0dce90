namespace Events;

/// <summary>Tells a player who has put the game away that Clem is through, that he has nothing to do, or that the mine closes soon.</summary>
sealed class GoldRushReminders(Runtime runtime, GoldRushGame game, GoldMine mine, MobileNotification notifications) : ICalendarListener, IDisposable
{
    static readonly TimeSpan Idle = TimeSpan.FromHours(3), BeforeEnd = TimeSpan.FromHours(4);
    static readonly string[] Ids = ["gold_rush_ready", "gold_rush_next", "gold_rush_last"];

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
        Schedule(mine.Digging is null ? Ids[1] : Ids[0], mine.Digging is null ? Idle : mine.Left);
        Schedule(Ids[2], TimeSpan.FromSeconds(game.Event.SecondsLeft.CurrentValue) - BeforeEnd);
    }

    void Schedule(string id, TimeSpan after) => notifications.ScheduleLocal(id, $"{id}_title".Localized(), $"{id}_text".Localized(), runtime.Clock.Provider.GetUtcNow() + after);

    void Cancel()
    {
        foreach (var id in Ids)
            notifications.CancelLocal(id);
    }
}
