namespace Game;

/// <summary>The numbers of the whole game, and the state of a level that is deleted when the player moves on.</summary>
sealed class BalanceModule : IGameModule
{
    public void Gameplay(ScopeBuilder services) => services.Single<GameBalanceService>();

    public void Core(ScopeBuilder services) => services
        .Single<RoomForMore>(typeof(IUpgradeUse))
        .Single<LevelUpService>()
        .Wake(LevelUpStep.StartMoney, (StartMoneyService startMoney) => startMoney.ClearProgress())
        .Wake(LevelUpStep.LevelUpgrades, (MLevelUpgrades upgrades) => upgrades.OnLevelUpped())
        .Wake(LevelUpStep.LevelStats, (MLevelStats stats) => stats.OnLevelUpped());
}
