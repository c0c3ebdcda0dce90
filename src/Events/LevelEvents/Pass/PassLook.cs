namespace Events;

/// <summary>How the pass of an event looks: a face above the list, and something that grows out of it, down to where the player has come.</summary>
/// <param name="Title">The text key of what is collected there, such as gold stars.</param>
/// <param name="Mark">The picture of one of them.</param>
/// <param name="Face">Makes the face, which looks at the player.</param>
/// <param name="Growth">The colour of what grows, and that of its folds.</param>
/// <param name="Free">The text key above the row for everybody.</param>
/// <param name="Paid">The text key above the row that is bought.</param>
public sealed record PassLook(string Title, Sprite Mark, Func<ModelView> Face, Tones Growth, string Free, string Paid)
{
    /// <summary>What a host says when he leads new players to the pass. Null: the hero does.</summary>
    public DialogueLine? AtBar { get; init; }

    /// <summary>What the hosts say when the pass is open for the first time.</summary>
    public IReadOnlyList<DialogueLine> Talk { get; init; } = [];

    /// <summary>Something extra on the pass's screen that only this event has.</summary>
    public Func<Kit, KitButton>? Toy { get; init; }
}
