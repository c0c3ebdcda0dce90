namespace Shared;

static class LimitedOfferRegistration
{
    /// <summary>Puts an offer on sale: with its window, its button at the side, and its turn. Belongs into <see cref="IGameModule.Core"/>.</summary>
    /// <param name="tell">What the button says about the offer, beside its time.</param>
    public static ScopeBuilder Offer<TOffer, TWindow>(this ScopeBuilder services, GameScreenScrollElementType button, OfferFace face, Func<TOffer, PriceTags, string>? tell = null)
        where TOffer : LimitedOffer where TWindow : LimitedOfferWindow<TOffer> => services
        .Single<TOffer>(typeof(LimitedOffer), typeof(ISeller))
        .Single<ISideButton>(level => new LimitedOfferButton(
            level.Get<TOffer>(), button, face, () => tell?.Invoke(level.Get<TOffer>(), level.Get<PriceTags>()) ?? "", level.Get<MUI>().ShowWindowByFade<TWindow>,
            level.Get<TipController>(), level.Get<ClocksService>(), level.Get<Linker>()))
        .Single<IGameStartEvent>(level => new LimitedOfferOpening(
            level.Get<TOffer>(), button, level.Get<OfferTurns>(), level.Get<PanelIconFlightService>(), level.Get<QueuedEventsController>(), level.Get<Attention>(), level.Get<Linker>(),
            level.Get<MUI>().ShowWindowByFade<TWindow>))
        .Single<IGameStartEvent>(level => new LimitedOfferReturn(
            level.Get<TOffer>(), level.Get<OfferTurns>(), level.Get<QueuedEventsController>(), level.Get<Attention>(), level.Get<MUI>().ShowWindowByFade<TWindow>));
}
