using Engine;

namespace Game;

/// <summary>The order in which things take the screen.</summary>
sealed class QueueModule : IGameModule
{
    public void Gameplay(ScopeBuilder services) => services
        .Single<QueuedEventsController>(typeof(ILeavesEarly))
        .Single<QueuedUIMediator>(typeof(ILeavesEarly))
        .Wake(GameplayStep.QueuedEventsController, (QueuedUIMediator windows) => windows.Enable())
        .Wake(SessionStep.QueuedEventsController, (QueuedEventsController queue) => queue.Start());
}
