using System.Numerics;
using System.Text.Json.Nodes;
using LiveOps;
using R3;
using Robot;
using static Game.CalendarEventState;
using static Game.Tests.OwnBackend;

namespace Events.Tests;

public sealed class FestivalTests
{
    const string Kind = "BBQ Season";

    /// <summary>
    /// His first star brings coins, and the player follows the arrow, or opens the festival before it comes. If he has climbed by himself before, he can take
    /// more than the page shows at once.
    /// </summary>
    [Theory]
    [InlineData(Kind, true, 0)]
    [InlineData(Kind, false, 0)]
    [InlineData("Duderod Ezed", false, 42)]
    public void The_first_visit_leads_from_the_first_step_to_the_exchange(string kind, bool waits, int climbed)
    {
        using var chronicle = new Chronicle();
        using var game = new GameHost(Newcomer.SaveOn(2), chronicle.Time, seed: 1,
            modules: [.. GameModules.In().Where(module => module is not ITutorialModule or FestivalLessonModule), .. chronicle.Modules], isWatched: false, withTutorials: true);
        game.EnterLevel();
        Begin(game, kind);
        var festival = game.Level!.All<IFestival>().Single(festival => festival.Event.Definition.ExternalId == kind);
        festival.Coins.Add(climbed);
        festival.Feed(climbed);

        var business = game.Level!.Get<ICurrentLevel>().Level.Node.All<BuildingComponent>().First();
        Patience.Until(() => business.Building.Stars > 0, business.Upgrade, 100);
        if (!waits)
        {
            Patience.Until(() => festival.Coins.HasBalance, () => game.Play(.5), 20);
            festival.EnterAsync().Detach();
        }
        var (pupil, hasReadRules) = (new Pupil(game), false);
        game.Level!.Get<MUI>().WindowOpened.Subscribe(window => hasReadRules |= window is FestivalRules && festival.IsIdle);
        // Other news may come before the lesson.
        Patience.Until(() => PrefsManager.GetBool(FestivalKeys.LessonEnded), () =>
        {
            game.Play(3);
            pupil.Attend();
        }, 30);

        Assert.Equal((TrackPlaceState.Taken, true, null), (festival.Track[new(0, 0)], hasReadRules, festival.Exchange.Present));
        Assert.Equal(3 + climbed, festival.Track.Score + festival.Coins.CurrentAmount);
    }

    /// <summary>His first star comes before the invitation.</summary>
    [Fact]
    public void Who_has_the_first_coins_and_has_never_been_there_is_still_invited()
    {
        using var backend = new OwnBackend();
        using var player = Enter(backend, Newcomer.SaveOn(2));
        player.Get<Barbecue>().Coins.Add(3);
        player.WaitFor<BarbecueActiveAnnouncePopup>();
        player.Tap("LET'S GO!");
        player.WaitFor<BarbecuePage>();
        Assert.Equal(3, player.Get<Barbecue>().Coins.CurrentAmount);
    }

    /// <summary>A server's calendar has them in different groups. He has never been to one: until his first star, the buttons only tell him how it works.</summary>
    [Fact]
    public void Of_two_festivals_at_once_each_has_its_button_and_its_coins()
    {
        using var backend = new OwnBackend();
        using var player = backend.Open(Newcomer.SaveOn(2));
        var documents = Directory.GetFiles(PackagedBalance.Folder).ToDictionary(file => Path.GetFileNameWithoutExtension(file), File.ReadAllText);
        var calendar = JsonNode.Parse(documents["UnifiedBalance"])!;
        calendar["Event"]!["RegularEvents"]!.AsArray().Single(item => $"{item!["ExternalId"]}" == Kind)!["Group"] = "decoration";
        documents["UnifiedBalance"] = $"{calendar}";
        WaitForClient(player.Game).Balance.SetData(new BalanceDocuments(documents, player.Game.Runtime.Clock.UtcNow).Balance);
        IFestival[] festivals = [player.Get<Barbecue>(), player.Get<BurningFest>()];
        foreach (var festival in festivals)
            player.Begin(festival.Event.Definition.ExternalId);
        player.Game.Play(3);
        ButtonOf(festivals[0]).Click();
        player.WaitFor<BarbecueRules>().CloseByFade();
        ButtonOf(festivals[1]).Click();
        player.WaitFor<BurningFestRules>().CloseByFade();
        Patience.Until(() => player.Business(0).Building.Stars > 0, player.Business(0).Upgrade, 100);
        player.HearTheNews();

        foreach (var festival in festivals)
        {
            var button = ButtonOf(festival);
            Assert.Equal(3, festival.Coins.CurrentAmount);
            Assert.True(player.Get<BalanceUIController>().GetBalanceElement(festival.Plan.Coin)!.Node.IsIn(button.Node));
            button.Click();
            Assert.Equal(festival.Plan, player.WaitFor<FestivalPage>().Plan);
            player.Open<FestivalPage>()!.CloseByFade();
            player.Game.Play(2);
        }

        RoundButton ButtonOf(IFestival festival) =>
            player.Ui.GetWindow<GameScreen>().ColumnOf(festival.Plan.Place).Shown.Single(shown => shown.Type == festival.Plan.Place).Button;
    }

