namespace Offers;

sealed class BourbonDebugPage(BourbonOffer offer, BourbonNeed need, MUI ui) : IDebugPage
{
    public string Name => "Bourbon barrel";

    [DebugAction("A new barrel", "As large as this level needs it")]
    public void Begin()
    {
        offer.Begin();
        Open();
    }

    [DebugAction("On sale", "Half of its day has passed")]
    public void PutOnSale() => offer.PutOnSale();

    [DebugAction("Another free drop")]
    public void GiveDrop() => PrefsManager.DeleteKey(BourbonKeys.GiftTaken);

    [DebugAction("What do the managers lack?")]
    public string ShowNeed() => $"{need.Missing}";

    [DebugAction("Open")]
    public void Open() => ui.ShowWindowByFade<BourbonProgressOfferScreen>(WindowOpenSource.Manual);
}
