using System.Text.Json.Nodes;
using LiveOps;

namespace Backend.Tests;

public sealed class LeaderboardTests
{
    [Fact]
    public void Who_join_together_meet_among_rivals_who_have_faces_and_play_on()
    {
        using var world = new World();
        TestGame[] games = [new("first"), new("second"), new("late")];
        Settle(world, games, until: new(2026, 2, 24, 12, 0, 0));
        var (first, second) = (Play(games[0], 100), Play(games[1], 1e6));
        world.Skip(TimeSpan.FromHours(20));
        var (later, late) = (Play(games[0], 200), Play(games[2], 100));

        Assert.Equal([(50, 1), (50, 2), (50, 2), (50, 1)], new[] { first, second, later, late }.Select(rows => (rows.Count, rows.Count(row => row.UsrId > 0))));
        Assert.Equal((1e6, 50), (later[0].Score, later.DistinctBy(row => row.Nick).Count()));
        Assert.Empty(late.IntersectBy(later.Select(row => row.UsrId), row => row.UsrId));
        Assert.All(later.Where(row => row.UsrId < 0), rival =>
        {
            var before = first.Single(row => row.UsrId == rival.UsrId);
            Assert.True(before.Nick == rival.Nick && before.Score < rival.Score && before.PublicProfile!.SequenceEqual(rival.PublicProfile!));
            Assert.Equal(["_lvl", "_avt", "_frm", "_ctr"], JsonNode.Parse(rival.PublicProfile)!.AsObject().Select(item => item.Key));
        });

        // A lower score, from a machine that is behind, changes nothing.
        Assert.Contains(Play(games[0], 50), row => row is { UsrId: > 0, Score: 200 });

        IReadOnlyList<LeaderboardUserDto> Play(TestGame game, double score) => Score(world, game, "Gold Rush", score);
    }

    [Fact]
    public void In_the_board_game_each_has_companions_of_his_own()
    {
        using var world = new World();
        TestGame[] games = [new("first"), new("second")];
        Settle(world, games, until: new(2026, 3, 1, 12, 0, 0));
        Assert.All(games, game => Assert.Equal(4, Score(world, game, "Boardgame", 10).Count(row => row.UsrId < 0)));
    }

    [Fact]
    public void A_copy_of_an_event_has_its_rivals()
    {
        using var world = new World();
        var balance = JsonNode.Parse(File.ReadAllText(Path.Combine(PackagedBalance.Folder, "UnifiedBalance.json")))!;
        var copy = balance["Event"]!["RegularEvents"]!.AsArray().Single(item => $"{item!["Id"]}" == "board_game")!.DeepClone().AsObject();
        copy.Remove("OwnDays");
        (copy["Id"], copy["OrFilters"]) = ("board_game_for_all", new JsonArray(new JsonObject()));
        copy["Repeat"] = JsonNode.Parse("""{ "First": "2026-01-06T07:00:00Z", "Every": "365.00:00:00", "Length": "4.00:00:00" }""");
        balance["Event"]!["SeasonalEvents"]!.AsArray().Add(copy);
        world.Documents["UnifiedBalance"] = balance.ToJsonString();
        Assert.Equal(4, Score(world, new("player"), "Boardgame", 10).Count(row => row.UsrId < 0));
    }