    /// <summary>The fuse burns upwards, so the first step is at the bottom of a long page.</summary>
    [Fact]
    public void What_he_can_take_next_is_in_sight_whichever_page_he_opens()
    {
        using var backend = new OwnBackend();
        using var player = backend.Open(Newcomer.SaveOn(2));
        PrefsManager.SetBool(FestivalKeys.LessonEnded, true);
        player.Begin(BurningFest.Plan.Event.ExternalId);
        var festival = player.Get<BurningFest>();
        festival.Coins.Add(150);
        festival.EnterAsync().Detach();
        PlayUntil(player.Game, () => player.Open<BurningFestPage>() is not null);
        player.Game.Play(3);
        var (page, list) = (player.Open<BurningFestPage>()!, player.Open<BurningFestPage>()!.Node.All<ScrollView>().Single().Rect);
        IsNextInSight();
        festival.Feed(festival.Coins.CurrentAmount);
        foreach (var tab in new[] { "burning_page_2", "burning_page_1" })
        {
            player.Tap(tab.Localized());
            player.Game.Play(1);
            IsNextInSight();
        }

        // He takes the last reward of the last page, which goes on with the next steps.
        festival.Coins.Add(200);
        festival.Feed(200);
        festival.Track.Note(Enumerable.Range(0, 20).Select(step => new TrackPlace(step, 0)));
        var tabs = page.Node.All<Tabs>().Single();
        Assert.Equal(["", "", "4"], Enumerable.Range(0, StepPages.Count).Select(tab => tabs.BadgeOf(tab).Text));
        player.Tap("burning_page_3".Localized());
        player.Game.Play(1);
        festival.Track.Note([new(20, 0)]);
        player.Game.Play(1);
        IsNextInSight();

        void IsNextInSight()
        {
            var next = page.Node.All<StepRow>(includeInactive: false).MinBy(row => row.Step)!.Rect;
            Assert.InRange(list.From(next, next.Center).Y - list.Center.Y, -list.Height / 2, list.Height / 2);
        }
    }

    [Fact]
    public void The_bar_runs_through_the_end_of_a_step_to_the_progress_towards_the_next()
    {
        using var backend = new OwnBackend();
        using var player = Enter(backend, Newcomer.SaveOn(2));
        var (festival, seen) = (player.Get<Barbecue>(), new List<float>());
        festival.Coins.Add(5);
        festival.EnterAsync().Detach();
        var bar = player.WaitFor<BarbecuePage>().Node.All<Bar>().Single();
        player.Game.Play(1);
        festival.Feed(5);
        for (var moment = 0; moment < 10; moment++)
        {
            player.Game.Play(.05);
            seen.Add(bar.Value);
        }

        Assert.InRange(seen[0], .05f, .45f);
        Assert.InRange(seen.Max(), .7f, 1);
        Assert.Equal((.5f, "2/4"), (seen[^1], bar.Text));
    }

    [Fact]
    public void After_the_window_was_wide_for_a_while_all_tabs_stand_where_they_stood()
    {
        using var backend = new OwnBackend();
        using var player = Enter(backend, Newcomer.SaveOn(2));
        player.Game.Runtime.Screen.Resize(720, 1280);
        player.Get<Barbecue>().EnterAsync().Detach();
        player.WaitFor<BarbecuePage>();
        player.Tap("TRADE");
        player.WaitFor<ExchangeWindow>();
        var before = FindTabs();
        player.Game.Runtime.Screen.Resize(1280, 720);
        player.Game.Play(.1f);
        player.Game.Runtime.Screen.Resize(720, 1280);
        player.Game.Play(.1f);
        Assert.Equal(before, FindTabs());

        Vector2[] FindTabs() => [.. player.Ui.Canvas.Node.All<BottomTab>(includeInactive: false).Select(tab => Hand.PlaceOf(tab.Rect))];
    }

