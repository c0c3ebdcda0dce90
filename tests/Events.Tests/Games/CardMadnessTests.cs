using Robot;
using static Game.Tests.OwnBackend;

namespace Events.Tests;

/// <summary>The card table, from the first deck to the end of the event.</summary>
public sealed class CardMadnessTests
{
    static readonly RewardId[] Purse = [RewardId.CurrencyGem, RewardId.CurrencyBourbon, RewardId.CurrencyHammer, RewardId.CurrencyChargingCell, RewardId.CurrencyCardMadnessToken];

    /// <summary>
    /// The game is killed at each pause: after the payment, after a prize, after a bomb with and without a shield, and while another chance is
    /// offered.
    /// </summary>
    [Fact]
    public void Whatever_was_decided_holds_when_the_game_is_killed_before_it_was_shown()
    {
        using var backend = new OwnBackend();
        var save = Newcomer.SaveOn(2);
        var player = Enter(backend, save);
        var seen = new HashSet<string>();
        for (var step = 0; step < 90; step++)
        {
            player.Get<GameStats>().Get(RewardId.CurrencyCardMadnessToken).SetAtLeast(10);
            if (step % 13 == 5)
                player.Get<RewardService>().ApplyRewardImmediate(step % 2 == 0 ? CardRescue.Shield : CardRescue.Chance);
            var (cards, before, purse) = (Cards(player), Describe(Cards(player)), Count(player));
            var (bank, wasLost, wasStarted) = (cards.Bank.ToList(), cards.IsLost, cards.IsStarted);
            Patience.Until(() => player.Get<CardMadnessGame>().IsIdle, () =>
            {
                // A card that was won is shown over the table.
                if (player.Ui.OpenedWindows[^1] is not CardMadnessGameScreen and var show)
                    show.CloseByFade();
                player.Game.Play(1);
            }, 30);
            player.Get<CardMadnessGame>().StepAsync(default).Detach();
            var after = Describe(cards);
            Assert.NotEqual(before, after);
            var isKilled = step % 3 == 0;
            if (isKilled)
            {
                player.Dispose();
                player = Enter(backend, save);
            }
            else
                TakePrizes(player);
            cards = Cards(player);
            Assert.Equal(after, Describe(cards));
            seen.Add($"{wasStarted} {wasLost} {cards.IsStarted} {cards.IsLost} {isKilled}");
            // The player's purse only changes with the price of a deck, and with a deck that he has won.
            var got = Count(player).Zip(purse, (now, then) => now - then).ToArray();
            if (!wasStarted)
                Assert.Equal([0, 0, 0, 0, -10], got);
            else if (cards.IsStarted || wasLost)
                Assert.All(got, amount => Assert.Equal(0, amount));
            else
                Assert.All(bank, prize => Assert.True(Array.IndexOf(Purse, prize.ID) is -1 and var money || got[Array.IndexOf(Purse, prize.ID)] >= prize.GetIntAmount()));
        }
        player.Dispose();
        Assert.InRange(seen.Count, 8, 20);
    }

    /// <summary>A shield or chance that he refuses isn't used up. A bomb that was removed stays away, even after a restart.</summary>
    [Fact]
    public void A_shield_and_another_chance_take_one_bomb_each()
    {
        using var backend = new OwnBackend();
        var save = Newcomer.SaveOn(2);
        var player = Enter(backend, save);
        player.Get<GameStats>().Get(RewardId.CurrencyAdTicket).Add(2);
        Tap(player, table => table.Start);
        WinRound(player);

        Tap(player, table => table.Shield);
        Tap(player, table => table.Refuse);
        Assert.Equal((0, true), (Cards(player).Shields, Cards(player).IsShieldFree));
        // While the cards are being mixed, he follows his own. Once they lie, he gets the shield.
        Tap(player, table => table.Go);
        player.Tap(player.Open<CardMadnessGameScreen>()!.Table.Shield.Node);
        Assert.Equal("cards_shield_late".Localized(), player.Tip);
        player.Game.Play(4);
        Tap(player, table => table.Shield);
        player.Tap("1");
        player.Game.Play(3);
        Assert.Equal((1, false, false), (Cards(player).Shields, Cards(player).IsShieldFree, player.Open<CardMadnessGameScreen>()!.Table.Refuse.Node.IsActive));
        Pick(player, bomb: true);
        Assert.Equal((0, false, 2), (Cards(player).Shields, Cards(player).IsLost, Cards(player).Cards.Count));
        Reopen();
        Assert.DoesNotContain(Cards(player).Cards, CardGame.IsBomb);
        WinRound(player);

        // The game is killed while another chance is offered.
        Pick(player, bomb: true);
        Assert.True(Cards(player).IsLost);
        Reopen();
        Tap(player, table => table.Refuse);
        Tap(player, table => table.Stay);
        player.Tap("1");
        player.Game.Play(3);
        Assert.Equal((0, false, false, 2), (Cards(player).Chances, Cards(player).IsLost, Cards(player).IsChanceFree, Cards(player).Cards.Count));
        Reopen();
        Assert.Equal((2, 2), (Cards(player).Round, Cards(player).Cards.Count));
        WinRound(player);

        var (bank, before) = (Cards(player).Bank.ToList(), Count(player));
        Assert.NotEmpty(bank);
        Tap(player, table => table.Leave);
        Tap(player, table => table.Sure);
        TakePrizes(player);
        Assert.False(Cards(player).IsStarted);
        Assert.All(bank.Where(prize => Purse.Contains(prize.ID)), prize =>
            Assert.Equal(prize.GetIntAmount(), Count(player)[Array.IndexOf(Purse, prize.ID)] - before[Array.IndexOf(Purse, prize.ID)]));
        player.Dispose();

        void Reopen()
        {
            player.Dispose();
            player = Enter(backend, save);
        }
    }

