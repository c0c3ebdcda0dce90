namespace Events;

/// <summary>Changes the deck, the streak, and what lies on the table. Changes of the deck are seen when the page opens again.</summary>
sealed class CardMadnessDebugPage(CardMadnessGame game, CardGame cards) : IDebugPage
{
    public string Name => "Card table";

    [DebugAction("Go to deck", "From 1. Close the table before.")]
    void GoToDeck(int deck) => cards.GoTo(deck - 1, cards.WinStreak);

    [DebugAction("Decks won in a row", "Close the table before.")]
    void SetStreak(int decks) => cards.GoTo(cards.Level.CurrentValue, decks);

    [DebugAction("A shield")]
    void AddShield() => cards.AddShields(1);

    [DebugAction("Only the bomb stays", "On the open table.")]
    void LeaveBomb() => game.Leave(bomb: true);

    [DebugAction("The bomb goes", "On the open table.")]
    void TakeBomb() => game.Leave(bomb: false);

    [DebugAction("Win the deck", "On the open table.")]
    void Win() => game.Win();
}
