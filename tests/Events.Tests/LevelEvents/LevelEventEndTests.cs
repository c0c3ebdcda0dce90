using Features;
using LiveOps;
using R3;
using Robot;
using static Game.Tests.OwnBackend;

namespace Events.Tests;

/// <summary>What an event with a level of its own leaves the player: the steps of its pass, and the prize for his place.</summary>
public sealed class LevelEventEndTests : IDisposable
{
    /// <summary>What the fair pays: a reagent for its first step, and gems for the same step in the bought row, and for any place in the race.</summary>
    const int Step = 15, BoughtStep = 20, Place = 7;

    /// <summary>The gems for the player's first purchase, when he comes back.</summary>
    const int FirstPurchase = 100;

    readonly OwnBackend _backend = new();
    readonly TankFair _fair = new("Card Madness");

    /// <summary>All events with a level, and the small one of these tests.</summary>
    public static TheoryData<string> Kinds => [.. ILevelEventModule.All.Select(one => one.ExternalId), "Card Madness"];

    /// <summary>The event that is tested.</summary>
    LevelEvent _event;

    public LevelEventEndTests() => _event = _fair.Event;

    public void Dispose() => _backend.Dispose();

    /// <summary>The backend is restored to each moment, too.</summary>
    [Theory]
    [InlineData(false, Step + Place)]
    [InlineData(true, Step + BoughtStep + Place)]
    public void Wherever_the_game_is_killed_the_player_gets_all_once(bool buys, int goods)
    {
        var disk = new CrashingDisk(new Dictionary<string, object> { [PrefKeys.LevelNumber] = 1 });
        List<(IReadOnlyDictionary<string, object> Save, OwnBackend Backend)> moments = [];
        int before;
        using (var player = _backend.Open(disk, [_fair, .. Worlds.Absent]))
        {
            WaitForClient(player.Game);
            before = Goods(player);
            PlayARun(player);
            if (buys)
                Buy(player, Pass(player).Deal());
            player.Pass(TimeSpan.FromDays(5));
            PlayUntil(player.Game, () => Ending(player).Next is not null && Races(player).Board.Results.State.CurrentValue == ResultState.Ready);
            Collect(player, () =>
            {
                if (moments is [] || moments[^1].Save != disk.States[^1])
                    moments.Add((disk.States[^1], _backend.CopyFiles()));
            });
            Assert.Equal((before + goods, null), (Goods(player), Ending(player).Next));
        }
        Assert.InRange(moments.Count, 3, 20);
        foreach (var (save, backend) in moments)
        {
            using var _ = backend;
            backend.Ahead = TimeSpan.FromDays(5.1);
            using var player = backend.Open(new CrashingDisk(save), [_fair, .. Worlds.Absent]);
            WaitForClient(player.Game);
            // What came while the player was away lands first.
            PlayUntil(player.Game, () => player.Open<WhileAway>() is null && !player.Get<RewardAnimator>().IsFlying);
            Play(player.Game, 2);
            Collect(player);
            Assert.Equal(before + goods + (buys ? FirstPurchase : 0), Goods(player));
        }
    }

    /// <summary>A server may sell them other things than the event's coins, and not think of a button.</summary>
    [Theory, InlineData(false), InlineData(true)]
    public void What_is_sold_to_the_guests_of_an_event_can_be_seen_there(bool isPlain)
    {
        using var player = _backend.Open(Newcomer.SaveOn(1));
        var client = WaitForClient(player.Game);
        if (isPlain)
        {
            var documents = Directory.GetFiles(PackagedBalance.Folder).ToDictionary(file => Path.GetFileNameWithoutExtension(file), File.ReadAllText);
            documents["EventOffer"] = documents["EventOffer"].Replace("StarCityManagerCurrency", "Gem").Replace("\"HasButton\": true", "\"HasButton\": false");
            client.Balance.SetData(new BalanceDocuments(documents, player.Game.Runtime.Clock.UtcNow).Balance);
        }
        _event = player.Get<LevelEvents>().All.First(one => one.Type == LevelEventType.StarCity);
        player.Begin(_event.ExternalId);
        Enter(player);
        var column = player.Open<LevelEventGameScreen>()!.ColumnOf(GameScreenScrollElementType.BackendOffer);
        PlayUntil(player.Game, () => column.Shown.Any(shown => shown.Type == GameScreenScrollElementType.BackendOffer));
        player.HearTheNews();
        player.Tap(column.Shown.First(shown => shown.Type == GameScreenScrollElementType.BackendOffer).Button.Node);
        Assert.NotNull(player.WaitFor<Offers.ThreeBundlePopup>());
    }

