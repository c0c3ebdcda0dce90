using MessagePack;

namespace LiveOps;

/// <summary>The payments that are open, and the last that were completed; the oldest first.</summary>
[MessagePackObject]
public sealed class ExternalPaymentState
{
    [Key(0)] public List<ExternalPayment> Payments { get; set => field = value ?? []; } = [];
}
