using Engine;

namespace LiveOps;

/// <summary>The player's live events: which he gets, and what he does in them.</summary>
public sealed partial class EventService : ITriggerHandler
{
    static readonly Logger Log = Logger.For<EventService>();

    readonly EventApiService _api;
    readonly EventRepository _backend;
    readonly UserRepository _users;
    readonly EventSettingsRepository _settings;
    readonly ClientEventStateRepository _states;
    readonly UserValueProvider _values;
    readonly BackendTimeRepository _time;
    readonly TimeProvider _clock;
    readonly Random _random;
    readonly LiveOpsDiagnostics _diagnostics;
    readonly UpdateRateLimiter<int, double> _scores;

    public EventService(
        EventApiService api, EventRepository backend, UserRepository users, EventSettingsRepository settings,
        ClientEventStateRepository states, UserValueProvider values, BackendTimeRepository time, TimeProvider clock,
        Random random, LiveOpsDiagnostics diagnostics)
    {
        (_api, _backend, _users, _settings, _states) = (api, backend, users, settings, states);
        (_values, _time, _clock, _random, _diagnostics) = (values, time, clock, random, diagnostics);
        _scores = new(clock, SendScoreAsync);
        backend.StateChanged += Restore;
    }

    public event Action? StateChanged;
    public event Action<EventState>? EventTriggered;

    /// <summary>The calendar has such an event, whether or not it is for this player.</summary>
    public bool Knows(string externalId) => _settings.Events.Any(settings => settings.ExternalId == externalId);

    /// <summary>The earliest first.</summary>
    public IReadOnlyList<EventState> GetEvents() => _states.GetEvents();

    public IReadOnlyList<EventState> GetActiveEvents() => [.. GetEvents().Where(state => state.IsActive)];

    public IReadOnlyList<EventState> GetAnnouncedEvents() => [.. GetEvents().Where(state => state.IsAnnounced)];

    public EventState? GetEvent(int evtId) => GetEvents().FirstOrDefault(state => state.EvtId == evtId);

    public EventState? GetEvent(string externalId) => GetEvents().FirstOrDefault(state => state.ExternalId == externalId);

    public EventState? GetActiveEvent(int evtId) => GetEvent(evtId) is { IsActive: true } state ? state : null;

    public EventState? GetActiveEvent(string externalId) => GetActiveEvents().FirstOrDefault(state => state.ExternalId == externalId);

    /// <summary>
    /// The backend still lists the event. Once it doesn't, the player's result is in his mailbox, or there is none.
    /// </summary>
    public bool IsListed(int evtId) => _backend.Get(evtId) is not null;

    /// <summary>Gives the player those of the backend's events whose rules he meets now.</summary>
    public void TryTrigger(TriggerType reason, IReadOnlyCollection<string> eventExternalIds)
    {
        if (!_states.IsLoaded)
            return;
        using (_values.BeginPass(reason))
        {
            foreach (var settings in _settings.Events)
            {
                if (_backend.GetNext(settings.Id) is not { } dto || !settings.IsEnabled)
                    continue;
                if (!_states.HasCooldown(settings) && IsMatch(settings, dto.StartDate, dto.EndDate, _states.GetEvents()))
                    Add(dto, settings, $"{reason}");
            }
        }
    }

    public void SaveState() => _states.Save();

    /// <summary>The events that would come within the duration, if the player stayed as he is.</summary>
    public IReadOnlyList<EventRun> GetNextSchedule(TimeSpan duration, string? externalId = null)
    {
        var forecast = new List<EventState>();
        // While a player has events of his own, the backend keeps those of everybody from him.
        var ownDays = _users.User is { IsNewbieEventsCompleted: false } user ? EventConstants.FirstSharedDay - user.LoginDay : 0;
        var firstShared = _time.UtcNow.Date.AddDays(ownDays);
        using (_values.BeginPass(TriggerType.None))
        {
            foreach (var run in GetRuns(duration, externalId))
            {
                if (run.Settings.HasSchedule && run.StartDate < firstShared && !_settings.IsSeasonal(run.Settings))
                    continue;
                if (!IsMatch(run.Settings, run.StartDate, run.EndDate, forecast))
                    continue;
                var dto = new EventStateDto { StartDate = run.StartDate, EndDate = run.EndDate, SettingsId = run.Settings.Id };
                forecast.Add(new(dto, run.Settings, _time));
            }
        }
        return [.. forecast.Select(state => new EventRun(state.Settings, state.StartDate, state.EndDate))];
    }

    /// <summary>For developers: all runs to come, whoever they are for, and whether or not one may join.</summary>
    public IEnumerable<EventRun> GetCalendar(TimeSpan duration, string? settingsId = null) => GetRuns(duration, settingsId: settingsId, isDebug: true);

    IEnumerable<EventRun> GetRuns(TimeSpan duration, string? externalId = null, string? settingsId = null, bool isDebug = false)
    {
        var firstNewbie = GetEvents().FirstOrDefault(state => state.Settings.Behaviour == EventBehaviour.Newbie);
        var isNew = _users.User is { IsNewbieEventsCompleted: false };
        // The first one, too, will begin with the day.
        var from = EventSettingsRepository.GetNewbieStartUtc(_time.UtcNow, firstNewbie?.StartDate ?? (isNew ? _time.UtcNow.Date : null));
        return _settings.GetNextSchedule(from, duration, _users.User?.LoginDay ?? 0, !isNew, externalId, settingsId, isDebug);
    }

    /// <summary>Whether there is room beside the events held, and the player is one of those it is for.</summary>
    bool IsMatch(IEventSettings settings, DateTime start, DateTime end, IReadOnlyList<EventState> held)
    {
        var group = held.Where(state => state.Settings.GroupIdHash == settings.GroupIdHash).ToList();
        // A group has one of a kind, and who plays one gets no other in any group.
        // Only with a clock that was ahead can he have joined a run that is yet to begin.
        if (held.Any(state => state.ExternalId == settings.ExternalId && (state.IsJoined ? !state.IsAnnounced : group.Contains(state))))
            return false;
        if (group.Count(state => state.Overlaps(start, end)) >= (_settings.GetGroupSettings(settings.GroupIdHash)?.MaxEvents ?? 0))
            return false;
        try
        {
            return settings.IsMatch(_values);
        }
        catch (Exception error)
        {
            Log.Error(error, $"Failed to process filters for event settings: '{settings.Id}'");
            return false;
        }
    }

    void Add(EventStateDto dto, IEventSettings settings, string reason)
    {
        _diagnostics.OnReported("liveops_event_triggered",
            ("event_id", dto.EvtId), ("settings_id", settings.Id), ("external_id", settings.ExternalId), ("trigger_reason", reason),
            ("joined_experiments", string.Join(',', _values.Find(FilterType.JoinedExperiment) as string[] ?? [])));
        EventTriggered.RaiseSafely(_states.Add(dto, settings));
        StateChanged.RaiseSafely();
    }

    /// <summary>Follows the backend's list. A joined event comes back whatever the rules say, also on a new machine.</summary>
    internal void Restore()
    {
        if (!_states.IsLoaded)
            return;
        _states.Refresh();
        foreach (var dto in _backend.Events.Where(dto => dto.IsJoined && dto.EndDate > _time.UtcNow))
        {
            if (_settings.GetSettings(dto.SettingsId) is not { } settings)
                continue;
            _states.AddCooldown(settings, dto.EndDate);
            if (GetEvent(dto.EvtId) is null && _states.CanHold(settings))
                Add(dto, settings, "RestoreJoined");
        }
    }
}
