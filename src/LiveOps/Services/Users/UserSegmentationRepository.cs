using Engine;

namespace LiveOps;

/// <summary>The purchases and habits of the player, and the segments that follow from them.</summary>
public sealed class UserSegmentationRepository(
    UserSegmentationSettingsRepository settings, BackendTimeRepository time) : IBackendRepository
{
    static readonly Logger Log = Logger.For<UserSegmentationRepository>();

    readonly Dictionary<string, StoreTransactionDto> _transactions = [];

    public event Action? Changed;

    public AdSegmentContainerDto? AdSegmentContainer { get; private set; }
    public UserSegmentContainerDto? UserSegmentContainer { get; private set; }
    public StoreTransactionContainerDto? StoreTransactionContainer { get; private set; }

    /// <summary>A purchase counts from the moment it is made, long before the backend knows it.</summary>
    public int PaymentCount => _transactions.Count;

    public int PreviousLoginDays => UserSegmentContainer?.PreviousLoginDays ?? 0;

    /// <summary>Null for a player who never paid.</summary>
    public int? LastPaymentDays =>
        _transactions.Count == 0 ? null : (int)(time.UtcNow - _transactions.Values.Max(item => item.CreatedDateTime)).TotalDays;

    public void Update(ResponseDto response)
    {
        AdSegmentContainer = response.AdSegmentContainer ?? AdSegmentContainer;
        UserSegmentContainer = response.UserSegmentContainer ?? UserSegmentContainer;
        StoreTransactionContainer = response.StoreTransactionContainer ?? StoreTransactionContainer;
        foreach (var transaction in response.StoreTransactionContainer?.Transactions ?? [])
            AddTransaction(transaction);
        if (response.AdSegmentContainer is not null || response.UserSegmentContainer is not null || response.StoreTransactionContainer is not null)
            Changed.RaiseSafely();
    }

    public bool HasTransaction(string transactionId) => _transactions.ContainsKey(transactionId);

    public void AddTransaction(StoreTransactionDto transaction)
    {
        if (string.IsNullOrEmpty(transaction.TransactionId))
            Log.Error("TransactionId is empty");
        else
            _transactions.TryAdd(transaction.TransactionId, transaction);
    }

    /// <summary>The largest single payment of the period; the spend segments go by it, not by the sum.</summary>
    public float GetPaymentMax(FilterType type)
    {
        var period = UserSegmentationSettingsRepository.GetSpendSegmentPeriod(type);
        return _transactions.Values
            .Where(item => period is null || (time.UtcNow - item.CreatedDateTime).TotalDays <= period)
            .Select(item => item.BaseCost).DefaultIfEmpty().Max();
    }

    public SpendSegment GetSpendSegment(FilterType type) => settings.GetSpendSegment(type, GetPaymentMax(type));

    public ActivitySegment GetActivitySegment() => settings.GetActivitySegment(PreviousLoginDays);

    public PaymentCountSegment GetPaymentCountSegment() => settings.GetPaymentCountSegment(PaymentCount);
}
