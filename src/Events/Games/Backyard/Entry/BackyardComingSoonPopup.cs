namespace Events;

/// <summary>Announces the garden.</summary>
public sealed class BackyardComingSoonPopup : ComingSoonPopup
{
    protected override Node Build(Kit kit) => Announcement(kit, "backyard_title", HeaderLook.Red, kit.Person(Cast.Vivian, "Explain"), "backyard_soon");
}
