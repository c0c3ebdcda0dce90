namespace Events;

/// <summary>The triggers to which remote values refer. They wake before the mailbox, which asks for them.</summary>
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
