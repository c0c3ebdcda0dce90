namespace Offers;

/// <summary>Three packs for the night. The one in the middle carries the bed.</summary>
public sealed partial class OfflineBoostWindow : LimitedOfferWindow<OfflineBoostOffer>
{
    public override string WindowType => "offline_boost_offer";
    protected override string Closes => "offer_left";
    protected override bool Celebrates => true;

    /// <summary>Whoever has bought all three packs isn't sent away from them.</summary>
    protected override bool IsOver => base.IsOver && !(Offer.IsSoldOut && Offer.Left > TimeSpan.Zero);

    protected override void Refresh() => Lay(Offer.GetDeal(OfflineBoostPack.Min), Offer.GetDeal(OfflineBoostPack.Mid), Offer.GetDeal(OfflineBoostPack.Max));

    protected override void OnOpened()
    {
        base.OnOpened();
        DealOut();
    }
}
