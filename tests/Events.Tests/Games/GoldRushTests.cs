using LiveOps;
using Robot;
using static Game.CalendarEventState;
using static Game.Tests.OwnBackend;

namespace Events.Tests;

/// <summary>The mine of Gold Rush, from the first drill to the last chance.</summary>
public sealed class GoldRushTests
{
    /// <summary>The game is killed during a walk, while Clem digs, after a payment, and on the way to the next mine.</summary>
    [Fact]
    public void Three_mines_are_dug_to_the_ground_and_each_block_pays_once()
    {
        using var backend = new OwnBackend();
        var save = Newcomer.SaveOn(2);
        var player = Enter(backend, save);
        player.Get<GameStats>().Get(RewardId.CurrencyDrill).Add(40);
        var (earned, spent, steps, dug) = (0, 0, 0, new HashSet<(int, Cell)>());
        while (Mine(player) is var mine && (mine.Plan.Number, mine.CanLeave) != (2, true))
        {
            Assert.True(++steps < 400, "It never ends.");
            var (before, price) = (Purse(player), mine.Digging is { } digging && !mine.IsThrough ? mine.PriceOf(digging) : 0);
            var step = player.Get<GoldRushGame>().StepAsync(default);
            if (price > 0 && price <= before.Drills)
                spent += price;
            // The result is saved before it is shown, so only the show is lost.
            if (steps % 7 == 0)
            {
                player.Dispose();
                player = Enter(backend, save);
            }
            else if (!step.IsCompleted)
                player.Game.Play(5);
            mine = Mine(player);
            Count(mine);
            Assert.Equal((40 - spent, earned), Purse(player));
            if (mine.Digging is null || mine.PriceOf(mine.Digging.Value) <= Purse(player).Drills)
                continue;
            // Clem digs on while the game is closed.
            var left = mine.Left;
            if (steps % 5 == 0)
            {
                player.Dispose();
                backend.Ahead += left;
                player = Enter(backend, save, left);
            }
            else
                player.Pass(left);
            player.Game.Play(5);
            Count(Mine(player));
        }
        Assert.Equal(3, dug.Select(block => block.Item1).Distinct().Count());
        player.Dispose();

        void Count(GoldMine mine)
        {
            foreach (var place in mine.Field.Places.Where(place => mine.Field[place].IsDug && dug.Add((mine.Plan.Number, place))))
                earned += mine[place].Nuggets;
        }
    }

    [Theory]
    [InlineData(null)]
    [InlineData(typeof(DrillsPopup))]
    [InlineData(typeof(GoldPassPopup))]
    [InlineData(typeof(LeaveMinePopup))]
    [InlineData(typeof(ExchangeWindow))]
    public void When_the_event_ends_all_its_windows_close_and_the_next_run_begins_anew(Type? open)
    {
        using var backend = new OwnBackend();
        using var player = Enter(backend, Newcomer.SaveOn(2));
        player.Get<GoldRushGame>().StepAsync(default).Detach();
        if (open == typeof(ExchangeWindow))
            player.Ui.GetWindow<ExchangeWindow>().Open(player.Get<GoldRushGame>().Exchange);
        else if (open is not null)
            player.Ui.GetWindow(open).OpenByFade();
        player.Game.Play(1);
        player.Pass(TimeSpan.FromSeconds(player.Get<GoldRushGame>().Event.SecondsLeft.CurrentValue));
        Play(player.Game, 10);
        Assert.DoesNotContain(player.Ui.OpenedWindows, window => window is MineScreen or IPartOf<MineScreen> or ExchangeWindow);
        Assert.NotNull(player.Open<GoldRushClosingPopup>());
        // The player gets what was in the block that Clem was digging.
        Assert.Equal((true, Mine(player)[new(2, 0)].Nuggets), (Mine(player).Field.Cells.Any(cell => cell.IsDug), Purse(player).Nuggets));

        player.Close<GoldRushClosingPopup>();
        Visit(player);
        Assert.Equal((0, 0), Purse(player));
        Assert.True(Mine(player).IsNew);
        player.Get<GoldRushGame>().StepAsync(default).Detach();
        player.Game.Play(5);
        Assert.NotNull(Mine(player).Digging);
    }

