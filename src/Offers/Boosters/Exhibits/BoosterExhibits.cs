using Gallery;

namespace Offers;

sealed class BoosterExhibits : IExhibits
{
    public IEnumerable<Exhibit> List()
    {
        yield return WindowExhibit.Of<IncomeOfferPopup>();
        yield return WindowExhibit.Of<IncomeOfferPopup>((popup, level) =>
        {
            for (var commercial = 0; commercial < 6; commercial++)
                level.Get<IncomeBoostOffer>().GetOffer();
            popup.OpenByFade();
        }, "double-income-full");
    }
}
