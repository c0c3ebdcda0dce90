namespace Features;

/// <summary>Gives fuel chests for each finished level to players who collect recipes.</summary>
sealed class LevelUpFuelChest(OrdersActivator activator, FuelOrdersBalanceProvider balance, FuelChests chests) : IExtraRewards
{
    public IEnumerable<Reward> GetRewards(RewardSource occasion) =>
        occasion == RewardSource.LevelUp && activator.AreRecipesOpen && balance.Data.ChestSources.LevelUp is { IsOn: true } gift && chests.IsWorthwhile(gift.Grade)
            ? [FuelChests.TypeOf(gift.Grade).AsReward(RewardSource.LevelUp, gift.Amount)]
            : [];
}
