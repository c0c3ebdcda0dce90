namespace Offers.Tests;

public class TicketOfferTests
{
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_last_ticket_brings_a_fresh_roll_where_a_server_wants_it(bool isWanted)
    {
        using var player = new Newcomer();
        player.Serve(("ads_tickets_trigger_offers", isWanted));
        var tickets = player.Get<GameStats>().Get(RewardId.CurrencyAdTicket);
        tickets.Add(2);
        tickets.Spend(1);
        player.Game.Play(5);
        Assert.Null(player.Open<TicketOfferScreen>());
        tickets.Spend(1);
        player.Game.Play(5);
        Assert.Equal(isWanted, player.Open<TicketOfferScreen>() is not null);
    }
}