    /// <summary>Equal prizes are added up in the bank, but frames never are.</summary>
    [Fact]
    public void A_deck_with_frames_is_won_like_any_other()
    {
        object frame = new { Par0 = "FrameSwamp", Par1 = "Frame", Par2 = "1" };
        using var backend = new OwnBackend();
        using var player = backend.Open(Newcomer.SaveOn(2), new RemoteServer { Values =
        {
            ["card_madness_balance"] = new { Decks = new[] { new { EnterPriceInTokens = 10, Parties = new[] { new[] { frame }, [frame] } } } },
        } });
        Visit(player);
        Tap(player, table => table.Start);
        WinRound(player);
        WinRound(player);
        Assert.Equal(1, Cards(player).Level.CurrentValue);
    }

    [Fact]
    public void What_Scarlett_offers_is_put_away_for_what_he_would_rather_see()
    {
        using var backend = new OwnBackend();
        using var player = Enter(backend, Newcomer.SaveOn(2));
        Tap(player, table => table.Tokens.Plus!);
        Tap(player, table => table.Menu);
        player.Game.Play(2);
        Assert.NotEmpty(player.Open<CardMadnessGameScreen>()!.Node.All<DeckMenu>());
    }

    /// <summary>He watches a commercial, though he may have enough for a deck already.</summary>
    [Theory]
    [InlineData(0, true)]
    [InlineData(6, false)]
    [InlineData(30, true)]
    public void Scarlett_offers_more_tokens_until_he_can_play(int tokens, bool isOffered)
    {
        using var backend = new OwnBackend();
        using var player = Enter(backend, Newcomer.SaveOn(2));
        var (purse, table) = (player.Get<GameStats>().Get(RewardId.CurrencyCardMadnessToken), player.Open<CardMadnessGameScreen>()!.Table);
        player.Get<GameStats>().Get(RewardId.CurrencyAdTicket).Add(1);
        purse.Spend(purse.CurrentAmount);
        purse.Add(tokens);
        Tap(player, table => table.Tokens.Plus!);
        player.Tap(table.Node.All<UIRewardedButton>().Single().Button.Node);
        player.Game.Play(4);
        Assert.Equal((tokens + 5, isOffered), (purse.CurrentAmount, table.Refuse.Node.IsActive));
    }

    /// <summary>After a tap on "leave", the player is asked whether he is sure.</summary>
    [Fact]
    public void Who_taps_twice_has_not_left()
    {
        using var backend = new OwnBackend();
        using var player = Enter(backend, Newcomer.SaveOn(2));
        Tap(player, table => table.Start);
        WinRound(player);
        player.Game.Play(4);
        var (finger, table) = (new Pupil(player.Game), player.Open<CardMadnessGameScreen>()!.Table);
        finger.Tap(table.Leave.Node);
        finger.Tap(table.Leave.Node);
        player.Game.Play(3);
        Assert.Equal((true, true), (Cards(player).IsStarted, table.Sure.Node.IsActive));
    }

