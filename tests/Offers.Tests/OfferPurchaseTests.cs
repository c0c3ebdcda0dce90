using LiveOps;
using R3;
using static Game.Tests.OwnBackend;

namespace Offers.Tests;

/// <summary>Offers of the real backend, paid in the real game.</summary>
public sealed class OfferPurchaseTests : IDisposable
{
    readonly OwnBackend _backend = new();
    readonly CrashingDisk _account = new();
    readonly CrashingDisk _disk = new(new Dictionary<string, object> { [PrefKeys.LevelNumber] = 3, [PrefKeys.NewCardsShownLevel] = 3, [PurchaseBonusKeys.Given] = 2 });
    Newcomer _player;

    public OfferPurchaseTests() => _player = Open(_disk, new(_account));

    public void Dispose()
    {
        _player.Dispose();
        _backend.Dispose();
    }

    [Theory]
    [InlineData(TestCard.Good, 0, 1)]
    [InlineData(null, 0, 0)]
    [InlineData(TestCard.Empty, 0, 0)]
    [InlineData(TestCard.Slow, 0, 1)]
    [InlineData(TestCard.Slow, 20, 1)]
    public void A_bundle_for_money_is_handed_over_once_however_late_the_payment(TestCard? card, int hoursLater, int bought)
    {
        var bourbon = Lack();
        Pay(Show(bourbon), 1, card);
        if (card == TestCard.Slow)
        {
            Assert.Equal(0, Bourbon);
            _player.Game.Quit();
            _player.Pass(TimeSpan.FromHours(hoursLater) + TimeSpan.FromMinutes(2));
            _player.Game.Restart();
            _player.Game.EnterLevel();
            WaitForClient(_player.Game);
            Play(_player.Game, 3);
        }
        Assert.Equal(bought * 5200, Bourbon);
        Assert.Equal(bought, Client.Segmentation.StoreTransactionContainer!.Transactions!.Count);
        if (hoursLater == 0)
            Assert.Equal(bought, Client.Offer.GetActiveOffers().Single(offer => offer.Id == "[Bourbon]").BundleStates[1].BoughtCount);
    }

    [Fact]
    public void A_game_that_is_killed_at_any_moment_of_a_purchase_hands_over_once()
    {
        var popup = Show(Lack());
        List<(IReadOnlyDictionary<string, object> Save, IReadOnlyDictionary<string, object> Account)> moments = [];
        foreach (var disk in new[] { _disk, _account })
            disk.Saved += () => moments.Add((_disk.States[^1], _account.States.LastOrDefault() ?? new Dictionary<string, object>()));
        Pay(popup, 1, TestCard.Good);
        Assert.Contains(moments, moment => moment.Account.Count == 0);
        Assert.Contains(moments, moment => moment.Account.Count > 0);
        foreach (var (save, account) in moments.ToArray())
        {
            _player.Dispose();
            _player = Open(new CrashingDisk(save), new Customer(new CrashingDisk(account)));
            // The game's clock begins anew at each start, and has to reach the moment of the payment.
            Play(_player.Game, 20);
            Assert.Equal(account.Count > 0 ? 5200 : 0, Bourbon);
        }
        Assert.Single(Client.Segmentation.StoreTransactionContainer!.Transactions!);
    }

    [Fact]
    public void Who_collects_cars_gets_parts_for_the_hammers_of_every_bundle()
    {
        _player.Get<CollectionChoice>().Decide(CollectionKind.Cars);
        var popup = Show(Client.Offer.ForceStart("[Core]_WelcomeBack")!);
        Assert.Contains("200", popup.Node.All<Label>().Select(label => label.Text));
        Pay(popup, 0, TestCard.Good);
        Assert.Equal(200, Customer.Get(_player, RewardId.CurrencyAutoparkParts));
    }

    [Fact]
    public void A_free_step_is_taken_once_and_leads_to_the_next()
    {
        var start = Gems;
        var popup = Show(Client.Offer.ForceStart("[Chain]")!);
        var before = _disk.States.Count;
        var button = popup.Node.All<LiveOpsBundleButton>().Single();
        _player.Tap(button.Button);
        button.Button.Click();
        _player.Game.Play(2);
        Assert.Equal((start + 5, popup.Offer.BundleStates[1]), (Gems, popup.Node.All<LiveOpsBundleButton>().Single().Bundle));

        foreach (var state in _disk.States.Skip(before).ToArray())
        {
            _player.Dispose();
            _player = Open(new CrashingDisk(state), new());
            var taken = Client.Offer.GetActiveOffers().Single(offer => offer.Id == "[Chain]").BoughtCount;
            Assert.Equal(start + 5 * taken, Gems);
        }
    }

