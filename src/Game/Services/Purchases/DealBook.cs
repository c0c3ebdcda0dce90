namespace Game;

/// <summary>All deals that aren't closed: the player may still pay, or their seller hasn't heard that he did.</summary>
public sealed class DealBook(Runtime game)
{
    /// <summary>A deal that nobody has paid for by then is forgotten.</summary>
    static readonly TimeSpan Memory = TimeSpan.FromDays(90);

    /// <summary>Purchases that their sellers haven't heard of yet.</summary>
    internal IReadOnlyList<Purchase> Unheard =>
        [.. Load().List.Where(entry => entry._isSold).Select(entry => new Purchase(entry._deal.ProductId, entry._id, entry._origin) { Deal = entry._deal })];

    /// <summary>Notes a deal before the player pays. False when it can't be saved; then he mustn't be asked to pay.</summary>
    /// <param name="isOnItsWay">Whether money for an earlier deal is still to come, however old it looks to a wrong clock.</param>
    internal bool TryOpen(string transactionId, Deal deal, Func<string, bool> isOnItsWay)
    {
        var book = Load();
        book.List.RemoveAll(entry => !entry._isSold && entry._openedAt < (game.Clock.UtcNow - Memory).Ticks && !isOnItsWay(entry._id));
        book.List.Add(new() { _id = transactionId, _deal = deal, _openedAt = game.Clock.UtcNow.Ticks });
        Save(book);
        return PrefsManager.TrySave();
    }

    internal Deal? Find(string transactionId) => Load().List.Find(entry => entry._id == transactionId)?._deal;

    internal IEnumerable<string> TransactionsOf(Deal deal) => Load().List.Where(entry => entry._deal.Thing == deal.Thing).Select(entry => entry._id);

    internal void KeepForSeller(Purchase purchase)
    {
        var book = Load();
        book.List.Add(new() { _id = purchase.TransactionId, _deal = purchase.Deal, _isSold = true, _origin = purchase.Origin });
        Save(book);
    }

    internal void Close(string transactionId)
    {
        var book = Load();
        if (book.List.RemoveAll(entry => entry._id == transactionId) > 0)
            Save(book);
    }

    static ListWrapper<Entry> Load() => PrefsManager.GetRecord<ListWrapper<Entry>>(PrefKeys.OpenDeals);

    static void Save(ListWrapper<Entry> book) => PrefsManager.SetRecord(PrefKeys.OpenDeals, book);

    sealed class Entry
    {
        public string _id = "";
        public Deal _deal;
        public long _openedAt;
        public bool _isSold;
        public PurchaseOrigin _origin;
    }
}
