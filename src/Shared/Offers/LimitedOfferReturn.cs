namespace Shared;

/// <summary>
/// Opens the window of an offer that the player knows once more, with the first visit of a later day. It comes after all that he hasn't seen yet, and only
/// when the game was closed before.
/// </summary>
sealed class LimitedOfferReturn(LimitedOffer offer, OfferTurns turns, Func<WindowOpenSource?, Window> open) : IGameStartEvent
{
    public GameStartEventType EventType => GameStartEventType.SeenOffer;

    public async Task TryShow(GameStart start, CancellationToken token)
    {
        if (!start.IsInvokedFromAwake || start.IsAwakenOnce || turns.Returning != offer)
            return;
        turns.OnShown();
        await open(WindowOpenSource.AutoStart).WaitClosed(token);
    }
}
