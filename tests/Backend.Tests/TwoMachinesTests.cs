using System.Net;
using Grpc.Core;
using LiveOps;
using Microsoft.Data.Sqlite;

namespace Backend.Tests;

/// <summary>One player at home and on the road: what he has played is never lost unasked, and what he got, he has in either game.</summary>
public sealed class TwoMachinesTests : IDisposable
{
    readonly World _world = new();
    readonly TestGame _laptop = new() { Progress = "both"u8.ToArray() }, _desktop;

    public TwoMachinesTests()
    {
        _world.Letters.Add(new()
        {
            ReasonId = "gift", Type = MailboxItemType.Reward, CreatedDateTime = _world.Now, ExpiredDateTime = _world.Now.AddDays(9),
            Reward = Reward.Of(new RewardItem { Type = ItemType.Gem, Count = 50 }),
        });
        _desktop = _world.Link(_laptop);
    }

    public void Dispose() => _world.Dispose();

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Of_two_games_that_went_on_the_player_chooses_one(bool takesNewest)
    {
        Assert.True(Save(_laptop, "laptop"));
        Assert.False(Save(_desktop, "desktop"));

        var desktop = _world.Start(_desktop);
        Assert.True(desktop.Profile.IsOutdated);
        Assert.True(Save(_laptop, "laptop, later"));
        Assert.Equal("laptop, later"u8, _world.Wait(desktop.Login.ReadNewestAsync())!.Value.Profile);
        if (takesNewest)
            Assert.True(_world.Wait(desktop.Login.TakeNewestAsync()));
        else
            desktop.Profile.KeepThisGame();
        Assert.Equal(takesNewest ? "laptop, later"u8 : "desktop"u8, _desktop.Progress);

        Assert.True(Save(_desktop, "desktop, later"));
        Assert.True(_world.Start(_laptop).Profile.IsOutdated);
        Assert.True(_world.Wait(_world.Start(_laptop).Login.TakeNewestAsync()));
        Assert.Equal("desktop, later"u8, _laptop.Progress);
    }

    [Fact]
    public void A_game_that_is_older_than_that_of_the_other_machine_stops_before_it_sends_what_it_has_understood()
    {
        var old = _world.Link(_laptop, new("old one") { Version = new(1, 2, 2) });
        _world.Network = (request, next) => next(request with { Caller = IPAddress.Loopback });
        _world.Start(_laptop);
        _world.Start(old);
        Assert.Equal([ApplicationUpdateType.AppDowngrade], old.UpdateScreens);
        _world.Start(_desktop);
        Assert.Empty(_laptop.UpdateScreens.Concat(_desktop.UpdateScreens));
    }