    [Fact]
    public void Drills_that_were_bought_for_gems_wait_for_the_next_run()
    {
        using var backend = new OwnBackend();
        using var player = Enter(backend, Newcomer.SaveOn(2));
        var (gems, drills) = Mine(player).Numbers.Swap;
        player.Get<GameStats>().Get(RewardId.CurrencyGem).Add(gems);
        player.Ui.ShowWindowByFade<DrillsPopup>();
        player.WaitFor<DrillsPopup>();
        player.Tap($"{gems}");
        player.Game.Play(3);
        Assert.Equal(drills, Purse(player).Drills);

        player.Pass(TimeSpan.FromSeconds(player.Get<GoldRushGame>().Event.SecondsLeft.CurrentValue));
        Play(player.Game, 10);
        player.Close<GoldRushClosingPopup>();
        Visit(player);
        Assert.Equal(drills, Purse(player).Drills);
    }

    /// <summary>
    /// The run uses a server's document, and the game is restarted in between. The player is there when the mine closes, and buys the pass and 60
    /// drills during the last trade.
    /// </summary>
    [Fact]
    public void A_run_ends_with_a_last_trade_and_what_is_paid_for_meanwhile_waits_for_the_next_one()
    {
        const string gems = """{"Par0":"CurrencyGem","Par1":"Currency","Par2":"7"}""";
        var server = new RemoteServer();
        server.Values["gold_rush_shop"] = $$"""
            {"_version":9,"_swapPrice":3,"_softShopConfigs":[{"_rewardData":{{gems}},"_rvRewardData":{{gems}},"_price":40,"_limitedAmount":true,"_availableAmount":9,"_uniqueID":"seven"}]}
            """;
        using var backend = new OwnBackend();
        using var player = backend.Open(Newcomer.SaveOn(2), server);
        Visit(player);
        player.Reload();
        Visit(player);
        player.Get<GameStats>().Get(RewardId.CurrencyGoldNugget).Add(130);
        player.Ui.ShowWindowByFade<MapPopup>(WindowOpenSource.Manual);
        player.Pass(TimeSpan.FromSeconds(player.Get<GoldRushGame>().Event.SecondsLeft.CurrentValue));
        Play(player.Game, 10);
        player.Close<GoldRushClosingPopup>();
        player.Game.Play(3);
        // He still looks at the map, and has his buttons there.
        Assert.False(player.Get<QueuedEventsController>().HasCurrentEvent);
        player.Close<MapPopup>();

        var before = player.Get<GameStats>().Get(RewardId.CurrencyGem).CurrentAmount;
        player.WaitFor<ExchangeWindow>();
        player.Get<GoldRushGame>().Exchange.Buy("seven")!.Detach();
        player.Game.Play(3);
        Assert.Equal((90, before + 7), (Purse(player).Nuggets, player.Get<GameStats>().Get(RewardId.CurrencyGem).CurrentAmount));
        foreach (var reward in player.Get<GoldRushStall>().Pass.Rewards.Where(reward => reward.Type is RewardType.Currency or RewardType.Progress))
            player.Get<RewardService>().ApplyRewardImmediate(reward.AsBought());
        Assert.False(Mine(player).HasPass);

        player.Close<ExchangeWindow>();
        player.Tap("KEEP TRADING");
        Assert.NotNull(player.Open<ExchangeWindow>());
        player.Close<ExchangeWindow>();
        player.Tap("LET HIM PICK");
        player.Game.Play(2);
        Assert.Null(player.Open<ExchangeWindow>());
        Assert.Equal((10, false), (Purse(player).Nuggets, CanWrite(player)));

        Visit(player);
        Assert.Equal((60, 0, true), (Purse(player).Drills, Purse(player).Nuggets, Mine(player).HasPass));
    }

