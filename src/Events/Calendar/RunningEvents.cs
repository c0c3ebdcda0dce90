using LiveOps;

namespace Events;

/// <summary>The runs that the player has seen begin. They are known as soon as the game starts, before the backend answers.</summary>
sealed class RunningEvents
{
    /// <summary>The end of each run, in ticks of universal time, by the event's external id. An entry goes when the end was told.</summary>
    public Dictionary<string, long> Ends = [];

    /// <summary>The documents that the last run of each event has named, by the event's external id.</summary>
    public Dictionary<string, List<string>> Documents = [];

    /// <summary>How many beginnings are kept for each event: more runs than a wrong clock is likely to skip.</summary>
    const int MostRemembered = 20;

    /// <summary>The beginnings of each event's runs, in ticks of universal time. The run that the player has seen last comes last.</summary>
    public Dictionary<string, List<long>> Begun = [];

    /// <summary>The player has seen this run begin, even if a wrong clock has put another one in its place since.</summary>
    public bool Knows(EventState run) => BegunOf(run).Contains(run.StartDate.Ticks);

    /// <summary>This run began before the one that the player has seen last, so the clock was ahead, or is behind now. The later run isn't over.</summary>
    public bool IsEarlier(EventState run) => BegunOf(run) is [.., var last] && run.StartDate.Ticks < last;

    /// <summary>A run that was seen too early, with a clock that was ahead, is new again once runs before it have taken the place of its data.</summary>
    public void NoteBeginning(EventState run)
    {
        var (start, isEarlier) = (run.StartDate.Ticks, IsEarlier(run));
        Begun[run.ExternalId] = [.. BegunOf(run).Where(begun => begun < start || begun > start && isEarlier).TakeLast(MostRemembered), start];
    }

    public static RunningEvents Saved => PrefsManager.GetRecord<RunningEvents>(CalendarKeys.RunningEvents);

    /// <summary>The keys of the documents that the last run of an event has named; none when it uses the packaged ones.</summary>
    public static IReadOnlyList<string> DocumentsOf(EventDefinition live) => Saved.Documents.GetValueOrDefault(live.ExternalId, []);

    /// <summary>Whether the event's last run is still on. Known even before the backend has found it again after a start.</summary>
    public static bool Have(EventDefinition live) => Saved.Ends.ContainsKey(live.ExternalId);

    public void Save() => PrefsManager.SetRecord(CalendarKeys.RunningEvents, this);

    List<long> BegunOf(EventState run) => Begun.GetValueOrDefault(run.ExternalId, []);
}
