using Grpc.Core;
using LiveOps;

namespace Backend.Tests;

public sealed class CallTests : IAsyncDisposable
{
    readonly World _world = new();
    readonly TestGame _game = new();

    public static readonly TheoryData<string, Func<PeerReply, PeerReply>> Faults = new()
    {
        { "a flipped bit", reply => reply with { Body = [(byte)(reply.Body[0] ^ 1), .. reply.Body[1..]] } },
        { "no tag", reply => reply with { Body = reply.Body[..^32] } },
        { "nothing at all", reply => reply with { Body = [] } },
        { "the answer to another call", reply => reply with { Trailers = new Dictionary<string, string> { ["rid"] = "other" } } },
        { "no answer", _ => PeerReply.Refuse(StatusCode.Unavailable) },
        { "too slow", _ => PeerReply.Refuse(StatusCode.DeadlineExceeded) },
    };

    [Theory]
    [MemberData(nameof(Faults))]
    public async Task A_bad_answer_is_asked_for_again_and_changes_nothing_twice(string what, Func<PeerReply, PeerReply> spoil)
    {
        var client = await _world.StartAsync(_game);
        var ids = new List<string?>();
        _world.Network = async (request, next) =>
        {
            ids.Add(request.GetHeader("rid"));
            var reply = await next(request);
            return ids.Count == 1 ? spoil(reply) : reply;
        };
        var result = await _world.Drive(client.Profile.ChangeNickAsync("Dusty"));
        Assert.True(result.IsSuccess, what);
        Assert.Equal("Dusty", client.Users.User!.Nick);
        Assert.Equal(2, ids.Count);
        Assert.Equal(ids[0], ids[1]);
    }

    [Fact]
    public async Task A_call_that_never_succeeds_ends_without_a_value()
    {
        var client = await _world.StartAsync(_game);
        var calls = 0;
        _world.Network = (_, _) => Task.FromResult(PeerReply.Refuse(++calls > 0 ? StatusCode.Internal : default));
        Assert.Equal(ResponseError.NotAvailable, (await _world.Drive(client.Profile.ChangeNickAsync("Dusty"))).Error);
        Assert.Equal(3, calls);

        calls = 0;
        _world.Network = (_, _) => Task.FromResult(PeerReply.Refuse(++calls > 0 ? StatusCode.InvalidArgument : default));
        await _world.Drive(client.Profile.ChangeNickAsync("Dusty"));
        Assert.Equal(1, calls);
    }

    [Fact]
    public async Task A_token_that_ran_out_is_renewed_on_the_way()
    {
        var client = await _world.StartAsync(_game);
        _world.Clock.Advance(TimeSpan.FromDays(31));
        _world.Calls.Clear();
        Assert.True((await _world.Drive(client.Profile.ChangeNickAsync("Dusty"))).IsSuccess);
        Assert.Contains("IUserApiService/OpenGameAsync", _world.Calls);
    }

    [Fact]
    public async Task The_first_start_waits_for_a_backend_that_is_away()
    {
        var calls = 0;
        _world.Network = (request, next) => ++calls < 12 ? Task.FromResult(PeerReply.Refuse(StatusCode.Unavailable)) : next(request);
        Assert.NotNull((await _world.StartAsync(_game)).Users.User);
    }

    static readonly byte[] Opening = BalanceSerializer.Serialize(new OpenGameDto { ExternalUserId = Guid.NewGuid(), NetworkVersion = ClientBalanceRaw.NetworkVersion });

    public static readonly TheoryData<string, byte[], string, string, StatusCode> StrangeCalls = new()
    {
        { "a sound one", Opening, "1", RuntimeServiceProvider.PackageVersion, StatusCode.OK },
        { "the tag of another call", Opening, "2", RuntimeServiceProvider.PackageVersion, StatusCode.InvalidArgument },
        { "calls of another version", Opening, "1", "0.1.0", StatusCode.FailedPrecondition },
        {
            "a balance of another layout", BalanceSerializer.Serialize(new OpenGameDto { ExternalUserId = Guid.NewGuid(), NetworkVersion = new(9, 0, 0, 0) }),
            "1", RuntimeServiceProvider.PackageVersion, StatusCode.FailedPrecondition
        },
        { "half a call", Opening[..20], "1", RuntimeServiceProvider.PackageVersion, StatusCode.InvalidArgument },
        { "nil", [0xC0], "1", RuntimeServiceProvider.PackageVersion, StatusCode.InvalidArgument },
        { "lists in lists", [.. Enumerable.Repeat((byte)0x91, 5000)], "1", RuntimeServiceProvider.PackageVersion, StatusCode.InvalidArgument },
    };

    [Theory]
    [MemberData(nameof(StrangeCalls), DisableDiscoveryEnumeration = true)]
    public async Task A_strange_call_is_refused_and_makes_no_account(string what, byte[] body, string taggedId, string version, StatusCode status)
    {
        var headers = new Dictionary<string, string> { ["ak"] = World.ApiKey, ["rid"] = "1", ["pv"] = version };
        var reply = await _world.Service.HandleAsync(new("IUserApiService/OpenGameAsync", headers, new RequestHashUtility(World.SecretKey).AppendHash(body, taggedId)));
        Assert.True(status == reply.Status, $"{what}: {reply.Status}");
        Assert.Equal(status == StatusCode.OK ? 2 : 1, (await _world.StartAsync(_game)).Users.User!.UsrId);
    }

    [Fact]
    public async Task The_connection_is_probed_anew_however_often_somebody_asks()
    {
        await _world.HostAsync();
        var checker = new ConnectionChecker(_world.Address, _world.Clock);
        for (var attempt = 0; attempt < 10 && !await checker.IsAvailableAsync(); attempt++) _world.Clock.Advance(TimeSpan.FromSeconds(5));
        await _world.CrashAsync();

        var answers = new List<bool>();
        for (var i = 0; i < 3; i++)
        {
            _world.Clock.Advance(TimeSpan.FromSeconds(2));
            answers.Add(await checker.IsAvailableAsync());
        }
        Assert.Equal([true, true, false], answers);
        Assert.Equal(TimeSpan.FromSeconds(6), checker.LastAvailableTime);
    }

    [Fact]
    public async Task Nobody_gets_in_without_the_keys_or_as_another_player()
    {
        var mine = await _world.StartAsync(_game);
        await _world.Drive(mine.Profile.ChangeNickAsync("Dusty"));
        var headers = new Dictionary<string, string> { ["ak"] = "wrong", ["rid"] = "1" };
        var refused = await _world.Service.HandleAsync(new("ITimeApiService/GetTimeAsync", headers, new byte[40]));
        Assert.Equal(StatusCode.Unauthenticated, refused.Status);

        var other = await _world.StartAsync(new TestGame("desktop"));
        Assert.Equal(ResponseError.Duplicate, (await _world.Drive(other.Profile.ChangeNickAsync("dusty"))).Error);
        await _world.Drive(other.Profile.SaveEventProfileAsync([1, 2, 3]));
        Assert.Null(await _world.Drive(mine.Profile.GetEventProfileAsync(mine.Users.User!.UsrId + 100)));
        Assert.Equal([1, 2, 3], (await _world.Drive(mine.Profile.GetEventProfileAsync(other.Users.User!.UsrId)))!.Data);
        Assert.Null(mine.Users.EventProfileData);
    }

    public ValueTask DisposeAsync() => _world.DisposeAsync();
}
