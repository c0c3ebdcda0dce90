using LiveOps;

namespace Events;

/// <summary>The backend's offers for players of a game.</summary>
static class GameOffers
{
    /// <summary>The offer that is running for a game; if there are several, one that the player hasn't seen yet.</summary>
    /// <param name="coin">The currency that the player lacks in the game. It must be among the goods.</param>
    public static OfferState? Find(this OffersService offers, EventDefinition game, RewardId coin) => offers.Running
        .Where(offer => offer.Group.EventExternalId == game.ExternalId && offer.BundleStates.SelectMany(OffersService.GetRewards).Any(reward => reward.ID == coin))
        .OrderByDescending(offer => offer.IsPopupPending).FirstOrDefault();

    public static void Show(this OffersService offers, OfferState offer)
    {
        offers.OnPopupShown(offer);
        offers.ControllerOf(offer)!.ShowPopup(offer, WindowOpenSource.Manual);
    }

    /// <summary>A row in a game's own shop that leads to the offer.</summary>
    public static ListRow OfferRow(this Kit kit, OffersService offers, EventDefinition game, RewardId coin, Window shop, Sprite icon, Tones ground, string text)
    {
        var look = kit.Button(Look.Green, "game_offer_look");
        look.Clicked += () =>
        {
            shop.CloseByFade();
            if (offers.Find(game, coin) is { } offer)
                offers.Show(offer);
        };
        return kit.ListRow(icon, ground, text, look);
    }

    /// <summary>Something that comes on top of what a pack is bought for.</summary>
    public static Amount Extra(this Kit kit, Reward reward) => kit.Amount(RewardLooks.Of(reward).Icon).Counting(amount => amount.Text = $"+{reward.GetIntAmount()}");
}
