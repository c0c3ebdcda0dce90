namespace Game;

/// <summary>A product that was paid for.</summary>
public sealed record Purchase(string ProductId, string TransactionId, PurchaseOrigin Origin)
{
    /// <summary>What the player chose. Of something that is given back on a new machine, only the product is known.</summary>
    public Deal Deal { get; init; } = new(ProductId, "");

    /// <summary>Universal time.</summary>
    public DateTime PaidAt { get; init; }

    /// <summary>Of a product that pays for some days: those that the player has had.</summary>
    public int DaysUsed { get; init; }
}

public enum PurchaseOrigin
{
    None,
    New,

    /// <summary>The payment came late, or the game was closed before it could hand over the goods.</summary>
    Unfinished,

    /// <summary>Paid for long ago, and given back.</summary>
    Restored,
}

/// <summary>How the wish to buy something ended.</summary>
public enum PurchaseResult
{
    Bought,

    /// <summary>The payment is on its way. The goods follow by themselves, perhaps days later.</summary>
    Pending,
    Cancelled,
    Refused,

    /// <summary>The store is closed, doesn't sell this, or is selling it right now.</summary>
    Unavailable,
}

static class PurchaseAnswers
{
    extension(PurchaseResult result)
    {
        /// <summary>The key of what the player is told; empty when he sees for himself.</summary>
        public string Answer => result switch
        {
            PurchaseResult.Pending => "store_pending",
            PurchaseResult.Refused => "store_refused",
            PurchaseResult.Unavailable => "store_closed",
            _ => "",
        };
    }
}
