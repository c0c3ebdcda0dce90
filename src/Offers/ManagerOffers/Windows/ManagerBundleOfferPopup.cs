namespace Offers;

/// <summary>Two bundles of one trade, with the best in her original packaging. What is sold stays in its place, unpacked.</summary>
public sealed class ManagerBundleOfferPopup : LimitedOfferWindow<ManagerBundleOffer>
{
    const uint Navy = 0x0A2460;

    readonly Dictionary<string, Node> _sold = [];

    /// <summary>The smaller bundle's first.</summary>
    public List<PurchaseButton> Tills { get; } = [];

    protected override string Closes => "offer_left";

    protected override Node Build(Kit kit)
    {
        var (small, best) = (Offer.All[0], Offer.All[1]);
        var manager = best.Rewards.Select(ManagersConfig.GetCardConfig).OfType<ManagerCardConfig>().First();
        return kit.Poster(new("", "", Navy), ToyStore.Wall,
            Picture(ToyBox.Low.Back, ToyBox.Width, ToyBox.Low.Height).At(Corner.Top, -16, -60).With(
                kit.Effect(Ambience.Twinkles(new(900, 600), 0xFFFFFF)).At(Corner.Center).Free(), ToyBox.Low.Hold(ToyBox.Toy(kit, manager, 900, 900, 1.02f, 2.2f)),
                Picture(ToyBox.Low.Front, ToyBox.Width, ToyBox.Low.Height).Fill(),
                kit.Value(manager.Name.InCapitals(), Letters.Title(140, Navy)).Sized(1080, 150).At(Corner.Top, 0, -170),
                kit.Text("bundle_toy_joke", Letters.Outlined(50, Navy)).Sized(920, 66).At(Corner.Bottom, 0, 34)),
            kit.Small(small.Rewards, from => Till(kit, small, from), 560, 800).At(Corner.BottomLeft, 64, 70),
            kit.Best(best.Rewards, from => Till(kit, best, from), 620, 900, kit.Worth(Prices.Times(best), "offer_value", 180).Node).At(Corner.BottomRight, -52, 50),
            (Timer = kit.Timer(isOffer: true, size: 44)).At(Corner.TopLeft, 36, -44));
    }

    protected override void Refresh()
    {
        foreach (var bundle in Offer.All)
            _sold[bundle.Bundle].ActiveSelf = Offer.IsTaken(bundle);
    }

    Node Till(Kit kit, Deal bundle, Node[] from)
    {
        var price = kit.PurchaseButton(Look.Green);
        price.Offer(bundle, from);
        Tills.Add(price);
        var sold = kit.Button(Look.Disabled, "bundle_sold");
        sold.Interactable = false;
        _sold[bundle.Bundle] = sold.Node;
        return Node.Ui("till").With(price.Fill(), sold.Fill());
    }
}
