namespace LiveOps;

/// <summary>Which of the events that the backend offers the player has, and which kinds have to wait.</summary>
public sealed class ClientEventStateRepository
{
    readonly EventRepository _backend;
    readonly EventSettingsRepository _settings;
    readonly BackendTimeRepository _time;
    readonly StoredState<SavedEventStates> _stored;
    readonly List<EventState> _events = [];

    public ClientEventStateRepository(
        EventRepository backend, EventSettingsRepository settings, BackendTimeRepository time,
        IClientStateStorage storage)
    {
        (_backend, _settings, _time) = (backend, settings, time);
        _stored = new(storage.GetEventState, storage.SetEventState);
    }

    public bool IsLoaded => _stored.Data is not null;

    /// <summary>Reads what was saved, and finds the events again among those that the backend still offers.</summary>
    public void Load()
    {
        if (IsLoaded || !_stored.Load())
            return;
        foreach (var evtId in _stored.Data!.EvtIds)
            if (_backend.Get(evtId) is { } dto && _settings.GetSettings(dto.SettingsId) is { } settings)
                Add(dto, settings);
    }

    public void Save()
    {
        RemoveExpiredEvents();
        if (_stored.Data is not { } saved)
            return;
        saved.EvtIds = [.. _events.Select(state => state.EvtId)];
        _stored.Save();
    }

    /// <summary>The player's events, the earliest first.</summary>
    public IReadOnlyList<EventState> GetEvents()
    {
        RemoveExpiredEvents();
        return [.. _events.OrderBy(state => state.StartDate)];
    }

    public EventState Add(EventStateDto dto, IEventSettings settings)
    {
        var state = new EventState(dto, settings, _time);
        _events.Add(state);
        return state;
    }

    public bool CanHold(IEventSettings settings) => settings.IsEnabled && _settings.GetGroupSettings(settings.GroupIdHash) is not null;

    /// <summary>An event of no kind waits for ever: no game could play it.</summary>
    public bool HasCooldown(IEventSettings settings) =>
        settings.ExternalId is null || _stored.Data is { } saved && _time.IsWaiting(saved.Cooldowns.GetValueOrDefault(settings.ExternalId), settings.Cooldown);

    /// <summary>A wait that runs already is neither made longer nor shorter.</summary>
    public void AddCooldown(IEventSettings settings, DateTime eventEnd)
    {
        if (!HasCooldown(settings) && _stored.Data is { } saved)
            saved.Cooldowns[settings.ExternalId] = eventEnd < DateTime.MaxValue - settings.Cooldown ? eventEnd + settings.Cooldown : eventEnd;
    }

    public void EndCooldown(string externalId) => _stored.Data?.Cooldowns.Remove(externalId);

    /// <summary>A new list of the backend brings new objects; the events go on with them.</summary>
    public void Refresh()
    {
        foreach (var state in _events)
        {
            if (_backend.Get(state.EvtId) is not { } dto || _settings.GetSettings(dto.SettingsId) is not { } settings)
                continue;
            (state.Dto, state.Settings) = (dto, settings);
        }
        RemoveExpiredEvents();
    }

    /// <summary>An event goes with its end, with its place in the backend's list, and with its settings.</summary>
    void RemoveExpiredEvents()
    {
        _events.RemoveAll(state => _time.UtcNow >= state.EndDate || _backend.Get(state.EvtId) is null || !CanHold(state.Settings));
        if (_stored.Data is not { } saved)
            return;
        foreach (var (externalId, end) in saved.Cooldowns.ToList())
            if (end <= _time.UtcNow)
                saved.Cooldowns.Remove(externalId);
    }
}