    [Theory]
    [InlineData("playing", true)]
    [InlineData("being sold something", true)]
    [InlineData("at work", true)]
    [InlineData("shopping", true)]
    [InlineData("after a bomb", false)]
    public void When_the_event_ends_the_bank_comes_by_letter_and_the_next_run_begins_anew(string where, bool isPaid)
    {
        using var backend = new OwnBackend();
        using var player = Enter(backend, Newcomer.SaveOn(2));
        var game = player.Get<CardMadnessGame>();
        Tap(player, table => table.Start);
        WinRound(player);
        if (where == "being sold something")
            Tap(player, table => table.Shield);
        if (where == "at work")
            player.Ui.GetWindow<EventQuestsPopup>().Open(game.Quests);
        if (where == "shopping")
            player.Ui.GetWindow<ExchangeWindow>().Open(game.Exchange);
        if (where == "after a bomb")
            Pick(player, bomb: true);
        Cards(player).AddShields(3);
        player.Game.Play(1);
        player.Pass(TimeSpan.FromSeconds(game.Event.SecondsLeft.CurrentValue));
        Play(player.Game, 10);
        Assert.DoesNotContain(player.Ui.OpenedWindows, window => window is CardMadnessGameScreen or EventQuestsPopup or ExchangeWindow);
        Assert.Equal(!isPaid, player.Get<ILocalLetters>().TryAdd(new($"card-madness_{game.Event.LastRun}", "", "", [])));

        // The closing popup shows what was sent by letter, too, each thing once.
        var told = player.Open<CardMadnessClosingPopup>()!.Node.All<RewardPreview>().Select(prize => prize.Reward.ID).ToList();
        Assert.Equal(EventDiary.Saved.Won[game.Event.Definition.ExternalId].ByRarity().Take(4).Select(won => won.ID).Distinct(), told);
        player.Close<CardMadnessClosingPopup>();
        player.Get<GameStats>().Get(RewardId.CurrencyCardMadnessToken).Add(99);
        Visit(player);
        Assert.Equal((10, 0, false, 0, 3), (Count(player)[^1], Cards(player).Level.CurrentValue, Cards(player).IsStarted, Cards(player).Bank.Count, Cards(player).Shields));
    }

    [Fact]
    public void Who_can_do_nothing_at_the_table_is_not_called_to_it()
    {
        using var backend = new OwnBackend();
        using var player = Enter(backend, Newcomer.SaveOn(2));
        var game = player.Get<CardMadnessGame>();
        game.Quests.Claim(game.Quests.All[0], null);
        player.Get<GameStats>().Get(RewardId.CurrencyCardMadnessToken).Spend(60);
        Assert.False(game.HasNews);
        Cards(player).GoTo(1, 0);
        Assert.True(game.HasNews);
    }

    /// <summary>Scarlett explains the bomb, and he can pay for his first deck even if he has spent his tokens.</summary>
    [Fact]
    public void The_first_time_he_is_led_to_the_table()
    {
        using var backend = new OwnBackend();
        using var player = backend.Open(Newcomer.SaveOn(2), new Lesson());
        player.Begin(CardMadnessGame.Definition.ExternalId);
        player.Get<GameStats>().Get(RewardId.CurrencyCardMadnessToken).Spend(7);
        var pupil = new Pupil(player.Game);
        // While she talks, she deals the best prizes out of sight. They lie open afterwards.
        Patience.Until(() => player.Open<CardMadnessGameScreen>()?.Table.Start.Node.IsActive == true, pupil.Step, 600);
        Assert.Equal([true, true, true], player.Open<CardMadnessGameScreen>()!.Table.Node.All<PlayingCard>(includeInactive: false).Select(card => card.IsOpen));
        Patience.Until(() => Cards(player).IsStarted && player.Game.Runtime.Ui.Admits is null, pupil.Step, 600);
        Assert.Equal(0, Count(player)[^1]);
        Assert.NotNull(player.Open<CardMadnessGameScreen>());
    }

    /// <summary>The lesson waits for him at the table, and ends when he has his present.</summary>
    [Fact]
    public void After_his_first_deck_he_meets_somebody_who_takes_tokens()
    {
        using var backend = new OwnBackend();
        var save = Newcomer.SaveOn(2);
        save.SetBool(CardMadnessKeys.FirstLessonEnded, true);
        using var player = backend.Open(save, new Lesson());
        Visit(player);
        Cards(player).AddShields(9);
        var game = player.Get<CardMadnessGame>();
        Patience.Until(() => Cards(player).Level.CurrentValue == 1, () =>
        {
            game.StepAsync(default).Detach();
            player.Game.Play(9);
        }, 20);
        var pupil = new Pupil(player.Game);
        // He can look around in the exchange, and close it when he likes.
        Patience.Until(() => game.Exchange.Present is null && player.Open<ExchangeWindow>() is null, pupil.Step, 300);
        Patience.Until(() => game.IsIdle, () => player.Game.Play(1), 20);
    }

