using LiveOps;

namespace Offers;

/// <summary>The cards of one trade, with its best man in his original packaging.</summary>
public sealed class ManagerTwoBundlePopup : OfferPopup
{
    Node _toy, _deal;
    Label _name;

    /// <summary>The manager in the best bundle.</summary>
    public static ManagerCardConfig ManagerIn(OfferState offer) => ManagersConfig.GetCardConfig(
        RewardIdHelper.Managers.KeyOf(OffersService.GetRewards(offer.BundleStates[^1]).First(reward => reward.Type == RewardType.Manager).ID))!;

    protected override Node Build(Kit kit) => kit.Poster(new("", "", 0x0A2460), ToyStore.Wall,
        Picture(ToyBox.Low.Back, ToyBox.Width, ToyBox.Low.Height).At(Corner.Top, -16, -60).With(
            kit.Effect(Ambience.Twinkles(new(900, 600), 0xFFFFFF)).At(Corner.Center, 0, 0).Free(), _toy = ToyBox.Low.Hold(),
            Picture(ToyBox.Low.Front, ToyBox.Width, ToyBox.Low.Height).Fill(),
            (_name = kit.Text("", Letters.Title(140, 0x0A2460))).Sized(1080, 150).At(Corner.Top, 0, -170),
            kit.Text("toy_box_joke", Letters.Outlined(50, 0x0A2460)).Sized(920, 66).At(Corner.Bottom, 0, 34)),
        _deal = Node.Ui("deal").Fill(), kit.OfferTimer().At(Corner.TopLeft, 24, -36));

    protected override void Show(Kit kit, OfferState offer)
    {
        if (offer.BundleStates is not [var small, var best])
            return;
        _deal.Add(kit.Small(small, 560, 800).At(Corner.BottomLeft, 64, 70), kit.Best(best, 620, 900).At(Corner.BottomRight, -52, 50));
        var manager = ManagerIn(offer);
        _name.Text = manager.Name.InCapitals();
        _toy.Add(ToyBox.Toy(kit, manager, 900, 900, 1.02f, 2.2f));
    }
}
