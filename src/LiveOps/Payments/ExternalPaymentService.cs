using static LiveOps.ExternalPaymentStatus;

namespace LiveOps;

/// <summary>
/// Payments whose books the backend keeps, past the store of the machine. The backend offers one until it hears that the goods
/// are safe, and the save remembers which it has had: so each is granted once, whatever is closed or lost on the way.
/// </summary>
public sealed class ExternalPaymentService
{
    static readonly TimeSpan PollInterval = TimeSpan.FromSeconds(5);

    /// <summary>How many completed payments are remembered. A backend that has lost its latest data offers them again.</summary>
    const int CompletedKept = 50;

    readonly StoredState<ExternalPaymentState> _stored;
    readonly HashSet<Guid> _starting = [];
    ExternalPaymentApiService? _api;

    /// <summary>Knows what the save knows at once, long before a backend answers.</summary>
    public ExternalPaymentService(IExternalPaymentStorage storage)
    {
        _stored = new(storage.GetExternalPaymentState, storage.SetExternalPaymentState);
        _stored.Load();
    }

    /// <summary>Money has arrived after <see cref="StartAsync"/> had ended, or for a payment that this save knew nothing of.</summary>
    public event Action<ExternalPayment>? PaidLate;

    public bool CanStart => _api is not null && _stored.Data is not null;

    /// <summary>Paid for, and not yet confirmed by the game.</summary>
    public IEnumerable<ExternalPayment> Unconfirmed => Payments.Where(payment => payment.Status == Paid);

    List<ExternalPayment> Payments => _stored.Data?.Payments ?? [];

    public bool IsPending(Guid paymentId) => Find(paymentId) is { Status: Pending };

    /// <summary>Without an answer the payment is pending: only the backend knows whether it was made.</summary>
    /// <param name="paymentId">Made by the caller, who knows by it what the payment is for.</param>
    public async Task<ExternalPayment> StartAsync(Guid paymentId, string productId, int cents, TestCard card, CancellationToken cancellation)
    {
        if (!CanStart)
            throw new InvalidOperationException("No backend takes payments");
        var payment = new ExternalPayment(paymentId, productId, Pending);
        Keep(payment);
        _starting.Add(payment.PaymentId);
        var answer = await _api!.StartAsync(new(payment.PaymentId, productId, cents, card));
        _starting.Remove(payment.PaymentId);

        // After a restart the save belongs to another service, which asks for itself.
        cancellation.ThrowIfCancellationRequested();
        return Keep(payment with { Status = answer?.Status ?? Pending });
    }

    /// <summary>The goods are on the disk.</summary>
    public void Confirm(Guid paymentId)
    {
        if (Find(paymentId) is { Status: Paid } payment)
            Keep(payment with { Status = Granted });
    }

    /// <summary>From now on a backend answers. Once it has told what is open, it is called only while something is.</summary>
    public async Task RunAsync(ExternalPaymentApiService api, TimeProvider time, CancellationToken cancellation)
    {
        _api = api;
        for (var isRestored = false; CanStart; await Task.Delay(PollInterval, time, cancellation))
        {
            isRestored = isRestored || await TryRestoreAsync(cancellation);
            foreach (var payment in Payments.FindAll(payment => payment.Status is Pending or Granted && !_starting.Contains(payment.PaymentId)))
                await SettleAsync(payment, cancellation);
        }
    }

    async Task<bool> TryRestoreAsync(CancellationToken cancellation)
    {
        var open = await _api!.GetRestorableAsync();
        cancellation.ThrowIfCancellationRequested();
        foreach (var payment in open ?? [])
        {
            if (Find(payment.PaymentId) is not { } known)
                Follow(payment);
            else if (known.Status == Completed)
                Keep(known with { Status = Granted });
        }
        return open is not null;
    }

    async Task SettleAsync(ExternalPayment payment, CancellationToken cancellation)
    {
        var isGranted = payment.Status == Granted;
        var answer = await (isGranted ? _api!.CompleteAsync(payment.PaymentId) : _api!.GetStatusAsync(payment.PaymentId));
        cancellation.ThrowIfCancellationRequested();
        if (answer is null || (isGranted && answer.Status is Pending or Paid))
            return;
        Follow(payment with { Status = isGranted ? Completed : answer.Status });
    }

    void Follow(ExternalPayment payment)
    {
        if (Keep(payment).Status == Paid)
            PaidLate.RaiseSafely(payment);
    }

    ExternalPayment? Find(Guid paymentId) => Payments.Find(payment => payment.PaymentId == paymentId);

    /// <summary>One that came to nothing is forgotten.</summary>
    ExternalPayment Keep(ExternalPayment payment)
    {
        if (Payments.Contains(payment))
            return payment;
        Payments.RemoveAll(other => other.PaymentId == payment.PaymentId);
        if (payment.Status is not (Unknown or Declined))
            Payments.Add(payment);
        foreach (var old in Payments.FindAll(other => other.Status == Completed).SkipLast(CompletedKept))
            Payments.Remove(old);
        _stored.Save();
        return payment;
    }
}
