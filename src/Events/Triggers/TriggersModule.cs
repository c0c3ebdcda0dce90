namespace Events;

/// <summary>Moments that remote values refer to. Letters ask for them afterwards.</summary>
sealed class TriggersModule : IGameModule
{
    public void Gameplay(ScopeBuilder services) => services
        .Single<TriggerKinds>()
        .Single<TriggerService>(typeof(ITriggers))
        .Wake(GameplayStep.TriggerServiceInitialize, (TriggerService triggers) => triggers.OnAwake());
}
