using LiveOps;

namespace Events;

/// <summary>The runs that the player has seen begin. They are known at once when the game starts, before the backend answers.</summary>
sealed class RunningEvents
{
    /// <summary>In ticks of universal time, by the event's external id. A run stands here until its end was told.</summary>
    public Dictionary<string, long> Ends = [];

    /// <summary>What the last run of each event has named, by the event's external id.</summary>
    public Dictionary<string, List<string>> Documents = [];

    /// <summary>Runs of an event. No clock is put ahead by more.</summary>
    const int MostRemembered = 20;

    /// <summary>When each event's runs began, in ticks of universal time. The one that the player has seen last stands last.</summary>
    public Dictionary<string, List<long>> Begun = [];

    /// <summary>The player has seen it begin. Since then, a wrong clock may have put another one in its place.</summary>
    public bool Knows(EventState run) => BegunOf(run).Contains(run.StartDate.Ticks);

    /// <summary>It began before the one that he has seen last. That one isn't over: the clock was ahead, or is behind now.</summary>
    public bool IsEarlier(EventState run) => BegunOf(run) is [.., var last] && run.StartDate.Ticks < last;

    public void NoteBeginning(EventState run) =>
        Begun[run.ExternalId] = [.. BegunOf(run).Where(begun => begun != run.StartDate.Ticks).TakeLast(MostRemembered), run.StartDate.Ticks];

    public static RunningEvents Saved => PrefsManager.GetRecord<RunningEvents>(CalendarKeys.RunningEvents);

    /// <summary>By which the last run of an event that has begun names its documents. None when the game's own are meant.</summary>
    public static IReadOnlyList<string> DocumentsOf(EventDefinition live) => Saved.Documents.GetValueOrDefault(live.ExternalId, []);

    /// <summary>Whether its last run is still on, also while the backend hasn't found it again after a start.</summary>
    public static bool Have(EventDefinition live) => Saved.Ends.ContainsKey(live.ExternalId);

    public void Save() => PrefsManager.SetRecord(CalendarKeys.RunningEvents, this);

    List<long> BegunOf(EventState run) => Begun.GetValueOrDefault(run.ExternalId, []);
}
