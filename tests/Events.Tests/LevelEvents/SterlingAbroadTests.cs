using Offers;

namespace Events.Tests;

/// <summary>Mr. Sterling the investor in the level of an event, where there is no highway.</summary>
public sealed class SterlingAbroadTests
{
    [Fact]
    public void He_pays_no_more_while_income_is_doubled_and_has_no_advice()
    {
        using var player = new Newcomer(Newcomer.SaveOn(1));
        player.Game.EnterWorld("star_city");
        foreach (var station in player.Get<ILevelFacts>().Stations)
        {
            player.Level.SetStationLevel(station, 50);
            player.Level.GetStat(station).AutoCollect.Value = true;
        }
        var (investor, calculator, income) = (player.Get<SInvestor>(), player.Get<InvestorRewardCalculator>(), player.Get<MIncome>());
        var (offer, earned) = (investor.Reward.GetValue(), income.GetIncomePerSecond().GetValue());
        Assert.True(offer > player.Get<ILevelFacts>().LeastInvestment.GetValue());

        player.Get<IncomeBoostOffer>().GetOffer();
        Assert.Equal((2 * earned, offer), (income.GetIncomePerSecond().GetValue(), investor.Reward.GetValue()));
        Assert.Equal((false, SafeDouble.Zero), (calculator.IsAllAutomated, calculator.MaxAutomatedProfit));
    }
}
