namespace Offers.Tests;

public sealed class BoosterTests
{
    /// <summary>The minutes after which the income is checked, with a restart and the next level in between.</summary>
    [Fact]
    public void Different_boosters_multiply_and_run_on_through_restart_and_next_level()
    {
        using var player = new Newcomer(Newcomer.SaveOn(2));
        var boosters = player.Get<ShopOfferController>();
        foreach (var booster in ProfitBooster.All)
            boosters.AddOffer(booster.Type, 2, ("gift", "test"));
        Assert.Equal(1, Income(player));
        foreach (var booster in ProfitBooster.All)
            boosters.ActivateOffer(booster.Type);
        boosters.ActivateOffer(OfferMultiplierType.x3_20);
        Assert.Equal(12, Income(player));

        player.GoAway(hours: 4 / 60.0);
        player.Game.Restart();
        player.Game.EnterLevel();
        Assert.Equal(12, Income(player));
        player.Get<LevelUpService>().LevelUp();
        player.Reload();
        Assert.Equal(12, Income(player));
        foreach (var (minutes, income) in new[] { (7, 6), (10, 3), (20, 1) })
        {
            player.GoAway(minutes / 60.0);
            player.Game.Play(2);
            Assert.Equal(income, Income(player));
        }
        Assert.Equal([1, 1, 0], ProfitBooster.All.Select(booster => player.Get<ShopOfferController>().GetAmountInInventory(booster.Type)));
    }

    /// <summary>Watches some commercials, waits for some minutes, and then watches one more.</summary>
    [Theory]
    [InlineData(1, 3, 7)]
    [InlineData(1, 6, 5)]
    [InlineData(7, 0, 30)]
    [InlineData(7, 2, 30)]
    [InlineData(2, -60, 15)]
    public void Commercials_double_the_income_for_half_an_hour_at_most(int commercials, int minutesAway, int minutesLeft)
    {
        var save = Newcomer.SaveOn(2);
        using (var player = new Newcomer(save))
        {
            var boost = player.Get<IncomeBoostOffer>();
            for (var i = 0; i < commercials; i++)
                boost.GetOffer();
            Assert.Equal(2, Income(player));
            player.GoAway(minutesAway / 60.0);
            boost.GetOffer();
            Assert.InRange(boost.Remaining.TotalMinutes, minutesLeft - .1, minutesLeft + .1);
        }
    }

    [Theory]
    [InlineData(false, 4)]
    [InlineData(true, 3)]
    public void A_double_click_takes_one_ticket_and_none_for_the_first_time(bool wasDoubled, int ticketsLeft)
    {
        using var player = new Newcomer(Newcomer.SaveOn(2));
        var tickets = player.Get<GameStats>().Get(RewardId.CurrencyAdTicket);
        tickets.SetAtLeast(4);
        if (wasDoubled)
            player.Get<IncomeBoostOffer>().GetOffer();
        player.Ui.ShowWindowByFade<IncomeOfferPopup>();
        player.TapTwice(player.WaitFor<IncomeOfferPopup>().Node.All<UIRewardedButton>().Single().Button.Node);
        Assert.Equal(ticketsLeft, tickets.CurrentAmount);
    }

    static float Income(Newcomer player) => player.Get<MIncome>().IncomeMultiplier;
}
