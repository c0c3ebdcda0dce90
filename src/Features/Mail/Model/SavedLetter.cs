using LiveOps;

namespace Features;

/// <summary>What is saved of a letter that the game itself wrote: all of it, so that nobody else has to remember what it promised.</summary>
sealed class SavedLetter
{
    public string ReasonId = "", Kind = "", Sender = "", Header = "", Body = "";
    public MailboxItemIcon Icon;
    public MailboxItemStatus Status;
    public string GeneratedTime = "";
    public List<Reward> Rewards = [];

    public static SavedLetter Of(LocalLetter letter, DateTime now) => new()
    {
        ReasonId = letter.ReasonId, Kind = letter.Kind, Sender = letter.Sender, Header = letter.Header, Body = letter.Body, Icon = letter.Icon,
        GeneratedTime = now.ParseForSaves(), Rewards = [.. letter.Rewards.Select(reward => reward.WithSource(MailBoxLetter.SourceOf(letter.ReasonId)))],
    };

    public MailBoxLetter Open(DateTime now) => new(ReasonId, Kind, Status, now - GeneratedTime.ParseToTimeUtc())
    {
        HeaderText = Header.Localized(), BodyText = Body.Localized(), Sender = Sender, Icon = Icon, Rewards = Rewards,
    };
}
