using System.Numerics;
using LiveOps;
using R3;
using static Game.RewardId;

namespace Offers.Tests;

/// <summary>What every offer that is there for a while has in common.</summary>
public class LimitedOfferTests
{
    /// <summary>A line for each offer, by its name.</summary>
    static readonly string[] All =
    [
        "starter_pack", "chest_starter_pack", "lvl2_manager_offer", "manager_offer", "manager_bundle_offer", "bourbon_offer", "retention_offer", "track_queen_offer",
        "madame_bella_offer", "endless_offer", "box_offer", "offline_boost_offer", "workshop_offer", "no_ads_offer", "ticket_offer",
    ];

    public enum Payment { AtOnce, AfterARestart, AfterTheEnd }

    public static TheoryData<string, Payment> Payments => [.. from name in All from payment in Enum.GetValues<Payment>() select (name, payment)];

    /// <summary>The player has finished three levels, and has had the bonuses for his first purchases.</summary>
    static MemoryStore Save
    {
        get
        {
            var save = Newcomer.SaveOn(3);
            save.SetInt(PurchaseBonusKeys.Given, 2);
            return save;
        }
    }

    /// <summary>All free gifts: which offer gives them, after how many steps, where that is saved, and the gems and chests in them.</summary>
    public static TheoryData<string, int, string, int, int> Gifts => new()
    {
        { "endless_offer", 0, EndlessKeys.Record, 5, 0 },
        { "endless_offer", 5, EndlessKeys.Record, 0, 1 },
        { "box_offer", 0, BoxKeys.Record, 5, 0 },
        { "box_offer", 3, BoxKeys.Record, 0, 2 },
    };

    [Fact]
    public void Each_is_in_the_table()
    {
        using var player = new Newcomer(Save);
        Assert.Equal(player.Get<OfferTurns>().All.Select(offer => offer.Name).Order(), All.Order());
    }

    [Fact]
    public void While_the_store_is_closed_none_uses_up_its_turn()
    {
        using var player = new Newcomer(Save);
        player.Pass(TimeSpan.FromDays(5));
        player.Serve(("store_is_open", false));
        Assert.DoesNotContain(player.Get<OfferTurns>().All, offer => offer.IsOnSale);
        player.Serve(("store_is_open", true));
        Assert.Contains(player.Get<OfferTurns>().All, offer => offer is { ComesBack: false, IsOnSale: true });
    }

    [Fact]
    public void What_the_player_looks_at_in_the_shop_lies_over_it_at_once()
    {
        using var player = new Newcomer(Save);
        Customer.Earn(player.Game);
        foreach (var gate in new[] { "vip", "gem-pass" })
            player.Get<FeatureGates>().Of(gate).Open();
        foreach (var offer in player.Get<OfferTurns>().All)
            offer.Begin();
        player.Get<IShop>().Show(ShopPlace.Gems);
        var shop = player.WaitFor<ShopScreen>();
        var ways = shop.Node.All<KitButton>().Where(button => button.Node.All<Label>().Any(label => label.Text == "offer_look".Localized())).ToArray();

        var seen = ways.Select(way =>
        {
            way.Click();
            player.Game.Play(1);
            var window = player.Ui.OpenedWindows[^1];
            window.Close();
            player.Game.Play(1);
            return window.GetType().Name;
        }).ToArray();

        Assert.DoesNotContain(nameof(ShopScreen), seen);
        Assert.Equal(7, seen.Distinct().Count());
    }

    /// <summary>Cases: the player pays at once, or after he has closed the payment window; or the money comes a minute later.</summary>
    [Theory]
    [InlineData(TestCard.Good)]
    [InlineData(null, TestCard.Good)]
    [InlineData(TestCard.Slow)]
    public void The_shops_window_sells_the_second_garage_sale_once(params TestCard?[] cards)
    {
        using var player = new Customer().Open(Save);
        var offer = Begin(player, "workshop_offer");
        player.Get<IShop>().Show(ShopPlace.Offers);
        var shop = player.WaitFor<ShopScreen>();
        player.Game.Play(1);
        Assert.Null(Price());
        LimitedOffersDebugPage.GoOn(offer);
        player.Game.Play(2);
        var (before, hammers) = (Customer.Get(player, CurrencyHammer), offer.Deals.Single().Rewards.Single(reward => reward.ID == CurrencyHammer).GetIntAmount());
        foreach (var card in cards)
        {
            Price()!.Button.Click();
            Price()!.Button.Click();
            player.Game.Play(1);
            TestShop.Answer(card);
            player.Game.Play(2);
        }
        if (cards is [TestCard.Slow])
        {
            Assert.False(Price()!.Button.Interactable);
            player.Game.Play(60);
        }
        player.Game.Play(6);
        Assert.Equal(before + hammers, Customer.Get(player, CurrencyHammer));
        Assert.Equal((false, null), (offer.IsOnSale, Price()));

        PurchaseButton? Price() => shop.Node.Find("garage_sale_title")!.All<PurchaseButton>().SingleOrDefault(price => price.IsRunning);
    }

