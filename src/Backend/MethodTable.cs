using Grpc.Core;
using LiveOps;
using MessagePack;

namespace Backend;

/// <summary>Every call that a client can make, and who answers it.</summary>
sealed class MethodTable
{
    /// <summary>These do the same when they come again, so their answers need not be remembered.</summary>
    static readonly HashSet<string> Repeatable =
    [
        "IGameBalanceApiService/GetAsync", "ITimeApiService/GetTimeAsync", "IEventApiService/GetActiveEventsAsync", "IEventApiService/GetLeaderboardAsync",
        "IEventApiService/GetLeaderboardPlaceAsync", "IUserProfileApiService/GetEventProfileAsync", "ILoginApiService/GetProfileAsync",
        "ILoginApiService/RestoreAsync", CreateLinkCode, CreateLastingCode,
        "IExternalPaymentService/StartAsync", "IExternalPaymentService/GetStatusAsync", "IExternalPaymentService/GetRestorableAsync",
        "IExternalPaymentService/CompleteAsync", "IUserProfileApiService/AddStoreTransactionAsync", "IUserProfileApiService/AddStoreTransactionDetailAsync",
        "IUserExperimentApiService/ApplyAsync",
    ];

    const string OpenGame = "IUserApiService/OpenGameAsync";
    const string CreateLinkCode = "ILoginApiService/CreateLinkCodeAsync";
    const string CreateLastingCode = "ILoginApiService/CreateLastingCodeAsync";
    const string GetFeatures = "IFeatureApiService/GetAsync";
    const string ApplyEvents = "IEventService/ApplyBatchAsync";

    readonly Dictionary<string, Func<Call, ReadOnlyMemory<byte>, byte[]>> _methods = [];
    readonly Accounts _accounts;
    readonly Devices _devices;

