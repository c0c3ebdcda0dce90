namespace Offers.Tests;

public class NoAdsTests
{
    [Fact]
    public void The_first_unasked_commercial_of_a_day_names_the_price_of_peace()
    {
        using var player = new Customer().Open();
        SitThrough();
        player.Close<NoAdsScreen>();
        player.Game.Play(1);
        Assert.True(player.Get<NoAdsOffer>().IsOnSale);

        SitThrough();
        Assert.Null(player.Open<NoAdsScreen>());

        player.GoAway(25);
        player.Game.Play(5);
        SitThrough();
        Customer.Buy(player, player.Open<NoAdsScreen>()!.Node.All<PurchaseButton>().Single());
        player.WaitFor<NoAdsPurchaseScreen>();
        player.Game.Play(10);
        Assert.Equal((null, null, true, false),
            (player.Open<NoAdsPurchaseScreen>(), player.Open<NoAdsScreen>(), player.Get<MAds>().AreAdsDisabled, player.Get<NoAdsOffer>().IsOnSale));

        void SitThrough()
        {
            player.Game.Play(121);
            player.Get<MAds>().ShowInterstitialWithoutDelay("test").Detach();
            player.Game.Play(15);
        }
    }
}
