namespace Offers.Tests;

public class TicketOfferTests
{
    [Theory]
    [InlineData(true, true)]
    [InlineData(true, false)]
    [InlineData(false, true)]
    public void The_last_ticket_brings_a_fresh_roll_where_a_server_wants_it_and_the_store_is_open(bool isWanted, bool isOpen)
    {
        using var player = new Newcomer();
        player.Serve(("ads_tickets_trigger_offers", isWanted), ("store_is_open", isOpen));
        var tickets = player.Get<GameStats>().Get(RewardId.CurrencyAdTicket);
        tickets.Add(2);
        tickets.Spend(1);
        player.Game.Play(5);
        Assert.Null(player.Open<TicketOfferScreen>());
        tickets.Spend(1);
        player.Game.Play(5);
        Assert.Equal(isWanted && isOpen, player.Open<TicketOfferScreen>() is not null);
    }
}
