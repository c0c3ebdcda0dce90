using LiveOps;
using Robot;
using static Game.Tests.OwnBackend;

namespace Events.Tests;

/// <summary>The board game, from the first spin to the grand prize.</summary>
public sealed class BoardGameTests
{
    /// <summary>
    /// There are three partners, and the player keeps changing roads. The game is killed every few steps: during a spin, before a chest, and while
    /// the last one is opened.
    /// </summary>
    [Fact]
    public void Three_roads_lead_to_the_grand_prize_however_often_the_game_is_killed()
    {
        using var backend = new OwnBackend();
        var save = Newcomer.SaveOn(2);
        var player = Enter(backend, save);
        var (spent, opened, gems, before) = (0, 0, Gems(player), Fuel(player));
        player.Get<GameStats>().Get(RewardId.Fuel).Add(1500);
        player.Get<BoardGameProgress>().HurryPartners(900);
        player.Get<BoardGameProgress>().LetPartnersBuild();
        for (var steps = 1; ; steps++)
        {
            Assert.True(steps < 1500, "It never ends.");
            var trip = player.Get<BoardGameProgress>();
            trip.Choose(steps / 7 % 3);
            var (ready, price, score, multiplier) = (trip.Ready.Count(), trip.SpinCost, trip.Score, trip.Multiplier);
            var step = player.Get<RoadTrip>().StepAsync(default);
            if (step is { IsCompleted: true, Result: false })
                break;
            // The result is saved before it is shown, so only the show is lost.
            if (steps % 23 == 0 || ready > 0)
            {
                player.Dispose();
                player = Enter(backend, save);
            }
            else
            {
                player.Ui.GetWindow<BoardGameScreen>().Show.Skip();
                Patience.Until(() => step.IsCompleted, () =>
                {
                    player.Ui.GetWindow<BoardGameScreen>().Show.Skip();
                    player.Game.Runtime.Step();
                }, 200);
            }
            (spent, opened) = (spent + (ready > 0 ? 0 : price), opened + (ready > 0 ? 1 : 0));
            trip = player.Get<BoardGameProgress>();
            Assert.Equal((before + 1500 - spent, opened), (Fuel(player), Enumerable.Range(0, 6).Count(trip.IsOpen)));
            Assert.True(ready > 0 || trip.Multiplier > multiplier || trip.Score > score);
        }
        var end = player.Get<BoardGameProgress>();
        Assert.Equal((6, 12, 12000 - 3 * 900), (opened, end.Roads.Done, end.Score));
        Assert.Equal(gems + 66, Gems(player));
        player.Dispose();
    }

    /// <summary>The fuel of the first day lasts for a long visit, and that of all days for half of the roads, even without any quest.</summary>
    [Fact]
    public void A_run_pays_for_a_first_visit_and_for_half_of_the_roads()
    {
        using var backend = new OwnBackend();
        using var player = Enter(backend, Newcomer.SaveOn(2));
        Assert.Equal(230, Fuel(player));
        player.Ui.GetWindow<BoardGameScreen>().Close();
        player.Pass(TimeSpan.FromHours(95));
        player.Game.Play(3);
        Assert.InRange(Fuel(player), 550, 600);
        var trip = player.Get<BoardGameProgress>();
        for (var left = Fuel(player); left >= trip.SpinCost && trip.MilesLeft > 0;)
        {
            left -= trip.SpinCost;
            trip.Drive(Enum.GetValues<StopColor>().RandomElement());
        }
        Assert.InRange(trip.Score, 4000, 12000);
    }

