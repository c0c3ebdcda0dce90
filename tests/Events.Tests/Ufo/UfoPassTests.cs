using R3;
using Robot;
using static Game.CalendarEventState;
using static Game.Tests.OwnBackend;

namespace Events.Tests;

public sealed class UfoPassTests
{
    /// <summary>
    /// The player follows the arrow, and then buys a level with gems. Or he has opened the page by himself. Or he has worked for days before he went there, and
    /// his levels don't all fit onto the page.
    /// </summary>
    [Theory]
    [InlineData(false, 0)]
    [InlineData(true, 0)]
    [InlineData(true, 1000)]
    public void The_first_time_he_is_led_to_the_next_level_and_buys_another(bool isCurious, int earlier)
    {
        using var chronicle = new Chronicle();
        using var game = new GameHost(Newcomer.SaveOn(2), chronicle.Time, seed: 1,
            modules: [.. GameModules.In().Where(module => module is not ITutorialModule or UfoLessonModule), .. chronicle.Modules], isWatched: false, withTutorials: true);
        game.EnterLevel();
        Begin(game, UfoPass.Definition.ExternalId);
        var pass = game.Level!.Get<UfoPass>();
        pass.Add(earlier);
        if (isCurious)
            pass.EnterAsync().Detach();
        var (pupil, lesson, isTicketSeen) = (new Pupil(game), game.Level!.Get<CoreTutorialService>().GetTutorial<UfoLesson>()!, false);
        if (!isCurious)
        {
            // The visitors leave while he is still being led to them, and come back.
            Patience.Until(() => lesson.IsPlaying, pupil.Step, 900);
            chronicle.Time.Advance(TimeSpan.FromSeconds(pass.Event.SecondsLeft.CurrentValue));
            Play(game, 20);
            Begin(game, UfoPass.Definition.ExternalId);
        }
        game.Level!.Get<MUI>().WindowOpened.Subscribe(window => isTicketSeen |= window is SaturnTicketPopup && pass.IsIdle);
        Patience.Until(() => PrefsManager.GetBool(UfoKeys.LessonEnded) && !lesson.IsPlaying, pupil.Step, 3000);
        Assert.True(isTicketSeen);

        var reached = 2 + earlier / 100;
        Assert.Equal((reached, earlier + 150d), (pass.Track.Reached, pass.Track.Score));
        Assert.False(pass.BuyLevel());
        game.Level!.Get<GameStats>().Get(RewardId.CurrencyGem).SetAtLeast(100);
        Assert.True(pass.BuyLevel());
        Assert.Equal(reached + 1, pass.Track.Reached);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Whoever_sees_the_countdown_end_is_let_in(bool leavesBefore)
    {
        using var backend = new OwnBackend();
        using var player = backend.Open(Newcomer.SaveOn(2));
        PrefsManager.SetBool(UfoKeys.LessonEnded, true);
        var live = player.Begin(UfoPass.Definition.ExternalId);
        player.Game.Play(1);
        // The event begins before the next second.
        live.Show(StartingSoon, live.Run!, .5);
        ((RoundButton)player.Ui.GetWindow<GameScreen>().ColumnOf(GameScreenScrollElementType.Ufo).Shown.Single(shown => shown.Type == GameScreenScrollElementType.Ufo).Button!).Click();
        player.Game.Play(.05);
        Assert.NotNull(player.Open<UfoComingSoonPopup>());
        if (leavesBefore)
            player.Open<UfoComingSoonPopup>()!.Close();
        Play(player.Game, 5);
        Assert.Equal(!leavesBefore, player.Open<UfoPassPage>() is not null);
    }

    /// <summary>The game is killed after each step. The tickets open the rewards of levels that were passed before, and each reward is given once.</summary>
    [Fact]
    public void Killed_at_every_claim_each_reward_comes_once_and_souvenirs_follow_the_last_level()
    {
        using var backend = new OwnBackend();
        var save = Newcomer.SaveOn(2);
        var player = Enter(backend, save);
        player.Get<UfoPass>().Add(2900 + 1150);
        var (steps, taken) = (0, 0);
        foreach (var ticket in new[] { RewardId.None, RewardId.ProgressBattlePassTier2 })
        {
            if (ticket != RewardId.None)
                player.Get<RewardService>().ApplyRewardImmediate(Reward.CreateProgressReward(ticket));
            while (true)
            {
                var before = Taken(player);
                var step = player.Get<UfoPass>().StepAsync(default);
                if (step is { IsCompletedSuccessfully: true, Result: false })
                    break;
                Assert.True(++steps < 150, "It never ends.");
                taken += Taken(player) - before;
                player.Dispose();
                player = Enter(backend, save);
            }
        }
        var pass = player.Get<UfoPass>();
        Assert.Equal((90 + UfoPass.SouvenirsInStock, UfoPass.SouvenirsInStock), (taken, pass.Souvenirs));
        // There are enough photos for another souvenir, but the shop is empty until tomorrow.
        Assert.InRange(pass.SparePhotos, 100, 300);
        Assert.False(pass.CanTakeSouvenir);
        player.Pass(TimeSpan.FromHours(25));
        Assert.True(pass.CanTakeSouvenir);
        player.Dispose();

        static int Taken(Newcomer player) => player.Get<UfoPass>() is var pass ? pass.Track.Places.Count(place => pass.Track[place] == TrackPlaceState.Taken) + pass.Souvenirs : 0;
    }

    /// <summary>Payments may come late. What they were for is in the dearer ticket.</summary>
    [Fact]
    public void Whoever_has_the_ticket_to_saturn_gets_gems_for_the_one_to_the_moon()
    {
        using var backend = new OwnBackend();
        using var player = Enter(backend, Newcomer.SaveOn(2));
        var gems = player.Get<GameStats>().Get(RewardId.CurrencyGem);
        var before = gems.CurrentAmount;
        foreach (var (row, sum) in new[] { (2, 0), (1, 550) })
        {
            player.Get<RewardService>().ApplyRewardImmediate(UfoTickets.DealFor(row).Rewards.Single().AsBought());
            Assert.Equal((true, sum), (player.Get<UfoPass>().Track.Has(1), gems.CurrentAmount - before));
        }
    }

    [Fact]
    public void A_ticket_promises_no_gems_that_only_a_booster_would_bring()
    {
        using var backend = new OwnBackend();
        using var player = Enter(backend, Newcomer.SaveOn(2));
        player.Get<GemBooster>().AddAmount(1, "test");
        player.Get<GemBooster>().TryActivate();
        player.Ui.GetWindow<MoonTicketPopup>().OpenByFade();
        player.Game.Play(1);
        var gems = player.Get<UfoPass>().Numbers.Rewards[1].Where(reward => reward.ID == RewardId.CurrencyGem).Sum(reward => (int)reward.GetRawAmount().GetValue());
        Assert.Contains($"{gems}", player.Open<MoonTicketPopup>()!.Node.All<Label>().Select(label => label.Text));
    }

    /// <summary>The badge counts claimed rewards, so both have to be saved in one step.</summary>
    [Fact]
    public void A_reward_reaches_the_disk_only_when_all_have_heard_of_it()
    {
        using var backend = new OwnBackend();
        var disk = new CrashingDisk(new Dictionary<string, object> { [PrefKeys.LevelNumber] = 2 });
        using var player = Enter(backend, disk);
        var pass = player.Get<UfoPass>();
        pass.Add(500);
        var (before, told) = (disk.States.Count, new List<int>());
        player.Get<QuestEvents>().BattlePassRewardClaimed.Subscribe(_ => told.Add(disk.States.Count));
        pass.Claim([.. pass.Track.Ready], _ => null).Detach();
        Assert.NotEmpty(told);
        Assert.All(told, states => Assert.Equal(before, states));
    }

    [Fact]
    public void Each_midnight_brings_new_quests_and_what_was_done_before_counts()
    {
        using var backend = new OwnBackend();
        using var player = Enter(backend, Newcomer.SaveOn(2));
        var (pass, quests) = (player.Get<UfoPass>(), player.Get<UfoPass>().Quests);
        var login = quests.All.Single(quest => quest.IsReady);
        quests.Claim(login, null);
        player.Game.Play(2);
        Assert.Equal((50, false), (pass.Track.Score, quests.All.Any(quest => quest.IsReady)));
        var other = quests.All.First(quest => !quest.IsCompleted);
        other.ForceComplete();
        player.Pass(player.Get<FairClock>().UntilMidnight + TimeSpan.FromSeconds(5));
        player.Game.Play(2);
        Assert.Equal(50 + other.Reward.GetIntAmount(), pass.Track.Score);
        Assert.Equal([login.PrefsKey], quests.All.Where(quest => quest.IsReady).Select(quest => quest.PrefsKey));
    }

    [Theory]
    [InlineData(false, 20)]
    [InlineData(true, 1)]
    public void The_card_of_a_long_quest_comes_with_each_customer_and_over_a_window_with_each_tenth(bool isWindowOpen, int expected)
    {
        using var backend = new OwnBackend();
        using var player = Enter(backend, Newcomer.SaveOn(2));
        player.Get<UfoPass>().EnterAsync().Detach();
        player.WaitFor<UfoPassPage>().Close();
        if (isWindowOpen)
            player.Ui.ShowWindowByFade<MapPopup>(WindowOpenSource.Manual);
        var cards = 0;
        for (var customer = 0; customer < 20; customer++)
        {
            player.Get<QuestEvents>().OnVisitorServed();
            player.Game.Play(.5);
            cards += player.Ui.Overlay.All<QuestProgressView>().Count();
            player.Game.Play(3);
        }
        Assert.Equal(expected, cards);
    }

    /// <summary>A server pays the quests in gems. Players who never open the pass get no letter.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void What_was_done_and_never_claimed_is_paid_as_it_was_promised_to_whoever_has_been_there(bool hasBeenThere)
    {
        using var backend = new OwnBackend();
        using var player = backend.Open(Newcomer.SaveOn(2), new RemoteServer { Values =
        {
            ["space_invaders_quests"] = new
            {
                _version = 9, _quests = new[] { new { Pref = "space_invaders_watch_ad", Type = 24, Value = 3, Par1 = "True" } },
                _rewards = new[] { new { Par0 = "CurrencyGem", Par1 = "Currency", Par2 = "7" } },
            },
        } });
        PrefsManager.SetBool(UfoKeys.LessonEnded, true);
        player.Begin(UfoPass.Definition.ExternalId);
        var (pass, score) = (player.Get<UfoPass>(), 0d);
        if (hasBeenThere)
        {
            pass.EnterAsync().Detach();
            player.WaitFor<UfoPassPage>();
            score = pass.Track.Score;
        }
        pass.Quests.All.Single().ForceComplete();
        WaitForClient(player.Game).Event.EndAsync(pass.Event.Run!).Detach();
        PlayUntil(player.Game, () => pass.Event.State.CurrentValue != Active);
        Play(player.Game, 5);
        Assert.Equal(score, pass.Track.Score);
        Assert.Equal(hasBeenThere, player.Open<UfoClosingPopup>() is not null);
        Assert.Equal(hasBeenThere ? [RewardId.CurrencyGem] : [],
            EventDiary.Saved.Won.GetValueOrDefault(UfoPass.Definition.ExternalId, []).Where(won => won.ID == RewardId.CurrencyGem).Select(won => won.ID));
        Assert.Equal(!hasBeenThere, player.Get<ILocalLetters>().TryAdd(new($"ufo-pass_{pass.Event.LastRun}", "", "", [])));
    }

    [Theory]
    [InlineData(null, false)]
    [InlineData(typeof(MoonTicketPopup), false)]
    [InlineData(typeof(UfoRules), false)]
    [InlineData(null, true)]
    public void The_event_ends_under_each_of_its_windows_and_what_was_reached_comes_by_letter(Type? above, bool isAway)
    {
        using var backend = new OwnBackend();
        var save = Newcomer.SaveOn(2);
        var player = Enter(backend, save);
        var pass = player.Get<UfoPass>();
        pass.Add(250);
        pass.EnterAsync().Detach();
        player.WaitFor<UfoPassPage>();
        if (above is not null)
            player.Ui.GetWindow(above).OpenByFade();
        player.Game.Play(2);
        if (isAway)
        {
            player.Dispose();
            backend.Ahead += TimeSpan.FromDays(7);
            player = backend.Open(save);
            WaitForClient(player.Game);
            player.Game.Play(3);
            pass = player.Get<UfoPass>();
        }
        else
        {
            player.Pass(TimeSpan.FromSeconds(pass.Event.SecondsLeft.CurrentValue));
            Play(player.Game, 5);
            Assert.NotNull(player.Open<UfoClosingPopup>());
        }
        Assert.DoesNotContain(player.Ui.OpenedWindows, window => window is UfoPassPage or IPartOf<UfoPassPage>);
        Assert.False(player.Get<ILocalLetters>().TryAdd(new($"ufo-pass_{pass.Event.LastRun}", "", "", [])));
        Assert.Empty(pass.Track.Ready);
        player.Dispose();
    }

    [Fact]
    public void Souvenirs_that_he_has_earned_and_not_taken_come_by_letter()
    {
        using var backend = new OwnBackend();
        using var player = Enter(backend, Newcomer.SaveOn(2));
        var pass = player.Get<UfoPass>();
        pass.EnterAsync().Detach();
        player.WaitFor<UfoPassPage>();
        player.Get<RewardService>().ApplyRewardImmediate(Reward.CreateProgressReward(RewardId.ProgressBattlePassTier2));
        pass.Add(2900 + 300);
        pass.Claim(pass.Track.Ready, static _ => null).Detach();
        var before = Cards();
        player.Pass(TimeSpan.FromSeconds(pass.Event.SecondsLeft.CurrentValue));
        Play(player.Game, 5);
        Assert.InRange(pass.Souvenirs, 3, 5);
        Assert.Equal(before + pass.Souvenirs, Cards());

        static int Cards() => EventDiary.Saved.Won[UfoPass.Definition.ExternalId].Where(won => won.Type == RewardType.VaultCard).Sum(won => won.GetIntAmount());
    }

    [Fact]
    public void A_tap_on_the_gifts_in_the_moon_shop_takes_one()
    {
        using var backend = new OwnBackend();
        using var player = Enter(backend, Newcomer.SaveOn(2));
        var pass = player.Get<UfoPass>();
        player.Get<RewardService>().ApplyRewardImmediate(Reward.CreateProgressReward(RewardId.ProgressBattlePassTier1));
        pass.Add(2900 + 300);
        pass.EnterAsync().Detach();
        player.WaitFor<UfoPassPage>().ShowPass();
        player.Tap("x3");
        Assert.Equal((1, 2), (pass.Souvenirs, pass.Gifts));
    }

    static Newcomer Enter(OwnBackend backend, IKeyValueStore save)
    {
        var player = backend.Open(save);
        PrefsManager.SetBool(UfoKeys.LessonEnded, true);
        player.Begin(UfoPass.Definition.ExternalId);
        return player;
    }
}