    [Fact]
    public void All_that_is_earned_counts_for_the_run_in_which_it_was_earned()
    {
        using var player = _backend.Open(Newcomer.SaveOn(1), [_fair, .. Worlds.Absent]);
        WaitForClient(player.Game);
        var before = Goods(player);
        PlayARun(player);
        Assert.Equal(150, Pass(player).Score.CurrentValue);
        PlayUntil(player.Game, () => Races(player).Event.Run!.Score == 150);

        // The next run has begun before the player comes back. He gets the rest of the last one, and begins anew.
        player.Pass(TimeSpan.FromDays(5));
        PlayUntil(player.Game, () => Ending(player).Next is not null);
        player.Begin(_event.ExternalId);
        Assert.Equal(0, Pass(player).Score.CurrentValue);
        Enter(player);
        Play(player.Game, 2);
        Assert.Equal((before + Step, 0), (Goods(player), Pass(player).Score.CurrentValue));
        Assert.Empty(Pass(player).Track!.Ready);
    }

    [Fact]
    public void Steps_that_become_dearer_during_a_run_take_none_away_and_move_nobody_in_the_race()
    {
        using var player = _backend.Open(Newcomer.SaveOn(1), [_fair, .. Worlds.Absent]);
        WaitForClient(player.Game);
        PlayARun(player);
        var (pass, score) = (Pass(player), Pass(player).Score.CurrentValue);
        pass.BuyStep();
        var reached = pass.Track!.Reached;
        pass.Begin([.. pass.Track.Steps.Select(step => new LevelEventBattlePassTier(step.From * 2, step.Rewards))]);
        Assert.Equal((reached, score), (pass.Track.Reached, pass.Score.CurrentValue));
    }

    /// <summary>
    /// For one start the clock is three weeks ahead, and the player gets the end of the event. Then the clock is right again, and the event is still
    /// on.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_clock_that_was_ahead_costs_no_pass_no_place_and_no_chest_and_pays_nothing_twice(bool isNextOn)
    {
        using var player = _backend.Open(Newcomer.SaveOn(1), [_fair, .. Worlds.Absent]);
        WaitForClient(player.Game);
        PlayARun(player);
        Buy(player, Pass(player).Deal());
        PlayUntil(player.Game, () => Races(player).Event.Run!.Score == 150);
        LeaveAChest(player);
        var before = Goods(player);

        Turn(player, 21);
        if (isNextOn)
            player.Begin(_event.ExternalId);
        Play(player.Game, 60);
        Collect(player);
        Assert.Equal(before + FirstPurchase + Step + BoughtStep + Place, Goods(player));

        Turn(player, -21);
        PlayUntil(player.Game, () => Races(player).Event.IsJoined.CurrentValue);
        Play(player.Game, 60);
        Assert.Equal((150, 1), (Races(player).Event.Run!.Score, LootBoxInventory.OfLevelEvents().BoxAmount));
        Enter(player);
        Assert.Equal((150, true), (Pass(player).Score.CurrentValue, Pass(player).Track!.Has(1)));
        Assert.Empty(Pass(player).Track!.Ready);
        player.Game.Root!.Get<MSceneLoader>().ReturnFromLevelEventLevel();
        Arrive(player, RedCanyon.Plan.Id);

        player.Pass(TimeSpan.FromDays(5));
        Play(player.Game, 60);
        Collect(player);
        Assert.Equal((before + FirstPurchase + Step + BoughtStep + Place, null), (Goods(player), Ending(player).Next));
    }