    /// <summary>The player gets the chests that he has reached, and the next run begins without them.</summary>
    [Theory]
    [InlineData(null)]
    [InlineData(typeof(FuelPopup))]
    [InlineData(typeof(BoardGameInfoPopup))]
    public void When_the_event_ends_what_he_has_reached_comes_by_letter(Type? open)
    {
        using var backend = new OwnBackend();
        using var player = Enter(backend, Newcomer.SaveOn(2));
        var trip = player.Get<BoardGameProgress>();
        while (!trip.Ready.Any())
            trip.Drive(trip.Multiplier < 50 ? StopColor.Blue : StopColor.Yellow);
        if (open is not null)
            player.Ui.GetWindow(open).OpenByFade();
        player.Game.Play(1);
        // He is busy on the board, and hears at once why it is gone.
        var hand = (Hand)player.Game.Runtime.Input.Source!;
        hand.Press(new(100, 400));
        player.Pass(TimeSpan.FromSeconds(player.Get<RoadTrip>().Event.SecondsLeft.CurrentValue));
        Play(player.Game, 10);
        Assert.DoesNotContain(player.Ui.OpenedWindows, window => window is BoardGameScreen or IPartOf<BoardGameScreen>);
        Assert.NotNull(player.Open<BoardGameClosingPopup>());
        Assert.False(player.Get<ILocalLetters>().TryAdd(new($"board-game_{player.Get<RoadTrip>().Event.LastRun}", "", "", [])));

        hand.Release();
        player.Game.Play(.1);
        player.Close<BoardGameClosingPopup>();
        Visit(player);
        Assert.Equal((230, 0, true), (Fuel(player), trip.Score, trip.IsNew));
    }

    /// <summary>June lets him spin once, and win miles. That is so even if he has just had another lesson, and opens the game by himself.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_first_time_he_is_shown_what_yellow_is_for(bool findsItHimself)
    {
        using var backend = new OwnBackend();
        using var player = backend.Open(Newcomer.SaveOn(2), new Lesson());
        if (findsItHimself)
            player.Get<LessonPause>().Begin();
        player.Begin(RoadTrip.Definition.ExternalId);
        if (findsItHimself)
            player.Get<RoadTrip>().EnterAsync().Detach();
        var pupil = new Pupil(player.Game);
        var trip = player.Get<BoardGameProgress>();
        Patience.Until(() => trip.Score > 0 && player.Game.Runtime.Ui.Admits is null, pupil.Step, 600);
        Assert.Equal((10, 0, 220), (trip.Score, trip.Multiplier, Fuel(player)));
        player.Game.Play(1);
        Assert.IsType<BoardGameScreen>(player.Ui.OpenedWindows[^1]);
    }

    [Fact]
    public void In_his_lesson_an_impatient_player_ends_what_the_page_shows_with_a_tap()
    {
        using var backend = new OwnBackend();
        using var player = backend.Open(Newcomer.SaveOn(2), new Lesson());
        player.Begin(RoadTrip.Definition.ExternalId);
        var (pupil, game, trip) = (new Pupil(player.Game), player.Get<RoadTrip>(), player.Get<BoardGameProgress>());
        Patience.Until(() => trip.Score > 0, pupil.Step, 600);
        player.Game.Play(1);
        Assert.False(game.IsIdle);
        Patience.Until(() => game.IsIdle, () => pupil.Tap(player.Open<BoardGameScreen>()!.Sign!), 4);
    }

    /// <summary>They are all around the board, and all lit.</summary>
    [Fact]
    public void What_he_is_told_about_the_multipliers_covers_none_of_them()
    {
        using var backend = new OwnBackend();
        using var player = backend.Open(Newcomer.SaveOn(2), new Lesson());
        player.Begin(RoadTrip.Definition.ExternalId);
        var (pupil, game, trip) = (new Pupil(player.Game), player.Get<RoadTrip>(), player.Get<BoardGameProgress>());
        Patience.Until(() => trip.Score > 0, pupil.Step, 600);
        Patience.Until(() => game.IsIdle && Hint() is not null, () => player.Game.Play(.5), 60);
        player.Game.Play(1);
        Assert.All(player.Open<BoardGameScreen>()!.Multipliers, stop => Assert.False(Hint()!.Contains(Hint()!.FromScreen(Hand.PlaceOf(stop.Rect))!.Value)));

        Rect? Hint() => player.Ui.Overlay.All<Group>(includeInactive: false).FirstOrDefault(group => group.Node.Name == "hint")?.Rect;
    }

    /// <summary>Five quests a day pay fuel, and a little comes every eight hours, even while the game is closed.</summary>
    [Fact]
    public void Fuel_comes_from_the_first_quests_of_a_day_and_with_the_time()
    {
        using var backend = new OwnBackend();
        using var player = backend.Open(Newcomer.SaveOn(2));
        player.Begin(RoadTrip.Definition.ExternalId);
        player.CollectQuests();
        player.Game.Play(5);
        Assert.Equal((230 + 5 * 15, 0), (Fuel(player), player.Get<BoardGameFuel>().QuestsLeft));
        player.Pass(TimeSpan.FromHours(25));
        player.Game.Play(2);
        Assert.Equal((230 + 5 * 15 + 3 * 30, 5), (Fuel(player), player.Get<BoardGameFuel>().QuestsLeft));
    }

