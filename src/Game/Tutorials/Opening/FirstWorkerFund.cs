namespace Game;

/// <summary>
/// The first customer waits at the first business until it has a worker. A player who has spent the money on other things by then is
/// given what is missing for that business, and then for its worker.
/// </summary>
sealed class FirstWorkerFund(ICurrentLevel current, MLevelStats levelStats, Linker level)
{
    LevelStats Stats => levelStats.Stats;

    public async Task Watch()
    {
        var business = current.Level.BuildingOf(current.Level.Sites[0].Plot.Business);
        while (business.Building.Stat.EmployeeIndices.Count == 0)
        {
            var needed = business.Building.IsOpen ? business.FirstWorker?.Cost : business.Building.NextUpgradeCost;
            var money = Stats.Money.CurrentValue;
            if (needed is { } price && money < price)
                Stats.SetMoney(money = price);
            // Money is only given after a change, never in the middle of a purchase, where the price is paid and the goods haven't come yet.
            await Wait.Until(() => Stats.Money.CurrentValue != money, level.Token);
        }
    }
}
