namespace Offers;

/// <summary>More tickets, for players who have used up their last one.</summary>
sealed class TicketsModule : IGameModule
{
    public void Core(ScopeBuilder services) => services
        .Offer<TicketOffer, TicketOfferScreen>(GameScreenScrollElementType.TicketOffer, new(Icon.Ticket, new(0xFFB070, 0xE8641E)))
        .Wake(GameplayStep.AfterMainScreen, (TicketOffer offer) => offer.OnAwake());
}
