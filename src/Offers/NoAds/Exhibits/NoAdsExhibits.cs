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
        // The strip that is sold to players who come back to a game with commercials.
        yield return WindowExhibit.Of<OfflineIncomePopup>((window, level) =>
        {
            window.OpenByFade(new(new(128_400), 5400, 7200));
            window.Sell(level.Get<HushMoney>());
        }, "hush-money");
    }
}