    [Fact]
    public void Whoever_left_while_the_salesman_showed_his_back_finds_him_with_his_coat_open()
    {
        using var backend = new OwnBackend();
        using var player = Enter(backend, Newcomer.SaveOn(2));
        player.Get<Barbecue>().EnterAsync().Detach();
        player.WaitFor<BarbecuePage>();
        player.Tap("TRADE");
        player.Tap("PACKS");
        player.Close<ExchangeWindow>();
        player.Tap("TRADE");
        player.Game.Play(1);
        Assert.All(player.Open<ExchangeWindow>()!.Node.All<ModelView>().SelectMany(view => view.Model.All<Pocket>()), pocket => Assert.True(pocket.Node.ActiveSelf));
    }

    [Theory]
    [InlineData(null)]
    [InlineData(typeof(ExchangeWindow))]
    [InlineData(typeof(FestivalRules))]
    public void The_event_ends_under_each_of_its_windows_and_what_was_reached_comes_by_letter(Type? above)
    {
        using var backend = new OwnBackend();
        using var player = backend.Open(Newcomer.SaveOn(2));
        PrefsManager.SetBool(FestivalKeys.LessonEnded, true);
        player.Begin(Kind);
        var festival = player.Get<Barbecue>();
        festival.Coins.Add(12);
        festival.Feed(12);
        festival.EnterAsync().Detach();
        player.WaitFor<BarbecuePage>();
        player.Tap("CLAIM");
        if (above == typeof(ExchangeWindow))
            player.Tap("TRADE");
        if (above == typeof(FestivalRules))
            player.Tap("RULES");
        player.Game.Play(2);
        Assert.Equal(above is null ? 2 : 3, player.Ui.OpenedWindows.Count);

        player.Pass(TimeSpan.FromSeconds(festival.Event.SecondsLeft.CurrentValue));
        Play(player.Game, 5);

        Assert.DoesNotContain(player.Ui.OpenedWindows, window => window is FestivalPage or ExchangeWindow or FestivalRules);
        Assert.NotNull(player.Open<BarbecueClosingPopup>());
        Assert.False(player.Get<ILocalLetters>().TryAdd(new($"barbecue_{festival.Event.LastRun}", "", "", [])));
        Assert.Empty(festival.Track.Ready);
    }

    [Fact]
    public void Quests_hear_of_coins_spent_on_the_ladder_and_at_the_exchange_and_of_each_step()
    {
        using var backend = new OwnBackend();
        using var player = backend.Open(Newcomer.SaveOn(2));
        player.Begin(Kind);
        var (festival, spent, steps) = (player.Get<Barbecue>(), new List<(HybridEventType, int)>(), new List<int>());
        player.Get<QuestEvents>().HybridEventCurrencySpent.Subscribe(spent.Add);
        player.Get<QuestEvents>().BattlePassEventLevelAchieved.Subscribe(reached => steps.Add(reached.Level));
        festival.Coins.Add(100);
        festival.Feed(12);
        var good = festival.Exchange.Goods.First(good => good.Price > 0 && festival.Exchange.CanBuy(good));
        festival.Exchange.Buy(good.Id);

        Assert.Equal([(HybridEventType.Barbecue_season, 12), (HybridEventType.Barbecue_season, good.Price)], spent);
        Assert.Equal([1, 2, 3], steps);
    }

