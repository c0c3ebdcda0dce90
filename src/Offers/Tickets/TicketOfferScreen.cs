namespace Offers;

/// <summary>The box office of a drive-in, with a fresh roll on the counter.</summary>
public sealed partial class TicketOfferScreen : LimitedOfferWindow<TicketOffer>
{
    public override string WindowType => nameof(TicketOfferScreen);

    protected override void Refresh() => _price.Offer(Offer.Deal, _goods);
}
