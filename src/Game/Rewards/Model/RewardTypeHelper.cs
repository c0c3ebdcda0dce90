namespace Game;

/// <summary>What kinds of rewards have in common.</summary>
public static class RewardTypeHelper
{
    extension(RewardType type)
    {
        /// <summary>Of several rewards, the one with the highest is given first.</summary>
        public int Priority => type switch
        {
            RewardType.Chest or RewardType.AutoparkCar => 10,
            RewardType.VaultCard => 9,
            RewardType.GlobalUpgrade => 8,
            _ => 0,
        };

        public bool IsMoney => type is RewardType.Money || type.IsInvestorMoney;
        public bool IsInvestorMoney => type is RewardType.InvestorMoney or RewardType.LevelEventInvestorMoney;
        public bool IsChestLike => type is RewardType.Chest or RewardType.AutoparkCar;
    }
}
