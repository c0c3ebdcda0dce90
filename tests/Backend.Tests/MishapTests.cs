using Grpc.Core;
using LiveOps;

namespace Backend.Tests;

/// <summary>What goes wrong once must not stay wrong.</summary>
public sealed class MishapTests : IAsyncDisposable
{
    const string OpenGame = "IUserApiService/OpenGameAsync";

    readonly World _world = new();
    readonly TestGame _game = new();

    [Fact]
    public async Task States_that_cannot_be_read_are_not_written_over_and_nothing_is_claimed_without_them()
    {
        _world.Letters.Add(new() { ReasonId = "gift", Type = MailboxItemType.Reward, CreatedDateTime = _world.Now, ExpiredDateTime = _world.Now.AddDays(9) });
        var client = await _world.StartAsync(_game);
        client.Trigger.TryTrigger(TriggerType.SessionStarted, _game.Playing);
        client.PiggyOffer.AddGems(40);
        client.Trigger.SaveState();
        var saved = _game.States.ToDictionary();

        _game.IsStorageBroken = true;
        client = await _world.StartAsync(_game);
        client.Trigger.SaveState();
        Assert.Equal(saved, _game.States);
        Assert.Equal(ResponseError.NotAvailable, client.Mailbox.Claim("gift"));

        _game.IsStorageBroken = false;
        await _world.PassUntilAsync(client, () => client.PiggyOffer.GetStateDetail() != null);
        Assert.Equal((40, ResponseError.None), (client.PiggyOffer.GetStateDetail()!.Gems, client.Mailbox.Claim("gift")));
    }

    [Fact]
    public async Task A_balance_that_cannot_be_downloaded_holds_up_nothing_and_comes_later()
    {
        Lose("IGameBalanceApiService/GetAsync");
        var client = await _world.StartAsync(_game, packagedAt: _world.Now.AddDays(-40));
        var before = client.Balance.VersionDetail.Data!.BalanceHash;
        Lose("nothing");
        await _world.PassUntilAsync(client, () => client.Balance.VersionDetail.Data!.BalanceHash != before);
        Assert.NotEqual(before, client.Balance.VersionDetail.Data!.BalanceHash);
    }

    [Fact]
    public async Task A_lost_report_of_experiments_and_a_lost_reload_are_made_up_for()
    {
        _game.Features = """{ "colour": { "default": "red", "rules": [{ "experiment": "paint", "variants": ["blue"] }] } }""";
        var features = _world.CreateFeatures(_game);
        Lose("IUserExperimentApiService/ApplyAsync");
        var client = await _world.StartAsync(_game, features: features);
        Assert.Equal("paint#0", Assert.Single(_game.Reports).Parameters["joined_experiments"]);

        Lose(OpenGame);
        _world.Calls.Clear();
        features.UpdateAttributes();
        await _world.PassAsync(client, minutes: 20);
        await _world.PassUntilAsync(client, () => Count(OpenGame) >= 2 * 3);
        Assert.Equal((1, 2 * 3), (Count("IUserExperimentApiService/ApplyAsync"), Count(OpenGame)));
    }

    [Fact]
    public async Task An_event_that_is_listed_past_its_end_is_asked_about_once_and_never_comes_as_new()
    {
        var client = await _world.StartAsync(_game);
        for (var day = 0; day < 2; day++)
        {
            _world.Clock.Advance(TimeSpan.FromDays(1));
            client = await _world.StartAsync(_game);
        }
        client.Trigger.TryTrigger(TriggerType.SessionStarted, _game.Playing);
        var state = Assert.Single(client.Event.GetActiveEvents());
        Assert.True(await _world.Drive(client.Event.JoinAsync(state)));

        Rewrite(OpenGame, response => response.EventContainer = new() { ActiveEvents = [state.Dto] });
        _world.Clock.SetUtcNow(state.EndDate.AddMinutes(-2));
        client = await _world.StartAsync(_game);
        _world.Calls.Clear();
        _game.Reports.Clear();
        await _world.PassAsync(client, minutes: 7);
        Assert.Equal((1, 0), (Count(OpenGame), _game.Reports.Count));
    }

    [Fact]
    public async Task A_refused_profile_is_sent_again_and_one_that_was_taken_is_known_at_the_next_start()
    {
        var client = await _world.StartAsync(_game);
        Rewrite("IUserProfileApiService/SavePublicProfileAsync", response => response.Errors = [ResponseError.InvalidData]);
        Assert.False(await _world.Drive(client.Profile.SavePublicProfileAsync([1, 2])));
        Assert.Null(client.Users.PublicProfileData);
        Lose("nothing");
        Assert.True(await _world.Drive(client.Profile.SavePublicProfileAsync([1, 2])));
        Assert.Equal([1, 2], (await _world.StartAsync(_game)).Users.PublicProfileData);
    }

    [Fact]
    public async Task However_often_the_backend_asks_for_an_update_there_is_one_screen()
    {
        _world.Network = async (request, next) =>
        {
            var reply = await next(request);
            return reply with { Trailers = new Dictionary<string, string>(reply.Trailers) { ["forced-app-update"] = "1" } };
        };
        await _world.PassAsync(await _world.StartAsync(_game), minutes: 1);
        Assert.Equal(1, _game.UpdateScreens);
    }

    [Fact]
    public async Task A_start_that_is_given_up_leaves_the_player_new()
    {
        using var closed = new CancellationTokenSource();
        _world.Network = (_, _) =>
        {
            closed.Cancel();
            return Task.FromResult(PeerReply.Refuse(StatusCode.Unavailable));
        };
        await Assert.ThrowsAnyAsync<OperationCanceledException>(() => _world.StartAsync(_game, cancellation: closed.Token));
        Assert.True(new LocalConfig(_game.Store).IsNewUser);
    }

    public ValueTask DisposeAsync() => _world.DisposeAsync();

    int Count(string method) => _world.Calls.ToArray().Count(call => call == method);

    void Lose(string method) =>
        _world.Network = (request, next) => request.Method == method ? Task.FromResult(PeerReply.Refuse(StatusCode.Internal)) : next(request);

    void Rewrite(string method, Action<ResponseDto> change) => _world.Network = async (request, next) =>
    {
        var reply = await next(request);
        if (request.Method != method) return reply;
        var (hash, id) = (new RequestHashUtility(World.SecretKey), request.GetHeader("rid")!);
        var response = BalanceSerializer.Deserialize<ResponseDto>(hash.GetRequestData(reply.Body, id));
        change(response);
        return reply with { Body = hash.AppendHash(BalanceSerializer.Serialize(response), id) };
    };
}
