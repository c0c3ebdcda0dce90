using R3;

namespace Events;

/// <summary>
/// Each event says once that it is over to whoever took part: at once, or as soon as he is back. Whoever comes back when it is on again is invited
/// instead.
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
        return SayAsync(token);
    }

    void Note(LiveEvent live)
    {
        if (!live.TookPart)
            return;
        EventDiary.Note(diary => diary.Over.Add(live.Definition.ExternalId));
        queue.AddEvent(new(Urgency.EventEnd, SayAsync));
    }

    async Task SayAsync(CancellationToken token)
    {
        // All others hear of the end first: what was left there is sent, and said.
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
            popup.OpenByFade();
            last = popup;
            // The next one comes while he leaves.
            if (popup.IsOpened.CurrentValue)
                await Observable.FromEvent<Window>(on => popup.Closing += on, off => popup.Closing -= off).FirstAsync(token);
        }
        if (last is not null)
            await last.WaitClosed(token);
        if (wantsMail && mailbox.Only() is { } letters)
            await letters.Open().WaitClosed(token);
    }
}
