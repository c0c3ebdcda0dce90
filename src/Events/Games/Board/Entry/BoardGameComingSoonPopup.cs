namespace Events;

/// <summary>The board is still in its box.</summary>
public sealed class BoardGameComingSoonPopup : ComingSoonPopup
{
    protected override Node Build(Kit kit) => Announcement(kit, "boardgame_title", HeaderLook.Gold, kit.Person(Cast.Lily, "Waving"), "boardgame_soon");
}
