namespace Game;

/// <summary>The kinds of reward; each has its own way of being granted.</summary>
public enum RewardType
{
    None = 0,
    Currency = 1,
    Chest = 2,
    Frame = 3,
    Manager = 4,
    ManagerRandom = 5,
    VaultCard = 6,
    Progress = 7,
    MoneyBooster = 8,
    GlobalUpgrade = 9,
    Order = 10,
    Money = 11,
    GemBooster = 12,
    InvestorMoney = 13,
    LevelEventInvestorMoney = 14,
    PiggyCapacity = 15,
    GemPass = 16,
    DiggingDetail = 17,
    Avatar = 18,
    AutoparkCar = 19,
}
