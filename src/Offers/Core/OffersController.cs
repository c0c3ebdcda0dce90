using LiveOps;
using R3;

namespace Offers;

/// <summary>Brings the backend's offers to the player: a button for each while it runs, and once a day a window by itself.</summary>
sealed class OffersController(
    OffersService offers, IEnumerable<ManagerBundleOffer> bundles, PanelIconFlightService flights, ClocksService clocks, MUI ui, Linker level) : IGameStartEvent
{
    const double LongestWait = 1;

    readonly Dictionary<OfferState, (RoundButton Button, IDisposable Place)> _buttons = [];

    public GameStartEventType EventType => GameStartEventType.BackendOffer;

    public void OnAwake()
    {
        level.Own(Observable.Merge([offers.Changed, clocks.Seconds.AsUnitObservable(), .. bundles.Select(bundle => bundle.Changed)]).Prepend(default(Unit)).Subscribe(_ => Refresh()));
        level.Own(Disposable.Create(() => Remove(_buttons.Keys)));
    }

    public Window Show(OfferState offer, WindowOpenSource source)
    {
        offers.OnPopupShown(offer);
        return offers.ControllerOf(offer)!.ShowPopup(offer, source);
    }

    /// <summary>Shows the offer that ends first, of those that the player hasn't seen.</summary>
    public async Task TryShow(GameStart start, CancellationToken token)
    {
        // The backend may need a moment longer than the level.
        await Task.WhenAny(Wait.Until(() => offers.IsReady, token), Wait.RealSeconds(LongestWait, token));
        // Fuel for the board game is only offered at its board.
        if (offers.Running.FirstOrDefault(offer => offer is { IsPopupPending: true, Offer.Layout: not OfferLayout.BoardgamePopup }) is not { } pending)
            return;
        var flight = _buttons.TryGetValue(pending, out var shown)
            ? flights.Reserve(GameScreenScrollElementType.BackendOffer, shown.Button, $"liveops:{pending.Offer.Layout}") : null;
        await flights.Introduce(flight, () => Show(pending, WindowOpenSource.AutoStart), token);
    }

    void Refresh()
    {
        var running = offers.Running.Where(offer => offers.ControllerOf(offer)!.HasButton(offer)).ToArray();
        Remove(_buttons.Keys.Except(running));
        foreach (var offer in running.Except(_buttons.Keys))
        {
            var button = new OfferButton(offer, offers.ControllerOf(offer)!.GetFace(offer), () => Show(offer, WindowOpenSource.Manual));
            var place = ui.GetWindow<GameScreen>().ColumnOf(button.Type).Add(button);
            _buttons.Add(offer, (button.Button!, place));
        }
    }

    void Remove(IEnumerable<OfferState> ended)
    {
        foreach (var offer in ended.ToArray())
            if (_buttons.Remove(offer, out var button))
                button.Place.Dispose();
    }
}
