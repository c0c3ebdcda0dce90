using Grpc.Core;

namespace LiveOps.Tests;

/// <summary>Answers over the real wire with what a test has set, and notes every call.</summary>
sealed class ScriptedBackend(TimeProvider time)
{
    const string Key = "0123456789abcdef0123456789abcdef";

    readonly RequestHashUtility _hash = new(Key);
    readonly List<(string Method, DateTime Time, ReadOnlyMemory<byte> Body)> _calls = [];

    public BackendAddress Address => BackendAddress.InProcess(request => Task.FromResult(Answer(request)));
    public bool IsAway { get; set; }
    public TimeSpan Ahead { get; set; }
    public DateTime Now => time.GetUtcNow().UtcDateTime + Ahead;

    public UserDto User { get; } = new() { UsrId = 1, Nick = "Dusty", LoginDay = 1, IsNewbieEventsCompleted = true };
    public DateTime Installed { get; set; } = time.GetUtcNow().UtcDateTime;
    public List<EventStateDto> Events { get; } = [];
    public List<StoreTransactionDto> Purchases { get; } = [];
    public string[] RemoteValues { get; set; } = [];
    public ClientBalanceRaw? NewBalance { get; set; }
    public Dictionary<string, string> Trailers { get; } = [];

    /// <summary>Has the last word on every answer.</summary>
    public Action<ResponseDto>? Amend { get; set; }

    public static LiveOpsSettings GetSettings(Guid userId) => new(Key, Key, userId);

    /// <summary>When the calls of a method came that were answered.</summary>
    public List<DateTime> Calls(string method) => [.. _calls.Where(call => call.Method == method).Select(call => call.Time)];

    public List<T> Received<T>(string method) => [.. _calls.Where(call => call.Method == method).Select(call => BalanceSerializer.Deserialize<T>(call.Body))];

    PeerReply Answer(PeerRequest request)
    {
        if (IsAway)
            return PeerReply.Refuse(StatusCode.Unavailable);
        var (method, id) = (request.Method.Split('/')[1], request.GetHeader(HeaderName.RequestId)!);
        var body = _hash.GetRequestData(request.Body, id);
        _calls.Add((method, Now, body));
        var answer = request.Method switch
        {
            "IFeatureApiService/GetAsync" => BalanceSerializer.Serialize(RemoteValues),
            "IGameBalanceApiService/GetAsync" => BalanceSerializer.Serialize(new GameBalanceDto
            {
                NetworkVersion = ClientBalanceRaw.NetworkVersion, Data = NewBalance is null ? [] : BalanceSerializer.Serialize(NewBalance),
            }),
            _ => BalanceSerializer.Serialize(Respond(method, body)),
        };
        return new(StatusCode.OK, _hash.AppendHash(answer, id), new Dictionary<string, string>(Trailers) { [HeaderName.RequestId] = id });
    }

    ResponseDto Respond(string method, ReadOnlyMemory<byte> body)
    {
        var response = new ResponseDto { Timestamp = Now };
        switch (method)
        {
            case "OpenGameAsync":
                (response.User, response.EventContainer, response.ExperimentContainer) = (User, new() { ActiveEvents = Events }, new());
                response.UserSegmentContainer = new() { CreatedDateTime = Installed };
                response.StoreTransactionContainer = new() { Transactions = Purchases };
                break;
            case "JoinEventAsync":
                var joined = Events.Single(item => item.EvtId == BalanceSerializer.Deserialize<int>(body));
                (joined.EgrId, joined.JoinTime) = (1, Now);
                response.JoinedEvent = new() { EvtId = joined.EvtId, EgrId = 1, EndDate = joined.EndDate, JoinTime = Now };
                break;
            case "GetLeaderboardAsync" or "GetLeaderboardPlaceAsync":
                var evtId = BalanceSerializer.Deserialize<Arguments<int, int>>(body).First;
                response.LeaderboardContainer = new() { EvtId = evtId, Place = 4, Users = method == "GetLeaderboardAsync" ? [] : null };
                break;
        }
        Amend?.Invoke(response);
        return response;
    }
}