    /// <summary>The backend needs a moment to say that the event is over.</summary>
    [Theory]
    [InlineData(5, false)]
    [InlineData(500, true)]
    public void Who_opens_the_game_after_the_end_finds_the_salesman_waiting_if_he_can_pay(int nuggets, bool isOffered)
    {
        using var backend = new OwnBackend();
        var save = Newcomer.SaveOn(2);
        using (var player = Enter(backend, save))
            player.Get<GameStats>().Get(RewardId.CurrencyGoldNugget).Add(nuggets);
        (backend.Ahead, backend.IsAway) = (TimeSpan.FromDays(5), true);
        using var late = backend.Open(save);
        Assert.Equal(Undefined, late.Get<GoldRushGame>().Event.State.CurrentValue);
        backend.IsAway = false;
        WaitForClient(late.Game);
        late.WaitFor<GoldRushClosingPopup>();
        late.Close<GoldRushClosingPopup>();
        Play(late.Game, 30);
        Assert.Equal(isOffered, late.Open<ExchangeWindow>() is not null);
        // The present would be drills.
        Assert.Null(late.Open<ExchangeWindow>()?.Present);
    }

    /// <summary>A quick player needs nine seconds for a block. In the end he has hundreds of nuggets, and only the last block of the second mine is left.</summary>
    [Fact]
    public void The_drills_of_the_salesmans_present_are_enough_for_a_whole_mine_and_most_of_the_next()
    {
        using var backend = new OwnBackend();
        using var player = Enter(backend, Newcomer.SaveOn(2));
        var (mine, drills, blocks) = (Mine(player), player.Get<GoldRushGame>().Exchange.Present!.Reward.GetIntAmount(), 0);
        while (mine.PriceOf(mine.Next!.Value) is var price && price <= drills)
        {
            mine.Open(mine.Next.Value);
            (drills, blocks) = (drills - price, blocks + 1);
            if (mine.Leftovers == 0)
                mine.Leave();
        }
        Assert.Equal(1, mine.Plan.Number);
        Assert.InRange(blocks, 27, 30);
    }

    /// <summary>The reward of a block is still flying when he is back.</summary>
    [Fact]
    public void Who_leaves_the_mine_and_comes_right_back_goes_on_at_once()
    {
        using var backend = new OwnBackend();
        using var player = Enter(backend, Newcomer.SaveOn(2));
        player.Get<GameStats>().Get(RewardId.CurrencyDrill).Add(20);
        foreach (var block in new Cell[] { new(2, 0), new(2, 1) })
            Mine(player).Open(block);
        Mine(player).Dig(new(1, 1));
        var drilling = player.Get<GoldRushGame>().StepAsync(default);
        PlayShort(() => player.Get<GameStats>().CurrencyStats.GetCache(RewardId.CurrencyGem) > 0);
        player.Open<MineScreen>()!.Close();
        player.Get<GoldRushGame>().EnterAsync().Detach();
        PlayShort(() => player.Open<MineScreen>() is not null);
        player.Game.Play(.3);
        Assert.False(drilling.IsCompleted);
        Ask(player, new(1, 2));
        Assert.Equal(new Cell(1, 2), player.Open<MineScreen>()!.Bubble.Block);

        void PlayShort(Func<bool> isThere) => Patience.Until(isThere, () => player.Game.Play(.05), 400);
    }

    /// <summary>A server lets Clem dig for longer, and asks for no more drills.</summary>
    [Fact]
    public void A_block_costs_as_many_drills_as_before_when_he_begins_to_dig()
    {
        using var backend = new OwnBackend();
        using var player = backend.Open(Newcomer.SaveOn(2), SlowClem(3));
        Visit(player);
        var (mine, block) = (Mine(player), new Cell(2, 0));
        var price = mine.PriceOf(block);
        mine.Dig(block);
        player.Game.Play(1);
        Assert.Equal((price, true), (mine.PriceOf(block), mine.Left > TimeSpan.FromMinutes(10)));
        // Rules of offers count column by column.
        Assert.Equal((14, 6), (mine.NumberOf(block), mine.NumberOf(mine.Field.Last)));
        // In the event log, it has one number from the beginning of the dig to its end.
        var begun = mine.Describe(block).ToDictionary()["step_number"];
        mine.Open(block);
        Assert.Equal((1, 1), (begun, mine.Describe(block).ToDictionary()["step_number"]));
    }

