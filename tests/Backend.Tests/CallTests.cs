using Engine;
using Grpc.Core;
using LiveOps;
using Microsoft.Extensions.Time.Testing;

namespace Backend.Tests;

public sealed class CallTests
{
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
    public void A_bad_answer_is_asked_for_again_and_changes_nothing_twice(string what, Func<PeerReply, PeerReply> spoil)
    {
        using var world = new World();
        var client = world.Start(_game);
        var ids = new List<string?>();
        world.Network = async (request, next) =>
        {
            ids.Add(request.GetHeader("rid"));
            var reply = await next(request);
            return ids.Count == 1 ? spoil(reply) : reply;
        };
        var result = world.Wait(client.Profile.ChangeNickAsync("Dusty"));
        Assert.True(result.IsSuccess, what);
        Assert.Equal("Dusty", client.Users.User!.Nick);
        Assert.Equal(2, ids.Count);
        Assert.Equal(ids[0], ids[1]);
    }

    /// <summary>A caller whose token is refused first tries to log in again, which fails the same way. One that can't reach the backend tries for three time-outs.</summary>
    [Theory]
    [InlineData(StatusCode.Internal, 3, 3)]
    [InlineData(StatusCode.Unavailable, 8, 15)]
    [InlineData(StatusCode.InvalidArgument, 1, 1)]
    [InlineData(StatusCode.FailedPrecondition, 1, 1)]
    [InlineData(StatusCode.Unimplemented, 1, 1)]
    [InlineData(StatusCode.PermissionDenied, 2, 2)]
    [InlineData(ExtendedStatusCode.AuthTokenRejected, 2, 2)]
    public void A_call_that_never_succeeds_ends_without_a_value(StatusCode status, int leastTries, int mostTries)
    {
        using var world = new World();
        var client = world.Start(_game);
        world.Calls.Clear();
        world.Network = (_, _) => Task.FromResult(PeerReply.Refuse(status));
        Assert.Null(world.Wait(client.Time.GetServerUtcStampAsync()));
        Assert.InRange(world.Calls.Count, leastTries, mostTries);
    }

    [Theory]
    [InlineData(8, 0)]
    [InlineData(0, -500)]
    public void A_call_after_an_outage_is_as_patient_as_the_first(int hoursLater, int clockTurned)
    {
        using var world = new World();
        var client = world.Start(_game);
        world.Network = (_, _) => Task.FromResult(PeerReply.Refuse(StatusCode.Unavailable));
        world.Wait(client.Time.GetServerUtcStampAsync());
        world.Skip(TimeSpan.FromHours(hoursLater));
        world.TurnClock(TimeSpan.FromHours(clockTurned));
        world.Calls.Clear();
        world.Wait(client.Time.GetServerUtcStampAsync());
        Assert.InRange(world.Calls.Count, 8, 15);
    }

    [Fact]
    public void Calls_made_together_go_one_by_one_each_with_headers_of_its_own()
    {
        using var world = new World();
        var client = world.Start(_game);
        var seen = new List<(string? Id, string? IsRetry)>();
        world.Network = (request, next) =>
        {
            seen.Add((request.GetHeader("rid"), request.GetHeader("isr")));
            return seen.Count == 1 ? Task.FromResult(PeerReply.Refuse(StatusCode.Internal)) : next(request);
        };
        world.Wait(Task.WhenAll(client.Time.GetServerUtcStampAsync(), client.Time.GetServerUtcStampAsync()));
        Assert.Equal([(true, null), (true, "True"), (false, null)], seen.Select(call => (call.Id == seen[0].Id, call.IsRetry)));
    }

    [Fact]
    public void A_token_that_ran_out_is_renewed_on_the_way_once_for_all_who_call()
    {
        using var world = new World();
        var client = world.Start(_game);
        world.Skip(TimeSpan.FromDays(31));
        world.Calls.Clear();
        var saved = client.Profile.SaveUserProfileAsync([1, 2, 3]);
        var shown = client.Profile.SavePublicProfileAsync([4, 5, 6]);
        Assert.True(world.Wait(client.Profile.ChangeNickAsync("Dusty")).IsSuccess);
        Assert.Equal((true, true), (world.Wait(saved), world.Wait(shown)));
        Assert.Single(world.Calls, "IUserApiService/OpenGameAsync");
    }

