namespace LiveOps;

public sealed partial class EventService
{
    static readonly TimeSpan MinScoreDelay = TimeSpan.FromSeconds(10);

    /// <summary>The last score goes out so long before the end.</summary>
    static readonly Range<TimeSpan> EndMargin = new(TimeSpan.FromSeconds(1), TimeSpan.FromSeconds(3));

    public bool IsJoinConditionMatched(EventState state) => state.Settings.IsJoinConditionMatch(_values);

    public bool CanJoin(EventState state) => state is { IsActive: true, IsJoined: false } && IsJoinConditionMatched(state);

    /// <param name="balanceVersion">For developers: what the result shall call the numbers that were played.</param>
    public async Task<bool> JoinAsync(EventState state, string? balanceVersion = null)
    {
        if (GetEvent(state.EvtId) is not { } held || !CanJoin(held))
            return false;
        var common = _settings.Common;
        if (_time.UtcNow - state.StartDate < common?.StartJoinDelay && common.StartJoinDelayRange is { } range)
            await Task.Delay(_random.Next(range), _clock);
        var response = await (balanceVersion is null ? _api.JoinEventAsync(state.EvtId) : _api.JoinEventWithBalanceVersionAsync(state.EvtId, balanceVersion));
        if (response?.JoinedEvent is null)
        {
            // The calendar has changed since the game loaded it. Without a new one, the game would go on offering this event.
            if (response is not null)
                await _api.GetActiveEventsAsync();
            return false;
        }

        _states.AddCooldown(held.Settings, held.EndDate);
        StateChanged.RaiseSafely();
        return true;
    }

    /// <summary>Sends the score when its turn comes; only the newest counts.</summary>
    public Task SetScoreAsync(EventState state, double score)
    {
        if (state is not { IsActive: true, IsJoined: true })
            return Task.CompletedTask;
        var delay = _settings.Common?.MinScoreUpdateDelay > MinScoreDelay ? _settings.Common.MinScoreUpdateDelay : MinScoreDelay;
        var untilEnd = state.EndTimeRemaining;
        var deadline = untilEnd > EndMargin.Max ? untilEnd - _random.Next(EndMargin) : (TimeSpan?)null;
        return _scores.UpdateAsync(state.EvtId, score, delay, deadline);
    }

    /// <summary>The same without waiting for a turn: the player leaves, or wants to see his place.</summary>
    public Task SetScoreNowAsync(EventState state, double score) =>
        state is { IsActive: true, IsJoined: true } ? _scores.SendNowAsync(state.EvtId, score) : Task.CompletedTask;

    /// <summary>The rows and the player's place; null when there is no leaderboard to see.</summary>
    public Task<LeaderboardContainerDto?> GetLeaderboardAsync(EventState state) => GetLeaderboardAsync(state, isPlaceOnly: false);

    /// <summary>0 when it is unknown.</summary>
    public async Task<int> GetLeaderboardPlaceAsync(EventState state) => (await GetLeaderboardAsync(state, isPlaceOnly: true))?.Place ?? 0;

    /// <summary>For developers: a run begins at once, in place of the one whose turn it is.</summary>
    /// <exception cref="InvalidOperationException">It can't begin; the message says why.</exception>
    public async Task BeginAsync(string externalId)
    {
        var group = _settings.Events.FirstOrDefault(settings => settings.ExternalId == externalId)?.GroupIdHash;
        foreach (var state in GetActiveEvents().Where(state => state.Settings.GroupIdHash == group))
            await EndAsync(state);
        _states.EndCooldown(externalId);
        if (await _api.BeginAsync(externalId) is not { HasErrors: false })
            throw new InvalidOperationException($"{externalId} doesn't begin: {WhyNot(externalId)}");
        // The answer may bring runs of the calendar too, which the player doesn't have yet: they would take its place.
        if (_backend.Events.Where(dto => _settings.GetSettings(dto.SettingsId)?.ExternalId == externalId && dto.StartDate <= _time.UtcNow).MaxBy(dto => dto.StartDate) is { } begun
            && GetEvent(begun.EvtId) is null)
            Add(begun, _settings.GetSettings(begun.SettingsId)!, "Begun");
        if (GetActiveEvent(externalId) is null)
            throw new InvalidOperationException($"{externalId} has begun, but its group has no room for it");
    }

    string WhyNot(string externalId) => _settings.Events.Where(settings => settings.ExternalId == externalId).ToList() switch
    {
        [] => "there is no such event. Add one to assets/balance/live-ops/UnifiedBalance.json",
        var known when !known.Exists(settings => settings is INewbieEventSettings { IsEnabled: true }) =>
            "it comes only for all players together. Add \"OwnDays\" to it in assets/balance/live-ops/UnifiedBalance.json",
        _ => "the backend is away, or serves other players, too",
    };

    /// <summary>For developers: the run is over, and its result is written.</summary>
    public async Task<bool> EndAsync(EventState state) => await _api.EndAsync(state.EvtId) is { HasErrors: false };

    async Task<LeaderboardContainerDto?> GetLeaderboardAsync(EventState state, bool isPlaceOnly)
    {
        if (_backend.GetLeaderboard(state.EvtId, isPlaceOnly) is { } known)
            return known;
        if (state is not { IsActive: true, IsJoined: true, HasLeaderboard: true })
            return null;
        if (isPlaceOnly)
            await _api.GetLeaderboardPlaceAsync(state.EvtId, state.Dto.EgrId);
        else
            await _api.GetLeaderboardAsync(state.EvtId, state.Dto.EgrId);
        return _backend.GetLeaderboard(state.EvtId, isPlaceOnly);
    }

    async Task SendScoreAsync(int evtId, double score, CancellationToken cancellation)
    {
        if (GetActiveEvent(evtId) is not { } before || before.Score.AlmostEquals(score))
            return;
        var response = await _api.SetScoreAsync(evtId, score);
        if (response is not { HasErrors: false } || GetActiveEvent(evtId) is not { } state)
            return;
        state.Dto.Score = score;
        StateChanged.RaiseSafely();
    }
}