    /// <summary>Otherwise, Clem would be through before the commercial ends.</summary>
    [Theory]
    [InlineData(30, true)]
    [InlineData(6, false)]
    public void A_commercial_is_offered_only_for_what_takes_longer(double left, bool isOffered)
    {
        using var backend = new OwnBackend();
        using var player = Enter(backend, Newcomer.SaveOn(2));
        Mine(player).Dig(new(2, 0));
        player.Pass(Mine(player).Left - TimeSpan.FromSeconds(left));
        var page = player.Open<MineScreen>()!;
        Ask(player, new(2, 0));
        Assert.Equal((true, isOffered), (page.Bubble.Drill.Node.IsActive, page.Bubble.Video.Button.Node.IsActive));
        // In the event log, a commercial that takes off more than is left ends the work now, and not before it began.
        Mine(player).Hurry();
        var now = new DateTimeOffset(player.Get<FairClock>().Now).ToUnixTimeSeconds();
        Mine(player).Open(new(2, 0));
        Assert.InRange((long)Mine(player).Describe(new(2, 0)).ToDictionary()["end_timestamp"]!, now - 1, now + 1);
    }

    /// <summary>The commercial's button appears where the digging button was.</summary>
    [Fact]
    public void Two_quick_taps_send_him_digging_and_open_no_commercial()
    {
        using var backend = new OwnBackend();
        using var player = Enter(backend, Newcomer.SaveOn(2));
        var page = player.Open<MineScreen>()!;
        Ask(player, new(2, 0));
        player.TapTwice(page.Bubble.Start);
        Assert.Equal((true, true, false), (Mine(player).Digging is not null, page.Bubble.Video.Button.Node.IsActive, player.Get<MAds>().AdsShowing.CurrentValue));
    }

    /// <summary>He digs for hours. There are two commercials for each block.</summary>
    [Fact]
    public void After_a_pause_a_long_dig_can_be_shortened_again()
    {
        using var backend = new OwnBackend();
        using var player = backend.Open(Newcomer.SaveOn(2), SlowClem(90));
        Visit(player);
        player.Get<GameStats>().Get(RewardId.CurrencyAdTicket).Add(9);
        var (mine, page) = (Mine(player), player.Open<MineScreen>()!);
        mine.Dig(new(2, 0));
        Ask(player, new(2, 0));
        for (var left = 2; left > 0; left--)
        {
            Assert.Equal((left, true), (mine.VideosLeft, page.Bubble.Video.Button.Node.IsActive));
            player.Tap(page.Bubble.Video.Button.Node);
            player.Pass(mine.VideoPause);
            player.Game.Play(2);
        }
        Assert.False(page.Bubble.Video.Button.Node.IsActive);
        mine.Open(new(2, 0));
        mine.Dig(new(3, 0));
        Assert.Equal((2, TimeSpan.Zero), (mine.VideosLeft, mine.VideoPause));
    }

    /// <summary>The work takes as long as if he had begun it with the pass.</summary>
    [Fact]
    public void The_pass_takes_off_what_it_would_have_saved_from_the_beginning()
    {
        using var backend = new OwnBackend();
        using var player = backend.Open(Newcomer.SaveOn(2), SlowClem(3));
        Visit(player);
        var (mine, block) = (Mine(player), new Cell(2, 0));
        mine.Dig(block);
        player.Pass(TimeSpan.FromSeconds(mine[block].EasyWork.Seconds - 60));
        mine.GetPass();
        Assert.Equal(60, mine.Left.TotalSeconds, 5d);
    }

    /// <summary>Only the first mine leads to the pass.</summary>
    [Theory]
    [InlineData(0, typeof(GoldPassPopup))]
    [InlineData(1, typeof(DrillsPopup))]
    public void Who_lacks_drills_is_offered_the_pass_first(int number, Type offer)
    {
        using var backend = new OwnBackend();
        using var player = Enter(backend, Newcomer.SaveOn(2));
        var drills = player.Get<GameStats>().Get(RewardId.CurrencyDrill);
        for (var mine = 0; mine < number; mine++)
            Mine(player).Leave();
        drills.Spend(drills.CurrentAmount);
        player.Open<MineScreen>()!.Close();
        player.Game.Play(2);
        Visit(player);
        // The block that comes next is open.
        Patience.Until(() => player.Open<MineScreen>()!.Bubble.Block == Mine(player).Next, () => player.Game.Play(1), 20);
        player.Tap(player.Open<MineScreen>()!.Bubble.Drill.Node);
        player.Game.Play(1);
        Assert.Contains(player.Ui.OpenedWindows, offer.IsInstanceOfType);
    }

