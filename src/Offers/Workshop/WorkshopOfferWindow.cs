namespace Offers;

/// <summary>Rusty sells what he finds while he is looking for something else. Players who buy a pack may have it again, with more in it.</summary>
public sealed partial class WorkshopOfferWindow : LimitedOfferWindow<WorkshopOffer>
{
    public override string WindowType => Offer.Bought is null ? "workshop_offer_base" : "workshop_offer_upsale";
    protected override string Closes => "offer_left";

    protected override void Refresh()
    {
        _deals.DestroyChildren();
        if (Offer.Bought is { } again)
            LayAgain(Offer.GetDeal(again));
        else
            Lay([.. Enum.GetValues<WorkshopPack>().Select(Offer.GetDeal)]);
    }
}
