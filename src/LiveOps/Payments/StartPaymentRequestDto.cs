using MessagePack;

namespace LiveOps;

/// <summary>What the player wants to buy. The game names the payment, so that it can ask about one whose answer was lost.</summary>
[MessagePackObject]
public sealed record StartPaymentRequestDto(
    [property: Key(0)] Guid PaymentId, [property: Key(1)] string ProductId, [property: Key(2)] int Cents, [property: Key(3)] TestCard Card);
