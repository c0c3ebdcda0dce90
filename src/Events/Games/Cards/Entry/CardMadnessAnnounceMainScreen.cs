namespace Events;

/// <summary>Invites the player to the card game: Scarlett at her table, and what all her decks can give.</summary>
public sealed class CardMadnessAnnounceMainScreen : ActiveAnnouncePopup
{
    const int MostPrizes = 5;

    CardGame _cards;

    /// <summary>Built anew each time, since each run has its own decks.</summary>
    public override bool Temporary => true;

    void Construct(CardGame cards) => _cards = cards;

    protected override Node Build(Kit kit) => Poster(kit, new(Room, new(0x3A1478, 0x7A2CB8), new(0x12804A, 0x0A4A30), 0x2C1258, "cards_title", "cards_invitation", "announce_enter")
    {
        PrizesTitle = "cards_prizes",
        Prizes = MorePrizes.After(kit, "cards_title", [.. _cards.AllPrizes.Take(MostPrizes)], _cards.AllPrizes, 178),
    });

    static ModelView Room() => new(new Node("room") { CardRoom.Curtain(), CardRoom.Table(), Scarlett.AtTable() }) { Pitch = 12, Width = 1.8f, Middle = new(0, 1.2f, 0), Lighting = CardRoom.Light };
}