    /// <summary>When he comes back, the bubble of a block that is left beside the last row is open.</summary>
    [Fact]
    public void What_is_left_in_a_mine_never_hides_the_way_to_the_next_one()
    {
        using var backend = new OwnBackend();
        using var player = Enter(backend, Newcomer.SaveOn(2));
        player.Open<MineScreen>()!.Close();
        var mine = Mine(player);
        while (!mine.CanLeave)
            mine.Open(mine.Field.Places.Last(place => MinePlan.CanDig(mine.Field, place)));
        player.Game.Play(2);
        Visit(player);
        var page = player.Open<MineScreen>()!;
        Assert.Equal((true, mine.Next), (page.NextButton.Node.IsActive, page.Bubble.Block));
        var (bubble, way) = (page.Bubble.Rect, page.NextButton.Rect);
        Assert.True(bubble.From(way, way.Max).Y < bubble.Min.Y);
    }

    /// <summary>The pass opens the frame, but Clem digs one block at a time.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_buys_the_pass_at_a_golden_frame_can_dig_there_or_is_told_why_not(bool isBusy)
    {
        using var backend = new OwnBackend();
        using var player = Enter(backend, Newcomer.SaveOn(2));
        var (mine, page) = (Mine(player), player.Open<MineScreen>()!);
        var framed = mine.Field.Places.First(place => mine[place].NeedsPass && MinePlan.CanReach(mine.Field, place));
        if (isBusy)
            mine.Dig(new(2, 0));
        Ask(player, framed);
        Assert.True(page.Bubble.Pass.Node.IsActive && page.PassButton.Node.IsActive);
        mine.GetPass();
        Patience.Until(() => page.Show.HasPass, () => player.Game.Play(.1), 20);
        Assert.False(page.PassButton.Node.IsActive);
        Assert.Equal(framed, page.Bubble.Block);
        Assert.Equal((!isBusy, isBusy), (page.Bubble.Start.Node.IsActive, page.Bubble.Node.All<Label>(includeInactive: false).Any(label => label.Text == "mine_busy".Localized())));
    }

    [Fact]
    public void The_next_block_can_be_chosen_while_he_digs()
    {
        using var backend = new OwnBackend();
        using var player = Enter(backend, Newcomer.SaveOn(2));
        var (mine, page) = (Mine(player), player.Open<MineScreen>()!);
        mine.Dig(new(2, 0));
        Ask(player, new(3, 0));
        Assert.Equal((new Cell(3, 0), false), (page.Bubble.Block, page.Bubble.Start.Node.IsActive));
        player.Pass(mine.Left);
        Patience.Until(() => mine.Digging is null && page.Bubble.Start.Node.IsActive, () => player.Game.Play(.2), 100);
        Assert.Equal(new Cell(3, 0), page.Bubble.Block);
    }

    [Fact]
    public void The_next_block_can_be_chosen_while_the_prize_of_the_last_one_flies()
    {
        using var backend = new OwnBackend();
        using var player = backend.Open(Newcomer.SaveOn(2));
        player.Begin(GoldRushGame.Definition.ExternalId);
        var mine = Mine(player);
        mine.Open(new(2, 0));
        mine.Open(new(2, 1));
        player.Get<GameStats>().Get(RewardId.CurrencyDrill).Add(9);
        Visit(player);
        var page = player.Open<MineScreen>()!;
        Ask(player, new(1, 1));
        player.Tap(page.Bubble.Drill.Node);
        Patience.Until(() => mine.Field[new(1, 1)].IsDug && !page.Show.IsPlaying, () => player.Game.Play(.1), 100);
        player.Tap(page.PlaceOf(new(1, 2)).Node);
        Assert.Equal((new Cell(1, 2), false), (page.Bubble.Block, player.Get<GoldRushGame>().IsIdle));
    }

