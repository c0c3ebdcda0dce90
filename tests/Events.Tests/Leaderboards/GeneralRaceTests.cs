using R3;
using static Game.Tests.OwnBackend;

namespace Events.Tests;

/// <summary>The race beside the campaign, from the first trophy to the prize.</summary>
public sealed class GeneralRaceTests
{
    const string Kind = "General Leaderboard";

    [Fact]
    public void With_his_first_trophies_the_player_is_in_and_all_that_he_earns_counts()
    {
        using var backend = new OwnBackend();
        using var player = backend.Open(Newcomer.SaveOn(2));
        WaitForClient(player.Game);
        player.Get<QuestEvents>().OnOrderFinished(7);
        player.Get<QuestEvents>().OnOrderPaid();
        Assert.Equal(0, Race(player).Tokens.CurrentAmount);

        player.Begin(Kind);
        Play(player.Game, 5);
        Assert.False(Race(player).Event.IsJoined.CurrentValue);
        player.Get<QuestEvents>().OnOrderFinished(1);
        player.Get<QuestEvents>().OnOrderFinished(1);
        player.Get<QuestEvents>().OnBattlePassEventLevelGot(ConcreteCalendarEventType.GoldRush, 1);
        PlayUntil(player.Game, () => Race(player).Board.Place.CurrentValue > 0);
        Assert.Equal((30, 30, 1), (Race(player).Tokens.CurrentAmount, Race(player).Event.Run!.Score, backend.Count("JoinEventAsync")));

        // Computer drivers have badges on their profiles, too.
        var (drivers, shown) = (0, 0);
        Look().Detach();
        PlayUntil(player.Game, () => shown > 0);
        Assert.Equal((50, 3), (drivers, shown));

        async Task Look()
        {
            var standings = await Race(player).Board.LoadAsync();
            drivers = standings!.Drivers.Count;
            shown = (await Race(player).Board.LoadBadgesAsync(standings.Drivers.First(driver => driver.IsComputer)))!._fav.Count(badge => badge > 0);
        }

        // Scores are sent at most once a minute, and the last one counts.
        player.Get<QuestEvents>().OnOrderFinished(2);
        Play(player.Game, 10);
        Assert.Equal(["30"], backend.Read("SELECT score FROM participation"));
        Play(player.Game, 60);
        Assert.Equal(["50"], backend.Read("SELECT score FROM participation"));

        // When the game is put away, the score is sent at once.
        player.Get<QuestEvents>().OnOrderFinished(3);
        player.GoAway(.01);
        Play(player.Game, 2);
        Assert.Equal(["70"], backend.Read("SELECT score FROM participation"));
    }

    /// <summary>Otherwise, it would only be sent when the race is over.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_he_has_earned_last_counts_when_he_closes_the_game(bool isHosted)
    {
        using var backend = new OwnBackend(isHosted);
        using (var player = backend.Open(Newcomer.SaveOn(2)))
        {
            WaitForClient(player.Game);
            player.Begin(Kind);
            Earn(player, 20);
            player.Get<GeneralLeaderboardTokens>().Give(30, "test");
            player.Game.Quit();
        }
        Assert.Equal(["50"], backend.Read("SELECT score FROM participation"));
    }

    /// <summary>The order is reported as soon as the level is there, before the backend answers.</summary>
    [Fact]
    public void An_order_that_was_done_while_he_was_away_pays_when_the_race_is_found_again()
    {
        using var backend = new OwnBackend();
        var save = Newcomer.SaveOn(2);
        using (var player = backend.Open(save))
            player.Begin(Kind);
        backend.IsAway = true;
        using var back = backend.Open(save);
        back.Get<QuestEvents>().OnOrderFinished(1);
        Play(back.Game, 5);
        Assert.Equal(0, Race(back).Tokens.CurrentAmount);
        backend.IsAway = false;
        PlayUntil(back.Game, () => Race(back).Tokens.CurrentAmount > 0);
        back.Get<QuestEvents>().OnOrderFinished(1);
        Assert.Equal(20, Race(back).Tokens.CurrentAmount);
    }

