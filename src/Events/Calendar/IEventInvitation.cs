using R3;

namespace Events;

/// <summary>
/// Invites the player into an event in which he doesn't take part yet. Registered with the campaign's services, and asked when a visit begins,
/// once for each run.
/// </summary>
public interface IEventInvitation
{
    /// <summary>None while there is nothing to invite him into.</summary>
    LiveEvent? Event { get; }

    /// <summary>Nothing else has to come first, such as a lesson or the prize of the last run.</summary>
    bool IsReady => true;

    AnnouncePopup Open();
}

/// <summary>
/// Of all the events that have begun while the player was away, a visit has room for one. The others ask again in the next; their buttons are
/// there meanwhile. What begins before his eyes is announced as soon as he has time for it.
/// </summary>
sealed class EventInvitations(
    EventCalendar calendar, IEnumerable<IEventInvitation> invitations, QueuedEventsController queue, LessonPause pause, Attention attention, MUI ui, Linker level)
    : IGameStartEvent
{
    /// <summary>Welcomes that have had room for an invitation.</summary>
    int _welcomes;

    public GameStartEventType EventType => GameStartEventType.GameEventsStartAnnounce;

    public void OnAwake()
    {
        foreach (var live in calendar.Events)
            level.Own(live.State.Pairwise().Where(change => change is { Previous: not CalendarEventState.Undefined, Current: CalendarEventState.Active })
                .Subscribe(_ => Announce(live).Detach()));
    }

    /// <summary>The player looks at his road, and not at a window.</summary>
    bool IsRoadFree => ui.OpenedWindows.All(window => window is GameScreen or PoolableWindow);

    public async Task TryShow(GameStart start, CancellationToken token)
    {
        // The chest of the last race may still be open.
        await Wait.Until(() => IsRoadFree, token);
        calendar.Refresh();
        _welcomes++;
        if (Ready.MinBy(invitation => invitation.Event!.SecondsLeft.CurrentValue) is { } next)
            await Open(next, token);
    }

    IEnumerable<IEventInvitation> Ready => invitations
        .Where(invitation => invitation is { Event: { State.CurrentValue: CalendarEventState.Active, IsJoined.CurrentValue: false, IsAnnounced: false }, IsReady: true });

    async Task Announce(LiveEvent live)
    {
        var welcomes = _welcomes;
        await pause.Over.FirstAsync(level.Token);
        await Wait.Until(() => IsRoadFree && queue is { HasCurrentEvent: false, HasPendingEvents: false }, level.Token);
        // Whoever has just come back has heard enough.
        if (welcomes == _welcomes)
            queue.AddEvent(new(Urgency.Popup, token => Announce(live, token)));
    }

    async Task Announce(LiveEvent live, CancellationToken token)
    {
        await attention.IsFree(token);
        if (Ready.FirstOrDefault(invitation => invitation.Event == live) is not { } begun)
            return;
        await Open(begun, token);
        pause.Begin();
    }

    static Task Open(IEventInvitation invitation, CancellationToken token)
    {
        invitation.Event!.MarkAnnounced();
        return invitation.Open().WaitClosed(token);
    }
}
