using LiveOps;

namespace Game;

/// <summary>A letter that the game itself writes. Texts are keys, so that it speaks the player's language whenever he opens it.</summary>
/// <param name="ReasonId">What it is about. It also names the letter in the log of events.</param>
/// <param name="Rewards">Promised with the letter, and given when the player claims them.</param>
public sealed record LocalLetter(string ReasonId, string Header, string Body, IReadOnlyList<Reward> Rewards)
{
    /// <summary>What kind of letter it is, for the log of events. Letters that are one of a kind name themselves.</summary>
    public string Kind { get; init; } = ReasonId;

    /// <summary>Who signs, and looks out of the stamp: a name of the <see cref="Cast"/>.</summary>
    public string Sender { get; init; } = Cast.Lily.Name;

    public MailboxItemIcon Icon { get; init; } = MailboxItemIcon.Gift;

    /// <summary>A letter without a place for the player's name begins with a line that has it.</summary>
    public bool Greets { get; init; }

    /// <summary>Who looks out of the stamp. Empty: the sender.</summary>
    public string Face { get; init; } = "";

    /// <summary>The rarity whose color the stamp has. Empty: it is an ordinary one.</summary>
    public string Stamp { get; init; } = "";
}
