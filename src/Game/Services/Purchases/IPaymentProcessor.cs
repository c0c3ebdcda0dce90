using R3;

namespace Game;

/// <summary>A way to pay. It keeps its own books, and delivers what was paid for again and again until the game has confirmed it.</summary>
public interface IPaymentProcessor
{
    /// <summary>Money has arrived.</summary>
    Observable<Purchase> Paid { get; }

    /// <summary>Paid for, and not yet confirmed by the game.</summary>
    IEnumerable<Purchase> Unconfirmed { get; }

    bool Accepts(StoreProduct product);

    /// <summary>Its payment is on its way.</summary>
    bool Expects(string transactionId);

    /// <summary>Asks the player for his card. What he pays for comes under the id of the sale.</summary>
    Task<PurchaseResult> Sell(Sale sale, CancellationToken token);

    /// <summary>The game has handed over the goods and won't forget it. Transactions of other ways to pay are ignored.</summary>
    void Confirm(string transactionId);
}
