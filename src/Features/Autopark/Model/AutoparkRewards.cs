namespace Features;

/// <summary>What the collection gives, as rewards.</summary>
static class AutoparkRewards
{
    public static Reward Chest(int amount, RewardSource source) => new(RewardId.AutoparkChest, RewardType.AutoparkCar, amount, source);
    public static Reward RandomCar(AutoparkCarRarity rarity, int amount, RewardSource source) => new(rarity.RandomCar, RewardType.AutoparkCar, amount, source);
    public static Reward Parts(int amount, RewardSource source) => new(RewardId.CurrencyAutoparkParts, RewardType.Currency, amount, source);
}
