using Gallery;

namespace Offers;

sealed class TicketExhibits : IExhibits
{
    public IEnumerable<Exhibit> List()
    {
        yield return WindowExhibit.Of<TicketOfferScreen>((window, level) =>
        {
            level.Get<TicketOffer>().Begin();
            window.OpenByFade();
        });
    }
}
