using MessagePack;

namespace LiveOps;

/// <summary>What the backend knows of the habits of the player.</summary>
[MessagePackObject]
public sealed class UserSegmentContainerDto
{
    /// <summary>When the account was made.</summary>
    [Key(0)] public DateTime CreatedDateTime { get; init; }

    [Key(1)] public sbyte PaymentRank { get; init; }
    [Key(2)] public sbyte MonthPaymentRank { get; init; }
    [Key(3)] public sbyte PaymentCount { get; init; }
    [Key(4)] public byte PreviousLoginDays { get; init; }
}
