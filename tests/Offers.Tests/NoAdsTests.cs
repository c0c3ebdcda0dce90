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
        Assert.InRange(player.Get<NoAdsOffer>().Left.TotalSeconds, 595, 600);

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

    [Fact]
    public void Hush_money_is_there_where_commercials_are_and_doubles_the_income_for_good()
    {
        var (customer, save) = (new Customer(), Newcomer.SaveOn(2));
        using (var player = customer.Open(save))
        {
            Assert.False(player.Get<HushMoney>().IsAvailable);
            player.Serve(("ads_placement_after_new_level", true));
            player.Ui.ShowModeledWindowByFade<OfflineIncomePopup, OfflineIncomePopupModel>(new(100.AsSafeDouble(), 3600, 7200));
            Customer.Buy(player, player.WaitFor<OfflineIncomePopup>().Node.All<PurchaseButton>().Single());
            player.Game.Play(12);
            Assert.False(player.Get<HushMoney>().IsAvailable);
        }
        using (var player = customer.Open(save))
        {
            player.Get<IncomeBoostOffer>().GetOffer();
            Assert.Equal((true, 4), (player.Get<MAds>().AreAdsDisabled, player.Get<MIncome>().IncomeMultiplier));
            using var pause = player.Get<IncomeBoostersPauseService>().Pause();
            Assert.Equal(2, player.Get<MIncome>().IncomeMultiplier);
        }
    }
}