    [Theory]
    [InlineData(CollectionKind.Cards)]
    [InlineData(CollectionKind.Cars)]
    public void All_that_is_sold_can_be_given_and_is_worth_its_price(CollectionKind collection)
    {
        var save = Save;
        save.SetInt(PrefKeys.AutoparkVariant, (int)collection);
        using var player = new Newcomer(save);
        // Offers for the vault never come to players who collect cars.
        foreach (var offer in player.Get<OfferTurns>().All.Where(offer => collection == CollectionKind.Cards || offer is not (WorkshopOffer or OfflineBoostOffer)))
        {
            offer.Begin();
            while (offer.Deals is [])
                offer.TakeGift().Detach();
            foreach (var deal in offer.Deals)
            {
                Assert.DoesNotContain(deal.Rewards, player.Get<RewardService>().IsRewardBlocked);
                Assert.True(deal.Title.Length > 0 || StoreProduct.All[deal.ProductId].Name != "product_offer", $"The store doesn't say what {deal.Offer} {deal.Bundle} is");
                // Peace from commercials has no price in the shop to compare with.
                Assert.True(offer is NoAdsOffer || player.Get<PriceTags>().Compare(deal with { Rewards = [.. offer.GetGoods(deal)] }) is > 1.1 and < 3.2, $"{deal.Offer} {deal.Bundle}");
            }
        }
    }

    [Fact]
    public void Each_names_as_many_gems_as_it_brings_also_when_a_booster_begins_or_ends_meanwhile()
    {
        using var player = new Newcomer(Save);
        Customer.Earn(player.Game);
        var booster = player.Get<GemBooster>();
        foreach (var offer in player.Get<OfferTurns>().All)
        {
            offer.Begin();
            while (offer.Deals is [])
                offer.TakeGift().Detach();
        }
        player.Game.Play(2);
        player.OpenChests();
        var seen = new HashSet<string>();
        foreach (var button in player.Ui.Canvas.Node.All<GameScreenScroll>().SelectMany(column => column.Shown).Select(one => one.Button).ToArray())
        {
            button.Click();
            player.Game.Play(1);
            var window = player.Ui.OpenedWindows[^1];
            // Of several packs, the middle one is always in sight.
            if (window.GetType().GetProperty("Offer")?.GetValue(window) is LimitedOffer { Deals: var deals } offer
                && Array.Find(deals[deals.Count / 2].Rewards, reward => reward.ID == CurrencyGem) is { } gems)
            {
                seen.Add(offer.Name);
                var plain = IsNamed();
                booster.AddAmount(1, "test");
                booster.TryActivate();
                player.Game.Play(.1);
                var boosted = IsNamed();
                player.Pass(booster.Remaining);
                player.Game.Play(1.1);
                Assert.Equal((offer.Name, true, true, true, false), (offer.Name, plain, boosted, IsNamed(), booster.Active));
            }
            if (window is not GameScreen)
                window.Close();
            player.Game.Play(1);

            bool IsNamed() => window.Node.All<Label>().Any(label => label.Text == $"{gems.GetIntAmount():N0}");
        }
        Assert.Equal(11, seen.Count);
    }