    [Fact]
    public void Who_gets_into_the_race_is_told_once_and_can_claim_only_what_is_counted()
    {
        using var backend = new OwnBackend();
        var save = Newcomer.SaveOn(2);
        save.SetBool(GeneralLeaderboardKeys.GeneralLeaderboardFirstEventTutorialEnded, true);
        using var player = backend.Open(save);
        WaitForClient(player.Game);
        player.Begin(Kind);
        Assert.Equal(0, CountNews());
        Earn(player, 20);
        Assert.Equal([1, 0], new[] { CountNews(), CountNews() });

        player.Pass(TimeSpan.FromSeconds(Race(player).Event.SecondsLeft.CurrentValue));
        var button = player.Get<GeneralLeaderboardButton>().Button;
        foreach (var (state, text, badge) in new[] { (ResultState.Counting, "SOON", ""), (ResultState.Ready, "CLAIM", "!") })
        {
            PlayUntil(player.Game, () => Race(player).Board.Results.State.CurrentValue == state);
            Assert.Equal((true, text, badge), (button.Node.ActiveSelf, button.Text, button.Badge.Text));
        }
        player.WaitFor<RaceResultScreen>();

        int CountNews()
        {
            var news = 0;
            player.GoAway(.1);
            for (var second = 0; second < 20; second++)
            {
                Play(player.Game, 1);
                if (player.Ui.OpenedWindows is not [.., { IsClosing: false } and not GameScreen and var top])
                    continue;
                news += top is GeneralLeaderboardActiveAnnouncePopup ? 1 : 0;
                top.CloseByFade();
            }
            return news;
        }
    }

    [Fact]
    public void When_the_race_ends_its_page_closes_with_what_the_player_has_opened_from_it_and_nothing_else()
    {
        using var backend = new OwnBackend();
        using var player = backend.Open(Newcomer.SaveOn(2));
        WaitForClient(player.Game);
        player.Begin(Kind);
        Earn(player, 20);
        player.Ui.ShowModeledWindowByFade<LeaderboardScreen, ILeaderboard>(Race(player).Board);
        player.Tap(player.WaitFor<LeaderboardScreen>().Podium.Children[0]);
        PlayUntil(player.Game, () => player.Ui.OpenedWindows is [.., LeaderboardScreen, not LeaderboardScreen]);
        player.Ui.ShowWindowByFade<GameOverPopup>(WindowOpenSource.AutoTrigger);
        player.Ui.ShowWindowByFade<SettingsPopup>(WindowOpenSource.Manual);
        player.Pass(TimeSpan.FromSeconds(Race(player).Event.SecondsLeft.CurrentValue));
        Play(player.Game, 3);
        Assert.True(player.Ui.OpenedWindows is [GameScreen, GameOverPopup, SettingsPopup]);
    }

    /// <summary>The race of a detour has the same window. Without an answer, there is nobody to show.</summary>
    [Fact]
    public void Who_finds_the_race_by_himself_is_shown_around_at_once()
    {
        using var backend = new OwnBackend();
        using var player = backend.Open(Newcomer.SaveOn(2), new Lesson());
        WaitForClient(player.Game);
        player.Begin(Kind);
        Earn(player, 20);
        var other = IsTaught(new SampleRace(50, 12, 15));
        backend.IsAway = true;
        var silent = IsTaught(Race(player).Board);
        backend.IsAway = false;
        Assert.Equal((false, false, true), (other, silent, IsTaught(Race(player).Board)));

        bool IsTaught(ILeaderboard race)
        {
            var screen = player.Ui.ShowModeledWindowByFade<LeaderboardScreen, ILeaderboard>(race);
            PlayUntil(player.Game, () => screen.IsLoaded);
            Play(player.Game, 5);
            var isTaught = player.Ui.Overlay.All<UIArrow>(includeInactive: false).Any();
            screen.CloseByFade();
            Play(player.Game, 1);
            return isTaught;
        }
    }

