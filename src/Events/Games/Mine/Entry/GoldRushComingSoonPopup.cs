namespace Events;

/// <summary>Announces the mine.</summary>
public sealed class GoldRushComingSoonPopup : ComingSoonPopup
{
    protected override Node Build(Kit kit) => Announcement(kit, "mine_title", HeaderLook.Gold, kit.Person(Miner.Look, "Waving"), "gold_rush_soon");
}
