using LiveOps;
using R3;
using static Game.CalendarEventState;

namespace Events;

/// <summary>
/// Says which live events the player has. Of all that the backend holds, he sees those for which a feature has registered an <see
/// cref="EventDefinition"/>.
/// </summary>
public sealed class EventCalendar(
    LiveOpsService liveOps, ClocksService clocks, GameStats stats, FeatureGates gates, MRemoteConfig remote, IEnumerable<EventDefinition> definitions,
    MAnalytics analytics, Linker level)
    : IClientValueSource
{
    static readonly Logger Log = Logger.For<EventCalendar>();

    readonly RunningEvents _running = RunningEvents.Saved;
    readonly Dictionary<string, LiveEvent> _events = definitions.ToDictionary(
        definition => definition.ExternalId, definition => new LiveEvent(definition, gates.Of(definition.Feature), liveOps, analytics));

    /// <summary>Whether the game can play a run, by the run's number. New remote values may change that.</summary>
    readonly Dictionary<int, bool> _accepted = [];

    bool _isCompared;

    public IReadOnlyCollection<LiveEvent> Events => _events.Values;

    public LiveEvent Of(EventDefinition definition) => _events[definition.ExternalId];

    /// <summary>What belongs to an event is offered only to those who take part in it.</summary>
    IEnumerable<string> IClientValueSource.GetPlayingEventExternalIds() =>
        from live in _events.Values where live.IsJoined.CurrentValue select live.Definition.ExternalId;

    internal void OnAwake()
    {
        level.Own(clocks.GetTicked(GameClockId.ServerUtc, tickUnderAds: false).Subscribe(_ => Refresh()));
        level.Own(remote.ConfigChanged.Subscribe(_ => _accepted.Clear()));
        Refresh();
    }

    /// <summary>Compares the events with the clock and the backend. Asked each second, since either can begin or end an event at any time.</summary>
    internal void Refresh()
    {
        if (!liveOps.IsActive)
            return;
        if (!_isCompared)
            Compare(liveOps.Provider.Event);
        var runs = liveOps.Provider.Event.GetEvents();
        foreach (var live in _events.Values)
            Refresh(live, FindRun(live, runs));
    }

    /// <summary>Warns developers of events that the backend doesn't know, since those never begin.</summary>
    void Compare(EventService backend)
    {
        _isCompared = true;
        foreach (var live in _events.Values.Where(live => !backend.Knows(live.Definition.ExternalId)))
            Log.Warning($"{live.Definition.ExternalId} never begins: add an event with this ExternalId to assets/balance/live-ops/UnifiedBalance.json.");
    }

    void Refresh(LiveEvent live, EventState? run)
    {
        var state = run is null ? Inactive : Judge(live, run);
        if (IsLastRunOver(live, run))
            EndLastRun(live);
        if (state == Active)
            Begin(live, run!);
        live.Show(state, run, run is null ? 0 : Math.Ceiling((run.StartTimeRemaining + run.EndTimeRemaining).TotalSeconds));
    }

    /// <summary>The run that is on, or else the next. One that he has joined already, because his clock was ahead, may be a year away.</summary>
    EventState? FindRun(LiveEvent live, IReadOnlyList<EventState> runs)
    {
        var own = runs.Where(run => run.ExternalId == live.Definition.ExternalId && IsAccepted(live, run)).ToList();
        return own.Find(run => run.IsActive) ?? own.Find(run => run is { IsAnnounced: true, IsJoined: false } && !IsBusy(run, runs));
    }

    bool HasDocuments(EventDefinition definition, EventState run)
    {
        if (definition.NeedsOthers && !run.HasLeaderboard)
        {
            Log.Warning($"{definition.ExternalId} doesn't begin: it is played with others, and its run has no leaderboard. Add HasLeaderboard in assets/balance/live-ops/UnifiedBalance.json.");
            return false;
        }
        string[] documents = [.. run.BalanceKeys.Skip(definition.IsDressed ? 1 : 0)];
        if (definition.Documents == 0 || documents.Length == definition.Documents && EventDocuments.AreThere(remote, documents))
            return true;
        Log.Warning($"{definition.ExternalId} doesn't begin: it reads {definition.Documents} document(s), and its run names [{string.Join(", ", run.BalanceKeys)}]. "
            + "Add what is missing to its BalanceKeys in assets/balance/live-ops/UnifiedBalance.json, or to assets/balance.");
        return false;
    }

    /// <summary>Whether the game can play a run. A run that is on already is never turned away.</summary>
    bool IsAccepted(LiveEvent live, EventState run)
    {
        if (run == live.Run)
            return true;
        if (!_accepted.TryGetValue(run.EvtId, out var isAccepted))
            _accepted[run.EvtId] = isAccepted = (live.Definition.Switch is not { } on || remote.GetBooleanValue(on)) && HasDocuments(live.Definition, run);
        return isAccepted;
    }

    /// <summary>Events of one group take turns: the next one isn't announced while another is on.</summary>
    bool IsBusy(EventState next, IReadOnlyList<EventState> runs) =>
        runs.Any(run => run.IsActive && run.Settings.GroupIdHash == next.Settings.GroupIdHash && _events.ContainsKey(run.ExternalId));

    CalendarEventState Judge(LiveEvent live, EventState run)
    {
        var mayJoin = run.IsJoined || liveOps.Provider!.Event.IsJoinConditionMatched(run);
        if (live.Gate.Opening is null && run.IsActive)
        {
            live.Gate.Announce();
            if (mayJoin)
                live.Gate.Open();
        }
        if (!mayJoin || live.Gate is { Opening: not null, IsOpen: false })
            return Locked;
        return run.IsActive ? Active : StartingSoon;
    }

    /// <summary>
    /// The last run's time is up, another run has begun, or the backend has withdrawn it. Right after the game starts, a missing run doesn't count as
    /// withdrawn: the backend may not have found it again yet. Nor does it while the clock is behind, before the run's beginning.
    /// </summary>
    bool IsLastRunOver(LiveEvent live, EventState? run) =>
        _running.Ends.TryGetValue(live.Definition.ExternalId, out var end)
        && (end <= liveOps.Provider!.Time.UtcNow.Ticks || (run is { IsActive: true } || live.Run is { IsAnnounced: false } shown && shown.EvtId == live.LastRun)
            && run?.EvtId != live.LastRun && (run is null || !_running.IsEarlier(run)));

    /// <summary>Saves that the end was told together with all that listeners save because of it.</summary>
    void EndLastRun(LiveEvent live) => PrefsManager.Together(() =>
    {
        _running.Ends.Remove(live.Definition.ExternalId);
        _running.Save();
        live.TellEnd();
    });

    void Begin(LiveEvent live, EventState run)
    {
        var (definition, last) = (live.Definition, live.LastRun);
        if (last == run.EvtId && _running.Ends.GetValueOrDefault(definition.ExternalId) == run.EndDate.Ticks)
            return;
        PrefsManager.Together(() =>
        {
            var (isKnown, isEarlier) = (_running.Knows(run), _running.IsEarlier(run));
            if (last != 0 && last != run.EvtId && !isEarlier)
                live.TellExpiry();
            _running.Ends[definition.ExternalId] = run.EndDate.Ticks;
            _running.Documents[definition.ExternalId] = [.. run.BalanceKeys];
            if (last != run.EvtId)
                _running.NoteBeginning(run);
            _running.Save();
            // If the clock was ahead for a while, the end of this run may have been noted too early.
            EventDiary.Note(diary => diary.Over.Remove(definition.ExternalId));
            if (last == run.EvtId)
                return;
            if (last != 0 && definition.Data is { } data)
                MakeRoom(run, last, data, isKnown);
            PrefsManager.SetInt(definition.Keys.Run, run.EvtId);
            if (isKnown)
            {
                // The level of this run goes on, too, with what was done there meanwhile.
                if (isEarlier && PrefsManager.GetInt(PrefKeys.LastLevelEventResetID) == last)
                    PrefsManager.SetInt(PrefKeys.LastLevelEventResetID, run.EvtId);
                live.TellReturn(run);
                return;
            }
            EventDiary.Note(diary => diary.Forget(definition.ExternalId));
            if (last != 0)
                PrefsManager.SetInt(definition.Keys.Number, live.Number + 1);
            live.TellBeginning(run);
        });
    }

    /// <summary>Puts aside what the last run has saved, and brings back what this run had saved, if it was on before.</summary>
    void MakeRoom(EventState run, int last, FeaturePrefKeyAttribute data, bool isKnown)
    {
        var before = isKnown ? PastRuns.Find(run.ExternalId, run.EvtId) : null;
        // Only one earlier run is kept. If the clock was wrong several times, this run goes on with what is saved now.
        if (isKnown && before is null)
            return;
        PastRuns.Keep(run.ExternalId, PastRun.Of(last, data, stats));
        stats.Forget(data);
        before?.Restore(stats);
    }
}
