using Grpc.Core;
using LiveOps;

namespace Backend.Tests;

/// <summary>What goes wrong once must not stay wrong.</summary>
public sealed class MishapTests
{
    const string OpenGame = "IUserApiService/OpenGameAsync";

    readonly TestGame _game = new();

    [Fact]
    public void States_that_cannot_be_read_are_not_written_over_and_nothing_is_claimed_without_them()
    {
        using var world = new World();
        world.Letters.Add(new() { ReasonId = "gift", Type = MailboxItemType.Reward, CreatedDateTime = world.Now, ExpiredDateTime = world.Now.AddDays(18) });
        var client = world.StartAfter(_game, days: 9);
        client.Trigger.TryTrigger(TriggerType.SessionStarted, _game.Playing);
        client.PiggyOffer.AddGems(40);
        client.Trigger.SaveState();
        var saved = _game.States.ToDictionary();

        _game.IsStorageBroken = true;
        client = world.Start(_game);
        client.Trigger.SaveState();
        Assert.Equal(saved, _game.States);
        Assert.Equal(ResponseError.NotAvailable, world.Wait(client.Mailbox.ClaimAsync("gift", () => { })));

        _game.IsStorageBroken = false;
        world.Play(minutes: 11);
        Assert.Equal((40, ResponseError.None), (client.PiggyOffer.GetStateDetail()!.Gems, world.Wait(client.Mailbox.ClaimAsync("gift", () => { }))));
    }

    [Fact]
    public void A_balance_that_cannot_be_downloaded_holds_up_nothing_and_comes_later()
    {
        using var world = new World();
        world.Lose("IGameBalanceApiService/GetAsync");
        var client = world.Start(_game, packagedAt: world.Now.AddDays(-40));
        var before = client.Balance.VersionDetail.Data!.BalanceHash;
        world.Lose(null);
        world.Play(minutes: 11);
        Assert.NotEqual(before, client.Balance.VersionDetail.Data!.BalanceHash);
    }

    [Fact]
    public void A_lost_report_of_experiments_and_a_lost_reload_are_made_up_for()
    {
        using var world = new World();
        _game.Features = """{ "colour": { "default": "red", "rules": [{ "experiment": "paint", "variants": ["blue"] }] } }""";
        var features = world.CreateFeatures(_game);
        world.Lose("IUserExperimentApiService/ApplyAsync");
        var client = world.Start(_game, features: features);
        Assert.Equal("paint#0", Assert.Single(_game.Reports).Parameters["joined_experiments"]);

        world.Lose(OpenGame);
        world.Calls.Clear();
        features.UpdateAttributes();
        world.Play(minutes: 25);
        Assert.Equal((1, 2 * 3), (world.Calls.Count(call => call == "IUserExperimentApiService/ApplyAsync"), world.Calls.Count(call => call == OpenGame)));
    }

    [Fact]
    public void An_event_that_is_listed_past_its_end_is_asked_about_once_and_never_comes_as_new()
    {
        using var world = new World();
        var client = world.Start(_game);
        for (var day = 0; day < 2; day++)
        {
            world.Skip(TimeSpan.FromDays(1));
            client = world.Start(_game);
        }
        client.Trigger.TryTrigger(TriggerType.SessionStarted, _game.Playing);
        var state = Assert.Single(client.Event.GetActiveEvents());
        Assert.True(world.Wait(client.Event.JoinAsync(state)));

        world.Rewrite(OpenGame, response => response.EventContainer = new() { ActiveEvents = [state.Dto] });
        world.Close(_game);
        world.Skip(state.EndDate.AddMinutes(-2) - world.Now);
        world.Start(_game);
        world.Calls.Clear();
        _game.Reports.Clear();
        world.Play(minutes: 7);
        Assert.Equal((1, 0), (world.Calls.Count(call => call == OpenGame), _game.Reports.Count));
    }

    [Fact]
    public void A_refused_profile_is_sent_again_and_one_that_was_taken_is_known_at_the_next_start()
    {
        using var world = new World();
        var client = world.Start(_game);
        world.Rewrite("IUserProfileApiService/SavePublicProfileAsync", response => response.Errors = [ResponseError.InvalidData]);
        Assert.False(world.Wait(client.Profile.SavePublicProfileAsync([1, 2])));
        Assert.Null(client.Users.PublicProfileData);
        world.Lose(null);
        Assert.True(world.Wait(client.Profile.SavePublicProfileAsync([1, 2])));
        Assert.Equal([1, 2], world.Start(_game).Users.PublicProfileData);
    }

    [Fact]
    public void However_often_the_backend_asks_for_an_update_there_is_one_screen()
    {
        using var world = new World();
        world.Network = async (request, next) =>
        {
            var reply = await next(request);
            return reply with { Trailers = new Dictionary<string, string>(reply.Trailers) { ["forced-app-update"] = "1" } };
        };
        world.Start(_game);
        world.Play(minutes: 25);
        Assert.Single(_game.UpdateScreens);
    }

    [Fact]
    public void An_event_without_a_name_or_an_end_costs_nothing_else()
    {
        using var world = new World();
        world.Rewrite("IUserApiService/OpenGameAsync", answer => answer.EventContainer = new() { ActiveEvents = [new() { EvtId = 9, EgrId = 1, EndDate = DateTime.MaxValue }] });
        world.Start(_game);
        world.Calls.Clear();
        world.Play(minutes: 11);
        Assert.Contains("IUserApiService/OpenGameAsync", world.Calls);
    }

    [Fact]
    public void A_start_that_is_given_up_leaves_the_player_new()
    {
        using var world = new World();
        using var closed = new CancellationTokenSource();
        world.Network = (_, _) =>
        {
            closed.Cancel();
            return Task.FromResult(PeerReply.Refuse(StatusCode.Unavailable));
        };
        Assert.ThrowsAny<OperationCanceledException>(() => world.Start(_game, cancellation: closed.Token));
        Assert.True(new LocalConfig(_game.Store).IsNewUser);
    }
}
