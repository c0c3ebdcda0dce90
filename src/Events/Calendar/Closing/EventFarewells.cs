using R3;

namespace Events;

/// <summary>
/// Tells each player who took part in an event, once, that it is over: at once, or as soon as he is back. If its next run is on by then, he is
/// invited to that instead.
/// </summary>
sealed class EventFarewells(EventCalendar calendar, IEnumerable<IMailbox> mailbox, QueuedEventsController queue, MUI ui) : ICalendarListener, IGameStartEvent
{
    public GameStartEventType EventType => GameStartEventType.GameEventsClosing;

    public void OnAwake()
    {
        foreach (var live in calendar.Events.Where(live => live.Definition.Closing is not null))
            live.Ended += _ => Note(live);
    }

    public Task TryShow(GameStart start, CancellationToken token)
    {
        calendar.Refresh();
        return SayAsync(WindowOpenSource.AutoStart, token);
    }

    void Note(LiveEvent live)
    {
        if (!live.TookPart)
            return;
        EventDiary.Note(diary => diary.Over.Add(live.Definition.ExternalId));
        // On the highway, it waits for the player's hand. Whoever was at the event has been interrupted already, and must hear why.
        var isAway = ui.OpenedWindows.Any(window => window.IsOffRoad);
        queue.AddEvent(new(Urgency.EventEnd, token => SayAsync(WindowOpenSource.AutoTrigger, token)) { IsReady = isAway ? static () => true : null });
    }

    async Task SayAsync(WindowOpenSource source, CancellationToken token)
    {
        // The event's own listeners send letters with what is left first, so that the popup can point at them.
        await Wait.NextFrame(token);
        var (wantsMail, last) = (false, (ClosingPopup?)null);
        while (EventDiary.Saved.Over is [var next, ..])
        {
            EventDiary.Note(diary => diary.Over.Remove(next));
            if (calendar.Events.FirstOrDefault(live => live.Definition.ExternalId == next)?.Definition.Closing?.Invoke(ui) is not { } popup)
                continue;
            popup.MailClicked += () =>
            {
                wantsMail = true;
                popup.CloseByFade();
            };
            (popup.IsNext, popup.HasNext) = (last is not null, EventDiary.Saved.Over is not []);
            popup.SetNextOpenSource(source);
            popup.OpenByFade();
            last = popup;
            // The next popup opens while this one leaves.
            if (popup.IsOpened.CurrentValue)
                await Observable.FromEvent<Window>(on => popup.Closing += on, off => popup.Closing -= off).FirstAsync(token);
        }
        if (last is not null)
            await last.WaitClosed(token);
        if (wantsMail && mailbox.Only() is { } letters)
            await letters.Open().WaitClosed(token);
    }
}