    /// <summary>The player has enough coins for another step when the festival ends, and buys a pack whose payment is confirmed later.</summary>
    [Fact]
    public void From_the_first_star_to_the_letter_and_what_is_paid_late_waits_for_the_next_run()
    {
        using var backend = new OwnBackend();
        using var player = backend.Open(Newcomer.SaveOn(2));
        PrefsManager.SetBool(FestivalKeys.LessonEnded, true);
        player.Get<FeatureGates>().Of("mailbox").Open();
        player.Begin(Kind);
        var (festival, gems, bourbon) = (player.Get<Barbecue>(), player.Get<GameStats>().Get(RewardId.CurrencyGem), player.Get<GameStats>().Get(RewardId.CurrencyBourbon));
        Patience.Until(() => festival.Coins.CurrentAmount > 0, () =>
        {
            player.Business(0).Upgrade();
            player.Game.Play(.5);
        }, 200);
        festival.EnterAsync().Detach();
        player.WaitFor<BarbecuePage>();
        player.Hold("GRILL", 1);
        player.Game.Play(2);
        player.Tap("CLAIM");
        player.Game.Play(3);
        Assert.Equal((1, TrackPlaceState.Taken, 0), (festival.Track.Reached, festival.Track[new(0, 0)], festival.Coins.CurrentAmount));

        festival.Coins.Add(6);
        player.Get<MIAPManager>().BuyProductAsync(Barbecue.Plan.Event.Exchange!.Packs[0]).Detach();
        player.Game.Play(.3);
        TestShop.Answer(TestCard.Slow);
        player.Pass(TimeSpan.FromSeconds(festival.Event.SecondsLeft.CurrentValue));
        Play(player.Game, 5);
        player.WaitFor<BarbecueClosingPopup>();
        var (before, left) = (bourbon.CurrentAmount, gems.CurrentAmount);
        player.Tap("MAILBOX");
        player.Game.Play(2);
        player.Tap("THE BIG SIZZLE");
        player.Game.Play(2);
        player.Tap("CLAIM");
        player.Game.Play(5);
        Assert.Equal(before + 10, bourbon.CurrentAmount);

        player.Pass(TimeSpan.FromMinutes(2));
        Play(player.Game, 10);
        Assert.Equal((left + 190, 2), (gems.CurrentAmount, festival.Coins.CurrentAmount));
        player.Begin(Kind);
        Assert.Equal(60, festival.Coins.CurrentAmount);
    }

    /// <summary>A server begins with a present, asks for a commercial for the second step, gives the third two rewards, and lets the ladder rest after it.</summary>
    [Fact]
    public void A_server_may_build_another_ladder()
    {
        using var backend = new OwnBackend();
        object gems = new { Par0 = "CurrencyGem", Par1 = "Currency", Par2 = "5" }, hammers = new { Par0 = "CurrencyHammer", Par1 = "Currency", Par2 = "2" };
        using var player = backend.Open(Newcomer.SaveOn(2), new RemoteServer { Values =
        {
            ["festival_ladder"] = new
            {
                _version = 9, _restHours = 8,
                _steps = new object[] { new { Price = 0, Reward = gems }, new { Price = 3, Reward = gems, Video = true }, new { Price = 4, Reward = gems, More = new[] { hammers } } },
            },
        } });
        PrefsManager.SetBool(FestivalKeys.LessonEnded, true);
        player.Begin(Kind);
        var festival = player.Get<Barbecue>();
        festival.Coins.Add(50);
        Assert.Equal((7, 0), (festival.Feed(40), festival.Feed(40)));
        var stats = player.Get<GameStats>();
        var before = (stats.Get(RewardId.CurrencyGem).CurrentAmount, stats.Get(RewardId.CurrencyHammer).CurrentAmount);
        festival.EnterAsync().Detach();
        player.WaitFor<BarbecuePage>();
        // The robot watches no commercials, and what is free behind one waits.
        for (var step = 0; step < 2; step++)
        {
            festival.StepAsync(default).Detach();
            player.Game.Play(3);
        }
        Assert.Equal((TrackPlaceState.Ready, TrackPlaceState.Ready), (festival.Track[new(1, 0)], festival.Track[new(2, 0)]));
        stats.Get(RewardId.CurrencyAdTicket).Add(1);
        player.Tap(player.Open<BarbecuePage>()!.Node.All<UIRewardedButton>().Single().Button.Node);
        player.Game.Play(3);
        player.Tap(player.Open<BarbecuePage>()!.ReadyButton!);
        player.Game.Play(3);
        // The present is octane: players who have orders get something for them on the first step.
        Assert.Equal((before.Item1 + 10, before.Item2 + 2), (stats.Get(RewardId.CurrencyGem).CurrentAmount, stats.Get(RewardId.CurrencyHammer).CurrentAmount));

        player.Pass(TimeSpan.FromHours(8));
        Assert.Equal(3, festival.Feed(3));
    }