    [Theory]
    [InlineData("2026-10-28T23:30", "2026-10-29T10:00")]
    [InlineData("2026-10-28T08:15", "2026-10-28T10:00")]
    [InlineData("2026-10-28T10:00", "2026-10-28T10:00")]
    [InlineData("2026-10-28T21:59", "2026-10-28T21:59")]
    public void Nobody_is_woken_for_a_chest(string time, string told) =>
        Assert.Equal(DateTimeOffset.Parse(told + "Z"), BoardGameReminders.AfterSleep(DateTimeOffset.Parse(time + "Z")));

    /// <summary>
    /// The fuel comes from a pack whose payment was confirmed late, and from a letter. Only quests on the highway pay something else between two
    /// runs.
    /// </summary>
    [Fact]
    public void Fuel_that_comes_between_two_runs_waits_for_the_next_one()
    {
        using var backend = new OwnBackend();
        using var player = backend.Open(Newcomer.SaveOn(2));
        WaitForClient(player.Game);
        Play(player.Game, 2);
        var rewards = player.Get<RewardService>();
        var fuel = new Reward(RewardId.Fuel, RewardType.Currency, 200, new("offer"));
        rewards.ApplyRewardImmediate(fuel.AsBought());
        rewards.ApplyRewardImmediate(fuel.WithAmount(30));
        Assert.Equal((0, RewardType.InvestorMoney), (Fuel(player), rewards.Replace(fuel.WithSource(RewardSource.LevelQuest))!.Type));
        player.Begin(RoadTrip.Definition.ExternalId);
        Assert.Equal((230 + 230, RewardId.Fuel), (Fuel(player), rewards.Replace(fuel.WithSource(RewardSource.LevelQuest))!.ID));
    }

    [Fact]
    public void A_can_that_nobody_has_put_there_is_not_two_thousand_years_old()
    {
        using var backend = new OwnBackend();
        using var player = backend.Open(Newcomer.SaveOn(2));
        player.Begin(RoadTrip.Definition.ExternalId);
        PrefsManager.DeleteKey(BoardGameKeys.Fuel);
        player.Reload();
        Play(player.Game, 5);
        Assert.Equal(230, Fuel(player));
        player.Pass(TimeSpan.FromHours(8));
        Play(player.Game, 2);
        Assert.Equal(260, Fuel(player));
    }

    [Fact]
    public void Weeks_that_only_a_wrong_clock_has_seen_bring_no_fuel()
    {
        using var backend = new OwnBackend();
        using var player = Enter(backend, Newcomer.SaveOn(2));
        foreach (var days in new[] { 21, -21 })
        {
            var clock = (Engine.SimulatedTime)player.Game.Runtime.Clock.Provider;
            clock.SetUtcNow(clock.GetUtcNow().AddDays(days));
            player.Game.Restart();
            player.Game.EnterLevel();
            player.Begin(RoadTrip.Definition.ExternalId);
            Play(player.Game, 5);
        }
        player.Pass(TimeSpan.FromHours(8));
        Play(player.Game, 2);
        Assert.Equal(260, Fuel(player));
    }

    /// <summary>His fuel would be enough for a smaller bet.</summary>
    [Fact]
    public void Who_cannot_pay_for_his_bet_is_offered_fuel()
    {
        using var backend = new OwnBackend();
        using var player = Enter(backend, Newcomer.SaveOn(2));
        var (trip, fuel, page) = (player.Get<BoardGameProgress>(), player.Get<GameStats>().Get(RewardId.Fuel), player.Ui.GetWindow<BoardGameScreen>());
        Patience.Until(() => player.Get<RoadTrip>().IsIdle, () => player.Game.Play(1), 20);
        fuel.Spend(fuel.CurrentAmount - 15);
        trip.RaiseBet();
        player.Tap(page.SpinButton.Node);
        player.Game.Play(1);
        Assert.Equal((2, 15, true, Look.Disabled), (trip.Bet, Fuel(player), player.Open<FuelPopup>() is not null, page.SpinButton.Look));
        fuel.Add(5);
        player.Game.Play(2);
        Assert.Equal(Look.Orange, page.SpinButton.Look);
    }

