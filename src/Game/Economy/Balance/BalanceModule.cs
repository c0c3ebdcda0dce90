using Engine;

namespace Game;

/// <summary>The numbers of the campaign's levels, and what follows from them: prices and incomes.</summary>
sealed class BalanceModule : IGameModule
{
    public void Core(ScopeBuilder services) => services
        .Single<CoreLevelBalanceService>(typeof(LevelBalanceService))
        .Single<CorePriceValueCalculator>(typeof(IPriceValueCalculator))
        .Single<CoreIncomeValueCalculator>(typeof(IIncomeValueCalculator))
        .Single<CoreLevelFacts>(typeof(ILevelFacts))
        .AddLevelState(LevelKeys.Core, new InvestorSettings())
        .Single<MIncome>(typeof(ILevelIncome));
}
