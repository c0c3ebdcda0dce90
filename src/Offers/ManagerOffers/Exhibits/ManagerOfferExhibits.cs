using Gallery;

namespace Offers;

sealed class ManagerOfferExhibits : IExhibits
{
    public IEnumerable<Exhibit> List()
    {
        yield return Of<ManagerOfferPopup, ManagerOffer>();
        yield return Of<ManagerBundleOfferPopup, ManagerBundleOffer>();
        yield return Of<Lvl2ManagerOfferPopup, Lvl2ManagerOffer>();
    }

    static Exhibit Of<TWindow, TOffer>() where TWindow : LimitedOfferWindow<TOffer> where TOffer : LimitedOffer => WindowExhibit.Of<TWindow>((window, level) =>
    {
        level.Get<TOffer>().Begin();
        window.OpenByFade();
    });
}
