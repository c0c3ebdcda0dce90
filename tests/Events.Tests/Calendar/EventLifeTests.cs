using static Game.CalendarEventState;
using static Game.Tests.OwnBackend;

namespace Events.Tests;

/// <summary>One event from its invitation to its prize.</summary>
public sealed class EventLifeTests
{
    const string Kind = "Gold Rush";

    [Theory]
    [InlineData("its time is up")]
    [InlineData("he is away")]
    [InlineData("it is taken back")]
    public void An_event_invites_once_counts_what_is_earned_and_leaves_nothing_behind(string end)
    {
        using var backend = new OwnBackend();
        var (save, fair) = (Newcomer.SaveOn(2), new SmallFair(Kind));
        var player = backend.Open(save, fair);
        WaitForClient(player.Game);
        Visit(player);
        var gems = Gems(player);
        Assert.Equal(Inactive, Fair(player).Event.State.CurrentValue);

        for (var run = 1; run <= 2; run++)
        {
            player.Begin(Kind);
            Assert.Equal((run, 0), (Fair(player).Event.Number, Fair(player).Tokens.CurrentAmount));
            Assert.Equal([1, 0], new[] { Visit(player), Visit(player) });
            Take(player);
            Assert.Contains(Kind, player.Game.Root!.Get<ClientValueSource>().GetPlayingEventExternalIds());
            if (end == "its time is up")
                player.Pass(TimeSpan.FromSeconds(Fair(player).Event.SecondsLeft.CurrentValue - 1));
            else if (end == "it is taken back")
            {
                player.Game.Root!.Get<LiveOpsService>().Provider!.Event.EndAsync(Fair(player).Event.Run!).Detach();
                PlayUntil(player.Game, () => Fair(player).Event.State.CurrentValue == Inactive);
            }
            else
            {
                player.Dispose();
                backend.Ahead += TimeSpan.FromDays(run == 1 ? 5 : 400);
                player = backend.Open(save, fair);
                WaitForClient(player.Game);
            }
            Play(player.Game, 3);
            Assert.Equal((Inactive, "ended with 300"), (Fair(player).Event.State.CurrentValue, Fair(player).Book[^1]));
            CollectPrize(player);
            Assert.Equal(gems + 5 * run, Gems(player));
        }
        player.Dispose();
    }

    /// <summary>The calendar begins another run of the same event before the one that was begun by hand ends.</summary>
    [Theory]
    [InlineData("BBQ Season")]
    [InlineData("Rezar Idavuvaz")]
    public void A_run_that_is_begun_by_hand_takes_the_place_of_any_other_and_lasts(string kind)
    {
        using var backend = new OwnBackend();
        using var player = backend.Open(Newcomer.SaveOn(2));
        var client = WaitForClient(player.Game);
        var live = player.Get<EventCalendar>().Events.Single(live => live.Definition.ExternalId == kind);
        for (var run = 0; run < 2; run++)
        {
            client.Event.BeginAsync(kind).Detach();
            Play(player.Game, 30);
            Assert.Equal(Active, live.State.CurrentValue);
            Assert.InRange(live.SecondsLeft.CurrentValue, 6 * 86_400 - 60, 6 * 86_400);
            player.Pass(TimeSpan.FromSeconds(live.SecondsLeft.CurrentValue));
            Play(player.Game, 5);
        }
    }

    [Fact]
    public void The_developers_menu_says_why_an_event_does_not_begin()
    {
        using var backend = new OwnBackend();
        using var player = backend.Open(Newcomer.SaveOn(2), new SmallFair("Hay Fair"));
        WaitForClient(player.Game);
        var answer = (Task<string>)player.Game.Level!.All<IDebugPage>().OfType<CalendarDebugPage>().Single().More
            .Single(command => command.Label == "Begin Hay Fair").Run(null)!;
        PlayUntil(player.Game, () => answer.IsCompleted);
        Assert.Contains("there is no such event", answer.Exception!.Message);
    }

    /// <summary>The backend has lost its file before each run.</summary>
    [Fact]
    public void An_event_begins_anew_after_the_backend_has_lost_its_data()
    {
        var save = Newcomer.SaveOn(2);
        for (var run = 1; run <= 2; run++)
        {
            using var backend = new OwnBackend { Ahead = TimeSpan.FromDays(10 * run) };
            using var player = backend.Open(save);
            var live = player.Begin(Kind);
            live.JoinAsync().Detach();
            PlayUntil(player.Game, () => live.IsJoined.CurrentValue);
            Play(player.Game, 3);
            var mine = player.Get<GoldMine>();
            Assert.Equal((run, false, true), (live.Number, mine.HasPass, mine.IsNew));
            mine.GetPass();
            mine.Dig(new(2, 0));
        }
    }

    /// <summary>The backend is restored to each moment, too.</summary>
    [Fact]
    public void Wherever_the_game_is_killed_the_event_goes_on_and_pays_once()
    {
        var disk = new CrashingDisk(Save());
        List<(IReadOnlyDictionary<string, object> Save, OwnBackend Backend)> moments = [];
        using var online = new OwnBackend();
        int gems;
        using (var player = online.Open(disk, new SmallFair(Kind)))
        {
            WaitForClient(player.Game);
            gems = Gems(player);
            var start = player.Game.Runtime.Clock.UtcNow;
            online.LosesAnswer = path =>
            {
                if (path.Contains("IEventApiService") || path.Contains("Mailbox"))
                {
                    disk.Save();
                    var copy = online.CopyFiles();
                    copy.Ahead = player.Game.Runtime.Clock.UtcNow - start;
                    moments.Add((disk.States[^1], copy));
                }
                return false;
            };
            Finish(player);
            online.LosesAnswer = null;
            Assert.Equal(gems + 5, Gems(player));
        }
        Assert.InRange(moments.Count, 4, 30);
        foreach (var (save, backend) in moments)
        {
            using var _ = backend;
            using var player = backend.Open(new CrashingDisk(save), new SmallFair(Kind));
            WaitForClient(player.Game);
            Finish(player);
            Assert.Equal(gems + 5, Gems(player));
        }
    }