    /// <summary>A server makes the ladder dearer while he is on it, then cheap again, and sells a step that he doesn't buy. At the end, the free ones behind it are his.</summary>
    [Fact]
    public void Steps_that_were_reached_stay_his_and_are_taken_one_after_the_other()
    {
        using var backend = new OwnBackend();
        var server = new RemoteServer { Values = { ["festival_ladder"] = Ladder(2, price: 3) } };
        using var player = backend.Open(Newcomer.SaveOn(2), server);
        player.Begin(Kind);
        player.Get<Barbecue>().Coins.Add(72);
        player.Get<Barbecue>().Feed(72);
        foreach (var (version, price) in new[] { (3, 12), (4, 3) })
        {
            server.Values["festival_ladder"] = Ladder(version, price);
            player.Get<MRemoteConfig>().RefreshAsync().Detach();
            player.Reload();
            var there = player.Get<Barbecue>().Track;
            Assert.Equal((24, price), (there.Reached, there.Next - there.Score));
        }
        var (festival, track) = (player.Get<Barbecue>(), player.Get<Barbecue>().Track);
        track.Note(track.Ready.Where(place => place.Step < 15).ToList());
        Assert.Equal(14, StepPages.First(festival, 2));

        player.Pass(TimeSpan.FromSeconds(festival.Event.SecondsLeft.CurrentValue));
        Play(player.Game, 5);
        Assert.Equal(15, Assert.Single(track.Ready).Step);

        static object Ladder(int version, int price) => new
        {
            _version = version,
            _steps = Enumerable.Range(0, 25).Select(step => new { Price = price, Reward = new { Par0 = "CurrencyGem", Par1 = "Currency", Par2 = "5" }, Product = step == 15 ? "offer_499" : "" }),
        };
    }

    /// <summary>A server's ladder repeats its only step. Whoever has bought more coins than it can take keeps the rest for the exchange.</summary>
    [Fact]
    public void The_ladder_takes_no_coins_for_nothing()
    {
        using var backend = new OwnBackend();
        using var player = backend.Open(Newcomer.SaveOn(2), new RemoteServer { Values =
        {
            ["festival_ladder"] = new { _version = 9, _steps = new[] { new { Price = 5, Reward = new { Par0 = "CurrencyGem", Par1 = "Currency", Par2 = "5" } } } },
        } });
        player.Begin(Kind);
        var festival = player.Get<Barbecue>();
        festival.Coins.Add(2000);
        Assert.Equal((festival.Steps.Count * 5, 0), (festival.Feed(2000), festival.Feed(2000)));
        Assert.InRange(festival.Coins.CurrentAmount, 1, 1500);
    }

    /// <summary>With the slow card, the payment is confirmed in the next run.</summary>
    [Theory]
    [InlineData(TestCard.Good, TrackPlaceState.Taken, 5)]
    [InlineData(TestCard.Slow, TrackPlaceState.Ready, 5)]
    [InlineData(TestCard.Empty, TrackPlaceState.Ready, 0)]
    public void A_step_that_costs_money_is_his_once_it_is_paid(TestCard card, TrackPlaceState atOnce, int bought)
    {
        using var backend = new OwnBackend();
        object gems = new { Par0 = "CurrencyGem", Par1 = "Currency", Par2 = "5" };
        using var player = backend.Open(Newcomer.SaveOn(2), new RemoteServer { Values =
        {
            ["festival_ladder"] = new { _version = 9, _steps = new object[] { new { Price = 1, Reward = gems }, new { Price = 3, Reward = gems, Product = "offer_199" } } },
        } });
        PrefsManager.SetBool(FestivalKeys.LessonEnded, true);
        player.Begin(Kind);
        var (festival, purse) = (player.Get<Barbecue>(), player.Get<GameStats>().Get(RewardId.CurrencyGem));
        festival.Coins.Add(4);
        festival.Feed(4);
        festival.EnterAsync().Detach();
        player.Tap(player.WaitFor<BarbecuePage>().ReadyButton!);
        player.Game.Play(5);
        festival.Coins.Spend(festival.Coins.CurrentAmount);
        festival.Exchange.Buy(Exchange.First)!.Detach();
        // Coins for a commercial call him until he has been there.
        Assert.True(festival.HasNews);
        festival.Exchange.Leave();
        Assert.False(festival.HasNews);
        var before = purse.CurrentAmount;
        player.Tap(player.Open<BarbecuePage>()!.ReadyButton!);
        TestShop.Answer(card);
        player.Game.Play(5);
        Assert.Equal(atOnce, festival.Track[new(1, 0)]);

        player.Pass(TimeSpan.FromSeconds(festival.Event.SecondsLeft.CurrentValue));
        Play(player.Game, 5);
        player.Begin(Kind);
        player.Pass(TimeSpan.FromMinutes(2));
        Play(player.Game, 10);
        Assert.Equal((before + bought, TrackPlaceState.Closed), (purse.CurrentAmount, festival.Track[new(1, 0)]));
        // The salesman's new present calls him, though he has no coins.
        Assert.Equal((0, true), (festival.Coins.CurrentAmount, festival.HasNews));
    }

