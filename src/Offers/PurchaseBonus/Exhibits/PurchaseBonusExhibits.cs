using Gallery;

namespace Offers;

sealed class PurchaseBonusExhibits : IExhibits
{
    public IEnumerable<Exhibit> List()
    {
        yield return WindowExhibit.Of<PurchaseBonusPopup>((window, level) => window.OpenByFade(new(level.Get<PurchaseBonusService>().Next, IsGiven: true)));
    }
}
