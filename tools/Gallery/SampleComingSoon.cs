using Engine;
using Game;

namespace Gallery;

/// <summary>Announces a made-up event.</summary>
sealed class SampleComingSoon : ComingSoonPopup
{
    public override WindowType WindowType => WindowType.HybridEventComingSoonPopup;

    protected override Node Build(Kit kit) =>
        Announcement(kit, "GOLD RUSH", HeaderLook.Gold, kit.Icon(Icon.Pickaxe, 420), "The ground behind the car wash has begun to glitter.");
}
