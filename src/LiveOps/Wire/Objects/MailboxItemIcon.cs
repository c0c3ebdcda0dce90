namespace LiveOps;

/// <summary>The picture on a letter.</summary>
public enum MailboxItemIcon : byte
{
    None, Maintenance, Official, Event, System, Letter, Update, Alert, Announcement, Gift, Gem, Trophy,
}
