namespace LiveOps;

/// <summary>What the player has done with a letter.</summary>
public enum MailboxItemStatus : byte { New = 0, Viewed = 10, Claimed = 20 }