    /// <summary>He keeps his trophies until the next race begins.</summary>
    [Fact]
    public void Between_two_races_he_is_told_to_wait()
    {
        using var backend = new OwnBackend();
        using var player = backend.Open(Newcomer.SaveOn(2));
        WaitForClient(player.Game);
        player.Pass(TimeSpan.FromDays(7));
        PlayUntil(player.Game, () => Race(player).Event.State.CurrentValue == CalendarEventState.Active);
        Earn(player, 20);
        player.Pass(TimeSpan.FromSeconds(Race(player).Event.SecondsLeft.CurrentValue));
        PlayUntil(player.Game, () => Race(player).Board.Results.State.CurrentValue == ResultState.Ready);
        Collect(player);
        player.Get<GeneralLeaderboardButton>().Button.Click();
        Play(player.Game, 1);
        Assert.Equal("coming_soon".Localized(), player.Tip);
    }

    [Fact]
    public void Who_puts_the_game_away_is_reminded_before_the_race_ends()
    {
        const string reminder = "event_ends_" + Kind;
        using var backend = new OwnBackend();
        using var player = backend.Open(Newcomer.SaveOn(2));
        WaitForClient(player.Game);
        player.Game.Runtime.Host = new Desk();
        var notifications = player.Get<MobileNotification>();
        notifications.IsAllowed = true;
        player.Begin(Kind);
        player.Game.Runtime.Application.Pause();
        Assert.Null(notifications.TimeOf(reminder));
        player.Game.Runtime.Application.Resume();

        Earn(player, 20);
        player.Game.Runtime.Application.Pause();
        Assert.InRange(Race(player).Event.Run!.EndDate - notifications.TimeOf(reminder)!.Value.UtcDateTime, TimeSpan.FromMinutes(119), TimeSpan.FromMinutes(121));
        player.Game.Runtime.Application.Resume();
        Assert.Null(notifications.TimeOf(reminder));
    }

    [Fact]
    public void Where_nobody_answers_nothing_else_is_said()
    {
        using var player = new Newcomer();
        var screen = player.Ui.ShowModeledWindowByFade<LeaderboardScreen, ILeaderboard>(new SampleRace(drivers: 0, place: 1, seen: 0));
        player.Game.Play(2);
        var texts = screen.Node.All<Label>(includeInactive: false).Select(label => label.Text).ToArray();
        Assert.Contains("race_no_answer".Localized(), texts);
        Assert.DoesNotContain("race_alone".Localized(), texts);
    }

    /// <summary>The next race has begun, and a year may have passed. A server may give other chests for the new race than for the old one.</summary>
    [Theory]
    [InlineData(8, 1, 5000, 60)]
    [InlineData(8, 1, 5000, 60, true)]
    [InlineData(8, 50, 20, 5)]
    [InlineData(400, 1, 5000, 60)]
    public void The_prize_waits_until_the_player_comes_back(int days, int place, int trophies, int gems, bool hasOtherChests = false)
    {
        using var backend = new OwnBackend();
        var save = Newcomer.SaveOn(2);
        using (var player = backend.Open(save))
        {
            WaitForClient(player.Game);
            player.Begin(Kind);
            Earn(player, trophies);
        }
        backend.Ahead += TimeSpan.FromDays(days);
        var server = new RemoteServer();
        if (hasOtherChests)
            server.Values["general_leaderboard_balance"] = new
            {
                _placements = new[]
                {
                    new
                    {
                        Positions = new { x = 1, y = 50 }, LootBoxType = "liveOpsLeaderboard_general_leaderboard_bronze",
                        Rewards = new[] { new { Par0 = "CurrencyGem", Par1 = "Currency", Par2 = "1" } },
                    },
                },
            };
        using (var player = backend.Open(save, server))
        {
            WaitForClient(player.Game);
            player.Begin(Kind);
            Assert.Equal((ResultState.Ready, place, 0), (Race(player).Board.Results.State.CurrentValue, Race(player).Board.Results.Next!.Place, Race(player).Tokens.CurrentAmount));
            var (before, told) = (Gems(player), new List<int>());
            player.Get<QuestEvents>().LeaderboardPlaceAchieved.Subscribe(result => told.Add(result.Place));
            Collect(player);
            Assert.Equal((gems, ResultState.None), (Gems(player) - before, Race(player).Board.Results.State.CurrentValue));
            Assert.Equal([place], told);
        }
    }

