using LiveOps;

namespace Offers;

/// <summary>Three bundles for the night. The one in the middle carries the bed.</summary>
public sealed class ThreeBundlePopup : OfferPopup
{
    Node _deal;

    protected override Node Build(Kit kit) => kit.Poster(new("night_shift_title", "night_shift_joke", 0x1A1258) { Style = Letters.Title(128, 0x1A1258) }, NightShift.Sky,
        kit.Shade(860, 130, .6f).At(Corner.Top, Corner.Center, 30, -1240), NightShift.Sleep(kit, 1300, 760).At(Corner.Top, 0, -500),
        Snore(kit, 62, 150, 640), Snore(kit, 88, 214, 580), Snore(kit, 118, 300, 512),
        _deal = Node.Ui("deal").Fill(), kit.OfferTimer().At(Corner.TopLeft, 44, -270));

    protected override void Show(Kit kit, OfferState offer)
    {
        if (offer.BundleStates is not [var small, var best, var large])
            return;
        _deal.Add(
            kit.Small(small, 366, 740, "night_shift_small").At(Corner.BottomLeft, 28, 74), kit.Small(large, 366, 740, "night_shift_large").At(Corner.BottomRight, -28, 74),
            kit.Best(best, 516, 1000).At(Corner.Bottom, 0, 48),
            kit.Ribbon("night_shift_best", new(0xFF6A5C, 0xD92B3A), 0x8A1018, 516, 106).At(Corner.Bottom, Corner.Center, 0, 1052));
    }

    static Label Snore(Kit kit, float size, float x, float y) =>
        kit.Value("z", Letters.Outlined(size, 0x2A2478) with { Color = Color.Hex(0xC8E4FF) }).Sized(size, size * 1.2f).At(Corner.Top, x, -y);
}
