using LiveOps;
using R3;

namespace Events;

/// <summary>An event of the calendar as the player has it now.</summary>
public sealed class LiveEvent
{
    static readonly Logger Log = Logger.For<LiveEvent>();

    readonly LiveOpsService _liveOps;
    readonly MAnalytics _analytics;
    readonly ReactiveProperty<CalendarEventState> _state = new();
    readonly ReactiveProperty<bool> _isJoined = new();
    readonly ReactiveProperty<double> _secondsLeft = new();
    int _notedRun;

    internal LiveEvent(EventDefinition definition, FeatureGate gate, LiveOpsService liveOps, MAnalytics analytics) =>
        (Definition, Gate, _liveOps, _analytics) = (definition, gate, liveOps, analytics);

    /// <summary>The run that the player knew is over, also if that was while he was away. Told once for each, before anything of it is deleted.</summary>
    public event Action<int>? Ended;

    /// <summary>The next run begins, and what this one has saved goes. Whoever has kept something back for the player gives it to him now.</summary>
    public event Action<int>? Expired;

    /// <summary>
    /// Told once for each run: it is there with its documents, and what the last one had saved is gone, but for coins that were bought: add those
    /// with which everybody begins. The <see cref="State"/> follows, so that nobody meets an event that isn't set up yet.
    /// </summary>
    public event Action<EventState>? Begun;

    /// <summary>
    /// A wrong clock had put another run in the place of this one, and now it is on again, with all that it had saved. Whoever keeps something of that in
    /// mind reads it anew.
    /// </summary>
    public event Action? Returned;

    /// <summary>The player has just entered the run that is on. Told once for each, and not again after a restart.</summary>
    public event Action? Entered;

    public EventDefinition Definition { get; }
    public FeatureGate Gate { get; }

    /// <summary>Undefined until the backend has answered.</summary>
    public ReadOnlyReactiveProperty<CalendarEventState> State => _state;

    /// <summary>The player takes part in the run that is on.</summary>
    public ReadOnlyReactiveProperty<bool> IsJoined => _isJoined;

    /// <summary>He does, or did in the last one, also while the backend hasn't answered yet.</summary>
    public bool TookPart => EventDiary.Saved.Joined.Contains(Definition.ExternalId);

    /// <summary>Until its end, or until it begins. 0 when there is nothing to wait for.</summary>
    public ReadOnlyReactiveProperty<double> SecondsLeft => _secondsLeft;

    /// <summary>As the backend describes it: its numbers, dates and documents. None between two runs.</summary>
    public EventState? Run { get; private set; }

    /// <summary>What the log of events calls it.</summary>
    public string RunName => $"{Definition.Feature.Replace('-', '_')}_{Run?.EvtId ?? -1}";

    /// <summary>How many runs the player has seen, with this one.</summary>
    public int Number => PrefsManager.GetInt(Definition.Keys.Number, 1);

    /// <summary>The run that he has seen last, by the backend's number. 0: none yet.</summary>
    public int LastRun => PrefsManager.GetInt(Definition.Keys.Run);

    /// <summary>The player has heard of this run.</summary>
    public bool IsAnnounced => Run is { } run && PrefsManager.GetInt(Definition.Keys.Announced) == run.EvtId;

    public void MarkAnnounced()
    {
        if (Run is { } run)
            PrefsManager.SetInt(Definition.Keys.Announced, run.EvtId);
    }

    /// <returns>Whether the player takes part now. A backend that fails has said no.</returns>
    public async Task<bool> JoinAsync()
    {
        try
        {
            if (!_isJoined.Value && _liveOps.IsActive && Run is { } run && await _liveOps.Provider.Event.JoinAsync(run) && run == Run)
            {
                _analytics.OnLiveopsEventInteraction(run.EvtId, run.ExternalId, "joined", run.SettingsId, place: 0);
                SetJoined(true);
            }
        }
        catch (Exception error) when (error is not OperationCanceledException)
        {
            Log.Error(error, $"{Definition.ExternalId} can't be joined");
        }
        return _isJoined.Value;
    }

    /// <summary>Only the newest score counts. It leaves when its turn comes, at the latest shortly before the end.</summary>
    public void SendScore(double score)
    {
        if (_isJoined.Value && _liveOps.IsActive && Run is { } run)
            _liveOps.Provider.Event.SetScoreAsync(run, score).Detach();
    }

    /// <summary>For the goodbye, which tells what the event has brought.</summary>
    public void NoteWon(IEnumerable<Reward> rewards) => EventDiary.Note(diary =>
        diary.Won[Definition.ExternalId] = [.. diary.Won.GetValueOrDefault(Definition.ExternalId, []).Concat(rewards.Where(reward => reward.HasPreview && !reward.Type.IsMoney)).Summed()]);

    /// <summary>Notes in the log of events what the player does there, and in which run.</summary>
    public void Report(string name, params IEnumerable<(string Name, object? Value)> details) =>
        _analytics.Send(name, [.. details, ("user_event_number", Number), ("liveops_event_id", Run?.EvtId ?? -1)]);

    internal void Show(CalendarEventState state, EventState? run, double secondsLeft)
    {
        (Run, _secondsLeft.Value) = (run, secondsLeft);
        SetJoined(run is { IsActive: true, IsJoined: true });
        _state.Value = state;
    }

    internal void TellEnd() => Ended?.Invoke(LastRun);
    internal void TellExpiry() => Expired?.Invoke(LastRun);

    internal void TellBeginning(EventState run)
    {
        Run = run;
        Begun?.Invoke(run);
    }

    internal void TellReturn(EventState run)
    {
        Run = run;
        Returned?.Invoke();
    }

    void SetJoined(bool isJoined)
    {
        var isNew = false;
        if (isJoined && (!_isJoined.Value || _notedRun != LastRun))
        {
            (_notedRun, isNew) = (LastRun, !TookPart);
            EventDiary.Note(diary => diary.Joined.Add(Definition.ExternalId));
        }
        _isJoined.Value = isJoined;
        if (isNew)
            Entered?.Invoke();
    }
}
