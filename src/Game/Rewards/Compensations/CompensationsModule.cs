using Engine;

namespace Game;

/// <summary>What the game owes players of its earlier versions.</summary>
sealed class CompensationsModule : IGameModule
{
    public void Gameplay(ScopeBuilder services) => services
        .Single<CompensationService>(typeof(IGameStartEvent))
        .Single<ExpeditionKeysCompensationMailSource>()
        .Wake(GameplayStep.CompensationServiceCheckAndCompensate, (CompensationService compensations) => compensations.CheckAndCompensate())
        .Wake(GameplayStep.ExpeditionKeysCompensationMailSource, (ExpeditionKeysCompensationMailSource keys) => keys.TryCompensate());

    public void Core(ScopeBuilder services) => services
        .Single<UniqueCardsCompensator>(typeof(ICompensator))
        .Single<ManagersCompensationService>(typeof(ICompensator))
        .Single<WorkshopCompensator>(typeof(ICompensator));
}
