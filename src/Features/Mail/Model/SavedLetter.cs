using LiveOps;

namespace Features;

/// <summary>What is saved of a letter that the game itself wrote: all of it, so that nobody else has to remember what it promised.</summary>
sealed class SavedLetter
{
    public string ReasonId = "", Kind = "", Sender = "", Header = "", Body = "", Face = "", Stamp = "";
    public bool Greets;
    public MailboxItemIcon Icon;
    public MailboxItemStatus Status;
    public string GeneratedTime = "";
    public List<Reward> Rewards = [];

    public static SavedLetter Of(LocalLetter letter, DateTime now) => new()
    {
        ReasonId = letter.ReasonId, Kind = letter.Kind, Sender = letter.Sender, Header = letter.Header, Body = letter.Body, Icon = letter.Icon,
        Greets = letter.Greets, Face = letter.Face, Stamp = letter.Stamp,
        GeneratedTime = now.ParseForSaves(), Rewards = [.. letter.Rewards.Select(reward => reward.WithSource(MailBoxLetter.SourceOf(letter.ReasonId)))],
    };

    string Greet(string body) => Greets && !body.Contains("{0}") ? $"{"mail_hello".Localized()}\n{body}" : body;

    public MailBoxLetter Open(DateTime now) => new(ReasonId, Kind, Status, now - GeneratedTime.ParseToTimeUtc())
    {
        HeaderText = Header.LocalizedOrTerm(), BodyText = Greet(Body.LocalizedOrTerm()), Sender = Sender, Icon = Icon, Rewards = Rewards, Face = Face, Stamp = Stamp,
    };
}
