using Gallery;

namespace Offers;

sealed class RetentionExhibits : IExhibits
{
    public IEnumerable<Exhibit> List()
    {
        yield return Of<RetentionOfferScreen, RetentionOffer>("RetentionOfferScreen", shares: 0);
        yield return Of<RetentionOfferScreen, RetentionOffer>("RetentionOfferScreen paid", shares: 1);
        yield return Of<RetentionOfferScreen, RetentionOffer>("RetentionOfferScreen next day", shares: 1, isNextDay: true);
        yield return Of<TrackQueenOfferScreen, TrackQueenOffer>("TrackQueenOfferScreen", shares: 0);
        yield return Of<MadameBellaOfferScreen, MadameBellaOffer>("MadameBellaOfferScreen", shares: 0);
    }

    static Exhibit Of<TWindow, TOffer>(string name, int shares, bool isNextDay = false) where TWindow : ThreeDayWindow<TOffer> where TOffer : ThreeDayOffer =>
        WindowExhibit.Of<TWindow>((window, level) =>
        {
            var offer = level.Get<TOffer>();
            offer.Begin();
            var pack = offer.Packs[offer.Packs.Count / 2].Pack;
            (pack.Taken, pack.TakenAt) = (shares, level.Get<FairClock>().Now.Ticks);
            if (isNextDay)
                offer.Hurry();
            window.OpenByFade();
        }, name);
}