    [Fact]
    public void Who_has_missed_the_ends_of_two_events_gets_all_of_both_one_after_the_other()
    {
        using var player = _backend.Open(Newcomer.SaveOn(1));
        WaitForClient(player.Game);
        foreach (var one in ILevelEventModule.All.Take(2))
        {
            _event = player.Get<LevelEvents>().All.First(own => own.ExternalId == one.ExternalId);
            PlayARun(player, earned: _event.Choose(player.Get<Scope>()).BattlePassTierConfigs[9].SoftRequired);
            PlayUntil(player.Game, () => Races(player).Event.Run!.Score > 0);
        }
        player.Pass(TimeSpan.FromDays(5));
        PlayUntil(player.Game, () => player.Get<LevelEventRaces>().All.Count(race => race.Board.Results.State.CurrentValue == ResultState.Ready) == 2);
        player.GoAway(1);
        Collect(player, asksForMore: false);
        Assert.Null(Ending(player).Next);
    }

    [Fact]
    public void Who_has_missed_the_ends_of_two_runs_gets_both_prizes_together()
    {
        using var player = _backend.Open(Newcomer.SaveOn(1), [_fair, .. Worlds.Absent]);
        WaitForClient(player.Game);
        var before = Goods(player);
        for (var run = 0; run < 2; run++)
        {
            PlayARun(player);
            PlayUntil(player.Game, () => Races(player).Event.Run!.Score == 150);
            player.Pass(TimeSpan.FromDays(5));
            PlayUntil(player.Game, () => Pass(player).IsOver && player.Get<LiveOpsService>().Provider!.Mailbox.GetLeaderboardResults().Count() == run + 1);
        }
        Ending(player).Show(_event).Detach();
        Collect(player, asksForMore: false);
        Assert.Equal((before + 2 * (Step + Place), null), (Goods(player), Ending(player).Next));
    }

