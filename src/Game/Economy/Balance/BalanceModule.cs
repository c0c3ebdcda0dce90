using Engine;

namespace Game;

/// <summary>The numbers of the campaign's levels, and what follows from them: prices and incomes.</summary>
sealed class BalanceModule : IGameModule
{
    public void Gameplay(ScopeBuilder services) => services.Single<GameBalanceService>();

    public void Core(ScopeBuilder services) => services
        .Single<CoreLevelBalanceService>(typeof(LevelBalanceService))
        .Single<CorePriceValueCalculator>(typeof(IPriceValueCalculator))
        .Single<CoreIncomeValueCalculator>(typeof(IIncomeValueCalculator))
        .Single<CoreLevelFacts>(typeof(ILevelFacts))
        .AddLevelState(LevelKeys.Core)
        .Single<RoomForMore>(typeof(IUpgradeUse))
        .Single<MIncome>(typeof(ILevelIncome))
        .Single<LevelUpService>()
        .Wake(LevelUpStep.StartMoney, (StartMoneyService startMoney) => startMoney.ClearProgress())
        .Wake(LevelUpStep.LevelUpgrades, (MLevelUpgrades upgrades) => upgrades.OnLevelUpped())
        .Wake(LevelUpStep.LevelStats, (MLevelStats stats) => stats.OnLevelUpped());
}
