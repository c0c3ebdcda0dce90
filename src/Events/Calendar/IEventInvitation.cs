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

/// <summary>Of all the events that have begun, a visit has room for one. The others ask again in the next; their buttons are there meanwhile.</summary>
sealed class EventInvitations(EventCalendar calendar, IEnumerable<IEventInvitation> invitations, MUI ui) : IGameStartEvent
{
    public GameStartEventType EventType => GameStartEventType.GameEventsStartAnnounce;

    public async Task TryShow(GameStart start, CancellationToken token)
    {
        // The chest of the last race may still be open.
        await Wait.Until(() => ui.OpenedWindows.All(window => window is GameScreen or PoolableWindow), token);
        calendar.Refresh();
        var next = invitations
            .Where(invitation => invitation is { Event: { State.CurrentValue: CalendarEventState.Active, IsJoined.CurrentValue: false, IsAnnounced: false }, IsReady: true })
            .MinBy(invitation => invitation.Event!.SecondsLeft.CurrentValue);
        if (next is null)
            return;
        next.Event!.MarkAnnounced();
        await next.Open().WaitClosed(token);
    }
}
