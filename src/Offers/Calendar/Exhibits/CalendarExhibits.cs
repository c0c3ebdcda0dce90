using Gallery;

namespace Offers;

sealed class CalendarExhibits : IExhibits
{
    public IEnumerable<Exhibit> List()
    {
        yield return Of<EndlessOffer, EndlessOfferWindow>();
        yield return Of<EndlessOffer, EndlessOfferWindow>("full-suitcase", offer => GoOn(offer, 5));
        yield return Of<BoxOffer, BoxOfferWindow>();
        yield return Of<BoxOffer, BoxOfferWindow>("two-keys-left", offer => GoOn(offer, 1));
        yield return Of<BoxOffer, BoxOfferWindow>("all-keys", offer => GoOn(offer, 3));
        yield return Of<OfflineBoostOffer, OfflineBoostWindow>();
        yield return Of<WorkshopOffer, WorkshopOfferWindow>();
        yield return Of<WorkshopOffer, WorkshopOfferWindow>("another-garage", offer => GoOn(offer, 1));
    }

    static Exhibit Of<TOffer, TWindow>(string? name = null, Action<TOffer>? prepare = null) where TOffer : LimitedOffer where TWindow : LimitedOfferWindow<TOffer> =>
        WindowExhibit.Of<TWindow>((window, level) =>
        {
            Earn(level);
            var offer = level.Get<TOffer>();
            offer.Begin();
            prepare?.Invoke(offer);
            window.OpenByFade();
        }, name);

    /// <summary>Opens the level's first business, with a worker: some packs wait until money is earned.</summary>
    internal static void Earn(Engine.Scope level)
    {
        var (station, stats) = (level.Get<ILevelFacts>().Stations[0], level.Get<MLevelStats>().Stats);
        stats.SetStationLevel(station, 1);
        stats.AddEmployee(station, 0);
        stats.AddVisitors(1);
    }

    static void GoOn(LimitedOffer offer, int steps)
    {
        for (var step = 0; step < steps; step++)
            LimitedOffersDebugPage.GoOn(offer);
    }
}
