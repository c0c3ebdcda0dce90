namespace Offers;

/// <summary>More tickets, for whoever has used up his last one.</summary>
sealed class TicketsModule : IGameModule
{
    public void Core(ScopeBuilder services) => services
        .Offer<TicketOffer, TicketOfferScreen>(GameScreenScrollElementType.TicketOffer, new(Icon.Ticket, new(0xFFB070, 0xE8641E)))
        .Wake(GameplayStep.AfterMainScreen, (TicketOffer offer) => offer.OnAwake());
}
