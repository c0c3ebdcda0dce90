namespace Game;

/// <summary>The documents of one level, chosen together.</summary>
/// <param name="MoneyCoefficient">The factor on all prices in the level's money.</param>
sealed record LevelBalance(int Version, CoreLevelBalanceConfig Level, ManagerLevelBalanceConfig Managers, float MoneyCoefficient)
{
    /// <summary>The factor on the prices of upgrades. It is another one only on a level that began in an earlier version.</summary>
    public float UpgradeCoefficient { get; init; } = MoneyCoefficient;
}
