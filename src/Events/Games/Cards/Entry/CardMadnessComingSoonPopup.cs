namespace Events;

/// <summary>Announces the card game.</summary>
public sealed class CardMadnessComingSoonPopup : ComingSoonPopup
{
    protected override Node Build(Kit kit) => Announcement(kit, "cards_title", HeaderLook.Purple, kit.Person(Scarlett.Look, "Waving"), "cards_soon");
}
