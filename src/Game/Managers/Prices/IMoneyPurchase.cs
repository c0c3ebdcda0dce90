namespace Game;

/// <summary>Something that a level sells, as the <see cref="CoefficientCalculator"/> buys it on its made-up level.</summary>
interface IMoneyPurchase
{
    SafeDouble Price { get; }
    bool CanPurchase { get; }
    void Purchase();

    /// <summary>Hears what managers multiply the level's income by, right after it was bought.</summary>
    void SetManagerCoefficient(double value) { }
}

sealed record LevelUpgradeMoneyPurchase(SafeDouble Price, LevelUpgrade Upgrade, LevelStats Stats, double[] Coefficients) : IMoneyPurchase
{
    public bool CanPurchase => true;
    public void Purchase() => Upgrade.ApplyUpgrade(Stats);
    public void SetManagerCoefficient(double value) => Coefficients[Upgrade.Index] = value;
}

/// <param name="Step">That of the level's stars with which the station opens.</param>
sealed record UnlockStationMoneyPurchase(SafeDouble Price, StationStat Station, int Index, int Step, LevelStats Stats, double[] Coefficients) : IMoneyPurchase
{
    public bool CanPurchase => Stats.StarsLevelIndex.CurrentValue >= Step;
    public void Purchase() => Station.UpgradedLevelNumber.Value = 1;
    public void SetManagerCoefficient(double value) => Coefficients[Index] = value;
}

/// <summary>One level of a station, whichever comes next.</summary>
sealed record UpgradeStationMoneyPurchase(SafeDouble Price, StationStat Station, int RenovationLevel, LevelStats Stats, ILevelBalanceConfig Balance)
    : IMoneyPurchase
{
    public bool CanPurchase => Station.UpgradedLevelNumber.Value is > 0 and var level && level < Stats.BuildingMaxLevel.CurrentValue
        && (level != RenovationLevel || Station.Renovated.Value);

    public void Purchase()
    {
        if (!Balance.StarsConfig.IsStarLevel(++Station.UpgradedLevelNumber.Value))
            return;
        Stats.SetLevelStarsAmount(Stats.LevelStarsAmount.CurrentValue + 1);
        Stats.SetStarsLevelIndex(Balance.StarsConfig.GetStarLevelIndex(Stats.LevelStarsAmount.CurrentValue));
        Stats.SetBuildingMaxLevel(Balance.BuildingUnlockData[Stats.StarsLevelIndex.CurrentValue].MaxLevel);
    }
}

sealed record RenovationPurchase(SafeDouble Price, StationStat Station, int RenovationLevel) : IMoneyPurchase
{
    public bool CanPurchase => Station.UpgradedLevelNumber.Value == RenovationLevel;
    public void Purchase() => Station.Renovated.Value = true;
}
