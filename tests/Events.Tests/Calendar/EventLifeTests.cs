using Robot;
using static Game.CalendarEventState;
using static Game.Tests.OwnBackend;

namespace Events.Tests;

/// <summary>One event from its invitation to its prize.</summary>
public sealed class EventLifeTests
{
    const string Kind = "Gold Rush";

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void An_event_invites_once_counts_what_is_earned_and_leaves_nothing_behind(bool isThereAtTheEnd)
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
            Begin(player);
            Assert.Equal((run, 0), (Fair(player).Event.Number, Fair(player).Tokens.CurrentAmount));
            Assert.Equal([1, 0], new[] { Visit(player), Visit(player) });
            Take(player);
            if (isThereAtTheEnd)
                player.Pass(TimeSpan.FromSeconds(Fair(player).Event.SecondsLeft.CurrentValue - 1));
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

    /// <summary>The backend is put back to each moment too.</summary>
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

    static IReadOnlyDictionary<string, object> Save()
    {
        var disk = new CrashingDisk();
        disk.SetInt(PrefKeys.LevelNumber, 2);
        disk.Save();
        return disk.States[^1];
    }

    /// <summary>From wherever he stands.</summary>
    static void Finish(Newcomer player)
    {
        Play(player.Game, 2);
        if (PrefsManager.GetInt($"{Kind}Run") == 0)
            Begin(player);
        if (Fair(player).Event.State.CurrentValue == Active)
        {
            Take(player);
            player.Pass(TimeSpan.FromDays(5));
        }
        CollectPrize(player);
    }

    static void Begin(Newcomer player)
    {
        player.Game.Root!.Get<LiveOpsService>().Provider!.Event.BeginAsync(Kind).Detach();
        PlayUntil(player.Game, () => Fair(player).Event.State.CurrentValue == Active);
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

    /// <returns>How many events have invited him.</returns>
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