    /// <summary>The mine's button is at the left edge of a phone, and at the right one of a wide window.</summary>
    [Theory]
    [InlineData(720, 1280)]
    [InlineData(1600, 900)]
    public void What_calls_him_to_the_mine_leaves_its_button_free(int width, int height)
    {
        using var backend = new OwnBackend();
        using var player = backend.Open(Newcomer.SaveOn(3));
        player.Game.Runtime.Screen.Resize(width, height);
        player.Begin(GoldRushGame.Definition.ExternalId);
        PrefsManager.SetBool(GoldRushKeys.LessonEnded, true);
        player.HearTheNews();
        player.Get<GoldRushCalls>().CallNow();
        Patience.Until(() => player.Ui.Overlay.All<SpammedTip>(includeInactive: false).Any(), () => player.Game.Play(.2), 200);
        player.Game.Play(.5);
        const GameScreenScrollElementType place = GameScreenScrollElementType.GoldRush;
        var button = player.Ui.GetWindow<GameScreen>().ColumnOf(place).Shown.Single(shown => shown.Type == place).Button!.Rect;
        var tip = player.Ui.Overlay.All<SpammedTip>(includeInactive: false).Single().Node.All<Label>().Single().Node.Parent!.Rect;
        Assert.True(Math.Abs(tip.From(button, button.Center).X) > tip.Width / 2);
    }

    /// <summary>Other news waits until the player leaves the mine, but offers for miners don't.</summary>
    [Fact]
    public void What_is_sold_to_miners_opens_over_the_mine()
    {
        using var backend = new OwnBackend();
        using var player = Enter(backend, Newcomer.SaveOn(2));
        var offers = player.Get<OffersService>();
        PlayUntil(player.Game, () => offers.Find(GoldRushGame.Definition, RewardId.CurrencyDrill) is not null);
        offers.Show(offers.Find(GoldRushGame.Definition, RewardId.CurrencyDrill)!);
        player.Game.Play(2);
        Assert.NotNull(player.Open<CounterPopup>());
        Assert.NotNull(player.Open<MineScreen>());
    }

    /// <summary>A server allows one reminder a day, ten minutes after the game was closed. The player is back before the first one, and sees the second.</summary>
    [Fact]
    public void Only_those_calls_to_the_mine_count_that_he_has_seen()
    {
        using var backend = new OwnBackend();
        using var player = BeCalled(backend, kind: 1);

        Assert.Equal([true, true, false], new[] { false, true, false }.Select(IsPlanned));
        player.Pass(player.Get<FairClock>().UntilMidnight);
        Assert.True(IsPlanned(false));

        bool IsPlanned(bool comes)
        {
            const string call = "gold_rush_NextDig";
            player.Game.Runtime.Application.Pause();
            var isPlanned = player.Get<MobileNotification>().TimeOf(call) is not null;
            // A notification that was shown is gone from the schedule.
            if (comes)
                player.Get<MobileNotification>().CancelLocal(call);
            player.Game.Runtime.Application.Resume();
            return isPlanned;
        }
    }

    /// <summary>The server lets Clem call ten minutes after he is through, and the player closes the game four minutes after that.</summary>
    [Fact]
    public void Clem_calls_so_long_after_his_work_and_not_after_the_players()
    {
        using var backend = new OwnBackend();
        using var player = BeCalled(backend, kind: 0);
        var mine = Mine(player);
        mine.Dig(mine.Next!.Value);
        player.Pass(mine.Left + TimeSpan.FromMinutes(4));
        player.Game.Runtime.Application.Pause();
        var call = player.Get<MobileNotification>().TimeOf("gold_rush_Ready")!.Value - player.Game.Runtime.Clock.Provider.GetUtcNow();
        Assert.InRange(call.TotalMinutes, 5, 6);
    }