    /// <summary>The backend is restored to each moment, too.</summary>
    [Fact]
    public void Wherever_the_game_is_killed_the_winner_gets_his_chest_once()
    {
        var disk = new CrashingDisk();
        disk.SetInt(PrefKeys.LevelNumber, 2);
        disk.Save();
        List<(IReadOnlyDictionary<string, object> Save, OwnBackend Backend)> moments = [];
        using var online = new OwnBackend();
        int gems;
        using (var player = online.Open(disk))
        {
            WaitForClient(player.Game);
            player.Begin(Kind);
            Earn(player, 5000);
            gems = Gems(player);
            player.Pass(TimeSpan.FromDays(8));
            PlayUntil(player.Game, () => Race(player).Board.Results.State.CurrentValue == ResultState.Ready);
            moments.Add((disk.States[^1], online.CopyFiles()));
            online.LosesAnswer = _ =>
            {
                // One state before the backend got the call, and one after it.
                moments.Add((disk.States[^1], moments[^1].Backend.CopyFiles()));
                moments.Add((disk.States[^1], online.CopyFiles()));
                return false;
            };
            Collect(player);
            online.LosesAnswer = null;
            moments.Add((disk.States[^1], online.CopyFiles()));
            Assert.Equal(gems + 60, Gems(player));
        }
        Assert.InRange(moments.Count, 3, 40);
        foreach (var (save, backend) in moments)
        {
            using var _ = backend;
            backend.Ahead = TimeSpan.FromDays(8.1);
            // On the player's first day, no offer opens in between.
            var killed = new CrashingDisk(save);
            killed.Delete(PrefKeys.Visits);
            using var player = backend.Open(killed);
            WaitForClient(player.Game);
            Play(player.Game, 5);
            if (Race(player).Board.Results.State.CurrentValue == ResultState.Ready)
                Collect(player);
            // What was promised is in the inventory, and opens on the next visit.
            player.GoAway(.2);
            Play(player.Game, 5);
            player.OpenChests();
            Play(player.Game, 3);
            Assert.Equal(gems + 60, Gems(player));
        }
    }

    static void Earn(Newcomer player, int trophies)
    {
        player.Get<GeneralLeaderboardTokens>().Give(trophies, "test");
        PlayUntil(player.Game, () => Race(player).Event.Run is { } run && run.Score == trophies);
    }

    /// <summary>Claims the prize with taps, as players do. The event's button is tapped just when the game shows the result by itself.</summary>
    static void Collect(Newcomer player)
    {
        for (var times = 0; times < 2; times++)
            player.Get<RaceFinish>().Show(Race(player).Board).Detach();
        player.WaitFor<RaceResultScreen>();
        player.Tap("CLAIM");
        Play(player.Game, 3);
        player.OpenChests();
        Play(player.Game, 3);
    }

    sealed class Lesson : IGameModule
    {
        public void Core(ScopeBuilder services) => new GeneralLeaderboardLessonModule().Core(services);
    }

    static GeneralRace Race(Newcomer player) => player.Get<GeneralRace>();
    static int Gems(Newcomer player) => player.Get<GameStats>().Get(RewardId.CurrencyGem).CurrentAmount;
}
