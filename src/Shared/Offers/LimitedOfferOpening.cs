namespace Shared;

/// <summary>Opens an offer's window by itself, at a good moment of the player's visit.</summary>
sealed class LimitedOfferOpening(LimitedOffer offer, GameScreenScrollElementType button, OfferTurns turns, PanelIconFlightService flights, Func<WindowOpenSource?, Window> open)
    : IGameStartEvent
{
    public GameStartEventType EventType => offer.Order;

    public async Task TryShow(GameStart start, CancellationToken token)
    {
        var begins = offer.WaitsForVisit && turns.Next == offer;
        if (begins)
            offer.Begin();
        if (!begins && !turns.CanShow(offer))
            return;
        offer.OnShown();
        await flights.Introduce(button, () => open(WindowOpenSource.AutoStart), token);
    }
}
