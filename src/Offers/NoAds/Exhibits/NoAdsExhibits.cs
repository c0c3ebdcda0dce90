using Gallery;

namespace Offers;

sealed class NoAdsExhibits : IExhibits
{
    public IEnumerable<Exhibit> List()
    {
        yield return WindowExhibit.Of<NoAdsScreen>((window, level) =>
        {
            level.Get<NoAdsOffer>().Begin();
            window.OpenByFade();
        });
        yield return WindowExhibit.Of<NoAdsPurchaseScreen>();
    }
}
