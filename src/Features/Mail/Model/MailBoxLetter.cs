using LiveOps;

namespace Features;

/// <summary>A letter as the player sees it, whoever wrote it.</summary>
/// <param name="Kind">For the log of events.</param>
/// <param name="Received">By the <see cref="FairClock"/>.</param>
sealed record MailBoxLetter(string ReasonId, string Kind, MailboxItemStatus Status, DateTime Received)
{
    /// <summary>Begins the names of all reward sources that are letters.</summary>
    public const string Source = "mailbox_";

    public required string HeaderText { get; init; }
    public required string BodyText { get; init; }
    public required string Sender { get; init; }
    public MailboxItemIcon Icon { get; init; }

    /// <summary>Who looks out of the stamp, if not the sender, and the rarity whose color the stamp has.</summary>
    public string Face { get; init; } = "";
    public string Stamp { get; init; } = "";
    public required IReadOnlyList<Reward> Rewards { get; init; }

    /// <summary>What lies in it is known to a newer game only, and waits for that one.</summary>
    public bool IsAheadOfTime { get; init; }

    /// <summary>Greets the player in a line of its own if the text has no place for his name.</summary>
    public bool Greets { get; init; }

    public bool IsNew => Status == MailboxItemStatus.New;
    public bool IsClaimed => Status == MailboxItemStatus.Claimed;

    /// <summary>The player hasn't read it, or hasn't taken what lies in it.</summary>
    public bool IsNews => IsNew || !IsClaimed && Rewards.Count > 0;

    /// <summary>Writes the player's name into the text.</summary>
    public MailBoxLetter To(string name)
    {
        var text = Greets && !BodyText.Contains("{0}") ? $"{"mail_hello".Localized()}\n{BodyText}" : BodyText;
        return this with { BodyText = text.Replace("{0}", name) };
    }

    /// <summary>The source of all rewards that lie in the letter.</summary>
    public static RewardSource SourceOf(string reasonId) => new(Source + reasonId);
}
