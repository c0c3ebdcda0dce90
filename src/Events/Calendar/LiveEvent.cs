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
    Task<bool> _joining = Task.FromResult(false);
    int _notedRun;

    internal LiveEvent(EventDefinition definition, FeatureGate gate, LiveOpsService liveOps, MAnalytics analytics) =>
        (Definition, Gate, _liveOps, _analytics) = (definition, gate, liveOps, analytics);

    /// <summary>The last run that the player has seen is over. Raised once for each run, before its data is deleted, and late if he was away.</summary>
    public event Action<int>? Ended;

    /// <summary>The next run is about to begin, and the data of the last one to be deleted. Listeners give the player now what they have kept for him.</summary>
    public event Action<int>? Expired;

    /// <summary>
    /// A run begins. Raised once for each run, when its documents are there and the data of the last run is deleted, except coins that were bought:
    /// listeners add the coins with which everybody begins. The <see cref="State"/> changes afterwards, so that nobody sees an event that isn't set
    /// up yet.
    /// </summary>
    public event Action<EventState>? Begun;

    /// <summary>
    /// A run is on again that a wrong clock had replaced by another one. All that it had saved is back, and listeners that have read any of it have
    /// to read it anew.
    /// </summary>
    public event Action? Returned;

    /// <summary>The player goes in. Raised at each visit, and not when the game starts.</summary>
    public event Action? Entered;

    public EventDefinition Definition { get; }
    public FeatureGate Gate { get; }

    /// <summary>Undefined until the backend has answered.</summary>
    public ReadOnlyReactiveProperty<CalendarEventState> State => _state;

    /// <summary>The player takes part in the run that is on.</summary>
    public ReadOnlyReactiveProperty<bool> IsJoined => _isJoined;

    /// <summary>The player takes part, or did in the last run. Known even before the backend has answered.</summary>
    public bool TookPart => EventDiary.Saved.Joined.Contains(Definition.ExternalId);

    /// <summary>The time until the event's end, or until it begins. 0 when there is nothing to wait for.</summary>
    public ReadOnlyReactiveProperty<double> SecondsLeft => _secondsLeft;

    /// <summary>The run as the backend describes it: its numbers, dates and documents. Null between two runs.</summary>
    public EventState? Run { get; private set; }

    /// <summary>The run's name in the event log.</summary>
    public string RunName => $"{Definition.Feature.Replace('-', '_')}_{Run?.EvtId ?? -1}";

    /// <summary>How many runs the player has seen, including this one.</summary>
    public int Number => PrefsManager.GetInt(Definition.Keys.Number, 1);

    /// <summary>The run that the player has seen last, by the backend's number. 0: none yet.</summary>
    public int LastRun => PrefsManager.GetInt(Definition.Keys.Run);

    /// <summary>The player was invited to this run.</summary>
    public bool IsAnnounced => Run is { } run && PrefsManager.GetInt(Definition.Keys.Announced) == run.EvtId;

    public void MarkAnnounced()
    {
        if (Run is { } run)
            PrefsManager.SetInt(Definition.Keys.Announced, run.EvtId);
    }

    /// <summary>Lets the player take part. While the backend hasn't answered, it isn't asked again.</summary>
    /// <returns>Whether he takes part now; also false when the backend fails.</returns>
    public Task<bool> JoinAsync() => _joining.IsCompleted ? _joining = AskAsync() : _joining;

    async Task<bool> AskAsync()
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

    /// <summary>Lets the player in, who joins with his first visit.</summary>
    /// <inheritdoc cref="JoinAsync"/>
    public async Task<bool> EnterAsync()
    {
        var isIn = await JoinAsync();
        if (isIn)
            Entered?.Invoke();
        return isIn;
    }

    /// <summary>Sends the player's score. Calls are collected, and only the newest score is sent, at the latest shortly before the end.</summary>
    public void SendScore(double score)
    {
        if (_isJoined.Value && _liveOps.IsActive && Run is { } run)
            _liveOps.Provider.Event.SetScoreAsync(run, score).Detach();
    }

    /// <summary>Remembers what the player has won, for the popup at the event's end.</summary>
    public void NoteWon(IEnumerable<Reward> rewards) => EventDiary.Note(diary =>
        diary.Won[Definition.ExternalId] = [.. diary.Won.GetValueOrDefault(Definition.ExternalId, []).Concat(rewards.Where(reward => reward.HasPreview && !reward.Type.IsMoney).Select(AsCounted)).Summed()]);

    /// <summary>Writes to the event log what the player does in this event, and in which run.</summary>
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
        if (isJoined && (!_isJoined.Value || _notedRun != LastRun))
        {
            _notedRun = LastRun;
            EventDiary.Note(diary => diary.Joined.Add(Definition.ExternalId));
        }
        _isJoined.Value = isJoined;
    }

    /// <summary>Chests of one kind are counted together, whatever was in each.</summary>
    static Reward AsCounted(Reward won) => won.Type == RewardType.Chest ? new(won.ID, won.Type, won.Amount, won.Source) : won;
}