    /// <summary>The first one only asks him to come. Each of the others can be done four times in a run, all on one day or one a day.</summary>
    [Fact]
    public void Odd_jobs_last_for_the_whole_run()
    {
        using var backend = new OwnBackend();
        using var player = Enter(backend, Newcomer.SaveOn(2));
        var jobs = player.Get<CardMadnessGame>().Quests;
        Assert.Equal(1, jobs.Ready.CurrentValue);
        jobs.Claim(jobs.All[0], null);
        for (var time = 1; time <= 5; time++)
        {
            Assert.Equal(0, jobs.Ready.CurrentValue);
            foreach (var job in jobs.All)
                job.ForceComplete();
            Assert.Equal(time > 4 ? 0 : 4, jobs.Ready.CurrentValue);
            foreach (var job in jobs.All)
                jobs.Claim(job, player.Open<CardMadnessGameScreen>()!.Node);
            player.Game.Play(3);
            Assert.Equal(60 + 8 * Math.Min(time, 4), Count(player)[^1]);
            if (time != 2)
                continue;
            player.Pass(player.Get<FairClock>().UntilMidnight);
            Play(player.Game, 3);
        }
    }

    /// <summary>That is so from the moment in which he becomes a V.I.P.</summary>
    [Fact]
    public void A_vip_has_one_commercial_to_watch_where_others_have_two_and_one_helping_of_shovels()
    {
        using var backend = new OwnBackend();
        using var player = Enter(backend, Newcomer.SaveOn(2));
        Assert.Equal((2, 2), (Commercials(), player.Get<ShovelStall>().Videos.Left));
        player.Get<RewardService>().ApplyRewardImmediate(new(RewardId.ProgressBigBossBonus, RewardType.Progress, 3));
        Assert.Equal((1, 1), (Commercials(), player.Get<ShovelStall>().Videos.Left));

        double Commercials() => player.Get<CardMadnessGame>().Quests.All.Single(job => job.Definition.Type == QuestUniqueType.watch_ad).RequiredAmount;
    }

    /// <summary>He has done quests without claiming them, and the payment of a pack is confirmed late.</summary>
    [Fact]
    public void What_was_done_waits_for_him_and_what_was_paid_late_waits_for_the_next_run()
    {
        using var backend = new OwnBackend();
        using var player = Enter(backend, Newcomer.SaveOn(2));
        var (game, tokens) = (player.Get<CardMadnessGame>(), player.Get<GameStats>().Get(RewardId.CurrencyCardMadnessToken));
        foreach (var job in game.Quests.All)
            job.ForceComplete();
        player.Pass(player.Get<FairClock>().UntilMidnight);
        Play(player.Game, 3);
        Assert.Equal((10, 5), (tokens.CurrentAmount, game.Quests.Ready.CurrentValue));

        player.Pass(TimeSpan.FromSeconds(game.Event.SecondsLeft.CurrentValue));
        Play(player.Game, 10);
        player.Close<CardMadnessClosingPopup>();
        player.Get<RewardService>().ApplyReward(CardPacks.Tokens.Rewards[0]).Detach();
        Visit(player);
        Assert.Equal(10 + 60, tokens.CurrentAmount);
        Assert.Equal(1, game.Quests.Ready.CurrentValue);
    }

    /// <summary>Scarlett offers the menu between two decks.</summary>
    [Fact]
    public void The_menu_lists_all_prizes_and_a_tap_beside_it_puts_it_away()
    {
        using var backend = new OwnBackend();
        using var player = Enter(backend, Newcomer.SaveOn(2));
        Tap(player, table => table.Menu);
        player.Game.Play(2);
        var prizes = Menu()!.Node.All<RewardPreview>().Select(prize => prize.Reward).ToList();
        Assert.Equal(Cards(player).GetPrizes([]), prizes);
        Assert.Equal(prizes.Count, prizes.DistinctBy(prize => prize.ID).Count());
        Tap(player, table => table.Room);
        player.Game.Play(2);
        Assert.Null(Menu());
        Tap(player, table => table.Menu);
        Tap(player, table => table.Start);
        Assert.True(Cards(player).IsStarted);

        // He can also read it when the cards lie on the table.
        player.Game.Play(4);
        Tap(player, table => table.Menu);
        player.Game.Play(2);
        Assert.NotNull(Menu());
        Tap(player, table => table.Stay);
        player.Game.Play(2);
        Assert.Null(Menu());
        WinRound(player);

        DeckMenu? Menu() => player.Open<CardMadnessGameScreen>()!.Node.All<DeckMenu>().FirstOrDefault();
    }

