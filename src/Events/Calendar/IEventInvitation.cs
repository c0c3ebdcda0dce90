using R3;

namespace Events;

/// <summary>Tells the player of an event, once for each run: before he takes part, or as soon as he does. Register it with the campaign's services.</summary>
public interface IEventInvitation
{
    /// <summary>The event to which he can be invited; null while there is none.</summary>
    LiveEvent? Event { get; }

    /// <summary>False while something else has to come first, such as a lesson or the prize of the last run.</summary>
    bool IsReady => true;

    /// <summary>The player is in without having asked for it, and is told then.</summary>
    bool IsForPlayers => false;

    AnnouncePopup Open(WindowOpenSource source);
}

/// <summary>
/// When the game starts, the player is invited to at most one of the events that have begun while he was away; the others follow at later starts, and
/// have their buttons meanwhile. An event that begins while he plays is announced as soon as he has time for it.
/// </summary>
sealed class EventInvitations(
    EventCalendar calendar, IEnumerable<IEventInvitation> invitations, QueuedEventsController queue, LessonPause pause, Attention attention, MUI ui, Linker level)
    : IGameStartEvent
{
    /// <summary>How often invitations had their turn at the start of a visit.</summary>
    int _welcomes;

    public GameStartEventType EventType => GameStartEventType.GameEventsStartAnnounce;

    public void OnAwake()
    {
        foreach (var live in calendar.Events)
            level.Own(live.State.Pairwise().Where(change => change is { Previous: not CalendarEventState.Undefined, Current: CalendarEventState.Active })
                .Subscribe(_ => Announce(live).Detach()));
        foreach (var live in invitations.Where(invitation => invitation.IsForPlayers).Select(invitation => invitation.Event!))
            level.Own(live.IsJoined.Where(isJoined => isJoined).Subscribe(_ => Announce(live).Detach()));
    }

    /// <summary>No window covers the player's highway.</summary>
    bool IsRoadFree => ui.OpenedWindows.All(window => window is GameScreen or PoolableWindow);

    public async Task TryShow(GameStart start, CancellationToken token)
    {
        // The chest of the last race may still be open.
        using (queue.LeaveToPlayer())
            await Wait.Until(() => IsRoadFree, token);
        calendar.Refresh();
        _welcomes++;
        if (Ready.MinBy(invitation => invitation.Event!.SecondsLeft.CurrentValue) is { } next)
            await Open(next, WindowOpenSource.AutoStart, token);
    }

    IEnumerable<IEventInvitation> Ready => invitations
        .Where(invitation => invitation is { Event: { State.CurrentValue: CalendarEventState.Active, IsAnnounced: false } live, IsReady: true }
            && live.IsJoined.CurrentValue == invitation.IsForPlayers);

    async Task Announce(LiveEvent live)
    {
        var welcomes = _welcomes;
        await pause.Over.FirstAsync(level.Token);
        await Wait.Until(() => IsRoadFree && queue is { HasCurrentEvent: false, HasPendingEvents: false }, level.Token);
        // Meanwhile the player has left and come back, and an invitation has had its turn then.
        if (welcomes == _welcomes)
            queue.AddEvent(new(Urgency.Popup, token => Announce(live, token)) { IsReady = () => attention.IsOnRoad });
    }

    async Task Announce(LiveEvent live, CancellationToken token)
    {
        if (Ready.FirstOrDefault(invitation => invitation.Event == live) is not { } begun)
            return;
        await Open(begun, WindowOpenSource.AutoTrigger, token);
        pause.Begin();
    }

    static Task Open(IEventInvitation invitation, WindowOpenSource source, CancellationToken token)
    {
        invitation.Event!.MarkAnnounced();
        return invitation.Open(source).WaitClosed(token);
    }
}