    /// <summary>Once updated, it would send what it has understood of the other's.</summary>
    [Fact]
    public void A_game_that_is_older_keeps_its_own_in_place_of_that_behind_a_code()
    {
        _world.Network = (request, next) => next(request with { Caller = IPAddress.Loopback });
        var code = _world.Wait(_world.Start(_laptop).Login.CreateLinkCodeAsync(_laptop.Progress))!;
        var old = new TestGame("old one") { Version = new(1, 2, 2) };
        var login = _world.Start(old).Login;
        Assert.False(_world.Wait(login.RestoreAsync(_world.Wait(login.EnterLinkCodeAsync(code)).RestorableUsers![0].ExternalId)));
        Assert.Equal("level 1"u8, old.Progress);
        Assert.Equal([ApplicationUpdateType.AppDowngrade], old.UpdateScreens);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void What_came_only_in_the_game_that_is_given_up_can_be_had_again(bool takesNewest)
    {
        // The laptop's game is the newest. The player takes it and gives up the desktop's, or keeps the desktop's and gives up the laptop's.
        var rival = takesNewest ? _desktop : _laptop;
        if (takesNewest)
            Assert.True(Save(_laptop, "laptop"));
        var client = _world.Start(rival);
        var payment = new StartPaymentRequestDto(Guid.NewGuid(), "gems_100", 99, TestCard.Good);
        _world.Wait(client.Payments.StartAsync(payment));
        _world.Wait(client.Payments.CompleteAsync(payment.PaymentId));
        Assert.Equal(ResponseError.None, _world.Wait(client.Mailbox.ClaimAsync("gift", () => { })));
        _world.Play(minutes: 1);
        if (!takesNewest)
            Assert.True(Save(_laptop, "laptop"));

        var desktop = _world.Start(_desktop);
        if (takesNewest)
            Assert.True(_world.Wait(desktop.Login.TakeNewestAsync()));
        else
        {
            desktop.Profile.KeepThisGame();
            Assert.True(Save(_desktop, "desktop"));
        }
        _desktop.States.Clear();
        desktop = _world.Start(_desktop);
        Assert.Equal(payment.PaymentId, Assert.Single(_world.Wait(desktop.Payments.GetRestorableAsync())!).PaymentId);
        Assert.Equal(ResponseError.None, _world.Wait(desktop.Mailbox.ClaimAsync("gift", () => { })));
    }

    [Fact]
    public void A_game_that_was_packed_before_a_gift_came_doesnt_pass_for_one_that_has_it()
    {
        var client = _world.Start(_desktop);
        Assert.True(_world.Wait(client.Profile.SaveUserProfileAsync("desktop"u8.ToArray())));
        _ = client.Profile.SaveUserProfileAsync("desktop, later"u8.ToArray());
        Assert.Equal(ResponseError.None, _world.Wait(client.Mailbox.ClaimAsync("gift", () => { })));
        _world.Play(minutes: 1);

        // The machine stops before it has sent the gift, and the player goes on with what the backend has.
        Assert.True(_world.Wait(_world.Start(_desktop).Login.TakeNewestAsync()));
        _desktop.States.Clear();
        Assert.Equal(ResponseError.None, _world.Wait(_world.Start(_desktop).Mailbox.ClaimAsync("gift", () => { })));
    }

    /// <summary>At the end of each story, the player tries to claim the gift once more, on the machine that he used last.</summary>
    [Theory]
    [InlineData("desktop claims, desktop deletes, desktop reads, desktop leaves")]
    [InlineData("desktop claims, desktop leaves, desktop deletes")]
    [InlineData("laptop claims, desktop deletes, desktop stays")]
    [InlineData("laptop claims, laptop deletes, laptop reads, desktop stays, desktop claims, laptop stays")]
    [InlineData("laptop claims, laptop deletes, desktop stays, desktop deletes, laptop stays, laptop deletes, desktop stays")]
    [InlineData("laptop claims, desktop deletes, desktop stays, desktop deletes, laptop takes")]
    [InlineData("laptop claims, desktop deletes, laptop deletes, desktop takes")]
    [InlineData("desktop claims, laptop deletes, laptop stays, desktop takes")]
    public void The_gift_of_a_letter_is_in_the_players_game_once(string story)
    {
        var games = new Dictionary<string, GiftBox> { ["laptop"] = new(_world, _laptop), ["desktop"] = new(_world, _desktop) };
        var steps = story.Split(", ").Select(step => step.Split(' ')).ToList();
        foreach (var step in steps)
            games[step[0]].Visit(step[1]);
        games[steps[^1][0]].Visit("claims");
        Assert.Equal(1, games[steps[^1][0]].Gifts);
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(1, 1)]
    [InlineData(100, 2)]
    public void Who_logs_out_plays_on_as_somebody_else_and_is_paid_nothing_twice(int lostAnswers, int tries)
    {
        Assert.Equal(ResponseError.None, _world.Wait(_world.Start(_desktop).Mailbox.ClaimAsync("gift", () => { })));
        _world.Play(minutes: 1);
        var account = _desktop.UserId;
        var login = _world.Start(_desktop).Login;
        LoseGoodbyes(lostAnswers);
        for (; tries > 0; tries--)
            Assert.Equal(tries == 1, _world.Wait(login.LeaveAsync("the end"u8.ToArray())));

        Assert.Equal(ResponseError.Duplicate, _world.Wait(_world.Start(_desktop).Mailbox.ClaimAsync("gift", () => { })));
        Assert.True(Save(_desktop, "somebody else's"));
        Assert.Equal((false, true), (_desktop.UserId == account, _laptop.UserId == account));
        Assert.True(_world.Wait(_world.Start(_laptop).Login.TakeNewestAsync()));
        Assert.Equal("the end"u8, _laptop.Progress);

        // Even with the old id, the machine is a stranger, and stays one when nobody is left there.
        _world.Wait(_world.Start(_laptop).Login.LeaveAsync("the end"u8.ToArray()));
        _desktop.UserId = account;
        _world.Start(_desktop);
        Assert.NotEqual(account, _desktop.UserId);
    }

    [Fact]
    public void Who_has_logged_out_without_hearing_of_it_is_saved_as_somebody_else()
    {
        var (account, client) = (_desktop.UserId, _world.Start(_desktop));
        LoseGoodbyes(100);
        Assert.False(_world.Wait(client.Login.LeaveAsync("the end"u8.ToArray())));

        Assert.True(_world.Wait(client.Profile.SaveUserProfileAsync("played on"u8.ToArray())));
        Assert.NotEqual(account, _desktop.UserId);
        Assert.True(_world.Wait(_world.Start(_laptop).Login.TakeNewestAsync()));
        Assert.Equal("the end"u8, _laptop.Progress);
    }

    [Fact]
    public void A_file_of_the_first_layout_is_converted()
    {
        Assert.True(Save(_laptop, "kept"));
        _world.Service.Dispose();
        var path = Path.Combine(_world.Folder.Path, BackendSettings.DatabaseFile);
        using (var file = new SqliteConnection($"Data Source={path};Pooling=False"))
        {
            file.Open();
            using var command = file.CreateCommand();
            command.CommandText = string.Join(' ', new[]
            {
                "profile DROP revision", "profile DROP saved", "profile DROP device_id", "letter DROP taken_on", "letter DROP taken_in",
                "payment DROP taken_on", "payment DROP taken_in", "participation DROP balance_version", "player DROP build",
            }.Select(change => $"ALTER TABLE {change};")) + """
                DROP TABLE lasting_code;
                DROP TABLE unseen_code;
                ALTER TABLE analytics_batch DROP events;
                INSERT INTO analytics_batch VALUES ('batch', 'player', 0, '1.2.3', '', '');
                CREATE TABLE analytics_event (batch_id TEXT NOT NULL REFERENCES analytics_batch ON DELETE CASCADE, time INTEGER, name TEXT, parameters TEXT);
                INSERT INTO analytics_event VALUES ('batch', 639000000000000000, 'honk', '{"times":2}'), ('batch', 639000000000000000, 'honk', '{}');
                PRAGMA user_version = 1;
                """;
            command.ExecuteNonQuery();
        }
        using var database = new Database(path);
        Assert.True(database.Has($"SELECT 1 FROM profile WHERE revision = 0 AND saved_game IS NOT NULL"));
        Assert.Equal(
            """
            {"time":"2025-11-29T08:00:00Z","name":"honk","parameters":{"times":2}}
            {"time":"2025-11-29T08:00:00Z","name":"honk","parameters":{}}
            """,
            database.Find($"SELECT events FROM analytics_batch", row => row.GetText(0)));
    }

    /// <summary>Machines leave the account, but don't hear that they have.</summary>
    void LoseGoodbyes(int times) => _world.Network = async (request, next) =>
    {
        var reply = await next(request);
        return request.Method == "ILoginApiService/LeaveAsync" && times-- > 0 ? PeerReply.Refuse(StatusCode.Unavailable) : reply;
    };

    bool Save(TestGame game, string progress)
    {
        game.Progress = System.Text.Encoding.UTF8.GetBytes(progress);
        return _world.Wait(_world.Start(game).Profile.SaveUserProfileAsync(game.Progress));
    }
}
