namespace Features;

/// <summary>Whoever collects recipes gets fuel chests for each finished level.</summary>
sealed class LevelUpFuelChest(OrdersActivator activator, FuelOrdersBalanceProvider balance, FuelChests chests) : IExtraRewards
{
    public IEnumerable<Reward> GetRewards(RewardSource occasion) =>
        occasion == RewardSource.LevelUp && activator.AreRecipesOpen && balance.Data.ChestSources.LevelUp is { Amount: > 0 } gift && chests.IsWorthwhile(gift.Grade)
            ? [chests.GetWare(gift.Grade).Type.AsReward(RewardSource.LevelUp, gift.Amount)]
            : [];
}
