namespace Events;

/// <summary>The lessons in a module of their own, since some games run without lessons.</summary>
sealed class LevelEventLessons : ITutorialModule
{
    public void Core(ScopeBuilder services) => services.Tutorial<DetoursLesson>(TutorialOrder.Detours);

    public void EventLevel(ScopeBuilder services) => services
        .Tutorial<PassLesson>(TutorialOrder.EventPass)
        .Tutorial<EventManagersLesson>(TutorialOrder.EventManagers)
        .Single<FirstWorkerHere>()
        .Wake(GameplayStep.AfterMainScreen, (FirstWorkerHere arrow) => arrow.Watch().Detach());
}
