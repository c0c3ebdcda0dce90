namespace Events;

/// <summary>Invites the player to the visitors' pass: their saucer over a pasture, with a cow in its beam.</summary>
public sealed class UfoActiveAnnouncePopup : ActiveAnnouncePopup
{
    UfoPass _pass;

    public override string WindowType => "HybridActiveAnnouncePopup";

    void Construct(UfoPass pass) => _pass = pass;

    protected override Node Build(Kit kit) => Poster(kit, new(UfoScene.Alone, new(0x1A1260, 0x7A48D8), new(0x5A46C8, 0x34267E), 0x1F6A3A, "ufo_poster", "ufo_invitation", "announce_enter")
    {
        PrizesTitle = "ufo_prizes", Prizes = EventPoster.Best(kit, "ufo_poster", _pass.Numbers.Rewards[0]),
    });
}