    [Theory, MemberData(nameof(Payments))]
    public void What_was_on_sale_comes_once_whenever_it_is_paid(string name, Payment payment)
    {
        var (customer, save) = (new Customer(), Save);
        Deal deal;
        int[] before;
        using (var player = customer.Open(save))
        {
            var offer = Begin(player, name);
            while (offer.Deals is [])
                offer.TakeGift().Detach();
            player.Game.Play(2);
            (deal, before) = (offer.Deals[^1], Purse(player));
            player.Get<MIAPManager>().BuyProductAsync(deal).Detach();
            player.Game.Play(1);
            TestShop.Answer(payment == Payment.AtOnce ? TestCard.Good : TestCard.Slow);
            player.Game.Play(2);
        }
        using (var player = customer.Open(save))
        {
            player.Pass(payment == Payment.AfterTheEnd ? TimeSpan.FromDays(5) : TimeSpan.FromMinutes(10));
            player.Game.Play(5);
            player.Reload();
            Assert.Equal(Currencies.Select(currency => deal.Rewards.Where(reward => reward.ID == currency).Sum(reward => reward.GetIntAmount())),
                Purse(player).Zip(before, (now, then) => now - then));
            Assert.DoesNotContain(Find(player, name).Deals, left => left.IsSameAs(deal) && left.Details == deal.Details && Find(player, name).IsOnSale);
        }
    }

    /// <summary>The last key opens the box, and the tenth sticker fills the second suitcase.</summary>
    [Theory]
    [InlineData("box_offer", 2, false, 1)]
    [InlineData("box_offer", 2, true, 1)]
    [InlineData("endless_offer", 9, false, 2)]
    [InlineData("endless_offer", 9, true, 2)]
    public void What_a_late_payment_completes_comes_by_letter_also_when_the_next_run_is_on(string name, int steps, bool isNextOn, int letters)
    {
        var (customer, save) = (new Customer(), Save);
        using (var player = customer.Open(save))
        {
            var offer = Begin(player, name);
            for (var step = 0; step < steps; step++)
                if (offer.Deals is [var next, ..])
                    ((ISeller)offer).OnSold(new(next.ProductId, "", PurchaseOrigin.New) { Deal = next });
                // The full suitcase isn't opened, so its contents are left over.
                else if (offer is EndlessOffer road)
                    road.TakeStep(road.Step).Detach();
                else
                    offer.TakeGift().Detach();
            player.Get<MIAPManager>().BuyProductAsync(offer.Deals.Single()).Detach();
            player.Game.Play(1);
            TestShop.Answer(TestCard.Slow);
            player.Game.Play(1);
            offer.End();
            player.Game.Play(2);
            if (isNextOn)
                offer.Begin();
        }
        using (var player = customer.Open(save))
        {
            player.Pass(TimeSpan.FromMinutes(10));
            player.Game.Play(5);
            player.Reload();
            player.Game.Play(2);
            Assert.Equal(letters, PrefsManager.GetString("LocalMailsData").Split($"{name}_rest_title").Length - 1);
        }
    }

    /// <summary>Whoever has paid for one of the box's keys may still buy the other.</summary>
    [Theory]
    [InlineData("retention_offer", 0, false)]
    [InlineData("endless_offer", 0, false)]
    [InlineData("box_offer", 1, false)]
    [InlineData("box_offer", 2, true)]
    public void An_offer_that_a_server_switches_off_is_over(string name, int steps, bool isOnSale)
    {
        using var player = new Newcomer(Save);
        var offer = Begin(player, name);
        for (var step = 0; step < steps; step++)
            LimitedOffersDebugPage.GoOn(offer);
        player.Serve(($"use_{name}", false));
        Assert.Equal(isOnSale, Find(player, name).IsOnSale);
    }

    [Theory, MemberData(nameof(Gifts))]
    public void Killed_at_any_moment_the_game_gives_a_gift_once(string name, int steps, string key, int gems, int chests)
    {
        var save = new CrashingDisk(new Dictionary<string, object> { [PrefKeys.LevelNumber] = 3, [PrefKeys.NewCardsShownLevel] = 3 });
        int start;
        using (var player = new Newcomer(save))
        {
            var offer = Begin(player, name);
            for (var step = 0; step < steps; step++)
                LimitedOffersDebugPage.GoOn(offer);
            player.Game.Play(1);
            player.OpenChests();
            start = Customer.Get(player, CurrencyGem);
            PrefsManager.ForceSave();
            save.States.RemoveRange(0, save.States.Count - 1);
            offer.TakeGift().Detach();
            player.Game.Play(3);
            PrefsManager.ForceSave();
        }
        var (untaken, taken) = (save.States[0][key], save.States[^1][key]);
        Assert.NotEqual(untaken, taken);
        foreach (var moment in save.States.ToArray())
        {
            using var player = new Newcomer(new CrashingDisk(moment));
            var opened = 0;
            player.Get<QuestEvents>().LootBoxOpening.Subscribe(_ => opened++);
            player.Game.Play(5);
            player.OpenChests();
            Assert.Equal(moment[key].Equals(untaken) ? (0, 0) : (gems, chests), (Customer.Get(player, CurrencyGem) - start, opened));
        }
    }

