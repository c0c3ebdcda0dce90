namespace Game;

/// <summary>The documents of one level, chosen together.</summary>
/// <param name="MoneyCoefficient">The factor on all prices in the level's money.</param>
sealed record LevelBalance(int Version, CoreLevelBalanceConfig Level, ManagerLevelBalanceConfig Managers, float MoneyCoefficient);
