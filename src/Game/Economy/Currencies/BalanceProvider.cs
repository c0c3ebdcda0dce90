using R3;

namespace Game;

/// <summary>The player's balance of one currency. Every change is saved at once.</summary>
public class BalanceProvider : IRewardBalanceProvider<int>
{
    readonly CurrencyStats _stats;
    readonly ReactiveProperty<int> _balance = new();
    readonly Subject<int> _added = new(), _spent = new();

    internal BalanceProvider(CurrencyStats stats, RewardId rewardId)
    {
        (_stats, RewardId) = (stats, rewardId);
        Load();
    }

    public Observable<int> Added => _added;

    /// <summary>With the amount that was really taken.</summary>
    public Observable<int> Spent => _spent;

    public RewardId RewardId { get; }
    public ReadOnlyReactiveProperty<int> Balance => _balance;
    public int CurrentAmount => _balance.Value;
    public bool HasBalance => CurrentAmount > 0;

    public virtual void Add(int amount)
    {
        // A balance that would be too large for a number stays at the largest one.
        Set((int)Math.Min((long)CurrentAmount + amount, int.MaxValue));
        if (amount > 0)
            _added.OnNext(amount);
    }

    /// <summary>
    /// Sells something: takes the price and gives what it buys. Both are saved in one step. False when the balance doesn't suffice; then nothing
    /// happens.
    /// </summary>
    public bool TryPay(int price, Purpose? purpose, Action give)
    {
        if (CurrentAmount < price)
            return false;
        PrefsManager.Together(() =>
        {
            Spend(price, purpose);
            give();
        });
        return true;
    }

    /// <summary>The same with a result, such as the show of the goods. Null when the balance doesn't suffice.</summary>
    public T? TryPay<T>(int price, Purpose? purpose, Func<T> give) where T : class
    {
        T? given = null;
        TryPay(price, purpose, () => { given = give(); });
        return given;
    }

    /// <summary>Takes the amount, or as much of it as there is. What has a price is sold with <see cref="TryPay"/>.</summary>
    public virtual void Spend(int amount, Purpose? purpose = null)
    {
        var taken = Math.Min(amount, CurrentAmount);
        Set(CurrentAmount - taken);
        _spent.OnNext(taken);

        var data = CurrencyStatsData.AllCurrencyStats.GetValueOrDefault(RewardId);
        foreach (var log in _stats.Logs)
            if (data is { LogSpend: true } && purpose is { Source.Length: > 0, Detail.Length: > 0 })
                log.OnSpend(data.AnalyticsName, taken, CurrentAmount, purpose.Source, purpose.Detail);
            else
                log.OnUntrackedSpend(data?.AnalyticsName ?? RewardId.ToString(), taken);
    }

    /// <summary>Sets the balance to what a new player has.</summary>
    public void Reset() => Set(_stats.GetStartBalance(RewardId));

    public void Nullify() => Set(0);

    public void SetAtLeast(int amount)
    {
        if (CurrentAmount < amount)
            Add(amount - CurrentAmount);
    }

    /// <summary>Reads the balance again after the save was changed directly.</summary>
    internal void Load() => _balance.Value = Read();

    protected virtual int Read() => _stats.GetAmount(RewardId);
    protected virtual void Write(int balance) => _stats.SetAmount(RewardId, balance);

    void Set(int balance)
    {
        // Saved first, because a listener may force the save to the disk.
        Write(balance);
        _balance.Value = balance;
    }
}
