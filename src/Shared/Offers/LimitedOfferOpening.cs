using R3;

namespace Shared;

/// <summary>Opens an offer's window by itself: as soon as the player is free, if it answers to what he has just done, or else at a good moment of his visit.</summary>
sealed class LimitedOfferOpening : IGameStartEvent, IQueuedEventsHolder
{
    readonly LimitedOffer _offer;
    readonly GameScreenScrollElementType _button;
    readonly OfferTurns _turns;
    readonly PanelIconFlightService _flights;
    readonly Func<WindowOpenSource?, Window> _open;

    public LimitedOfferOpening(
        LimitedOffer offer, GameScreenScrollElementType button, OfferTurns turns, PanelIconFlightService flights, QueuedEventsController queue, Attention attention, Linker level,
        Func<WindowOpenSource?, Window> open)
    {
        (_offer, _button, _turns, _flights, _open) = (offer, button, turns, flights, open);
        level.Own(turns.Answered.Where(begun => begun == offer).Subscribe(_ => queue.AddEvent(
            new(Urgency.Offer, token => turns.CanShow(offer) ? Show(WindowOpenSource.AutoTrigger, token) : Task.CompletedTask, this, isGlobal: false) { IsReady = () => attention.IsOnQuietRoad })));
    }

    public GameStartEventType EventType => _offer.Order;

    /// <summary>An offer that comes once must be seen while it is there. Still, there is one a day.</summary>
    public bool CanComeLater => !_offer.ComesBack && !_turns.HasShownToday;

    public async Task TryShow(GameStart start, CancellationToken token)
    {
        if (!_turns.CanShow(_offer))
            return;
        _turns.OnShown();
        await Show(WindowOpenSource.AutoStart, token);
    }

    Task Show(WindowOpenSource source, CancellationToken token) => _flights.Introduce(_button, () => _open(source), token);
}
