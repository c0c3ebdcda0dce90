namespace Events;

/// <summary>The card table opens soon.</summary>
public sealed class CardMadnessComingSoonPopup : ComingSoonPopup
{
    protected override Node Build(Kit kit) => Announcement(kit, "cards_title", HeaderLook.Purple, kit.Person(Scarlett.Look, "Waving"), "cards_soon");
}