    /// <summary>A player who was in the mine before, and whose server allows one reminder a day, after ten minutes.</summary>
    static Newcomer BeCalled(OwnBackend backend, int kind)
    {
        var server = new RemoteServer();
        server.Values["gold_rush_update"] = true;
        server.Values["gold_rush_balance"] = File.ReadAllText(Path.Combine(PackagedBalance.Folder, "../gold_rush_balance.json")).Replace("\"_mt\"", $$"""
            "_pu": {"_dl": 1, "_t": [{{kind}}], "_on": [1], "_p": [0], "_m": [10], "_hk": ["gold_rush_next_title"], "_bk": ["gold_rush_next_text"]}, "_mt"
            """).Replace("\"_version\": 1", "\"_version\": 9");
        var player = backend.Open(Newcomer.SaveOn(2), server);
        player.Game.Runtime.Host = new Desk();
        player.Get<MobileNotification>().IsAllowed = true;
        PrefsManager.SetBool(GoldRushKeys.LessonEnded, true);
        player.Begin(GoldRushGame.Definition.ExternalId);
        return player;
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Of_its_end_the_mine_tells_those_who_dig_there_and_once(bool takesPart)
    {
        using var backend = new OwnBackend();
        using var player = backend.Open(Newcomer.SaveOn(2));
        player.Game.Runtime.Host = new Desk();
        var notifications = player.Get<MobileNotification>();
        notifications.IsAllowed = true;
        PrefsManager.SetBool(GoldRushKeys.LessonEnded, true);
        var live = player.Begin(GoldRushGame.Definition.ExternalId);
        if (takesPart)
        {
            live.JoinAsync().Detach();
            PlayUntil(player.Game, () => live.IsJoined.CurrentValue);
        }
        player.Game.Runtime.Application.Pause();
        Assert.Equal((takesPart, false), (notifications.TimeOf("gold_rush_LastChance") is not null, notifications.TimeOf("event_ends_Gold Rush") is not null));
    }

    /// <summary>June leads him there, and to the salesman once he has dug another block by himself.</summary>
    [Fact]
    public void The_first_time_he_is_shown_how_to_dig_and_after_the_second_block_how_to_trade()
    {
        using var backend = new OwnBackend();
        using var player = backend.Open(Newcomer.SaveOn(2), new Lessons());
        player.Begin(GoldRushGame.Definition.ExternalId);
        var (pupil, game, steps) = (new Pupil(player.Game), player.Get<GoldRushGame>(), new List<TutorialKey>());
        player.Get<BaseTutorialService>().Tutorials.OfType<GoldRushLesson>().Single().StepCompleted += steps.Add;
        Patience.Until(() => Mine(player).Field[new(2, 0)].IsDug && player.Game.Runtime.Ui.Admits is null, pupil.Step, 600);
        player.Game.Play(3);
        Assert.Equal((GoldRushGame.LessonDrills - 1, 10), Purse(player));
        Assert.Equal([TutorialKey.MineLessonStarted, TutorialKey.MineEntered, TutorialKey.MineBlockTapped, TutorialKey.MineDigStarted, TutorialKey.MineDrillUsed], steps);
        Assert.True(PrefsManager.GetBool(GoldRushKeys.LessonEnded));
        Assert.False(player.Open<MineScreen>()!.TradeButton.Interactable);

        while (Mine(player).Field.Cells.Count(cell => cell.IsDug) < 2)
        {
            game.StepAsync(default).Detach();
            player.Game.Play(2);
        }
        Patience.Until(() => game.Exchange.Present is null, () =>
        {
            if (!pupil.FollowArrow())
                player.Game.Play(.2);
        }, 600);
        Assert.NotNull(player.Open<MineScreen>());

        // The present is proof enough that he knows the way.
        PrefsManager.DeleteKey(GoldRushKeys.TradeLessonEnded);
        player.Reload();
        Assert.True(PrefsManager.GetBool(GoldRushKeys.TradeLessonEnded));
    }

    /// <summary>A server may let Clem dig for more than an hour. The lesson gives as many drills as that takes.</summary>
    [Fact]
    public void However_long_the_first_dig_takes_the_lesson_ends_it()
    {
        using var backend = new OwnBackend();
        using var player = backend.Open(Newcomer.SaveOn(2), new Lessons(), SlowClem(90));
        player.Begin(GoldRushGame.Definition.ExternalId);
        Patience.Until(() => Mine(player).Field[new(2, 0)].IsDug, new Pupil(player.Game).Step, 600);
    }

    /// <summary>The mine closes during the lesson.</summary>
    [Fact]
    public void Who_has_not_come_to_the_mine_in_time_is_led_there_in_its_next_run()
    {
        using var backend = new OwnBackend();
        using var player = backend.Open(Newcomer.SaveOn(2), new Lessons());
        player.Begin(GoldRushGame.Definition.ExternalId);
        Patience.Until(() => player.Ui.Overlay.All<UIArrow>(includeInactive: false).Any(), () =>
        {
            player.Open<GoldRushActiveAnnouncePopup>()?.Close();
            player.Game.Play(1);
        }, 600);
        player.Pass(TimeSpan.FromSeconds(player.Get<GoldRushGame>().Event.SecondsLeft.CurrentValue));
        Play(player.Game, 10);
        Assert.Null(player.Game.Runtime.Ui.Admits);
        Assert.False(PrefsManager.GetBool(GoldRushKeys.LessonEnded));
        player.Begin(GoldRushGame.Definition.ExternalId);
        Patience.Until(() => PrefsManager.GetBool(GoldRushKeys.LessonEnded), new Pupil(player.Game).Step, 3000);
    }

    sealed class Lessons : IGameModule
    {
        public void Core(ScopeBuilder services) => new GoldRushLessonModule().Core(services);
    }

    /// <summary>A server's mines, in which the first digs take longer.</summary>
    /// <param name="factor">0.16 in the game's own document.</param>
    static RemoteServer SlowClem(int factor) => new()
    {
        Values =
        {
            ["gold_rush_update"] = true,
            ["gold_rush_balance"] = BalanceDocument.Packaged("gold_rush_balance").Replace("\"_t\": [0.16", $"\"_t\": [{factor}").Replace("\"_version\": 1", "\"_version\": 9"),
        },
    };

    static GoldMine Mine(Newcomer player) => player.Get<GoldMine>();
    static (int Drills, int Nuggets) Purse(Newcomer player) =>
        (player.Get<GameStats>().Get(RewardId.CurrencyDrill).CurrentAmount, player.Get<GameStats>().Get(RewardId.CurrencyGoldNugget).CurrentAmount);

    [Fact]
    public void The_mine_has_its_own_song_as_long_as_one_is_there()
    {
        using var backend = new OwnBackend();
        using var player = Enter(backend, Newcomer.SaveOn(2));
        var sounds = player.Get<SoundLibrary>();
        Assert.Equal(Songs.GoldRush.Key, sounds.Key);
        player.Open<MineScreen>()!.Close();
        Assert.Equal(player.Get<LevelPlan>().Song.Key, sounds.Key);
        Assert.NotEqual(Songs.GoldRush.Key, sounds.Key);
    }

    /// <summary>Whether the mailbox has no letter with this name yet, since it takes each name only once.</summary>
    static bool CanWrite(Newcomer player) =>
        player.Get<ILocalLetters>().TryAdd(new($"{GoldRushGame.Definition.Feature}_trades_{player.Get<GoldRushGame>().Event.LastRun}", "", "", []));

    /// <summary>Taps on a block. The bubble of the next one is open, and may cover it.</summary>
    static void Ask(Newcomer player, Cell block)
    {
        var page = player.Open<MineScreen>()!;
        page.Bubble.Close();
        player.Game.Play(.3);
        player.Tap(page.PlaceOf(block).Node);
    }

    static Newcomer Enter(OwnBackend backend, Engine.MemoryStore save, TimeSpan later = default)
    {
        var player = backend.Open(save);
        player.Pass(later);
        Visit(player);
        return player;
    }

    static void Visit(Newcomer player)
    {
        player.Begin(GoldRushGame.Definition.ExternalId);
        player.Get<GoldRushGame>().EnterAsync().Detach();
        player.WaitFor<MineScreen>();
    }
}
