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

    /// <summary>Earlier versions saved only this number, status and time. Everything above follows from it.</summary>
    public int SourceType = -1;
    public string AdditionalData = "";

    public void Write(LocalLetter letter)
    {
        (ReasonId, Kind, Sender, Header, Body, Icon) = (letter.ReasonId, letter.Kind, letter.Sender, letter.Header, letter.Body, letter.Icon);
        (Greets, Face, Stamp) = (letter.Greets, letter.Face, letter.Stamp);
        Rewards = [.. letter.Rewards.Select(reward => reward.WithSource(MailBoxLetter.SourceOf(letter.ReasonId)))];
        (SourceType, AdditionalData) = (-1, "");
    }

    public MailBoxLetter Open() => new(ReasonId, Kind, Status, GeneratedTime.ParseToTimeUtc())
    {
        HeaderText = Header.LocalizedOrTerm(), BodyText = Body.LocalizedOrTerm(), Greets = Greets, Sender = Sender, Icon = Icon, Rewards = Rewards,
        Face = Face, Stamp = Stamp,
    };
}