    [Fact]
    public void The_first_start_waits_for_a_backend_that_is_away()
    {
        using var world = new World();
        var calls = 0;
        world.Network = (request, next) => ++calls < 12 ? Task.FromResult(PeerReply.Refuse(StatusCode.Unavailable)) : next(request);
        Assert.NotNull(world.Start(_game).Users.User);
    }

    static readonly string Secret = new('0', OpenGameDto.DeviceSecretLength);

    public static readonly TheoryData<string, byte[], string, string, StatusCode> StrangeCalls = new()
    {
        { "a sound one", Opening(Secret), "rid", "1", StatusCode.OK },
        { "a wrong key", Opening(Secret), "ak", "wrong", StatusCode.Unauthenticated },
        { "the tag of another call", Opening(Secret), "rid", "2", StatusCode.InvalidArgument },
        { "calls of another version", Opening(Secret), "pv", "0.1.0", StatusCode.FailedPrecondition },
        { "a balance of another layout", Opening(Secret, new(9, 0, 0, 0)), "rid", "1", StatusCode.FailedPrecondition },
        { "a machine without a secret", Opening(null), "rid", "1", StatusCode.InvalidArgument },
        { "half a call", Opening(Secret)[..20], "rid", "1", StatusCode.InvalidArgument },
        { "nil", [0xC0], "rid", "1", StatusCode.InvalidArgument },
        { "lists in lists", [.. Enumerable.Repeat((byte)0x91, 5000)], "rid", "1", StatusCode.InvalidArgument },
    };

    [Theory]
    [MemberData(nameof(StrangeCalls), DisableDiscoveryEnumeration = true)]
    public void A_strange_call_is_refused_and_makes_no_account(string what, byte[] body, string header, string value, StatusCode status)
    {
        using var world = new World();
        var headers = new Dictionary<string, string> { ["ak"] = World.ApiKey, ["rid"] = "1", ["pv"] = RuntimeServiceProvider.PackageVersion, [header] = value };
        var request = new PeerRequest("IUserApiService/OpenGameAsync", headers, new RequestHashUtility(World.SecretKey).AppendHash(body, "1"));
        var reply = world.Wait(Background.Run(() => world.Service.HandleAsync(request)));
        Assert.True(status == reply.Status, $"{what}: {reply.Status}");
        Assert.Equal(status == StatusCode.OK ? 2 : 1, world.Start(_game).Users.User!.UsrId);
    }

    [Fact]
    public void The_connection_is_probed_anew_however_often_somebody_asks()
    {
        using var world = new World();
        var (clock, isAway) = (new FakeTimeProvider(), false);
        var checker = new ConnectionChecker(world.Address with { CreateTransport = () => isAway ? new Cut() : world.Address.CreateTransport() }, clock);
        Assert.True(world.Wait(checker.IsAvailableAsync()));
        isAway = true;

        var answers = new List<bool>();
        for (var i = 0; i < 3; i++)
        {
            clock.Advance(TimeSpan.FromSeconds(2));
            answers.Add(world.Wait(checker.IsAvailableAsync()));
        }
        Assert.Equal([true, true, false], answers);
        Assert.Equal(TimeSpan.FromSeconds(6), checker.LastAvailableTime);
    }

    static byte[] Opening(string? secret, Version? layout = null) => BalanceSerializer.Serialize(
        new OpenGameDto { ExternalUserId = Guid.NewGuid(), NetworkVersion = layout ?? ClientBalanceRaw.NetworkVersion, DeviceSecret = secret });

    sealed class Cut : HttpMessageHandler
    {
        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellation) => throw new HttpRequestException();
    }
}
