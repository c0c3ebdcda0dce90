namespace Features;

/// <summary>Gives fuel chests for each finished level to players who collect recipes.</summary>
sealed class LevelUpFuelChest(OrdersActivator activator, FuelOrdersBalanceProvider balance) : IExtraRewards
{
    public IEnumerable<Reward> GetRewards(RewardSource occasion) =>
        occasion == RewardSource.LevelUp && activator.AreRecipesOpen && balance.Data.ChestSources.LevelUp is { IsOn: true } gift
            ? [FuelChests.TypeOf(gift.Grade).AsReward(RewardSource.LevelUp, gift.Amount)]
            : [];
}
