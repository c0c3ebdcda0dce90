using MessagePack;

namespace LiveOps;

/// <summary>A payment as the backend tells of it and as the saved game remembers it.</summary>
[MessagePackObject]
public sealed record ExternalPayment(
    [property: Key(0)] Guid PaymentId, [property: Key(1)] string ProductId, [property: Key(2)] ExternalPaymentStatus Status);