    [Fact]
    public void A_run_whose_numbers_come_late_is_there_as_soon_as_they_are()
    {
        // The game has only one of the two documents that the run names.
        const string kind = "Boardgame";
        using var backend = new OwnBackend();
        var server = new RemoteServer();
        using var player = backend.Open(Newcomer.SaveOn(2), new SmallFair(kind) { Documents = 2 }, new Worlds("BoardGameModule"), server);
        var client = WaitForClient(player.Game);
        client.Event.BeginAsync(kind).Detach();
        PlayUntil(player.Game, () => client.Event.GetActiveEvent(kind) is not null);
        Play(player.Game, 3);
        Assert.Equal(Inactive, Fair(player).Event.State.CurrentValue);

        foreach (var key in client.Event.GetActiveEvent(kind)!.BalanceKeys)
            server.Values[key] = "{}";
        player.Get<MRemoteConfig>().RefreshAsync().Detach();
        PlayUntil(player.Game, () => Fair(player).Event.State.CurrentValue == Active);
    }

    [Fact]
    public void An_invitation_is_gone_when_its_event_is()
    {
        using var backend = new OwnBackend();
        using var player = backend.Open(Newcomer.SaveOn(2), new SmallFair(Kind));
        WaitForClient(player.Game);
        Visit(player);
        player.Begin(Kind);
        player.GoAway(.1);
        PlayUntil(player.Game, () =>
        {
            if (player.Ui.OpenedWindows is [.., not GameScreen and not FairInvitation and var other])
                other.CloseByFade();
            return player.Open<FairInvitation>() is not null;
        });

        player.Pass(TimeSpan.FromSeconds(Fair(player).Event.SecondsLeft.CurrentValue));
        Play(player.Game, 5);

        Assert.Null(player.Open<FairInvitation>());
    }

    /// <summary>With each mark go its keys and currencies, and nothing that belongs to the highway.</summary>
    [Theory]
    [InlineData(typeof(CardMadnessPrefKeyAttribute), "MadnessTokenAmountKey", "Level_Quests_Key_")]
    [InlineData(typeof(GoldRushPrefKeyAttribute), "GoldRushDrills", "MadnessTokenAmountKey")]
    [InlineData(typeof(GeneralLeaderboardPrefKeyAttribute), "GeneralLeaderboardTokenCash", "GoldRushDrills")]
    public void A_new_run_forgets_what_is_its_own(Type mark, string gone, string kept)
    {
        using var player = new Newcomer();
        PrefsManager.SetInt(gone, 1);
        PrefsManager.SetInt(kept, 1);
        var data = (FeaturePrefKeyAttribute)Activator.CreateInstance(mark)!;
        var tokens = player.Get<GameStats>().Get(data.RewardIds[0]);
        tokens.SetAtLeast(7);
        player.Get<GameStats>().Forget(data);
        Assert.Equal((false, true, 0), (PrefsManager.HasKey(gone), PrefsManager.HasKey(kept), tokens.CurrentAmount));
    }

    static IReadOnlyDictionary<string, object> Save()
    {
        var disk = new CrashingDisk();
        disk.SetInt(PrefKeys.LevelNumber, 2);
        disk.Save();
        return disk.States[^1];
    }

    /// <summary>Plays an event to its end, whatever is open at first.</summary>
    static void Finish(Newcomer player)
    {
        Play(player.Game, 2);
        if (PrefsManager.GetInt($"{Kind}Run") == 0)
            player.Begin(Kind);
        if (Fair(player).Event.State.CurrentValue == Active)
        {
            Take(player);
            player.Pass(TimeSpan.FromDays(5));
        }
        CollectPrize(player);
    }

    static void Take(Newcomer player)
    {
        Fair(player).Event.JoinAsync().Detach();
        PlayUntil(player.Game, () => Fair(player).Event.IsJoined.CurrentValue);
        Fair(player).Tokens.SetAtLeast(300);
        PlayUntil(player.Game, () => Fair(player).Event.Run!.Score == 300);
    }

    static void CollectPrize(Newcomer player)
    {
        var mailbox = player.Game.Root!.Get<LiveOpsService>().Provider!.Mailbox;
        var gems = Gems(player);
        for (var minute = 0; minute < 10 && Gems(player) == gems; minute++)
        {
            Play(player.Game, 60);
            Visit(player);
        }
        Assert.Empty(mailbox.GetLeaderboardResults());
    }

    /// <returns>How many events have invited the player.</returns>
    static int Visit(Newcomer player)
    {
        var invitations = 0;
        player.GoAway(.1);
        for (var second = 0; second < 15; second++)
        {
            Play(player.Game, 1);
            if (player.Ui.OpenedWindows is not [.., not GameScreen and var top])
                continue;
            invitations += top is FairInvitation { IsClosing: false } ? 1 : 0;
            top.CloseByFade();
        }
        return invitations;
    }

    static FairStand Fair(Newcomer player) => player.Get<FairStand>();
    static int Gems(Newcomer player) => player.Get<GameStats>().Get(RewardId.CurrencyGem).CurrentAmount;
}
