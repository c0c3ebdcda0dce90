namespace Features;

/// <summary>Whoever collects recipes gets fuel chests for each finished level.</summary>
sealed class LevelUpFuelChest(OrdersActivator activator, FuelOrdersBalanceProvider balance, FuelChests chests) : IExtraRewards
{
    public IEnumerable<Reward> GetRewards(RewardSource occasion) =>
        occasion == RewardSource.LevelUp && activator.AreRecipesOpen && balance.Data.ChestSources.LevelUp is { IsOn: true } gift && chests.IsWorthwhile(gift.Grade)
            ? [FuelChests.TypeOf(gift.Grade).AsReward(RewardSource.LevelUp, gift.Amount)]
            : [];
}
