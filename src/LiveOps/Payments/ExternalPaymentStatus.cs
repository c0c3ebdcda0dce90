namespace LiveOps;

/// <summary>How far a payment has come.</summary>
public enum ExternalPaymentStatus : byte
{
    /// <summary>The backend has never heard of it.</summary>
    Unknown,
    Pending,
    Declined,
    Paid,

    /// <summary>The goods are in the save, and the backend doesn't know it yet.</summary>
    Granted,
    Completed,
}