    /// <summary>The second tap of a double tap skips nothing. The later ones do, and cost nothing.</summary>
    [Fact]
    public void Who_goes_on_tapping_the_spin_sees_its_end_sooner_and_pays_once()
    {
        using var backend = new OwnBackend();
        using var player = Enter(backend, Newcomer.SaveOn(2));
        var (game, spin) = (player.Get<RoadTrip>(), player.Ui.GetWindow<BoardGameScreen>().SpinButton.Node);
        Patience.Until(() => game.IsIdle, () => player.Game.Play(1), 20);
        var (before, price) = (Fuel(player), player.Get<BoardGameProgress>().SpinCost);
        player.TapTwice(spin);
        player.Game.Play(1);
        Assert.False(game.IsIdle);
        Patience.Until(() => game.IsIdle, () => player.Tap(spin), 3);
        Assert.Equal(before - price, Fuel(player));
    }

    /// <summary>A server has shortened the roads since they were built.</summary>
    [Fact]
    public void Roads_that_get_shorter_are_simply_done()
    {
        using var player = new Newcomer(Newcomer.SaveOn(2));
        var trip = player.Get<BoardGameProgress>();
        trip.Begin();
        trip.Build(3000);
        PrefsManager.SetRecord(CalendarKeys.RunningEvents, new RunningEvents { Documents = { [RoadTrip.Definition.ExternalId] = ["art", "short_roads"] } });
        player.Serve(("short_roads", File.ReadAllText(Path.Combine(PackagedBalance.Folder, "../board_game_balance.json")).Replace("\"SegmentCost\": 1000", "\"SegmentCost\": 500")));
        trip = player.Get<BoardGameProgress>();
        Assert.Equal((1, 2000, 4, 2), (trip.Road, trip.MilesLeft, trip.Roads.Done, trip.Ready.Count()));
        Assert.False(trip.Choose(0));
    }

    [Fact]
    public void In_a_season_all_that_speaks_of_the_game_calls_it_by_the_same_name()
    {
        using var backend = new OwnBackend();
        using var player = Enter(backend, Newcomer.SaveOn(2));
        player.Ui.GetWindow<BoardGameScreen>().Close();
        player.Get<SeasonService>().Begin(SeasonType.Halloween);
        Visit(player);
        foreach (var window in new[] { typeof(BoardGameInfoPopup), typeof(BoardGameActiveAnnouncePopup) })
            player.Ui.GetWindow(window).OpenByFade();
        player.Game.Runtime.Step();
        Assert.Equal(3, player.Ui.OpenedWindows.Count(window => window.Node.All<Label>().Any(label => label.Text == "boardgame_title_halloween".Localized())));

        var offer = player.Get<OffersService>().Running.First(offer => offer.Group.EventExternalId == RoadTrip.Definition.ExternalId);
        var popup = player.Ui.ShowModeledWindowByFade<Offers.BoardgamePopup, OfferPopupModel>(new(offer));
        Assert.Contains(popup.Node.All<ModelView>(), view => view.Model.Find("ghost on a roof") is not null);
    }

    [Fact]
    public void Nothing_large_is_left_to_build_when_the_invitation_opens()
    {
        using var player = new Newcomer(Newcomer.SaveOn(2));
        var built = new BoardAhead(player.Get<RoadTrip>(), player.Get<BoardGameThemeService>()).Build().ToHashSet();
        var invitation = player.Ui.GetWindow<BoardGameActiveAnnouncePopup>();
        invitation.OpenByFade();
        player.Game.Runtime.Step();
        var shown = invitation.Node.All<ModelView>().SelectMany(view => view.Model.All<MeshRenderer>()).Select(part => part.Mesh).OfType<Mesh>().ToArray();
        Assert.Contains(shown, mesh => mesh.Name == "disc");
        // Cars are kept for good, whoever has them built.
        Assert.Equal(["convertible 0"], shown.Where(mesh => mesh.Indices.Length > 3 * 1000 && !built.Contains(mesh)).Select(mesh => mesh.Name));
    }

