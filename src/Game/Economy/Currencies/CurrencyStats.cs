using R3;

namespace Game;

/// <summary>All currencies that are counted in whole numbers. Except for gems they are kept in one record.</summary>
public sealed class CurrencyStats(
    IEnumerable<ISpendLog> logs, IEnumerable<IStartBalance> startBalances, ReadOnlyReactiveProperty<bool> adTicketsAreEndless)
{
    readonly ListWrapper<Entry> _saved = PrefsManager.GetRecord<ListWrapper<Entry>>(PrefKeys.CurrencyInventory);
    readonly Dictionary<RewardId, BalanceProvider> _balances = [];

    internal IEnumerable<ISpendLog> Logs => logs;

    public BalanceProvider GetBalance(RewardId id)
    {
        if (!_balances.TryGetValue(id, out var balance))
            _balances.Add(id, balance = id switch
            {
                RewardId.CurrencyGem => new GemsBalanceProvider(this),
                RewardId.CurrencyAdTicket => new AdTicketsBalanceProvider(this, adTicketsAreEndless),
                _ => new(this, id),
            });
        return balance;
    }

    /// <summary>What was granted and isn't in the balance yet: it still flies to the screen or waits for its event.</summary>
    public int GetCache(RewardId id) => Find(id)?._v._cache ?? 0;

    public void SetCache(RewardId id, int amount)
    {
        FindOrAdd(id)._v._cache = amount;
        Save();
    }

    /// <summary>The currencies that the player has ever had.</summary>
    public IEnumerable<RewardId> GetAllCurrentTypes() => _saved.List.Select(entry => entry._k);

    /// <summary>Notes that an amount was paid for with real money. It is spent last, and what is left of it outlives its event.</summary>
    public void CountBought(RewardId id, int amount)
    {
        if (CurrencyStatsData.AllCurrencyStats[id].Mark is null)
            return;
        FindOrAdd(id)._v._bought += amount;
        Save();
    }

    /// <summary>How much is left of what was paid for with real money.</summary>
    public int GetBought(RewardId id) => Find(id)?._v._bought ?? 0;

    /// <summary>Forgets the currencies of an event that is over. What was paid for and not spent is there again when the event comes back.</summary>
    public void ClearStatsWithRelatedTo(IReadOnlyCollection<RewardId> ids)
    {
        var old = _saved.List.Where(entry => ids.Contains(entry._k)).ToArray();
        _saved.List.RemoveAll(old.Contains);
        foreach (var (id, last) in old.Where(entry => entry._v._bought > 0).Select(entry => (entry._k, entry._v)))
        {
            // What still flies to the screen adds itself to the balance when it lands.
            var begun = FindOrAdd(id)._v;
            (begun._amount, begun._cache, begun._bought) = (begun._amount + Math.Max(0, last._bought - last._cache), last._cache, last._bought);
        }
        Save();
        foreach (var id in ids)
            _balances.GetValueOrDefault(id)?.Load();
    }

    internal int GetAmount(RewardId id) => Find(id)?._v._amount ?? GetStartBalance(id);

    internal void SetAmount(RewardId id, int amount)
    {
        var saved = FindOrAdd(id)._v;
        (saved._amount, saved._bought) = (amount, Math.Min(saved._bought, amount + saved._cache));
        Save();
    }

    internal int GetStartBalance(RewardId id) => startBalances.FirstOrDefault(start => start.RewardId == id)?.Amount ?? 0;

    Entry? Find(RewardId id) => _saved.List.Find(entry => entry._k == id);

    Entry FindOrAdd(RewardId id)
    {
        if (Find(id) is { } entry)
            return entry;
        _saved.List.Add(entry = new() { _k = id, _v = { _amount = GetStartBalance(id) } });
        return entry;
    }

    void Save() => PrefsManager.SetRecord(PrefKeys.CurrencyInventory, _saved);

    sealed class Entry
    {
        public RewardId _k;
        public Stat _v = new();
    }

    sealed class Stat
    {
        public int _amount;
        public int _cache;

        /// <summary>How much of all this was paid for with real money.</summary>
        public int _bought;
    }
}
