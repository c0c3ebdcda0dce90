using Engine;

namespace Game;

/// <summary>
/// Nothing earns without a worker. Whoever has spent his money on other things before he has one is given what is missing for
/// the first business, and then for its worker.
/// </summary>
sealed class FirstWorkerFund(ICurrentLevel current, MLevelStats levelStats, Linker level)
{
    LevelStats Stats => levelStats.Stats;

    public async Task Watch()
    {
        var business = current.Level.BuildingOf(current.Level.Sites[0].Plot.Business);
        while (!Stats.GetUnlockedStationsWithEmployees().Any())
        {
            var needed = business.Building.IsOpen ? business.FirstWorker?.Cost : business.Building.NextUpgradeCost;
            var money = Stats.Money.CurrentValue;
            if (needed is { } price && money < price)
                Stats.SetMoney(money = price);
            // Never in the middle of a purchase, where the price is paid and the goods haven't come yet.
            await Wait.Until(() => Stats.Money.CurrentValue != money, level.Token);
        }
    }
}