    [Fact]
    public void A_tap_on_a_partner_goes_to_his_road_as_long_as_there_is_work()
    {
        using var backend = new OwnBackend();
        using var player = Enter(backend, Newcomer.SaveOn(2));
        var (trip, game) = (player.Get<BoardGameProgress>(), player.Get<RoadTrip>());
        PlayUntil(player.Game, () => trip.Roads.All.All(road => road.Partner is { Name.Length: > 0 }));
        Patience.Until(() => game.IsIdle, () => player.Game.Play(1), 20);
        trip.Build(100);
        Tap(1);
        player.Game.Play(4);
        Assert.Equal((1, 1), (trip.Road, player.Ui.Canvas.Node.All<BoardStage>().Single().Node.All<ModelView>().First().Model.All<Crossroads>().Single().Roads.Played));
        trip.Build(trip.MilesLeft);
        player.Game.Play(8);
        Tap(1);
        Assert.Equal((0, "boardgame_stage_max_reached".Localized()), (trip.Road, player.Tip.Replace('\n', ' ')));

        void Tap(int road) => player.Tap(player.Ui.Canvas.Node.All<PartnerSign>().ElementAt(road).Tap.Node);
    }

    [Fact]
    public void Who_has_arrived_is_told_what_becomes_of_his_fuel_and_sold_no_more()
    {
        using var backend = new OwnBackend();
        using var player = Enter(backend, Newcomer.SaveOn(2));
        var (trip, page) = (player.Get<BoardGameProgress>(), player.Ui.GetWindow<BoardGameScreen>());
        while (trip.MilesLeft > 0)
            trip.Build(trip.MilesLeft);
        foreach (var chest in trip.Ready.ToArray())
            trip.Open(chest);
        Patience.Until(() => page.Node.All<Label>(includeInactive: false).Any(label => label.Text == "boardgame_fuel_rest".Localized()), () => player.Game.Play(1), 60);
        player.Tap(page.FuelButton.Node);
        Assert.Null(player.Open<FuelPopup>());
    }

    [Fact]
    public void A_pack_that_he_has_not_seen_opens_once_after_the_board()
    {
        using var backend = new OwnBackend();
        using var player = backend.Open(Newcomer.SaveOn(2));
        List<int> opened = [];
        for (var visit = 0; visit < 3; visit++)
        {
            Visit(player);
            player.Game.Play(3);
            opened.Add(player.Ui.OpenedWindows.Count(window => window is OfferPopup));
            foreach (var window in player.Ui.OpenedWindows.Where(window => window is OfferPopup or BoardGameScreen).Reverse().ToArray())
                window.Close();
            player.Get<BoardGameProgress>().Build(100);
            player.Game.Play(1);
        }
        Assert.Equal([1, 0, 0], opened);
    }

    [Fact]
    public void What_is_on_sale_for_the_board_has_its_buttons_there_and_not_on_the_highway()
    {
        using var backend = new OwnBackend();
        using var player = Enter(backend, Newcomer.SaveOn(2));
        var (offers, column) = (player.Get<OffersService>(), player.Ui.GetWindow<GameScreen>().ColumnOf(GameScreenScrollElementType.BackendOffer));
        Sprite[] icons = [.. offers.Running.Where(offer => offer.Group.EventExternalId == RoadTrip.Definition.ExternalId).Select(offer => offers.ControllerOf(offer)!.GetFace(offer).Icon)];
        Assert.Equal(2, icons.Length);
        Assert.Equal(icons, player.Open<BoardGameScreen>()!.Node.All<RoundButton>().Select(button => button.Icon).Where(icons.Contains));
        Assert.DoesNotContain(column.Shown, shown => icons.Contains(shown.Button.Icon));

        // He has seen the pack. The fuel doesn't open by itself.
        player.Open<BoardGameScreen>()!.Close();
        player.Get<IEnumerable<IGameStartEvent>>().Single(opening => opening.EventType == GameStartEventType.BackendOffer).TryShow(default, default).Detach();
        player.Game.Play(2);
        Assert.DoesNotContain(player.Ui.OpenedWindows, window => window is OfferPopup);
    }