    [Fact]
    public void Who_earns_what_a_level_event_expects_of_him_comes_in_before_half_of_his_rivals()
    {
        const string kind = "Level Event (Tanks)";
        using var world = new World();
        var game = new TestGame("player");
        Settle(world, [game], until: new(2026, 2, 23, 12, 0, 0));
        Score(world, game, kind, 1);
        world.Skip(TimeSpan.FromHours(88));

        var numbers = JsonNode.Parse(File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "assets/balance/tanks_balance.json")))!;
        const int reachedStep = 16;
        var earned = (double)numbers["_bpTiers"]![reachedStep - 1]!["_req"]!;
        Assert.InRange(Score(world, game, kind, earned).Single(row => row.UsrId > 0).Place, 11, 25);
    }

    [Fact]
    public void A_result_names_the_numbers_that_were_played_and_can_be_put_away()
    {
        using var world = new World();
        var game = new TestGame("player");
        Settle(world, [game], until: new(2026, 2, 24, 12, 0, 0));
        var client = world.Start(game);
        client.Trigger.TryTrigger(TriggerType.SessionStarted, game.Playing);
        var state = client.Event.GetActiveEvent("Gold Rush")!;
        Assert.True(world.Wait(client.Event.JoinAsync(state, balanceVersion: "dearer drills")));
        world.Wait(client.Event.SetScoreAsync(state, 100));

        world.Skip(state.EndDate - world.Now);
        client = world.Start(game);
        Assert.Equal("dearer drills", Assert.Single(client.Mailbox.GetLeaderboardResults()).BalanceVersion);
        Assert.True(world.Wait(client.Mailbox.ClaimAllLeaderboardAsync()));
        Assert.Empty(client.Mailbox.GetLeaderboardResults());
        Assert.Empty(world.Start(game).Mailbox.GetLeaderboardResults());
    }

    /// <summary>He has opened the game once after the race, and left without his prize.</summary>
    [Fact]
    public void A_prize_waits_for_whoever_comes_back_after_half_a_year()
    {
        using var world = new World();
        var game = new TestGame("player");
        Settle(world, [game], until: new(2026, 2, 24, 12, 0, 0));
        Score(world, game, "Gold Rush", 100);
        world.Skip(TimeSpan.FromDays(5));
        var prize = Assert.Single(world.Start(game).Mailbox.GetLeaderboardResults());
        world.Skip(TimeSpan.FromDays(180));
        Assert.Equal(prize.ReasonId, Assert.Single(world.Start(game).Mailbox.GetLeaderboardResults()).ReasonId);
    }

    [Fact]
    public void An_event_that_was_called_off_is_gone_as_soon_as_somebody_wants_to_join()
    {
        using var world = new World(trustsMachineNames: true);
        var game = new TestGame("laptop");
        var other = world.Link(game);
        var (laptop, desktop) = (world.StartAfter(game, days: 2), world.Start(other));
        foreach (var client in new[] { laptop, desktop })
            client.Trigger.TryTrigger(TriggerType.SessionStarted, game.Playing);
        var state = laptop.Event.GetActiveEvents()[0];
        Assert.True(world.Wait(desktop.Event.EndAsync(state)));
        Assert.Equal((false, null), (world.Wait(laptop.Event.JoinAsync(state)), laptop.Event.GetActiveEvent(state.EvtId)));
    }

    [Fact]
    public void Races_that_ask_for_places_let_everything_else_go_first()
    {
        using var world = new World();
        var game = new TestGame("player");
        var client = world.StartAfter(game, days: 2);
        client.Trigger.TryTrigger(TriggerType.SessionStarted, game.Playing);
        var state = client.Event.GetActiveEvents().First(state => state.HasLeaderboard);
        Assert.True(world.Wait(client.Event.JoinAsync(state)));

        world.Calls.Clear();
        Task[] calls = [client.Event.GetLeaderboardPlaceAsync(state), client.Event.GetLeaderboardPlaceAsync(state), client.Event.SetScoreNowAsync(state, 1), client.Profile.ChangeNickAsync("Dusty")];
        world.Wait(Task.WhenAll(calls));
        Assert.Equal(["GetLeaderboardPlace", "SetScore", "ChangeNick", "GetLeaderboardPlace"], world.Calls.Select(call => call.Split('/')[1].Replace("Async", "")));
    }

    /// <summary>Past the month in which everybody has events of his own.</summary>
    static void Settle(World world, TestGame[] games, DateTime until)
    {
        foreach (var game in games)
            world.Start(game);
        world.Skip(until - world.Now);
    }

    static IReadOnlyList<LeaderboardUserDto> Score(World world, TestGame game, string kind, double score)
    {
        var client = world.Start(game);
        client.Trigger.TryTrigger(TriggerType.SessionStarted, game.Playing);
        var state = client.Event.GetActiveEvent(kind)!;
        world.Wait(client.Event.JoinAsync(state));
        world.Wait(client.Event.SetScoreAsync(state, score));
        return world.Wait(client.Event.GetLeaderboardAsync(state))!.Users!;
    }
}
