namespace Offers;

sealed class ManagerOffersDebugPage(ManagerOffer legend, ManagerBundleOffer bundles, Lvl2ManagerOffer chests, MUI ui) : IDebugPage
{
    public string Name => "Manager offers";

    [DebugAction("A legend in his box")]
    public void OpenLegend() => Show<ManagerOfferPopup>(legend);

    [DebugAction("Two bundles")]
    public void OpenBundles() => Show<ManagerBundleOfferPopup>(bundles);

    [DebugAction("Chests for the second level")]
    public void OpenChests() => Show<Lvl2ManagerOfferPopup>(chests);

    void Show<TWindow>(LimitedOffer offer) where TWindow : Window
    {
        if (!offer.IsOnSale)
            offer.Begin();
        ui.ShowWindowByFade<TWindow>(WindowOpenSource.Manual);
    }
}
