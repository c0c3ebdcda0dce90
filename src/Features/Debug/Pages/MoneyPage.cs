namespace Features;

/// <summary>Gives and takes whatever can be spent, and says how fast it comes.</summary>
sealed class MoneyPage(MLevelStats level, GameStats stats, ILevelIncome income, InvestorRewardCalculator investor) : IDebugPage
{
    public string Name => "Money";

    public IEnumerable<DebugCommand> More =>
        from currency in CurrencyStatsData.AllCurrencyStats.Keys.Order()
        select new DebugCommand($"Add {currency}", "", typeof(int), amount => Add(stats.Get(currency), (int)amount!));

    [DebugAction("Add money", "As a number such as 5000 or 1e12. Less than nothing takes some away.")]
    string Add(double amount)
    {
        level.Stats.Add(amount);
        return Money;
    }

    [DebugAction("Double the money")]
    string Double()
    {
        level.Stats.MultiplyMoney(2.AsSafeDouble());
        return Money;
    }

    [DebugAction("Take all money")]
    void TakeAll() => level.Stats.SetMoney(SafeDouble.Zero);

    [DebugAction("Income a second")]
    string GetIncome() => $"{income.GetIncomePerSecond(includeManagers: false).ToPrettyString()}, with managers {income.GetIncomePerSecond().ToPrettyString()}";

    [DebugAction("The investor's sum", "Before it is raised to what he pays at least.")]
    string GetInvestorSum() => investor.RawReward.ToPrettyString();

    static int Add(BalanceProvider balance, int amount)
    {
        if (amount > 0)
            balance.Add(amount);
        else
            balance.Spend(Math.Min(-amount, balance.CurrentAmount), new("debug", ""));
        return balance.CurrentAmount;
    }

    string Money => level.Stats.Money.CurrentValue.ToPrettyString();
}
