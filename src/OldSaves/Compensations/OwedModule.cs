namespace OldSaves;

/// <summary>What the game owes players of its earlier versions.</summary>
sealed class OwedModule : IGameModule
{
    public void Gameplay(ScopeBuilder services) => services
        .Single<WorkshopCompensator>(typeof(ICompensator))
        .Single<ExpeditionKeysCompensationMailSource>()
        .Wake(GameplayStep.ExpeditionKeysCompensationMailSource, (ExpeditionKeysCompensationMailSource keys) => keys.TryCompensate());

    public void Core(ScopeBuilder services) => services
        .Single<ManagerCompensator>()
        .Wake(GameplayStep.ManagersOwed, (ManagerCompensator managers) => managers.OnAwake())
        .Single<CollectorsFirst>()
        .Wake(GameplayStep.CompensationServiceCheckAndCompensate, (CollectorsFirst managers) => managers.OnAwake())
        .Single<UniqueCardsCompensator>(typeof(ICompensator))
        .Single<ManagersCompensationService>(typeof(ICompensator));
}
