namespace Game;

/// <summary>What all tutorials share. They themselves come with their own <see cref="ITutorialModule"/>s.</summary>
sealed class TutorialsModule : IGameModule
{
    public void Gameplay(ScopeBuilder services) => services
        .Single<LessonQuests>()
        .Single<LessonPause>()
        .Single<Attention>()
        .Single<Signpost>()
        .Wake(GameplayStep.Tutorials, (BaseTutorialService tutorials) => tutorials.Enable())
        .Wake(LevelUpStep.Tutorials, (BaseTutorialService tutorials) => tutorials.OnLevelUpped());

    public void Core(ScopeBuilder services) => services
        .Single<NewsOfTheDay>()
        .Single<CoreTutorialStepsLogger>()
        .Wake(GameplayStep.TutorialFunnel, (CoreTutorialStepsLogger steps) => steps.OnAwake());
}
