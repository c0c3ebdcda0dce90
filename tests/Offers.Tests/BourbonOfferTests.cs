using LiveOps;
using static Game.RewardId;
using static Game.StationType;

namespace Offers.Tests;

public class BourbonOfferTests
{
    /// <summary>Cases: nobody lacks anything, some bourbon is missing, exactly one barrel is missing, and more than any barrel holds.</summary>
    [Theory]
    [InlineData(-1, 2)]
    [InlineData(0, 0)]
    [InlineData(1899, 0)]
    [InlineData(1900, 1)]
    [InlineData(11499, 3)]
    [InlineData(11500, 2)]
    public void The_smallest_barrel_holds_more_than_is_missing(int missing, int step)
    {
        using var player = new Newcomer();
        Assert.Equal(step, player.Get<BourbonLadder>().FindStep(missing));
    }

    [Fact]
    public void Each_manager_helps_at_one_business()
    {
        using var player = new Newcomer(Newcomer.SaveOn(2));
        var (need, inventory) = (player.Get<BourbonNeed>(), player.Get<MManagersInventory>());
        // All five businesses ask for common managers of the same level.
        var alone = need.Missing;
        Assert.Equal(0, alone % 5);
        foreach (var (id, level, left) in new[] { ("manager_common_hospitality", 19, 4), ("manager_common_refuel", 19, 3), ("manager_legendary_1", 0, 3) })
        {
            inventory.SetManagerLevelDebug(inventory.AddCard(ManagersConfig.GetCardConfig(id)!, 1, RewardSource.DebugMenu), level);
            Assert.Equal(alone / 5 * left, need.Missing);
        }
    }

    /// <summary>The businesses ask for common managers, and an epic one needs far more bourbon for the same levels.</summary>
    [Fact]
    public void Who_is_rarer_than_asked_needs_what_his_own_levels_cost()
    {
        using var player = new Newcomer(Newcomer.SaveOn(2));
        var card = player.Get<MManagersInventory>().AddCard(ManagersConfig.GetCardConfig("manager_epic_refuel")!, 1, RewardSource.DebugMenu);
        var next = player.Get<BourbonNeed>().FindNext(0)!;
        Assert.Equal((card, Enumerable.Range(1, next.Level).Sum(level => player.Get<IManagerLevelCurve>().GetCurrencyToManagerUpgrade(level, ManagerRarity.Epic))), (next.Card, next.Price));
        Assert.True(next.Price > next.Bourbon);
    }

    [Fact]
    public void The_first_business_of_a_level_brings_one_barrel_which_goes_on_sale_after_half_a_day()
    {
        using var player = new Newcomer(Newcomer.SaveOn(2));
        var offer = player.Get<BourbonOffer>();
        player.Pass(TimeSpan.FromDays(40));
        player.Game.Play(2);
        Assert.False(offer.IsOnSale);
        player.Level.SetStationLevel(GasStation, 1);
        player.WaitFor<BourbonProgressOfferScreen>();
        foreach (var (hours, state, isThere) in new[] { (11.9, ProgressOfferState.Base, true),
            (.2, ProgressOfferState.Sale, true), (11.8, ProgressOfferState.Sale, true), (.2, ProgressOfferState.Sale, false) })
        {
            player.Pass(TimeSpan.FromHours(hours));
            Assert.Equal((state, isThere), (offer.State, offer.IsOnSale));
        }
        Assert.False(offer.IsDue);
    }

    [Fact]
    public void The_second_barrel_is_fuller_and_the_last()
    {
        var save = Newcomer.SaveOn(2);
        save.SetInt(PurchaseBonusKeys.Given, 2);
        using var player = new Customer().Open(save);
        var offer = player.Get<BourbonOffer>();
        offer.Begin();
        player.Ui.ShowWindowByFade<BourbonProgressOfferScreen>();
        var window = player.WaitFor<BourbonProgressOfferScreen>();
        player.Tap(window.Free);
        player.Tap(window.Free);
        player.Game.Play(2);
        var expected = player.Get<BourbonGift>().Reward.GetIntAmount();
        Assert.Equal(expected, Customer.Get(player, CurrencyBourbon));
        foreach (var state in new[] { ProgressOfferState.Base, ProgressOfferState.UpSale })
        {
            Assert.Equal(state, offer.State);
            expected += offer.Bourbon;
            Customer.Buy(player, window.Price);
            player.Game.Play(2);
            Assert.Equal(expected, Customer.Get(player, CurrencyBourbon));
        }
        player.Game.Play(4);
        Assert.Null(player.Open<BourbonProgressOfferScreen>());
    }

    [Fact]
    public void The_shops_window_sells_each_barrel_once()
    {
        var save = Newcomer.SaveOn(2);
        save.SetInt(PurchaseBonusKeys.Given, 2);
        using var player = new Customer().Open(save);
        var offer = player.Get<BourbonOffer>();
        offer.Begin();
        player.Get<IShop>().Show(ShopPlace.Offers);
        var shop = player.WaitFor<ShopScreen>();
        var expected = Customer.Get(player, CurrencyBourbon);
        foreach (var state in new[] { ProgressOfferState.Base, ProgressOfferState.UpSale })
        {
            Assert.Equal(state, offer.State);
            expected += offer.Bourbon;
            Price()!.Button.Click();
            player.Game.Play(1);
            TestShop.Answer(TestCard.Good);
            // Whoever taps on buys nothing more before this barrel has arrived.
            for (var moment = 0; moment < 4; moment++)
            {
                player.Game.Play(.2);
                Assert.False(Price()?.Button.Interactable ?? false);
            }
            player.Game.Play(5);
            Assert.Equal(expected, Customer.Get(player, CurrencyBourbon));
        }
        Assert.Null(Price());

        PurchaseButton? Price() => shop.Node.Find("very_old_title")!.All<PurchaseButton>().SingleOrDefault(price => price.IsRunning);
    }
}
