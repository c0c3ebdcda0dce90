using LiveOps;
using R3;

namespace Game;

/// <summary>
/// The store of a game that is sold nowhere. It takes no money, and otherwise behaves like any other: it keeps books of its
/// own, apart from the player's save, and delivers what was paid for at every start until the game has confirmed it.
/// </summary>
public sealed class TestStore : IPaymentProcessor
{
    const string Books = "Receipts";
    const int SecondsOfSlowPayment = 60;

    readonly Clock _clock;
    readonly IKeyValueStore _file;
    readonly List<Receipt> _receipts;
    readonly Subject<Purchase> _paid = new();

    public TestStore(Runtime game) : this(
        game.Clock, game.Host.Data is { } folder ? new KeyValueStore(folder, "store", Logger.For<TestStore>().Error) : new MemoryStore())
    {
    }

    internal TestStore(Clock clock, IKeyValueStore file)
    {
        (_clock, _file) = (clock, file);
        _receipts = Records.FromText<ListWrapper<Receipt>>(_file.GetString(Books)).List;
        foreach (var receipt in _receipts)
            if (!IsPaid(receipt))
                AwaitPayment(receipt).Detach();
    }

    public Observable<Purchase> Paid => _paid;

    public IEnumerable<Purchase> Unconfirmed =>
        _receipts.Where(receipt => IsPaid(receipt) && !receipt._isConfirmed)
            .Select(receipt => ToPurchase(receipt, receipt._isRestored ? PurchaseOrigin.Restored : PurchaseOrigin.Unfinished));

    public bool Accepts(StoreProduct product) => true;

    public bool Expects(string transactionId) => _receipts.Any(receipt => receipt._id == transactionId && !IsPaid(receipt));

    public bool HasSold(string productId) => _receipts.Any(receipt => receipt._productId == productId && IsPaid(receipt));

    public async Task<PurchaseResult> Sell(Sale sale, CancellationToken token)
    {
        var product = sale.Product;
        if (product.IsLasting && HasSold(product.Id))
        {
            Restore(purchase => purchase.ProductId == product.Id);
            return PurchaseResult.Bought;
        }
        if (await new StoreSheet(sale).Ask(token) is not { } card)
            return PurchaseResult.Cancelled;
        if (card == TestCard.Empty)
            return PurchaseResult.Refused;

        var receipt = new Receipt
        {
            _id = sale.TransactionId, _productId = product.Id, _paidAt = Now + (card == TestCard.Slow ? SecondsOfSlowPayment : 0),
            _isOnItsWay = card == TestCard.Slow, _deal = sale.Deal,
        };
        _receipts.Add(receipt);
        if (!TryWrite())
        {
            _receipts.Remove(receipt);
            return PurchaseResult.Refused;
        }
        if (card == TestCard.Slow)
        {
            AwaitPayment(receipt).Detach();
            return PurchaseResult.Pending;
        }
        _paid.OnNext(ToPurchase(receipt, PurchaseOrigin.New));
        return PurchaseResult.Bought;
    }

    public void Confirm(string transactionId)
    {
        if (_receipts.Find(receipt => receipt._id == transactionId) is not { } receipt)
            return;
        receipt._isConfirmed = true;
        // Confirmed only if that was saved, so that this run doesn't know more than the next one will.
        receipt._isConfirmed = TryWrite();
    }

    /// <summary>Delivers products once more that were confirmed long ago, and says how many.</summary>
    public int Restore(Func<Purchase, bool> isWanted)
    {
        var restored = _receipts.Where(receipt => receipt._isConfirmed && isWanted(ToPurchase(receipt, PurchaseOrigin.Restored))).ToArray();
        foreach (var receipt in restored)
            (receipt._id, receipt._isConfirmed, receipt._isRestored) = ($"{Guid.NewGuid()}", false, true);
        TryWrite();
        foreach (var receipt in restored)
            _paid.OnNext(ToPurchase(receipt, PurchaseOrigin.Restored));
        return restored.Length;
    }

    /// <summary>Delivers purchases again whose goods were only in a game that is about to be replaced. Days used in that game count as unused.</summary>
    internal void DeliverAgain(IReadOnlyCollection<string> transactionIds)
    {
        foreach (var receipt in _receipts.Where(receipt => transactionIds.Contains(receipt._id)))
            (receipt._isConfirmed, receipt._daysUsed) = (false, 0);
        TryWrite();
    }

    /// <summary>Uses a day of the product. Of several that the player has bought, the oldest ends first.</summary>
    public void UseDay(StoreProduct product)
    {
        if (_receipts.Find(receipt => receipt._productId == product.Id && receipt._isConfirmed && receipt._daysUsed < product.Days) is not { } receipt)
            return;
        receipt._daysUsed++;
        TryWrite();
    }

    long Now => new DateTimeOffset(_clock.UtcNow).ToUnixTimeSeconds();

    async Task AwaitPayment(Receipt receipt)
    {
        await Wait.Until(() => IsPaid(receipt));
        // A level that has begun at the same moment may have taken it already.
        if (!receipt._isConfirmed)
            _paid.OnNext(ToPurchase(receipt, PurchaseOrigin.Unfinished));
    }

    /// <summary>Once paid, a receipt stays paid, whatever happens to the clock. If that was set back by more than the wait, the wait is over.</summary>
    bool IsPaid(Receipt receipt) => !(receipt._isOnItsWay &= receipt._paidAt - Now is > 0 and <= 2 * SecondsOfSlowPayment);

    bool TryWrite()
    {
        _file.SetString(Books, Records.ToText(new ListWrapper<Receipt>(_receipts)));
        return _file.Save();
    }

    static Purchase ToPurchase(Receipt receipt, PurchaseOrigin origin)
    {
        var purchase = new Purchase(receipt._productId, receipt._id, origin) { PaidAt = receipt.PaidAt, DaysUsed = receipt._daysUsed };
        return origin == PurchaseOrigin.Unfinished && receipt._deal is { } deal ? purchase with { Deal = deal } : purchase;
    }

    sealed class Receipt
    {
        public string _id = "";
        public string _productId = "";

        /// <summary>Seconds since 1970. A slow payment lies ahead.</summary>
        public long _paidAt;
        public bool _isOnItsWay;
        public int _daysUsed;
        public Deal? _deal;
        public bool _isConfirmed;
        public bool _isRestored;

        public DateTime PaidAt => DateTimeOffset.FromUnixTimeSeconds(_paidAt).UtcDateTime;
    }
}