    [Fact]
    public void Scarlett_only_repeats_herself_when_she_has_said_everything()
    {
        using var player = new Newcomer();
        var lines = new ScarlettLines();
        var said = Enumerable.Range(0, 24).Select(_ => lines.React("successful_choice").Localized()).ToArray();
        Assert.All(said.Chunk(12), lines => Assert.Equal(12, lines.Distinct().Count()));
    }

    /// <summary>The document's version doesn't matter.</summary>
    [Fact]
    public void A_server_can_bring_other_decks_for_a_run()
    {
        using var player = new Newcomer();
        var remote = RemoteValues.With(
            ("other_decks", BalanceDocument.Packaged("card_madness_balance").Replace("\"EnterPriceInTokens\": 10", "\"EnterPriceInTokens\": 7")),
            ("bad_decks", """{ "Decks": [] }"""));
        Assert.Equal([7, 10], new[] { "other_decks", "bad_decks" }.Select(key => CardMadnessGameConfig.Load(remote, ["", "", key]).Decks[0].EnterPriceInTokens));
    }

    /// <summary>Rounds that were won before don't count again until the whole deck is won.</summary>
    [Fact]
    public void Each_round_deeper_than_before_is_a_step()
    {
        using var player = new Newcomer();
        var cards = player.Get<CardGame>();
        cards.Begin();
        var steps = new List<int>();
        foreach (var rounds in new[] { 3, 2, 4, 5, 1 })
        {
            cards.Start();
            for (var round = 0; round < rounds; round++)
                cards.Take(cards.Cards.First(card => !CardGame.IsBomb(card)));
            cards.End([]);
            steps.Add(cards.Steps);
        }
        Assert.Equal([3, 3, 4, 5, 6], steps);
    }

    /// <summary>The bonus stays with the chest until it is opened, even if the streak ends.</summary>
    [Fact]
    public void A_streak_adds_to_what_is_in_a_chest()
    {
        using var player = new Newcomer();
        var chest = WinStreakFactor.Enlarge(new(RewardId.ChestRare, RewardType.Chest, 1), 50, (_, type) => type == RewardType.Manager);
        Assert.Equal(1, chest.GetIntAmount());
        var loot = player.Get<LootGenerator>();
        var (usual, larger) = (Of(default), Of(ChestBonus.Of(chest)));
        Assert.Equal((usual.BourbonMin, usual.DuplicatesTotal * 3 / 2), (larger.BourbonMin, larger.DuplicatesTotal));

        ChestLootPreviewResult Of(ChestBonus bonus) => loot.GetPromise(LootBoxDataToOpen.Of(BaseLootBoxConfig.Find(chest)!, chest.Source, player.Get<GameStats>()) with { Bonus = bonus }).Loot;
    }

    [Theory]
    [InlineData(RewardId.CurrencyBbq, RewardType.Currency, 100, 114)]
    [InlineData(RewardId.CurrencyBbq, RewardType.Currency, 2, 2)]
    [InlineData(RewardId.CurrencyBbq, RewardType.Currency, 10, 11)]
    public void A_streak_adds_whole_pieces(RewardId id, RewardType type, int amount, int paid)
    {
        var prize = WinStreakFactor.Enlarge(new(id, type, amount), 15, (_, _) => true);
        Assert.Equal(paid, (int)Math.Floor(amount * new WinStreakFactor().GetFactor(prize) + .001));
    }

