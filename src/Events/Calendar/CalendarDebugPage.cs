using LiveOps;

namespace Events;

/// <summary>Begins and ends live events, whatever the calendar says.</summary>
sealed class CalendarDebugPage(EventCalendar calendar, LiveOpsService liveOps) : IDebugPage
{
    public string Name => "Live events";

    public IEnumerable<DebugCommand> More => calendar.Events.SelectMany(Of);

    [DebugAction("Which are on")]
    public string List() => string.Join('\n', calendar.Events.Select(Describe));

    [DebugAction("What is to come", "In so many days, also what nobody may join.")]
    public string ListCalendar(double days) => Describe(liveOps.Provider?.Event.GetCalendar(TimeSpan.FromDays(Math.Clamp(days, 0, 365))));

    [DebugAction("When it comes", "By its Id in the balance, within half a year.")]
    public string Find(string id) => Describe(liveOps.Provider?.Event.GetCalendar(TimeSpan.FromDays(180), id));

    [DebugAction("Results that wait")]
    public string ListResults() =>
        string.Join('\n', liveOps.Provider?.Mailbox.GetLeaderboardResults().Select(result => $"{result.Settings.Id}: place {result.Place}, balance {result.BalanceVersion}") ?? []);

    [DebugAction("Put all results away", "Nobody is paid for them.")]
    public Task<string> PutResultsAway() => Ask(_ => liveOps.Provider!.Mailbox.ClaimAllLeaderboardAsync());

    IEnumerable<DebugCommand> Of(LiveEvent live)
    {
        var name = live.Definition.ExternalId;
        yield return new($"Begin {name}", "In place of the event whose turn it is. Not before the second level.", null,
            _ => Ask(events => BeginAsync(events, live)));
        yield return new($"Join {name}", "", null, _ => Ask(_ => live.JoinAsync()));
        yield return new($"Join {name} by other numbers", "Its result will name them.", typeof(string),
            version => Ask(events => live.Run is { } run ? events.JoinAsync(run, (string)version!) : Task.FromResult(false)));
        yield return new($"End {name}", "With its results.", null, _ => Ask(events => live.Run is { } run ? events.EndAsync(run) : Task.FromResult(false)));
    }

    async Task<string> BeginAsync(EventService events, LiveEvent live)
    {
        await events.BeginAsync(live.Definition.ExternalId);
        calendar.Refresh();
        return live.State.CurrentValue switch
        {
            CalendarEventState.Locked => "it is on, but this player can't join it yet",
            CalendarEventState.Inactive => "it is on, but the game can't play it: see the log",
            _ => "done",
        };
    }

    /// <summary>Asks the backend, and returns its error to be shown beside the command.</summary>
    async Task<string> Ask(Func<EventService, Task> question)
    {
        if (!liveOps.IsActive)
            return "there is no backend";
        var answer = question(liveOps.Provider.Event);
        await answer;
        return answer switch
        {
            Task<bool> { Result: false } => "it isn't on, or the backend refuses",
            Task<string> told => told.Result,
            _ => "done",
        };
    }

    static string Describe(IEnumerable<EventRun>? runs) =>
        string.Join('\n', runs?.Select(run => $"{run.Settings.Id}: {run.StartDate:d MMM HH:mm} to {run.EndDate:d MMM HH:mm}") ?? ["there is no backend"]);

    static string Describe(LiveEvent live) =>
        $"{live.Definition.ExternalId}: {live.State.CurrentValue}, {live.SecondsLeft.CurrentValue.FormatTimeEV4Max2()}, run {live.Number}{(live.IsJoined.CurrentValue ? ", joined" : "")}";
}
