using MessagePack;

namespace LiveOps;

/// <summary>A purchase, known everywhere by its transaction id.</summary>
[MessagePackObject]
public sealed class StoreTransactionDto
{
    [Key(0)] public string TransactionId { get; init; }
    [Key(1)] public DateTime CreatedDateTime { get; init; }
    [Key(2)] public float BaseCost { get; init; }
}
