namespace Offers.Tests;

public class ManagerOfferTests
{
    [Fact]
    public void Each_bundle_is_sold_once_and_the_offer_ends_with_the_last()
    {
        var save = Newcomer.SaveOn(2);
        save.SetInt(PurchaseBonusKeys.Given, 2);
        var customer = new Customer();
        using (var player = customer.Open(save))
        {
            var offer = player.Get<ManagerBundleOffer>();
            offer.Begin();
            player.Ui.ShowWindowByFade<ManagerBundleOfferPopup>();
            var window = player.WaitFor<ManagerBundleOfferPopup>();
            Customer.Buy(player, window.Tills[0]);
            CloseCards(player);
            Assert.Equal((100, true), (Customer.Get(player, RewardId.CurrencyGem), offer.IsOnSale));
        }
        using (var player = customer.Open(save))
        {
            var offer = player.Get<ManagerBundleOffer>();
            Assert.Equal("2", Assert.Single(offer.Deals).Bundle);
            player.Ui.ShowWindowByFade<ManagerBundleOfferPopup>();
            Customer.Buy(player, player.WaitFor<ManagerBundleOfferPopup>().Tills[1]);
            CloseCards(player);
            player.Game.Play(5);
            Assert.Equal((300, false, null), (Customer.Get(player, RewardId.CurrencyGem), offer.IsOnSale, player.Open<ManagerBundleOfferPopup>()));
        }
    }

    static void CloseCards(Newcomer player)
    {
        for (var second = 0; second < 12; second++)
        {
            player.Open<ManagerGivenCardsScreen>()?.CloseByFade();
            player.Game.Play(1);
        }
    }
}