    /// <summary>Less than a third of a piece of road is missing, and the player has enough fuel for it.</summary>
    [Theory]
    [InlineData(1700, 100, "boardgame_near_checkpoint")]
    [InlineData(1690, 100, null)]
    [InlineData(700, 100, null)]
    [InlineData(1700, 99, null)]
    public void Who_is_near_a_chest_is_told_so_and_of_the_end_only_by_the_game_itself(int miles, int fuel, string? told)
    {
        using var backend = new OwnBackend();
        using var player = Enter(backend, Newcomer.SaveOn(2));
        player.Game.Runtime.Host = new Desk();
        var (notifications, purse) = (player.Get<MobileNotification>(), player.Get<GameStats>().Get(RewardId.Fuel));
        notifications.IsAllowed = true;
        player.Get<BoardGameProgress>().Build(miles);
        purse.Spend(purse.CurrentAmount - fuel);
        player.Game.Runtime.Application.Pause();
        string[] all = ["boardgame_end_24h", "boardgame_end_3h", "boardgame_near_checkpoint", "boardgame_near_prize", "event_ends_Boardgame"];
        Assert.Equal(all[..2].Concat(told is null ? [] : [told]), all.Where(id => notifications.TimeOf(id) is not null));

        // Four hours later, the board would be gone.
        player.Game.Runtime.Application.Resume();
        player.Pass(TimeSpan.FromSeconds(player.Get<RoadTrip>().Event.SecondsLeft.CurrentValue) - TimeSpan.FromHours(3.5));
        player.Game.Play(2);
        purse.SetAtLeast(fuel);
        player.Game.Runtime.Application.Pause();
        Assert.Equal(["boardgame_end_3h"], all.Where(id => notifications.TimeOf(id) is not null));
    }

    /// <summary>A new partner never replaces one who is there, whatever his id is, and miles that were built stay.</summary>
    [Fact]
    public void Each_road_keeps_its_partner_who_builds_what_the_player_leaves_him()
    {
        using var player = new Newcomer(Newcomer.SaveOn(2));
        var trip = player.Get<BoardGameProgress>();
        var pieces = new List<BuiltPiece>();
        trip.PieceBuilt += pieces.Add;
        trip.Begin();
        Meet(trip, (7, 300), (19, 50));
        Assert.Equal([300, 50, 0], Built());
        Meet(trip, (3, 9000), (7, 100), (19, 60), (42, 0));
        Assert.Equal([300, 60, 9000 - 5000], Built());

        // The last road is finished, so the player can't choose it.
        Assert.Equal((false, true), (trip.Choose(2), trip.Choose(1)));
        trip.Build(3900);
        Meet(trip, (19, 5000));
        Assert.Equal([300, 4000, 4000], Built());
        Assert.Equal((0, 4), (trip.Road, trip.Ready.Count()));
        // Whoever asks what is in the next chest isn't told of one that is ready.
        Assert.Equal(trip.RewardsIn(4).Select(reward => reward.ID), trip.Look(LootBoxType.road_rare).Select(reward => reward.ID));
        trip.Build(3700);
        Assert.Equal(Enumerable.Range(1, 12), pieces.Select(piece => piece.Number));
        Assert.Equal(
            [(0, 1000), (0, 1000), (0, 1000), (0, 1000), (940, 60), (1000, 0), (1000, 0), (960, 40), (700, 300), (1000, 0), (1000, 0), (1000, 0)],
            pieces.Select(piece => (piece.Player, piece.Partner)));

        int[] Built()
        {
            trip.LetPartnersBuild();
            return [.. trip.Roads.All.Select(road => road.Miles)];
        }
    }

