using MessagePack;

namespace LiveOps;

/// <summary>Joining events, scores and leaderboards.</summary>
public sealed class EventApiService(RuntimeServiceProvider provider)
{
    public Task<ResponseDto?> JoinEventAsync(int evtId, CallMode mode = default) =>
        provider.CallAsync<int, ResponseDto>("IEventApiService/JoinEventAsync", evtId, mode);

    public Task<ResponseDto?> SkipNewbieEventsAsync() =>
        provider.CallAsync<Nil, ResponseDto>("IEventApiService/SkipNewbieEventsAsync", Nil.Default);

    public Task<ResponseDto?> SetScoreAsync(int evtId, double score) =>
        provider.CallAsync<Arguments<int, double>, ResponseDto>("IEventApiService/SetScoreAsync", new(evtId, score));

    public Task<ResponseDto?> GetLeaderboardAsync(int evtId, int egrId) =>
        provider.CallAsync<Arguments<int, int>, ResponseDto>("IEventApiService/GetLeaderboardAsync", new(evtId, egrId));

    public Task<ResponseDto?> GetLeaderboardPlaceAsync(int evtId, int egrId) =>
        provider.CallAsync<Arguments<int, int>, ResponseDto>("IEventApiService/GetLeaderboardPlaceAsync", new(evtId, egrId));

    /// <summary>Only the backend within the game does so.</summary>
    public Task<ResponseDto?> BeginAsync(string externalId) => provider.CallAsync<string, ResponseDto>("IEventApiService/BeginAsync", externalId);

    /// <inheritdoc cref="BeginAsync"/>
    public Task<ResponseDto?> EndAsync(int evtId) => provider.CallAsync<int, ResponseDto>("IEventApiService/EndAsync", evtId);
}
