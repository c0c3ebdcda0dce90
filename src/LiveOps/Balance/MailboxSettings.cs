using MessagePack;

namespace LiveOps;

/// <summary>How much the mailbox keeps, and how long.</summary>
[MessagePackObject]
public sealed record MailboxSettings
{
    [Key(0)] public byte MaxStoredItems { get; init; }
    [Key(1)] public TimeSpan MaxStoredTime { get; init; }
}
