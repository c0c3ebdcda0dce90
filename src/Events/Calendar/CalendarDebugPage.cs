using LiveOps;

namespace Events;

/// <summary>Begins and ends live events, whatever the calendar says.</summary>
sealed class CalendarDebugPage(EventCalendar calendar, LiveOpsService liveOps) : IDebugPage
{
    public string Name => "Live events";

    public IEnumerable<DebugCommand> More => calendar.Events.SelectMany(Of);

    [DebugAction("Which are on")]
    public string List() => string.Join('\n', calendar.Events.Select(Describe));

    IEnumerable<DebugCommand> Of(LiveEvent live)
    {
        var name = live.Definition.ExternalId;
        yield return new($"Begin {name}", "In place of the event whose turn it is. Not before the second level.", null,
            _ => Ask(events => events.BeginAsync(live.Definition.ExternalId)));
        yield return new($"Join {name}", "", null, _ => Ask(_ => live.JoinAsync()));
        yield return new($"End {name}", "With its results.", null, _ => Ask(events => live.Run is { } run ? events.EndAsync(run) : Task.CompletedTask));
    }

    string Ask(Func<EventService, Task> question)
    {
        if (!liveOps.IsActive)
            return "There is no backend.";
        question(liveOps.Provider.Event).Detach();
        return "In a moment";
    }

    static string Describe(LiveEvent live) =>
        $"{live.Definition.ExternalId}: {live.State.CurrentValue}, {live.SecondsLeft.CurrentValue.FormatTimeEV4Max2()}, run {live.Number}{(live.IsJoined.CurrentValue ? ", joined" : "")}";
}
