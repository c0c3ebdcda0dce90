using LiveOps;

namespace Offers;

/// <summary>An offer in the shop's lit window, while it runs.</summary>
/// <param name="art">Stands on the left, and belongs to the offer that runs now.</param>
sealed class OfferBanner(
    OffersService offers, OffersController controller, OfferLayout layout, string title, string joke, RarityLook look, Func<Kit, OfferState, Node> art) : IShopSection
{
    Node _art;

    public ShopPlace Place => ShopPlace.Offers;
    public bool IsAvailable => Running is not null;
    public TimeSpan? TimeLeft => Running is { } running ? OfferTimerView.TimeLeftOf(running) : null;

    OfferState? Running => offers.Running.FirstOrDefault(offer => offer.Offer.HasShopBanner && offer.Offer.Layout == layout);

    public Node Build(Kit kit)
    {
        var button = kit.Button(Look.Green, "offer_look");
        button.Clicked += () =>
        {
            if (Running is { } running)
                controller.Show(running, WindowOpenSource.Manual);
        };
        return kit.Banner(look, _art = Node.Ui("art").Fill(), title, joke, button);
    }

    public void Refresh()
    {
        _art.DestroyChildren();
        if (Running is { } running)
            _art.Add(art(new(), running));
    }

    public static OfferBanner Bourbon(Scope level) => new(level.Get<OffersService>(), level.Get<OffersController>(), OfferLayout.BourbonPopup,
        "very_old_title", "very_old_joke", RarityLook.Legendary, (kit, _) => kit.Ware(BourbonWares.Keg, 380).At(Corner.BottomLeft, 90, 10));

    public static OfferBanner Managers(Scope level) => new(level.Get<OffersService>(), level.Get<OffersController>(), OfferLayout.ManagerTwoBundlePopup,
        "toy_box_title", "toy_box_joke", RarityLook.Rare,
        (kit, offer) => kit.Bust(ManagerLooks.All[ManagerTwoBundlePopup.ManagerIn(offer).ID]).Sized(520, 520).At(Corner.BottomLeft, 20, -60));
}
