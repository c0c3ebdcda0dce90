using LiveOps;

namespace Events;

/// <summary>The runs that the player has seen begin. They are known at once when the game starts, before the backend answers.</summary>
sealed class RunningEvents
{
    /// <summary>In ticks of universal time, by the event's external id. A run stands here until its end was told.</summary>
    public Dictionary<string, long> Ends = [];

    /// <summary>What the last run of each event has named, by the event's external id.</summary>
    public Dictionary<string, List<string>> Documents = [];

    /// <summary>When each event's runs began, in ticks of universal time. The one that the player has seen last stands last.</summary>
    public Dictionary<string, List<long>> Begun = [];

    /// <summary>A clock that was ahead has begun a later one too soon. This run is none of his first: it goes on with what that one has left.</summary>
    public bool IsResumed(EventState run) =>
        Begun.GetValueOrDefault(run.ExternalId) is [.., var last] begun && run.StartDate.Ticks < last && begun.Contains(run.StartDate.Ticks);

    public static RunningEvents Saved => PrefsManager.GetRecord<RunningEvents>(CalendarKeys.RunningEvents);

    /// <summary>By which the last run of an event that has begun names its documents. None when the game's own are meant.</summary>
    public static IReadOnlyList<string> DocumentsOf(EventDefinition live) => Saved.Documents.GetValueOrDefault(live.ExternalId, []);

    /// <summary>Whether its last run is still on, also while the backend hasn't found it again after a start.</summary>
    public static bool Have(EventDefinition live) => Saved.Ends.ContainsKey(live.ExternalId);

    public void Save() => PrefsManager.SetRecord(CalendarKeys.RunningEvents, this);
}
