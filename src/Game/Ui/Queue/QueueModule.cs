namespace Game;

/// <summary>The order in which things take the screen.</summary>
sealed class QueueModule : IGameModule
{
    public void Gameplay(ScopeBuilder services) => services
        .Single<QueuedEventsController>(typeof(ILeavesEarly))
        .Single<QueuedUIMediator>(typeof(ILeavesEarly))
        .Single<WindowClearance>()
        .Wake(GameplayStep.QueuedEventsController, (QueuedUIMediator windows) => windows.Enable())
        .Wake(GameplayStep.QueuedEventsController, (WindowClearance clearance) => clearance.Enable())
        .Wake(SessionStep.QueuedEventsController, (QueuedEventsController queue) => queue.Start());
}