    [Fact]
    public void Every_third_bundle_of_the_milestones_brings_a_chest_on_top()
    {
        var popup = Show(Client.Offer.ForceStart("[Milestones]")!);
        var (expected, chests) = (Gems, 0);
        _player.Get<QuestEvents>().LootBoxOpening.Subscribe(chest => chests += chest.LootBoxType == LootBoxType.epic ? 1 : 0);
        foreach (var (bundle, opened) in new[] { (0, 0), (0, 0), (1, 1) })
        {
            Pay(popup, bundle, TestCard.Good);
            _player.OpenChests();
            expected += OffersService.GetRewards(popup.Offer.BundleStates[bundle]).Single(reward => reward.ID == RewardId.CurrencyGem).GetIntAmount();
            Assert.Equal((opened, expected), (chests, Gems));
        }
        // Each button is there twice.
        Assert.Equal([false, true, true], popup.Node.All<LiveOpsBundleButton>().OrderBy(button => popup.Offer.BundleStates.IndexOf(button.Bundle!)).Select(button => button.Button.Node.ActiveSelf));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(100)]
    public void The_chest_on_top_comes_also_when_the_last_payment_is_found_at_a_start(int hoursLater)
    {
        var popup = Show(Client.Offer.ForceStart("[Milestones]")!);
        foreach (var (bundle, card) in new[] { (0, TestCard.Good), (0, TestCard.Good), (1, TestCard.Slow) })
        {
            Pay(popup, bundle, card);
            _player.OpenChests();
        }
        _player.Game.Quit();
        _player.Pass(TimeSpan.FromHours(hoursLater) + TimeSpan.FromMinutes(2));
        _player.Game.Restart();
        _player.Game.EnterLevel();
        var chests = 0;
        _player.Get<QuestEvents>().LootBoxOpening.Subscribe(chest => chests += chest.LootBoxType == LootBoxType.epic ? 1 : 0);
        WaitForClient(_player.Game);
        Play(_player.Game, 5);
        _player.OpenChests();
        Assert.Equal(1, chests);
    }

    [Theory]
    [InlineData(ItemType.Gem, 30, 100, 100 - 30 + 5)]
    [InlineData(ItemType.Gem, 30, 20, 20)]
    [InlineData(ItemType.Ad, 2, 0, 5)]
    public void Gems_and_commercials_buy_too(ItemType cost, int price, int gems, int left)
    {
        var sample = SampleOffer.Of("[Chain]");
        var bundles = sample.Offer.Bundles.Take(1).Select(bundle => bundle with { Cost = new() { Items = [new() { Type = cost, Count = price }] } });
        var offer = OfferState.Begin(sample.Offer with { Bundles = [.. bundles] }, sample.Group, new(_player.Game.Runtime.Clock.Provider), DateTime.MaxValue);
        var purse = _player.Get<GameStats>().Get(RewardId.CurrencyGem);
        purse.Spend(purse.CurrentAmount);
        purse.Add(gems);
        var button = new Kit().BundleButton(Look.Green).At(Corner.Center);
        button.Bind(offer.BundleStates[0]);
        _player.Ui.Overlay.Add(button);
        _player.Get<GameStats>().Get(RewardId.CurrencyAdTicket).Add(5);
        _player.Game.Play(1);
        for (var tap = 0; tap < 3; tap++)
            _player.Tap(button.Button);
        _player.Game.Play(2);
        Assert.Equal(left, Gems);
    }

    [Fact]
    public void Of_two_offers_the_button_of_the_one_that_was_shown_flies_to_its_place()
    {
        var (offers, column) = (_player.Get<OffersService>(), _player.Ui.GetWindow<GameScreen>().ColumnOf(GameScreenScrollElementType.BackendOffer));
        foreach (var offer in new[] { Client.Offer.ForceStart("[Chain]")!, Client.Offer.ForceStart("[Milestones]")! })
        {
            foreach (var other in offers.Running)
                other.IsPopupPending = other == offer;
            _player.Get<OffersController>().TryShow(default, default).Detach();
            _player.Game.Play(1);
            var waiting = column.Shown.Where(shown => shown.Button.Node.Get<Group>() is { Alpha: 0 }).Select(shown => shown.Button.Icon);
            Assert.Equal([offers.ControllerOf(offer)!.GetFace(offer).Icon], waiting);
            _player.Ui.OpenedWindows.OfType<OfferPopup>().Single().Close();
            _player.Game.Play(5);
        }
    }

    int Gems => Customer.Get(_player, RewardId.CurrencyGem);

    OfferState Lack()
    {
        _player.Get<OfferTriggerService>().TellLacked(RewardId.CurrencyBourbon, 100);
        return _player.Get<OffersService>().Running.Single(offer => offer.Id == "[Bourbon]");
    }

    LiveOpsProvider Client => _player.Get<LiveOpsService>().Provider!;
    int Bourbon => Customer.Get(_player, RewardId.CurrencyBourbon);

    OfferPopup Show(OfferState offer)
    {
        _player.Get<OffersController>().Show(offer, WindowOpenSource.Manual);
        _player.Game.Play(1);
        return _player.Ui.OpenedWindows.OfType<OfferPopup>().Single();
    }

    void Pay(OfferPopup popup, int bundle, TestCard? card)
    {
        _player.Tap(popup.Node.All<LiveOpsBundleButton>().Single(button => button.Bundle == popup.Offer.BundleStates[bundle]).Button);
        TestShop.Answer(card);
        _player.Game.Play(2);
    }

    Newcomer Open(IKeyValueStore save, Customer customer)
    {
        // Remote values by which the backend sells the bourbon and the endless road, and not the game.
        var player = _backend.Open(save, customer, new RemoteServer { Values = { ["bourbon_new_logic"] = true, ["use_endless_offer"] = false } });
        WaitForClient(player.Game);
        PlayUntil(player.Game, () => player.Open<LevelLoadScreen>() is null);
        Play(player.Game, 3);
        return player;
    }
}
