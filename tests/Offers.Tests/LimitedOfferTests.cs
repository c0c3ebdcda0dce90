using LiveOps;
using static Game.RewardId;

namespace Offers.Tests;

/// <summary>What holds for every offer that is there for a while.</summary>
public class LimitedOfferTests
{
    /// <summary>A line for each offer, by its name.</summary>
    static readonly string[] All = ["starter_pack", "chest_starter_pack"];

    public enum Payment { AtOnce, AfterARestart, AfterTheEnd }

    public static TheoryData<string, Payment> Payments => [.. from name in All from payment in Enum.GetValues<Payment>() select (name, payment)];

    /// <summary>Has finished three levels, and bought something twice.</summary>
    static MemoryStore Save
    {
        get
        {
            var save = Newcomer.SaveOn(3);
            save.SetInt(PurchaseBonusKeys.Given, 2);
            return save;
        }
    }

    [Fact]
    public void Each_is_in_the_table()
    {
        using var player = new Newcomer(Save);
        Assert.Equal(player.Get<OfferTurns>().All.Select(offer => offer.Name).Order(), All.Order());
    }

    [Fact]
    public void All_that_is_sold_can_be_given_and_is_worth_its_price()
    {
        using var player = new Newcomer(Save);
        foreach (var offer in player.Get<OfferTurns>().All)
        {
            offer.Begin();
            foreach (var deal in offer.Deals)
            {
                Assert.DoesNotContain(deal.Rewards, player.Get<RewardService>().IsRewardBlocked);
                Assert.True(player.Get<PriceTags>().Compare(deal) is > 1.1 and < 3.2, $"{deal.Offer} {deal.Bundle}");
            }
        }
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
