namespace Events;

/// <summary>Scarlett at her table, with an eye on the player.</summary>
public sealed class CardMadnessAnnounceMainScreen : ActiveAnnouncePopup
{
    protected override Node Build(Kit kit) => Poster(kit, new(Room, new(0x3A1478, 0x7A2CB8), new(0x12804A, 0x0A4A30), 0x2C1258, "cards_title", "cards_invitation", "announce_enter")
    {
        PrizesTitle = "cards_prizes",
        Prizes = [.. new[] { Icon.Gem, Icon.Bourbon, Icon.Hammer, Icon.Cards }.Select(prize => kit.Icon(prize, 200))],
    });

    static ModelView Room() => new(new Node("room") { CardRoom.Curtain(), CardRoom.Table(), Scarlett.AtTable() }) { Pitch = 12, Width = 1.8f, Middle = new(0, 1.2f, 0), Lighting = CardRoom.Light };
}
