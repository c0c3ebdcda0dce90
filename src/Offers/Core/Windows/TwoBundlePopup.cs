using LiveOps;

namespace Offers;

/// <summary>Two bundles, as the reward for finding somebody who was away for days: the player himself.</summary>
public sealed class TwoBundlePopup : OfferPopup
{
    const uint Ink = 0x5A2A10;

    Node _deal;

    protected override Node Build(Kit kit)
    {
        var face = Node.Ui("face").Sized(540, 480).At(Corner.Top, 0, -250).With(kit.Bust(Cast.June).Sized(600, 600).At(Corner.Bottom, 0, -80));
        face.Add(new Mask());
        var notice = Picture(SheriffsBoard.Notice, 760, 940).At(Corner.Top, 0, -370).With(
            kit.Text("missing_boss_poster", Letters.Value(56, Ink) with { Wrap = true }).Sized(640, 160).At(Corner.Top, 0, -66), face,
            kit.Text("missing_boss_reward", Letters.Value(130, Ink)).Sized(640, 150).At(Corner.Bottom, 0, 34));
        notice.Transform.LocalRotation = Rotations.Euler(0, 0, 2);
        return kit.Poster(new("missing_boss_title", "missing_boss_joke", Ink, Aside: 44), SheriffsBoard.Planks,
            notice, _deal = Node.Ui("deal").Fill(), kit.OfferTimer().At(Corner.TopLeft, 24, -36));
    }

    protected override void Show(Kit kit, OfferState offer)
    {
        if (offer.BundleStates is [var small, var best])
            _deal.Add(kit.Small(small, 560, 800).At(Corner.BottomLeft, 64, 84), kit.Best(best, 620, 920).At(Corner.BottomRight, -52, 64));
    }
}
