namespace Game;

/// <summary>
/// Gems cost real money, so a payment that is larger than the balance takes nothing. They have a save key of their own.
/// </summary>
sealed class GemsBalanceProvider(CurrencyStats stats) : BalanceProvider(stats, RewardId.CurrencyGem)
{
    static readonly Logger Log = Logger.For<GemsBalanceProvider>();

    readonly CurrencyStats _stats = stats;

    public override void Add(int amount)
    {
        if (amount < 0)
            Log.Error($"{amount} gems can't be added");
        else
            base.Add(amount);
    }

    public override void Spend(int amount, Purpose? purpose = null)
    {
        if (amount < 0)
            Log.Error($"{amount} gems can't be spent");
        if (amount < 0 || amount > CurrentAmount)
            return;
        purpose ??= new("");
        base.Spend(amount, purpose);
        foreach (var log in _stats.Logs)
            log.OnGemsPayment(purpose.Cause, amount, purpose.ItemType, purpose.Detail, purpose.Amount, purpose.Sale);
    }

    protected override int Read() => PrefsManager.GetInt(PrefKeys.GemsAmountKey);
    protected override void Write(int balance) => PrefsManager.SetInt(PrefKeys.GemsAmountKey, balance);
}
