using MessagePack;

namespace LiveOps;

/// <summary>A letter with its reward.</summary>
[MessagePackObject]
public sealed class MailboxItemDto
{
    [Key(0)] public string ReasonId { get; init; }
    [Key(1)] public MailboxItemType Type { get; init; }
    [Key(2)] public DateTime CreatedDateTime { get; set; }
    [Key(3)] public string? HeaderKey { get; init; }
    [Key(4)] public string? HeaderText { get; set; }
    [Key(5)] public string? BodyKey { get; init; }

    /// <summary>For a leaderboard result its JSON, for others who signs them.</summary>
    [Key(6)] public string? AdditionalInfo { get; set; }

    [Key(7)] public string? BodyText { get; set; }
    [Key(8)] public DateTime ExpiredDateTime { get; init; }
    [Key(9)] public DateTime? ClaimedDateTime { get; set; }
    [Key(10)] public MailboxItemIcon Icon { get; init; }
    [Key(11)] public IReward? Reward { get; init; }
}
