using MessagePack;

namespace LiveOps;

/// <summary>What was bought, and from which offer.</summary>
[MessagePackObject]
public sealed class ClientTransactionDetailDto
{
    [Key(0)] public string TransactionId { get; set; }
    [Key(1)] public float BaseCost { get; set; }
    [Key(2)] public string? ProductId { get; set; }
    [Key(3)] public string? BundleId { get; set; }
    [Key(4)] public string? OfferId { get; set; }
    [Key(5)] public string? OfferGroupId { get; set; }
    [Key(6)] public int EvtId { get; set; }
    [Key(7)] public string? Platform { get; set; }
    [Key(8)] public string? AppVersion { get; set; }
}

/// <summary>The purchases that the backend has recorded.</summary>
[MessagePackObject]
public sealed class StoreTransactionContainerDto
{
    [Key(0)] public IReadOnlyList<StoreTransactionDto>? Transactions { get; init; }
}

/// <summary>A purchase, known everywhere by its transaction id.</summary>
[MessagePackObject]
public sealed class StoreTransactionDto
{
    [Key(0)] public string TransactionId { get; init; }
    [Key(1)] public DateTime CreatedDateTime { get; init; }
    [Key(2)] public float BaseCost { get; init; }
}
