namespace Events;

/// <summary>What the pass of an event looks like: a face above the list, and something of it that grows down to where the player has come.</summary>
/// <param name="Title">The key of what is collected there, such as gold stars.</param>
/// <param name="Mark">One of them.</param>
/// <param name="Face">Looks at the player. What grows begins at its lower edge.</param>
/// <param name="Growth">Its colour, and that of its folds.</param>
/// <param name="Free">The key above the row for everybody.</param>
/// <param name="Paid">The key above the row that is bought.</param>
public sealed record PassLook(string Title, Sprite Mark, Func<ModelView> Face, Tones Growth, string Free, string Paid)
{
    /// <summary>With which a host leads there whoever is new. None: the hero does.</summary>
    public DialogueLine? AtBar { get; init; }

    /// <summary>What they say of it once it is open.</summary>
    public IReadOnlyList<DialogueLine> Talk { get; init; } = [];

    /// <summary>Something that only this event has beside it.</summary>
    public Func<Kit, KitButton>? Toy { get; init; }
}
