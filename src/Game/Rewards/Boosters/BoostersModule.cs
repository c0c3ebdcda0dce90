namespace Game;

/// <summary>Boosters that the player keeps in stock and starts when he likes.</summary>
sealed class BoostersModule : IGameModule
{
    public void Gameplay(ScopeBuilder services) => services
        .Single<IncomeBoostersPauseService>()
        .Single<GemBooster>(typeof(IRewardFactor))
        .Single<GemBoosterRewardProvider>(typeof(IRewardProvider))
        .Single<BoosterButton>(typeof(ISideButton));
}
