using MessagePack;

namespace LiveOps;

/// <summary>Joining events, scores and leaderboards.</summary>
public sealed class EventApiService(RuntimeServiceProvider provider)
{
    public Task<ResponseDto?> GetActiveEventsAsync() =>
        provider.CallAsync<Nil, ResponseDto>("IEventApiService/GetActiveEventsAsync", Nil.Default);

    public Task<ResponseDto?> JoinEventAsync(int evtId, CallMode mode = default) =>
        provider.CallAsync<int, ResponseDto>("IEventApiService/JoinEventAsync", evtId, mode);

    /// <summary>The result will name this version.</summary>
    public Task<ResponseDto?> JoinEventWithBalanceVersionAsync(int evtId, string balanceVersion) =>
        provider.CallAsync<Arguments<int, string>, ResponseDto>("IEventApiService/JoinEventWithBalanceVersionAsync", new(evtId, balanceVersion));

    public Task<ResponseDto?> SkipNewbieEventsAsync() =>
        provider.CallAsync<Nil, ResponseDto>("IEventApiService/SkipNewbieEventsAsync", Nil.Default);

    public Task<ResponseDto?> SetScoreAsync(int evtId, double score) =>
        provider.CallAsync<Arguments<int, double>, ResponseDto>("IEventApiService/SetScoreAsync", new(evtId, score));

    public Task<ResponseDto?> GetLeaderboardAsync(int evtId, int egrId) =>
        provider.CallAsync<Arguments<int, int>, ResponseDto>("IEventApiService/GetLeaderboardAsync", new(evtId, egrId));

    /// <summary>Each race asks for it by itself: on a bad line, whoever wants to join an event would wait for all of them.</summary>
    public Task<ResponseDto?> GetLeaderboardPlaceAsync(int evtId, int egrId) =>
        provider.CallAsync<Arguments<int, int>, ResponseDto>("IEventApiService/GetLeaderboardPlaceAsync", new(evtId, egrId), new(CanWait: true));

    /// <summary>Only the backend within the game does so.</summary>
    public Task<ResponseDto?> BeginAsync(string externalId) => provider.CallAsync<string, ResponseDto>("IEventApiService/BeginAsync", externalId);

    /// <inheritdoc cref="BeginAsync"/>
    public Task<ResponseDto?> EndAsync(int evtId) => provider.CallAsync<int, ResponseDto>("IEventApiService/EndAsync", evtId);
}

/// <summary>The events that the player may take part in.</summary>
[MessagePackObject]
public sealed class EventContainerDto
{
    [Key(0)] public IReadOnlyList<EventStateDto>? ActiveEvents { get; init; }
}

/// <summary>One event of the player as the backend keeps it.</summary>
[MessagePackObject]
public sealed class EventStateDto
{
    [Key(0)] public int EvtId { get; set; }
    [Key(1)] public int ScheduleItemId { get; set; }
    [Key(2)] public DateTime EndDate { get; set; }

    /// <summary>The leaderboard group; above 0 once the player joined.</summary>
    [Key(3)] public int EgrId { get; set; }

    [Key(4)] public DateTime StartDate { get; set; }
    [Key(5)] public double Score { get; set; }
    [Key(6)] public DateTime? JoinTime { get; set; }
    [Key(7)] public string SettingsId { get; set; }
    [Key(8)] public DateTime OriginalEndDate { get; set; }

    [IgnoreMember] public bool IsJoined => EgrId > 0;
}

/// <summary>What joining an event changed.</summary>
[MessagePackObject]
public sealed class JoinedEventDto
{
    [Key(0)] public int EvtId { get; init; }
    [Key(1)] public int EgrId { get; init; }
    [Key(2)] public DateTime EndDate { get; init; }
    [Key(3)] public DateTime? JoinTime { get; init; }
}

/// <summary>The wish of a tester's tool that an event come sooner. No game sends it.</summary>
[MessagePackObject]
public sealed class SpeedUpEventDto
{
    [Key(0)] public string? SettingsId { get; set; }
    [Key(1)] public TimeSpan Delta { get; set; }
    [Key(2)] public string? DebugId { get; set; }
    [Key(3)] public bool IsForce { get; set; }
    [Key(4)] public bool IsAnnounce { get; set; }
}

/// <summary>The leaderboard of one event.</summary>
[MessagePackObject]
public sealed class LeaderboardContainerDto
{
    [Key(0)] public int EvtId { get; init; }
    [Key(1)] public IReadOnlyList<LeaderboardUserDto>? Users { get; init; }
    [Key(2)] public int Place { get; init; }
}

/// <summary>A row of a leaderboard.</summary>
[MessagePackObject]
public sealed class LeaderboardUserDto
{
    [Key(0)] public int UsrId { get; set; }
    [Key(1)] public string Nick { get; set; }
    [Key(2)] public int Place { get; set; }
    [Key(3)] public double Score { get; set; }
    [Key(4)] public byte[]? PublicProfile { get; set; }

    /// <summary>What a screen attaches for itself; never sent.</summary>
    [IgnoreMember] public object? CustomData { get; set; }

    public PublicProfileDto GetProfile() => new() { Data = PublicProfile };
}
