namespace Game;

/// <summary>Pays what the game owes the player.</summary>
sealed class CompensationsModule : IGameModule
{
    public void Gameplay(ScopeBuilder services) => services
        .Single<CompensationService>(typeof(IGameStartEvent))
        .Wake(GameplayStep.CompensationServiceCheckAndCompensate, (CompensationService compensations) => compensations.CheckAndCompensate());
}
