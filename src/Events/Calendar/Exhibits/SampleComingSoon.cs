namespace Events;

/// <summary>Announces a made-up event.</summary>
sealed class SampleComingSoon : ComingSoonPopup
{
    public override string WindowType => "HybridEventComingSoonPopup";

    protected override Node Build(Kit kit) =>
        Announcement(kit, "GOLD RUSH", HeaderLook.Gold, kit.Icon(Icon.Pickaxe, 420), "The ground behind the car wash has begun to glitter.");
}
