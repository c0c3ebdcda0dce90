using LiveOps;
using static Game.RewardId;

namespace Offers.Tests;

public class DailyPassTests
{
    [Fact]
    public void It_pays_once_a_day_and_no_day_is_lost()
    {
        using var player = new Customer().Open();
        var pass = player.Get<DailyPasses>().GemWeek;
        Assert.False(pass.CanClaim);
        Give(player, GemPassWeek);

        Assert.Equal((60, 6), Claim());
        Assert.Equal((60, 6), Claim());
        player.Pass(TimeSpan.FromDays(-3));
        Assert.Equal((60, 6), Claim());
        player.Pass(TimeSpan.FromDays(3 + 9));
        Assert.Equal((120, 5), Claim());
        for (var day = 0; day < 9; day++)
        {
            player.Pass(TimeSpan.FromDays(1));
            Claim();
        }
        Assert.Equal((420, 0), Claim());

        (int Gems, int DaysLeft) Claim()
        {
            pass.Claim(player.Get<RewardService>(), player.Ui.Overlay).Detach();
            player.Game.Play(3);
            return (Customer.Get(player, CurrencyGem), pass.DaysLeft.CurrentValue);
        }
    }

    [Fact]
    public void Days_that_were_had_are_not_given_back_though_the_clock_is_set_to_the_day_of_the_purchase()
    {
        using var player = new Customer().Open();
        var pass = player.Get<DailyPasses>().GemWeek;
        Buy(player, pass);
        for (var day = 0; day < 5; day++)
        {
            pass.Claim(player.Get<RewardService>(), player.Ui.Overlay).Detach();
            player.Pass(TimeSpan.FromDays(1));
        }

        player.Pass(TimeSpan.FromDays(-5));
        player.Game.Play(400);
        Assert.True(player.Get<MIAPManager>().RestorePurchases());
        player.Game.Play(1);
        Assert.Equal(2, pass.DaysLeft.CurrentValue);
    }

    [Fact]
    public void The_first_tickets_come_with_the_purchase()
    {
        using var player = new Customer().Open();
        var pass = player.Get<DailyPasses>().VipTickets;
        Buy(player, pass);
        player.Game.Play(3);
        Assert.Equal((20, 10, 29, false), (Customer.Get(player, CurrencyAdTicket), Customer.Get(player, CurrencyGem), pass.DaysLeft.CurrentValue, pass.CanClaim));
    }

    [Fact]
    public void What_is_left_of_it_follows_its_owner_to_another_machine_and_grows_nowhere()
    {
        var (customer, save) = (new Customer(), new MemoryStore());
        using (var player = customer.Open(save))
            Buy(player, player.Get<DailyPasses>().VipTickets);
        foreach (var (machine, days, left) in new[] { (save, 3.4, 29), (new MemoryStore(), 3.4, 27), (new MemoryStore(), 3.6, 26), (new MemoryStore(), 31, 0) })
            using (var player = customer.Open(machine))
            {
                player.Pass(TimeSpan.FromDays(days));
                player.Get<MIAPManager>().RestorePurchases();
                player.Game.Play(1);
                Assert.Equal(left, player.Get<DailyPasses>().VipTickets.DaysLeft.CurrentValue);
            }
    }

    [Fact]
    public void A_booster_of_today_promises_no_more_gems_for_the_days_to_come()
    {
        using var player = new Customer().Open();
        player.Get<GemBooster>().AddAmount(1, "");
        player.Get<GemBooster>().TryActivate();
        player.Ui.ShowWindowByFade<GemPassWindow>();
        var texts = player.WaitFor<GemPassWindow>().Node.All<Label>().Select(label => label.Text).ToList();
        Assert.Superset(new HashSet<string> { "60", "420", "1,800" }, texts.ToHashSet());
    }

    /// <summary>The fourth button in an event's level. In a wide window, the column reaches down to where the investors' notices were.</summary>
    [Fact]
    public void In_an_event_it_can_be_tapped_while_an_investor_waits()
    {
        using var player = new Customer().Open(Newcomer.SaveOn(1));
        player.Game.Runtime.Screen.Resize(1280, 720);
        player.Game.EnterWorld("swamp");
        player.HearTheNews();
        Give(player, GemPassWeek);
        player.Get<GemBooster>().AddAmount(1, "");
        player.Business(0).Unlock();
        Patience.Until(() => player.Get<SLevelEventCurrencyInvestor>().Rest.State.CurrentValue == CountdownState.Ended, () => player.Game.Play(5), 100);
        player.Game.Play(12);
        var gems = Customer.Get(player, CurrencyGem);
        player.Tap(ButtonIn(player).Node);
        player.Game.Play(3);
        Assert.Equal(gems + 60, Customer.Get(player, CurrencyGem));
    }

    [Theory]
    [InlineData(CurrencyAdTicket, ProgressTicketSubscriptionRegular)]
    [InlineData(CurrencyGem, ProgressTicketSubscriptionRegular, GemPassWeek)]
    public void Its_button_shows_what_it_brings(RewardId picture, params RewardId[] owned)
    {
        using var player = new Customer().Open();
        foreach (var pass in owned)
            Give(player, pass);
        player.Pass(TimeSpan.FromDays(1));
        player.Game.Play(1.5);
        Assert.Equal(RewardLooks.Of(picture).Icon, ButtonIn(player).Icon);
    }

    static RoundButton ButtonIn(Newcomer player) =>
        player.Ui.Canvas.Node.All<GameScreenScroll>().SelectMany(column => column.Shown).Single(one => one.Type == GameScreenScrollElementType.DailyPass).Button;

    static void Buy(Newcomer player, DailyPass pass)
    {
        player.Get<MIAPManager>().BuyProductAsync(pass.Deal).Detach();
        player.Game.Play(.5);
        TestShop.Answer(TestCard.Good);
        player.Game.Play(1);
    }

    static void Give(Newcomer player, RewardId pass) => player.Get<RewardService>().ApplyRewardImmediate(new(pass, RewardType.GemPass, 1));
}
