namespace LiveOps;

/// <summary>How often a player has paid.</summary>
public enum PaymentCountSegment : byte
{
    NonPayer,
    OnePayment = 10,
    TwoPlusPayments = 20,
}