    /// <summary>He may go on to the next event before he asks for what the last one owes him.</summary>
    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 1)]
    [InlineData(false, 0)]
    [InlineData(true, 0)]
    public void A_chest_that_he_never_opened_there_leaves_him_its_trophies(bool goesOn, int steps)
    {
        using var player = _backend.Open(Newcomer.SaveOn(1));
        WaitForClient(player.Game);
        var (last, next) = (player.Get<LevelEvents>().All[0], player.Get<LevelEvents>().All[1]);
        _event = last;
        PlayARun(player, earned: steps * last.Choose(player.Get<Scope>()).BattlePassTierConfigs[0].SoftRequired);
        LeaveAChest(player);
        player.Pass(TimeSpan.FromDays(5));
        player.Begin(GeneralRace.Definition.ExternalId);
        PlayUntil(player.Game, () => Ending(player).Next is not null);
        if (goesOn)
        {
            _event = next;
            PlayARun(player);
            _event = last;
        }
        Collect(player);
        Assert.Equal(2, player.Get<GeneralRace>().Tokens.CurrentAmount);
    }

    /// <summary>The offer is closed while the payment is on its way. Players who have bought the row in the pass's own window don't see the offer.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_pays_late_for_his_last_chance_gets_all_that_he_has_earned(bool buysAtOnce)
    {
        using var player = _backend.Open(Newcomer.SaveOn(1), [_fair, .. Worlds.Absent]);
        WaitForClient(player.Game);
        var before = Goods(player);
        AskForTheRest(player);
        if (buysAtOnce)
            Buy(player, Pass(player).Deal(), TestCard.Slow);
        player.Tap("CLAIM");
        player.Game.Play(2);
        Assert.Equal(!buysAtOnce, player.Open<LastChanceOfferPopup>() is not null);
        if (!buysAtOnce)
            Buy(player, Pass(player).Deal(), TestCard.Slow);
        Collect(player);
        Assert.Equal((before + Step + Place, null), (Goods(player), Ending(player).Next));

        PlayUntil(player.Game, () => Ending(player).Next is not null);
        Collect(player);
        Assert.Equal((before + Step + Place + BoughtStep, null), (Goods(player), Ending(player).Next));
        Assert.DoesNotContain(player.Ui.GetWindow<GameScreen>().ColumnOf(GameScreenScrollElementType.LevelEvents).Shown, shown => shown.Button.Text == "CLAIM");
    }

    /// <summary>His visit begins with it, too.</summary>
    [Fact]
    public void Who_is_called_away_while_he_takes_what_he_is_owed_gets_it_once()
    {
        using var errors = new ErrorLog();
        using var player = _backend.Open(Newcomer.SaveOn(1), [_fair, .. Worlds.Absent]);
        WaitForClient(player.Game);
        var before = Goods(player);
        AskForTheRest(player);
        player.GoAway(1);
        Collect(player, asksForMore: false);
        Assert.Equal((before + Step + Place, null), (Goods(player), Ending(player).Next));
        Assert.Empty(errors.Errors);
    }

    /// <summary>The player has left the level before the coins have landed.</summary>
    [Fact]
    public void Money_that_still_flies_when_the_player_leaves_counts_for_the_pass()
    {
        using var player = _backend.Open(Newcomer.SaveOn(1), [_fair, .. Worlds.Absent]);
        player.Begin(_event.ExternalId);
        Enter(player);
        player.Get<RewardService>().ApplyReward(new(RewardId.Money, RewardType.Money, 500), player.Ui.GetWindow<GameScreen>().Node).Detach();
        player.Game.Root!.Get<MSceneLoader>().ReturnFromLevelEventLevel();
        Arrive(player, RedCanyon.Plan.Id);
        Enter(player);
        Play(player.Game, 2);
        Assert.Equal(500, Pass(player).Score.CurrentValue);
    }

    /// <summary>And players who can't join any more still get their last prizes.</summary>
    [Fact]
    public void Who_gets_no_answer_isnt_kept_and_finds_his_prize_at_the_billboard()
    {
        using var player = _backend.Open(Newcomer.SaveOn(1), [_fair, .. Worlds.Absent]);
        WaitForClient(player.Game);
        var before = Goods(player);
        PlayARun(player);
        player.Pass(TimeSpan.FromDays(5));
        PlayUntil(player.Game, () => Races(player).Board.Results.State.CurrentValue == ResultState.Ready);
        player.Get<RaceFinish>().Show(Races(player).Board).Detach();
        player.WaitFor<RaceResultScreen>();
        _backend.IsAway = true;
        player.Press(Key.Escape);
        PlayUntil(player.Game, () => player.Open<ConnectionPopup>()?.Node.All<WindowFrame>().Single().CloseButton.Node.ActiveSelf == true);
        player.Close<ConnectionPopup>();
        player.Press(Key.Escape);
        Assert.Null(player.Open<RaceResultScreen>());

        _backend.IsAway = false;
        PrefsManager.DeleteKey(PrefKeys.KnownFeatures);
        player.Serve(("tank_fair_from", new { Level = 9 }));
        PlayUntil(player.Game, () => Billboard(player) == DetourState.Over);
        Collect(player);
        Assert.Equal(before + Step + Place, Goods(player));
    }

    [Theory]
    [MemberData(nameof(Kinds))]
    public void Each_event_lives_pays_and_leaves_nothing_behind(string kind)
    {
        using var player = _backend.Open(Newcomer.SaveOn(2), kind == _fair.Event.ExternalId ? [_fair, .. Worlds.Absent] : []);
        WaitForClient(player.Game);
        _event = player.Get<LevelEvents>().All.First(one => one.ExternalId == kind);
        var home = player.Get<LevelPlan>().Id;
        player.Level.SetMoney(new(777));
        player.Begin(_event.ExternalId);
        Assert.Equal(DetourState.Open, Billboard(player));
        Enter(player);
        Assert.Equal(_event.Choose(player.Get<Scope>()).Config.StartMoney.GetValue(), player.Level.CurrentAmount);

        player.Ui.ShowWindowByFade<EventShopScreen>();
        var (shop, gifts) = (player.WaitFor<EventShopScreen>(), player.Get<EventGifts>());
        player.Tap("FREE");
        Assert.Equal((true, false), (gifts.HasSponsored, gifts.HasFree));
        Play(player.Game, 3);
        player.OpenChests();
        player.Get<GameStats>().Get(RewardId.CurrencyAdTicket).Add(1);
        player.Tap(shop.Node.All<UIRewardedButton>().Single().Button.Node);
        Assert.Equal((false, false), (gifts.HasSponsored, gifts.HasFree));
        Assert.InRange(gifts.UntilFree.TotalMinutes, 118, 120);
        Play(player.Game, 3);
        player.OpenChests();
        player.Open<EventShopScreen>()?.CloseByFade();
        Play(player.Game, 1);

        player.Level.Add(Pass(player).Track!.Steps[2].From);
        Play(player.Game, 3);
        player.Get<PassDesk>().Show(Pass(player));
        player.WaitFor<PassScreen>();
        player.Tap("CLAIM");
        Assert.Empty(Pass(player).Track!.Ready);
        BuyAStep(player);
        Play(player.Game, 3);
        player.OpenChests();
        player.Open<PassScreen>()?.CloseByFade();
        player.Game.Root!.Get<MSceneLoader>().ReturnFromLevelEventLevel();
        Arrive(player, home);
        Assert.Equal(777, player.Level.CurrentAmount);

        player.Pass(TimeSpan.FromDays(5));
        PlayUntil(player.Game, () => Races(player).Board.Results.State.CurrentValue == ResultState.Ready);
        Assert.Equal(DetourState.Over, Billboard(player));
        Collect(player);
        Assert.NotEqual(DetourState.Over, Billboard(player));
        Assert.True(Ending(player).Next is null && Pass(player).Track is null && Races(player).Board.Results.State.CurrentValue == ResultState.None);
    }

    [Fact]
    public void Who_only_looks_at_an_event_sees_all_it_pays_and_is_owed_nothing()
    {
        using var player = _backend.Open(Newcomer.SaveOn(1), [_fair, .. Worlds.Absent]);
        WaitForClient(player.Game);
        player.Begin(_event.ExternalId);
        player.Ui.ShowModeledWindowByFade<DetoursScreen, IDetours>(player.Get<Detours>());
        player.Game.Play(1);
        player.Tap(player.Open<DetoursScreen>()!.Node.All<Label>().Single(label => label.Text == "tank_fair_line".Localized()).Node);
        var prizes = player.WaitFor<PrizesScreen>();
        Assert.Equal(2 * _event.Choose(player.Get<Scope>()).BattlePassTierConfigs.Count, prizes.Node.All<PrizeCell>().Count());
        player.Tap("START");
        Arrive(player, _event.Plan.Id);
        // Without points, the player has no place in the race either.
        Play(player.Game, 70);
        Assert.Equal((true, 0), (Races(player).Event.IsJoined.CurrentValue, Races(player).Board.Place.CurrentValue));
        player.Game.Root!.Get<MSceneLoader>().ReturnFromLevelEventLevel();
        Arrive(player, RedCanyon.Plan.Id);

        // The page of the pass sells nothing any more that would be worth nothing.
        player.Get<PassDesk>().Show(Pass(player));
        player.WaitFor<PassScreen>();
        player.Pass(TimeSpan.FromDays(5));
        Play(player.Game, 5);
        Assert.Null(player.Open<PassScreen>());
        Assert.Equal((null, false), (Ending(player).Next, Pass(player).IsOver));
    }

    static void Turn(Newcomer player, int days)
    {
        var clock = (SimulatedTime)player.Game.Runtime.Clock.Provider;
        clock.SetUtcNow(clock.GetUtcNow().AddDays(days));
        player.Game.Restart();
        player.Game.EnterLevel();
        WaitForClient(player.Game);
    }

    static void Buy(Newcomer player, Deal deal, TestCard card = TestCard.Good)
    {
        player.Get<MIAPManager>().BuyProductAsync(deal).Detach();
        player.Game.Play(.5);
        TestShop.Answer(card);
        player.Game.Play(2);
    }

    /// <summary>Buys a step, which counts for the pass, but not for the race.</summary>
    void BuyAStep(Newcomer player)
    {
        player.Get<GameStats>().Get(RewardId.CurrencyGem).Add(PassSale.StepPrice);
        player.Game.Play(1);
        var (gems, reached, told) = (Goods(player), Pass(player).Track!.Reached, 0);
        player.Get<QuestEvents>().BattlePassEventLevelAchieved.Subscribe(reached => told = reached.Level);
        player.Tap($"{PassSale.StepPrice}");
        Assert.Equal((gems - PassSale.StepPrice, reached + 1, reached + 1), (Goods(player), Pass(player).Track!.Reached, told));
        Assert.True(Pass(player).Score.CurrentValue < Pass(player).Track!.Steps[reached].From);
    }

    /// <summary>Earns 150 or more, spends 100 of that, and comes home.</summary>
    void PlayARun(Newcomer player, double earned = 50)
    {
        player.Begin(_event.ExternalId);
        Enter(player);
        player.Level.Add(100);
        player.Level.Add(-100);
        player.Level.Add(earned);
        Play(player.Game, 3);
        player.Game.Root!.Get<MSceneLoader>().ReturnFromLevelEventLevel();
        Arrive(player, RedCanyon.Plan.Id);
    }

    /// <summary>Plays a run, and comes to the event's billboard days later.</summary>
    void AskForTheRest(Newcomer player)
    {
        PlayARun(player);
        player.Pass(TimeSpan.FromDays(5));
        PlayUntil(player.Game, () => Ending(player).Next is not null && Races(player).Board.Results.State.CurrentValue == ResultState.Ready);
        Ending(player).Show(_event).Detach();
        player.WaitFor<PassScreen>();
    }

    void LeaveAChest(Newcomer player) => LootBoxInventory.OfLevelEvents().AddNew(
        LootBoxDataToOpen.Of(_event.FreeChest.GetBoxData(), RewardSource.LevelEventShop, player.Get<GameStats>()), 1, LootBoxAdditionType.ToTheEnd);

    void Enter(Newcomer player)
    {
        player.Get<LevelEventEntry>().Enter(_event).Detach();
        Arrive(player, _event.Plan.Id);
    }

    static void Arrive(Newcomer player, string level)
    {
        PlayUntil(player.Game, () => player.Game.Root?.Find<MSceneLoader>() is { IsSceneLoading: false, Gameplay: not null } && player.Get<LevelPlan>().Id == level, 60);
        player.Game.Play(5);
    }

    /// <summary>Takes all that is offered with taps, as players do.</summary>
    void Collect(Newcomer player, Action? watch = null, bool asksForMore = true)
    {
        for (var second = 0; second < (asksForMore ? 20 : 60); second++)
        {
            watch?.Invoke();
            if (player.Open<PassScreen>() is { IsClosing: false })
                player.Tap(player.Get<PassDesk>().Shown!.Track!.Ready.Any() ? "CLAIM" : "GOT IT");
            else if (player.Open<LastChanceOfferPopup>() is { IsClosing: false } offer)
                player.Tap(offer.Node.All<WindowFrame>().First().CloseButton.Node);
            else if (player.Open<HandingOver>() is { IsClosing: false } host)
                player.Tap(host.ClickHandler.Node);
            else if (player.Open<RaceResultScreen>() is { IsClosing: false })
                player.Tap("CLAIM");
            else if (!asksForMore)
                player.OpenChests();
            else if (second % 5 == 0 && Ending(player).Next is { } next)
                Ending(player).Show(next).Detach();
            Play(player.Game, 1);
        }
    }

    DetourState? Billboard(Newcomer player) => player.Get<Detours>().List().FirstOrDefault(detour => detour.Event == _event)?.State;
    EventPass Pass(Newcomer player) => player.Get<EventPasses>()[_event];
    LevelEventRace Races(Newcomer player) => player.Get<LevelEventRaces>()[_event];
    static LevelEventEnding Ending(Newcomer player) => player.Get<LevelEventEnding>();
    /// <summary>The player's gems, and as much as he has of the reagent.</summary>
    static int Goods(Newcomer player) =>
        player.Get<GameStats>().Get(RewardId.CurrencyGem).CurrentAmount + player.Get<OrdersStorage>().GetAmount(OrderItemType.reagent_octane);
}
