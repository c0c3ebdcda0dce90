using System.Numerics;

namespace Offers;

/// <summary>Leads from the shop to the gem passes, past an officer who can't find the offense.</summary>
sealed class GemPassBanner(DailyPasses passes, FeatureGates gates, MUI ui) : IShopSection
{
    static readonly RarityLook Noon = new(new(0x7CD0FA, 0x2E7FE8), 0x123C8A, 0xE0F6FF);

    public ShopPlace Place => ShopPlace.Offers;
    public bool IsAvailable => gates.Of("gem-pass").IsOpen;

    public Node Build(Kit kit)
    {
        const float foot = -1.7f, size = 560;
        var scene = new Node("meter") { PayingMeter.Golden.Placed(0, foot), PayingMeter.HeapOf(1.38f).Placed(1.2f, 0, .4f, .62f) };
        var view = kit.Stage(scene, size, 406, new Vector3(0, 1.75f, 0), 5.6f, 6, 0, 14, GemPassWindow.Noon);
        var face = view.Seen(PayingMeter.Face + new Vector3(0, foot, 0));
        view.With(PassDial.Build(kit, passes.GemMonth, 0, 168).At(Corner.Center, face.X, face.Y));
        return kit.Banner(Noon, Node.Ui("main street").Fill().With(kit.Bust(Cast.Turner).Sized(420, 420).At(Corner.BottomLeft, -60, -40), view.At(Corner.BottomLeft, 90, 0)),
            "gem_pass_title", "gem_pass_joke", kit.BannerButton<GemPassWindow>(ui));
    }

    public void Refresh() { }
}
