namespace Offers;

sealed class RetentionDebugPage(RetentionOffer packs, TrackQueenOffer queen, MadameBellaOffer bella, MUI ui) : IDebugPage
{
    public string Name => "Three-day packs";

    [DebugAction("The next share now", "Of all that was paid for")]
    public void Hurry()
    {
        foreach (var offer in new ThreeDayOffer[] { packs, queen, bella })
            offer.Hurry();
    }

    [DebugAction("Open the three sizes")]
    public void Open() => Show<RetentionOfferScreen>(packs);

    [DebugAction("Open the track queen")]
    public void OpenQueen() => Show<TrackQueenOfferScreen>(queen);

    [DebugAction("Open Madame Bella")]
    public void OpenBella() => Show<MadameBellaOfferScreen>(bella);

    void Show<TWindow>(ThreeDayOffer offer) where TWindow : Window
    {
        if (!offer.IsThere)
            offer.Begin();
        ui.ShowWindowByFade<TWindow>(WindowOpenSource.Manual);
    }
}
