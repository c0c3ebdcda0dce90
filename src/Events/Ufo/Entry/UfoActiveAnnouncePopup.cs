namespace Events;

/// <summary>The visitors are here, and take a cow along.</summary>
public sealed class UfoActiveAnnouncePopup : ActiveAnnouncePopup
{
    protected override Node Build(Kit kit) => Poster(kit, new(UfoScene.Alone, new(0x1A1260, 0x5A38C8), new(0x5A46C8, 0x34267E), 0x1F6A3A, "ufo_poster", "ufo_invitation", "announce_enter")
    {
        PrizesTitle = "ufo_prizes", Prizes = [.. new[] { Icon.Gem, Icon.Chest, Icon.Bourbon, Icon.Cards }.Select(prize => kit.Icon(prize, 200))],
    });
}
