using LiveOps;

namespace Offers;

/// <summary>Opens the windows of the backend's offers that belong to no feature of the game.</summary>
sealed class OfferWindows(MUI ui, MRemoteConfig remote, ManagerBundleOffer bundles, IEnumerable<IOfferDress> dresses) : IOfferController
{
    /// <summary>The backend's name of the board game.</summary>
    const string BoardGame = "Boardgame";

    readonly Dictionary<OfferLayout, (string Title, OfferFace Face, Func<OfferPopupModel, WindowOpenSource, Window> Open)> _all = new()
    {
        [OfferLayout.OneBundlePopup] = ("welcome_wagon_title", new(Icon.Gift, new(0xFFB84A, 0xE8701A)), Open<OneBundlePopup>(ui)),
        [OfferLayout.TwoBundlePopup] = ("missing_boss_title", new(Icon.Question, new(0xF8DCA8, 0xC88A4A)), Open<TwoBundlePopup>(ui)),
        [OfferLayout.ManagerTwoBundlePopup] = ("toy_box_title", new(Icon.Manager, new(0xF878B0, 0xC82C8A)), Open<ManagerTwoBundlePopup>(ui)),
        [OfferLayout.ChainPopup] = ("freeway_title", new(Icon.Car, new(0xFF9A8A, 0x8A4AC4)), Open<ChainPopup>(ui)),
        [OfferLayout.BoardgamePopup] = ("one_for_the_road_title", new(Icon.Pump, new(0xFF8A5A, 0xD23A2E)), Open<BoardgamePopup>(ui)),
        [OfferLayout.ThreeBundlePopup] = ("travel_light_title", new(Icon.Chest, new(0x8AD4FF, 0x2A7ADC)), Open<ThreeBundlePopup>(ui)),
        [OfferLayout.BourbonPopup] = ("very_old_title", new(Icon.Bourbon, new(0xD8904A, 0x8A4220)), Open<BourbonPopup>(ui)),
    };

    /// <summary>Offers of other events have windows of their own, in their own features.</summary>
    public bool Shows(Offer offer, OfferGroup group) => group.EventExternalId is "Core" or BoardGame && _all.ContainsKey(offer.Layout) && Fits(offer) && !IsSoldElsewhere(offer.Layout);

    /// <summary>
    /// Its window has a place for each bundle, and shows the manager in the best one, or writes on the barrel how much bourbon is in it. Without them it would
    /// have nothing to sell.
    /// </summary>
    public static bool Fits(Offer offer) => offer.Layout switch
    {
        OfferLayout.TwoBundlePopup => offer.Bundles.Count == 2,
        OfferLayout.ThreeBundlePopup => offer.Bundles.Count == 3,
        OfferLayout.BourbonPopup => offer.Bundles is [_, { Reward.Items: [{ Type: ItemType.Bourbon }, ..] }, _],
        OfferLayout.ManagerTwoBundlePopup => offer.Bundles is [_, { Reward.Items: { } best }] && best.Any(static item => item is ManagerCardRewardItem { ExternalCardType: not null }),
        OfferLayout.MilestonePopup => offer is { Bundles.Count: 3, MilestoneRewards: not null },
        _ => true,
    };

    public string GetTitle(OfferState offer) =>
        dresses.Select(dress => dress.Of(offer)).FirstOrDefault(costume => costume is not null)?.Heading.Title ?? _all[offer.Offer.Layout].Title;

    /// <summary>The board game has the buttons of its offers beside its board.</summary>
    public bool HasButton(OfferState offer) => offer.Offer.HasButton && offer.Group.EventExternalId != BoardGame;

    public OfferFace GetFace(OfferState offer) => _all[offer.Offer.Layout].Face;

    public Window ShowPopup(OfferState offer, WindowOpenSource source) => _all[offer.Offer.Layout].Open(new(offer), source);

    static Func<OfferPopupModel, WindowOpenSource, Window> Open<T>(MUI ui) where T : OfferPopup =>
        (offer, source) => ui.ShowModeledWindowByFade<T, OfferPopupModel>(offer, source);

    /// <summary>
    /// An offer of the backend stays hidden while the game itself sells the same: an endless road, a barrel on each level, bundles for a young
    /// crew.
    /// </summary>
    bool IsSoldElsewhere(OfferLayout layout) => layout switch
    {
        OfferLayout.BourbonPopup => !remote.GetBooleanValue("bourbon_new_logic"),
        OfferLayout.ChainPopup => remote.GetBooleanValue("use_endless_offer"),
        OfferLayout.ManagerTwoBundlePopup => bundles.IsOnSale,
        _ => false,
    };
}
