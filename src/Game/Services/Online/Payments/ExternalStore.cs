using LiveOps;
using R3;

namespace Game;

/// <summary>Sells through the backend when the remote values ask for it. Its cards are those of the test store: nothing is charged.</summary>
sealed class ExternalStore : IPaymentProcessor
{
    readonly ExternalPaymentService _payments;
    readonly MRemoteConfig _remote;
    readonly ConnectionChecker? _connection;
    readonly Subject<Purchase> _paid = new();

    public ExternalStore(ExternalPaymentService payments, MRemoteConfig remote, ConnectionChecker? connection = null)
    {
        (_payments, _remote, _connection) = (payments, remote, connection);
        payments.PaidLate += payment => _paid.OnNext(ToPurchase(payment, PurchaseOrigin.Unfinished));
    }

    public Observable<Purchase> Paid => _paid;

    public IEnumerable<Purchase> Unconfirmed => _payments.Unconfirmed.Select(payment => ToPurchase(payment, PurchaseOrigin.Unfinished));

    /// <summary>Lasting products stay with the store, which can give them back.</summary>
    public bool Accepts(StoreProduct product) => _connection is not null && !product.IsLasting && _remote.GetBooleanValue(RemoteConfigNames.ExternalPayments);

    public bool Expects(string transactionId) => _payments.IsPending(Guid.Parse(transactionId));

    public async Task<PurchaseResult> Sell(Sale sale, CancellationToken token)
    {
        if (!_payments.CanStart || !await _connection!.IsAvailableAsync(token))
            return PurchaseResult.Unavailable;
        if (await new StoreSheet(sale).Ask(token) is not { } card)
            return PurchaseResult.Cancelled;
        var payment = await _payments.StartAsync(Guid.Parse(sale.TransactionId), sale.Product.Id, sale.Product.Cents, card, token);
        if (payment.Status != ExternalPaymentStatus.Paid)
            return payment.Status == ExternalPaymentStatus.Pending ? PurchaseResult.Pending : PurchaseResult.Refused;
        _paid.OnNext(ToPurchase(payment, PurchaseOrigin.New));
        return PurchaseResult.Bought;
    }

    public void Confirm(string transactionId)
    {
        if (Guid.TryParse(transactionId, out var id))
            _payments.Confirm(id);
    }

    static Purchase ToPurchase(ExternalPayment payment, PurchaseOrigin origin) => new(payment.ProductId, $"{payment.PaymentId}", origin);
}