    [Theory]
    [InlineData("Currency", RewardId.CurrencyGem, RewardType.Currency, true)]
    [InlineData("Bourbon", RewardId.CurrencyBourbon, RewardType.Currency, true)]
    [InlineData("Bourbon", RewardId.CurrencyGem, RewardType.Currency, false)]
    [InlineData("GemsReward", RewardId.CurrencyGem, RewardType.Currency, true)]
    [InlineData("BurningFestReward", RewardId.CurrencyBurning, RewardType.Currency, true)]
    [InlineData("ChestReward", RewardId.ChestRare, RewardType.Chest, true)]
    [InlineData("2", RewardId.ChestRare, RewardType.Chest, true)]
    [InlineData("Marbles", RewardId.ChestRare, RewardType.Chest, false)]
    public void Old_documents_name_what_a_streak_makes_larger_in_their_own_words(string name, RewardId id, RewardType type, bool grows) =>
        Assert.Equal(grows, new CardMadnessGameConfig { WinStreakScalableRewards = [name] }.IsScalable(id, type));

    [Theory]
    [InlineData("\"EnterPriceInTokens\": 10", "\"EnterPriceInTokens\": 10", true)]
    [InlineData("\"EnterPriceInTokens\": 10", "\"EnterPriceInTokens\": -10", false)]
    [InlineData("\"EnterPriceInTokens\"", "\"Price\"", false)]
    [InlineData("\"Parties\"", "\"Rounds\"", false)]
    [InlineData("\"Decks\"", "\"Packs\"", false)]
    [InlineData("\"Par0\": \"CurrencyHammer\"", "\"Par0\": \"Marbles\"", false)]
    [InlineData("\"Barbecue\": 2", "\"Barbecue\": -2", false)]
    [InlineData("\"WinStreakCap\": 10", "\"WinStreakCap\": -1", false)]
    [InlineData("\"WinStreakScalableRewards\": [", "\"WinStreakScalableRewards\": [\"Marbles\", ", true)]
    public void Decks_that_cannot_be_played_are_refused(string part, string instead, bool isGood)
    {
        var text = BalanceDocument.Packaged("card_madness_balance").Replace(part, instead);
        Assert.Equal(isGood, !BalanceDocument.ReadWithReport<CardMadnessGameConfig>(text, (decks, report) => decks.Check(report)).Report.HasErrors);
    }

    [Fact]
    public void Decks_pay_what_they_should() => Assert.All(CardDrill.Run(3000), player => Assert.Empty(player.Faults));

    static void Tap(Newcomer player, Func<CardTable, Button> button)
    {
        player.Game.Play(4);
        player.Tap(button(player.Open<CardMadnessGameScreen>()!.Table).Node);
        player.Game.Play(1);
    }

    static void WinRound(Newcomer player) => Pick(player, bomb: false);

    /// <summary>Waits for the end of a show. A deck ends with a page of its prizes, which a tap gives him.</summary>
    static void TakePrizes(Newcomer player)
    {
        player.Game.Play(9);
        if (player.Open<RewardsScreen>() is { } page)
            player.Tap(page.Node);
        player.Game.Play(4);
    }

    /// <summary>Picks a card by its face. If a bomb was picked before, the card is one of those that are left.</summary>
    static void Pick(Newcomer player, bool bomb)
    {
        player.Game.Play(4);
        var table = player.Open<CardMadnessGameScreen>()!.Table;
        if (table.Go.Node.IsActive)
            Tap(player, table => table.Go);
        player.Game.Play(7);
        player.Tap(table.Node.All<PlayingCard>(includeInactive: false).First(card => card.Prize.IsBomb == bomb).Node);
        player.Game.Play(8);
    }

    static string Describe(CardGame cards) =>
        $"{cards.Level.CurrentValue} {cards.WinStreak} {cards.IsStarted} {cards.IsLost} {cards.Round} {cards.Shields} {cards.Chances} {string.Join(' ', cards.Cards)} | {string.Join(' ', cards.Bank)}";

    sealed class Lesson : IGameModule
    {
        public void Core(ScopeBuilder services) => services
            .Tutorial<CardGameStartingTutorial>(TutorialOrder.CardMadness).Tutorial<CardGameCompletedTutorial>(TutorialOrder.CardMadnessShop);
    }

    static int[] Count(Newcomer player) => [.. Purse.Select(currency => player.Get<GameStats>().Get(currency).CurrentAmount)];
    static CardGame Cards(Newcomer player) => player.Get<CardGame>();

    static Newcomer Enter(OwnBackend backend, Engine.MemoryStore save)
    {
        var player = backend.Open(save);
        Visit(player);
        return player;
    }

    static void Visit(Newcomer player)
    {
        player.Begin(CardMadnessGame.Definition.ExternalId);
        player.Get<CardMadnessGame>().EnterAsync().Detach();
        player.WaitFor<CardMadnessGameScreen>();
    }
}