    /// <summary>Cases: the next day, later on the same day, the next day in a game that was left open, and for somebody who plays at once.</summary>
    [Theory]
    [InlineData(24, true, true)]
    [InlineData(3, true, false)]
    [InlineData(24, false, false)]
    [InlineData(24, true, false, true)]
    public void A_window_that_the_player_knows_opens_again_with_the_first_start_of_a_later_day(double hours, bool starts, bool opens, bool taps = false)
    {
        using var player = new Newcomer(Save);
        // On the next day, the calendar brings nothing new, which would come first.
        player.Pass(TimeSpan.FromDays(8));
        Begin(player, "retention_offer");
        player.Ui.ShowWindowByFade<RetentionOfferScreen>();
        player.WaitFor<RetentionOfferScreen>().Close();
        if (starts)
        {
            player.Pass(TimeSpan.FromHours(hours));
            player.Game.Restart();
            player.Game.EnterLevel();
        }
        else
            player.GoAway(hours);
        var (opened, deaf) = (new List<Window>(), 0);
        for (var moment = 0; moment < 100; moment++)
        {
            if (taps)
                player.TapTwice(player.Ui.GetWindow<GameScreen>().Node);
            else
                player.Game.Play(.3);
            // While the window waits for his hand, his buttons answer.
            deaf = player.Ui.OpenedWindows is [GameScreen] && player.Get<QueuedEventsController>().IsCurrentEventGlobal ? deaf + 1 : 0;
            Assert.InRange(deaf, 0, 6);
            if (player.Ui.OpenedWindows is not [.., not GameScreen and { IsClosing: false } top])
                continue;
            opened.Add(top);
            top.CloseByFade();
        }
        Assert.Equal(opens, opened.Exists(window => window is RetentionOfferScreen));
    }

    /// <summary>The price lies where he taps.</summary>
    [Theory, InlineData(60), InlineData(10)]
    public void Whoever_taps_on_while_an_offer_opens_by_itself_is_not_led_to_the_store_until_he_pauses(int framesPerSecond)
    {
        using var player = new Newcomer(Save);
        var offer = Begin(player, "endless_offer");
        while (offer.Deals is [])
            LimitedOffersDebugPage.GoOn(offer);
        player.Ui.ShowWindowByFade<EndlessOfferWindow>();
        var window = player.WaitFor<EndlessOfferWindow>();
        var (hand, place) = ((Hand)player.Game.Runtime.Input.Source!, Hand.PlaceOf(window.Node.All<PurchaseButton>().First(price => price.IsRunning).Button.Rect));
        window.CloseByFade();
        player.Game.Play(1);

        TapOn(hand, place, 5, framesPerSecond);
        player.Get<QueuedUIMediator>().AddToExceptions<EndlessOfferWindow>();
        player.Ui.ShowWindowByFade<EndlessOfferWindow>(WindowOpenSource.AutoTrigger);
        Assert.False(TapOn(hand, place, 40, framesPerSecond));
        player.Game.Play(.5);
        Assert.True(TapOn(hand, place, 1, framesPerSecond));
    }

    /// <summary>Then a price lies where it was.</summary>
    [Fact]
    public void Whoever_taps_on_after_what_is_free_is_not_led_to_the_store_until_he_pauses()
    {
        Check<BoxOfferWindow>("box_offer");
        Check<EndlessOfferWindow>("endless_offer");

        void Check<TWindow>(string name) where TWindow : Window
        {
            using var player = new Newcomer(Save);
            var offer = Begin(player, name);
            player.Ui.ShowWindowByFade<TWindow>();
            var window = player.WaitFor<TWindow>();
            player.Game.Play(1);
            var (hand, place) = ((Hand)player.Game.Runtime.Input.Source!, Hand.PlaceOf(window.Node.All<KitButton>().First(button => button.Node.Name == "free").Rect));
            Assert.False(TapOn(hand, place, 12));
            Assert.Equal(0, offer.Gifts);
            player.Game.Play(.5);
            Assert.True(TapOn(hand, place, 1));
        }
    }

