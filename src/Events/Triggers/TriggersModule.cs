namespace Events;

/// <summary>Moments that remote values refer to. Letters ask for them afterwards.</summary>
sealed class TriggersModule : IGameModule
{
    public void Gameplay(ScopeBuilder services) => services
        .Single<TriggerKinds>()
        .Single<TriggerService>(typeof(ITriggers))
        .Wake(GameplayStep.TriggerServiceInitialize, (TriggerService triggers) => triggers.OnAwake());

    public void Core(ScopeBuilder services) => services
        .Single<EventMoments>()
        .Wake(GameplayStep.BeforeCalendar, (EventMoments moments) => moments.OnAwake());
}