    /// <summary>In older saves, the roads were built one after the other. This one has half of the first road, or of the second.</summary>
    [Theory]
    [InlineData("""{"Miles":[2500,0,0],"Companions":[{"Id":7,"Name":"Ray","Face":"un4","Score":900,"Miles":700}],"Opened":[0],"Packed":[],"Car":5,"Multiplier":4,"Bet":2}""", 0, 800, 3)]
    [InlineData("""{"Miles":[3000,1200,0],"Companions":[{"Id":7,"Score":1000,"Miles":1000},{"Id":9,"Score":0,"Miles":0}],"Opened":[0,1],"Packed":[],"Car":5,"Multiplier":4,"Bet":2}""", 1, 2800, 5)]
    public void A_trip_from_before_goes_on_where_it_was(string saved, int road, int left, int pieces)
    {
        var save = Newcomer.SaveOn(2);
        using (new Newcomer(save))
            PrefsManager.SetString(BoardGameKeys.Progress, saved);
        using var player = new Newcomer(save);
        var trip = player.Get<BoardGameProgress>();
        Assert.Equal((road, left, pieces), (trip.Road, trip.MilesLeft, trip.Roads.Done));
        Assert.Equal((5, 4, 2, 0), (trip.Car, trip.Multiplier, trip.Bet, trip.Ready.Count()));
        trip.Build(left);
        Assert.Equal((pieces + 4 - pieces % 4, 4 - pieces % 4 > 2 ? 2 : 1), (trip.Roads.Done, trip.Ready.Count()));
    }

    [Theory]
    [InlineData("5;;x2; ;7", "5 x2 7")]
    [InlineData("1 000;2,0;Х5;1e3", "1000 2 x5 1000")]
    [InlineData("5;x2;x", "'cell 3': 'x' has no number after the multiplier sign.")]
    [InlineData("2,5", "'cell 1': '2,5' is not a whole number.")]
    [InlineData("99999999999", "'cell 1': '99999999999' is not a whole number.")]
    public void The_stops_of_a_board_are_written_in_a_line(string text, string stops)
    {
        string read;
        try
        {
            read = string.Join(' ', BoardGameCellsFormat.Parse(text).Select(stop => stop.Text));
        }
        catch (FormatException error)
        {
            read = error.Message;
        }
        Assert.Equal(stops, read);
    }

    /// <summary>Spins that cost nothing, bets that pay the player, and empty chests.</summary>
    [Theory]
    [InlineData("", "", null)]
    [InlineData("\"SegmentCost\": 1000", "\"SegmentCost\": 0", "no segment cost: 0")]
    [InlineData("[1, 2, 3]", "[1, 0]", "is free")]
    [InlineData("x2;10;x3;x2;20", "x-2;10;x3;x2;20", "holds nothing")]
    [InlineData("\"Cells\": \"", "\"Cells\": \"5;x2\", \"Old\": \"", "a color without a stop")]
    [InlineData("\"CurrencyHammer\"", "\"Marbles\"", "Marbles")]
    public void Numbers_that_nobody_could_play_with_are_refused(string part, string instead, string? problem)
    {
        var text = File.ReadAllText(Path.Combine(PackagedBalance.Folder, "../board_game_balance.json"));
        Assert.Contains(part, text);
        var error = Record.Exception(() => BalanceDocument.Read<BoardGameBalanceData>(part == "" ? text : text.Replace(part, instead), (board, report) => board.Check(report)));
        Assert.Equal(problem is null, error is null);
        Assert.Contains(problem ?? "", error?.Message ?? "");
    }

    sealed class Lesson : IGameModule
    {
        public void Core(ScopeBuilder services) => services.Tutorial<BoardGameLesson>(TutorialOrder.BoardGame);
    }

    static void Meet(BoardGameProgress trip, params (int Id, int Score)[] others) => trip.Meet(others.Select(other => new Companion { Id = other.Id, Score = other.Score }));

    static int Fuel(Newcomer player) => player.Get<GameStats>().Get(RewardId.Fuel).CurrentAmount;
    static int Gems(Newcomer player) => player.Get<GameStats>().Get(RewardId.CurrencyGem).CurrentAmount;

    static Newcomer Enter(OwnBackend backend, Engine.MemoryStore save)
    {
        var player = backend.Open(save);
        // Rewards that were promised before the game was killed are given first.
        player.Game.Play(3);
        player.OpenChests();
        Visit(player);
        // A pack that he hasn't seen opens over the board.
        player.Game.Play(3);
        player.Ui.OpenedWindows.OfType<OfferPopup>().FirstOrDefault()?.Close();
        return player;
    }

    static void Visit(Newcomer player)
    {
        player.Begin(RoadTrip.Definition.ExternalId);
        player.Get<RoadTrip>().EnterAsync().Detach();
        player.WaitFor<BoardGameScreen>();
    }
}
