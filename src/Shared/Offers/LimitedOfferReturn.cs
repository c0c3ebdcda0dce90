namespace Shared;

/// <summary>
/// Opens the window of an offer that the player knows once more, with the first visit of a later day. It comes after all that he hasn't seen yet, and only
/// when the game was closed before.
/// </summary>
sealed class LimitedOfferReturn(LimitedOffer offer, OfferTurns turns, QueuedEventsController queue, Attention attention, Func<WindowOpenSource?, Window> open) : IGameStartEvent
{
    /// <summary>Seconds in which the player's hand may come to rest. Whoever plays on by then isn't kept from it by something that he knows.</summary>
    const double LongestWait = 2;

    public GameStartEventType EventType => GameStartEventType.SeenOffer;

    public async Task TryShow(GameStart start, CancellationToken token)
    {
        if (!start.IsInvokedFromAwake || start.IsAwakenOnce || turns.Returning != offer || !await HasTime(token))
            return;
        turns.OnShown();
        await open(WindowOpenSource.AutoStart).WaitClosed(token);
    }

    /// <summary>Until the player has time, he keeps his buttons, and what he opens goes first.</summary>
    async Task<bool> HasTime(CancellationToken token)
    {
        using var buttons = queue.LeaveToPlayer();
        return await Wait.Until(() => attention.IsOnQuietRoad || queue.IsPlayerWaiting, token).Within(LongestWait, token) == Outcome.Done && !queue.IsPlayerWaiting;
    }
}
