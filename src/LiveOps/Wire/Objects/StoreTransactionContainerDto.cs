using MessagePack;

namespace LiveOps;

/// <summary>The purchases that the backend has recorded.</summary>
[MessagePackObject]
public sealed class StoreTransactionContainerDto
{
    [Key(0)] public IReadOnlyList<StoreTransactionDto>? Transactions { get; init; }
}
