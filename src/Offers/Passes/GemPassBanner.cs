using System.Numerics;

namespace Offers;

/// <summary>The way to the meters that pay.</summary>
sealed class GemPassBanner(FeatureGates gates, MUI ui) : IShopSection
{
    static readonly RarityLook Noon = new(new(0x7CD0FA, 0x2E7FE8), 0x123C8A, 0xE0F6FF);

    public ShopPlace Place => ShopPlace.Offers;
    public bool IsAvailable => gates.Of("gem-pass").IsOpen;

    public Node Build(Kit kit)
    {
        var scene = new Node("meter") { PayingMeter.Golden.Placed(0, -1.1f, 0, 1, 14), PayingMeter.HeapOf(1.38f).Placed(-.1f, .3f, 1.5f, .8f) };
        return kit.Banner(Noon, kit.Stage(scene, 560, 406, new Vector3(0, 2.5f, 0), 5.7f, 10, 0, 14, GemPassWindow.Noon).At(Corner.BottomLeft, 10, 0),
            "gem_pass_title", "gem_pass_joke", kit.BannerButton<GemPassWindow>(ui));
    }

    public void Refresh() { }
}