    /// <summary>Taps five times a second, and says whether that led to the store.</summary>
    static bool TapOn(Hand hand, Vector2 place, int times, int framesPerSecond = 60)
    {
        var isLed = false;
        for (var frame = 0; frame < times * framesPerSecond / 5; frame++)
        {
            if (frame % (framesPerSecond / 5) == 0)
                hand.Press(place);
            else
                hand.Release();
            Runtime.Current.Step(1d / framesPerSecond);
            isLed |= Runtime.Current.Scenes.All<StoreSheet>().Any();
        }
        return isLed;
    }

    [Fact]
    public void Whoever_buys_all_packs_for_the_night_stays_with_them_until_their_time_is_over()
    {
        using var player = new Newcomer(Save);
        Customer.Earn(player.Game);
        var offer = Begin(player, "offline_boost_offer");
        player.Ui.ShowWindowByFade<OfflineBoostWindow>();
        player.WaitFor<OfflineBoostWindow>();
        while (offer.Deals is not [])
            LimitedOffersDebugPage.GoOn(offer);
        player.Game.Play(4);
        Assert.Equal((false, true), (offer.IsOnSale, player.Open<OfflineBoostWindow>() is not null));
        offer.End();
        player.Game.Play(3);
        Assert.Null(player.Open<OfflineBoostWindow>());
    }

    [Fact]
    public void Where_a_poster_hides_the_counters_one_comes_for_what_arrives_and_leaves_again()
    {
        using var player = new Newcomer(Save);
        var offer = Begin(player, "box_offer");
        player.Ui.ShowWindowByFade<BoxOfferWindow>();
        var window = player.WaitFor<BoxOfferWindow>();
        offer.TakeGift(window.Node).Detach();
        player.Game.Play(.5);
        Assert.Equal(CurrencyGem, Assert.Single(window.Node.All<BalanceTarget>()).Currency);

        // A counter that is leaving turns back for whatever arrives meanwhile.
        var targets = player.Get<BalanceUIController>();
        targets.BringBalanceElement(CurrencyGem);
        player.Game.Play(3.1);
        var counter = targets.BringBalanceElement(CurrencyGem);
        player.Game.Play(1);
        Assert.Same(counter, Assert.Single(window.Node.All<BalanceTarget>()));
        player.Game.Play(5);
        Assert.Empty(window.Node.All<BalanceTarget>());
    }

    /// <summary>A poster closes as soon as it is paid.</summary>
    [Theory, InlineData(false), InlineData(true)]
    public void What_flies_from_a_poster_that_closes_lands_on_the_counter_behind_it(bool isClosing)
    {
        using var player = new Newcomer(Save);
        var offer = Begin(player, "box_offer");
        player.Ui.ShowWindowByFade<BoxOfferWindow>();
        var window = player.WaitFor<BoxOfferWindow>();
        if (isClosing)
            window.CloseByFade();
        offer.TakeGift(window.Node).Detach();
        window.CloseByFade();
        var place = default(Vector3);
        for (var frame = 0; frame < 120; frame++)
        {
            player.Game.Play(1 / 60d);
            place = player.Ui.Overlay.Children.FirstOrDefault(flight => flight.Name == "flight")?.Children.LastOrDefault(icon => icon.Name == Icon.Gem.Name)?.Transform.Position ?? place;
        }

        var counter = player.Get<BalanceUIController>().GetBalanceElement(CurrencyGem)!.Target;
        Assert.InRange(Vector3.Distance(counter.ToWorld(new(counter.Center, 0)), place), 0, 100);
    }

    static readonly RewardId[] Currencies = [CurrencyGem, CurrencyHammer, CurrencyBourbon];

    static int[] Purse(Newcomer player) => [.. Currencies.Select(currency => Customer.Get(player, currency))];

    static LimitedOffer Find(Newcomer player, string name) => player.Get<OfferTurns>().All.Single(offer => offer.Name == name);

    static LimitedOffer Begin(Newcomer player, string name)
    {
        var offer = Find(player, name);
        offer.Begin();
        return offer;
    }
}