    /// <summary>
    /// The game is killed after each decision: while a step's reward, goods or coins are given. A day ends while the exchange is open, and so does
    /// the festival at last.
    /// </summary>
    [Fact]
    public void A_whole_festival_pays_each_step_and_each_good_once()
    {
        using var backend = new OwnBackend();
        var save = Newcomer.SaveOn(2);
        var player = Enter(backend, save);
        player.Get<Barbecue>().Coins.Add(300);
        var (gems, steps) = (Gems(), 0);
        while (player.Get<Barbecue>() is var festival && (festival.Track.Reached < StepPages.Steps || festival.Track.Ready.Any()))
        {
            Assert.True(++steps < 60, "It never ends.");
            if (festival.Track.Ready.Any())
                gems += GemsIn(festival.Track.GetReward(festival.Track.Ready.First()));
            else if (festival.Exchange.Goods.FirstOrDefault(good => festival.Exchange.CanBuy(good) && steps % 3 == 0) is { } good)
            {
                gems += GemsIn(good.Reward);
                Assert.NotNull(festival.Exchange.Buy(good.Id));
                Reopen();
                Assert.Equal(gems, Gems());
                continue;
            }
            festival.StepAsync(default).Detach();
            Reopen();
            Assert.Equal(gems, Gems());
        }

        player.OpenChests();
        player.Get<Barbecue>().EnterAsync().Detach();
        player.WaitFor<BarbecuePage>();
        player.Tap("TRADE");
        player.Game.Play(2);
        var exchange = player.Get<Barbecue>().Exchange;
        for (; exchange.GiftsLeft > 0; player.Pass(TimeSpan.FromMinutes(5)))
            exchange.TakeGift()!.Detach();
        player.Game.Play(2);
        Assert.False(Gift().Interactable);
        player.Pass(player.Get<FairClock>().UntilMidnight);
        player.Game.Play(2);
        Assert.True(Gift().Interactable);

        player.Pass(TimeSpan.FromSeconds(player.Get<Barbecue>().Event.SecondsLeft.CurrentValue));
        Play(player.Game, 5);
        Assert.NotNull(player.Open<BarbecueClosingPopup>());
        Assert.All(exchange.Goods, good => Assert.Null(exchange.Buy(good.Id)));
        player.Begin(Kind);
        Assert.Equal((0, 0, 0), (player.Get<Barbecue>().Track.Reached, player.Get<Barbecue>().Coins.CurrentAmount, 3 - player.Get<Barbecue>().Exchange.GiftsLeft));
        player.Dispose();

        int Gems() => player.Get<GameStats>().Get(RewardId.CurrencyGem).CurrentAmount;
        static int GemsIn(Reward reward) => reward.ID == RewardId.CurrencyGem ? reward.GetIntAmount() : 0;
        KitButton Gift() => player.Open<ExchangeWindow>()!.Node.All<UIRewardedButton>().Last().Button;

        void Reopen()
        {
            player.Dispose();
            player = Enter(backend, save);
        }
    }

    static Newcomer Enter(OwnBackend backend, Engine.MemoryStore save)
    {
        var player = backend.Open(save);
        PrefsManager.SetBool(FestivalKeys.LessonEnded, true);
        if (player.Get<Barbecue>().Event.LastRun == 0)
            player.Begin(Kind);
        else
        {
            WaitForClient(player.Game);
            PlayUntil(player.Game, () => player.Get<Barbecue>().Event.State.CurrentValue == Active);
        }
        return player;
    }
}