    public MethodTable(Database database, BalanceCalendar balance, BackendSettings settings)
    {
        (_accounts, _devices) = (new(database), new(database));
        var letters = new Letters(database, balance, settings.Content);
        var events = new Events(database, balance, new(database, balance, new(balance)), letters);
        var profiles = new Profiles(database);
        var codes = new LinkCodes(database);
        var logins = new Logins(database, _accounts, _devices, profiles, codes, settings.TrustsMachineNames);
        var opening = new Opening(_accounts, _devices, profiles, logins, events, letters, balance);

        Add<OpenGameDto>(OpenGame, opening.Open);
        Add<Nil>("ITimeApiService/GetTimeAsync", (_, _) => { });
        _methods["IGameBalanceApiService/GetAsync"] = (call, _) => BalanceSerializer.Serialize(balance.Download(call.Now));
        _methods[GetFeatures] = (_, _) => BalanceSerializer.Serialize(settings.Content.Features());

        Add<Nil>("IEventApiService/GetActiveEventsAsync", (call, _) => call.Response.EventContainer = events.List(call));
        Add<int>("IEventApiService/JoinEventAsync", (call, evtId) => events.Join(call, evtId, $"{balance.GetVersion(call.Now).BalanceVersion}"));
        Add<Arguments<int, string?>>("IEventApiService/JoinEventWithBalanceVersionAsync", (call, request) => events.Join(call, request.First, request.Second));
        Add<Nil>("IEventApiService/SkipNewbieEventsAsync", (call, _) => _accounts.CompleteNewbieEvents(call));
        Add<Arguments<int, double>>("IEventApiService/SetScoreAsync",
            (call, request) => events.SetScore(call, request.First, request.Second));
        Add<Arguments<int, int>>("IEventApiService/GetLeaderboardAsync",
            (call, request) => events.GetLeaderboard(call, request.First, withRows: true));
        Add<Arguments<int, int>>("IEventApiService/GetLeaderboardPlaceAsync",
            (call, request) => events.GetLeaderboard(call, request.First, withRows: false));
        // On a backend that others reach, nobody may turn the calendar.
        if (settings.TrustsMachineNames)
        {
            Add<string>("IEventApiService/BeginAsync", events.Begin);
            Add<int>("IEventApiService/EndAsync", events.End);
        }

        Add<UserProfileDto>("IUserProfileApiService/SaveProfileAsync", (call, profile) => profiles.TrySave(call, profile));
        Add<PublicProfileDto>("IUserProfileApiService/SavePublicProfileAsync", profiles.SavePublic);
        Add<EventProfileDto>("IUserProfileApiService/SaveEventProfileAsync", profiles.SaveEvent);
        Add<int>("IUserProfileApiService/GetEventProfileAsync", profiles.GetEvent);
        Add<Nil>("IUserProfileApiService/CompleteForcedProfileAsync", (call, _) => logins.CompleteRestore(call));
        Add<string>("IUserProfileApiService/ChangeNickAsync",
            (call, nick) => _accounts.ChangeNick(call, nick, balance.Get(call.Now)));
        Add<Arguments<string, float>>("IUserProfileApiService/AddStoreTransactionAsync",
            (call, request) => _accounts.AddTransaction(call, new() { TransactionId = request.First, BaseCost = request.Second }));
        Add<ClientTransactionDetailDto>("IUserProfileApiService/AddStoreTransactionDetailAsync", _accounts.AddTransaction);
        Add<string>("IUserProfileApiService/ReloadLocalizationAsync", (call, language) => letters.List(Speaking(language, call)));
        Add<UserExperimentContainerDto>("IUserExperimentApiService/ApplyAsync", _accounts.ApplyExperiments);

        Add<Arguments<LoginDataDto, UserProfileDto?>>("ILoginApiService/LoginAsync",
            (call, request) => logins.Login(call, request.First, request.Second));
        Add<LoginDataDto>("ILoginApiService/LogoutAsync", logins.Logout);
        Add<Arguments<Guid, LoginDataDto, OpenGameDto>>("ILoginApiService/RestoreAsync",
            (call, request) => logins.Restore(call, request.First, request.Second, request.Third));
        Add<Guid>("ILoginApiService/GetProfileAsync", logins.GetProfile);
        Add<Nil>("ILoginApiService/LeaveAsync", (call, _) => _devices.Forget(call));
        Add<UserProfileDto, string>(CreateLinkCode, logins.CreateLinkCode);
        Add<Nil, string>(CreateLastingCode, (call, _) => codes.CreateLasting(call));
        Add<string>("ILoginApiService/ConfirmLastingCodeAsync", codes.ConfirmLasting);

        Add<string>("IMailboxApiService/ClaimAsync", letters.ClaimAtOnce);
        Add<Nil>("IMailboxApiService/ClaimAllLeaderboardAsync", (call, _) => letters.ClaimAllResults(call));
        Add<Arguments<string?, string?>>("IMailboxApiService/SetClaimedAsync",
            (call, request) => letters.Claim(Speaking(request.Second, call), request.First));
        Add<string>("IMailboxApiService/SetDeletedAsync", letters.Delete);
        Add<string>("IMailboxApiService/DeleteAllClaimedAsync", (call, _) => letters.DeleteAllClaimed(call));
        Add<Arguments<string[]?, string[]?>>("IMailboxApiService/UpdateAsync",
            (call, request) => letters.Update(call, request.First ?? [], request.Second ?? []));

        var till = new TestTill(database);
        Add<StartPaymentRequestDto, ExternalPayment>("IExternalPaymentService/StartAsync", till.Start);
        Add<Guid, ExternalPayment>("IExternalPaymentService/GetStatusAsync", till.GetStatus);
        Add<Nil, ExternalPayment[]>("IExternalPaymentService/GetRestorableAsync", (call, _) => till.GetRestorable(call));
        Add<Guid, ExternalPayment>("IExternalPaymentService/CompleteAsync", till.Complete);
        Add<EventBatchDto>(ApplyEvents, new EventArchive(database).Apply);
    }

    public bool NeedsPlayer(string method) => method is not (OpenGame or GetFeatures or ApplyEvents);

    public void Identify(Call call)
    {
        call.Device = _devices.FindByToken(call.Token, call.Now);
        call.Player = _accounts.Find(call.UsrId);
    }

    public bool IsRepeatable(string method) => Repeatable.Contains(method);

    public byte[] Answer(string method, Call call, ReadOnlyMemory<byte> body) =>
        _methods.TryGetValue(method, out var answer) ? answer(call, body) : throw new RpcException(new(StatusCode.Unimplemented, ""));

    Call Speaking(string? language, Call call)
    {
        _devices.SetLanguage(call, language);
        return call;
    }

    void Add<T>(string method, Action<Call, T> answer) => Add<T, ResponseDto>(method, (call, request) =>
    {
        answer(call, request);
        return call.Response;
    });

    void Add<T, TReply>(string method, Func<Call, T, TReply> answer) => _methods.Add(method, (call, body) =>
        BalanceSerializer.Serialize(answer(call, BalanceSerializer.Deserialize<T>(body) ?? throw new InvalidDataException("The call is empty"))));
}
