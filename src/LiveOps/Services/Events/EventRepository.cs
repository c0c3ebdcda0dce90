namespace LiveOps;

/// <summary>The events that the backend offers the player, and their leaderboards.</summary>
public sealed class EventRepository : IBackendRepository
{
    readonly Dictionary<int, CacheItem<LeaderboardContainerDto>> _leaderboards = [];
    readonly UserRepository _users;
    readonly EventSettingsRepository _settings;
    readonly BackendTimeRepository _time;

    public EventRepository(UserRepository users, EventSettingsRepository settings, BackendTimeRepository time)
    {
        (_users, _settings, _time) = (users, settings, time);
        users.NickChanged += RenameInLeaderboards;
    }

    public event Action? StateChanged;

    public IReadOnlyList<EventStateDto> Events { get; private set; } = [];

    public EventStateDto? Get(int evtId) => Events.FirstOrDefault(item => item.EvtId == evtId);

    /// <summary>The first of its runs that isn't over: one that was ended early stays listed beside the next.</summary>
    public EventStateDto? GetNext(string settingsId) =>
        Events.Where(item => item.SettingsId == settingsId && item.EndDate > _time.UtcNow).MinBy(item => item.StartDate);

    public void Update(ResponseDto response)
    {
        if (response.EventContainer is { } container)
            Events = [.. container.ActiveEvents?.OfType<EventStateDto>() ?? []];
        if (response.JoinedEvent is { } joined && Get(joined.EvtId) is { } item)
        {
            item.EgrId = joined.EgrId;
            item.EndDate = joined.EndDate;
            item.JoinTime ??= joined.JoinTime;
        }
        if (response.LeaderboardContainer is { } leaderboard)
            Keep(leaderboard);
        if (response.EventContainer is not null || response.JoinedEvent is not null)
            StateChanged.RaiseSafely();
    }

    /// <summary>Null when there is none, or when it is too old. If the rows are wanted, a place alone isn't enough.</summary>
    public LeaderboardContainerDto? GetLeaderboard(int evtId, bool isPlaceOnly) =>
        _leaderboards.TryGetValue(evtId, out var item) && item.Expiration > _time.UtcNow && (isPlaceOnly || item.Data.Users is not null)
            ? item.Data
            : null;

    void Keep(LeaderboardContainerDto leaderboard)
    {
        foreach (var user in leaderboard.Users ?? [])
            user.PublicProfile = ProfileCompressor.TryDecompress(user.PublicProfile, $"leaderboard public profile. UsrId: {user.UsrId}", ProfileCompressor.MaxPublicLength);
        _leaderboards[leaderboard.EvtId] =
            CacheItem<LeaderboardContainerDto>.For(leaderboard, _time.UtcNow, _settings.Common?.LeaderboardCacheExpiration);
    }

    void RenameInLeaderboards()
    {
        foreach (var row in _leaderboards.Values.SelectMany(item => item.Data.Users ?? []).Where(row => row.UsrId == _users.User?.UsrId))
            row.Nick = _users.User!.Nick;
    }
}
