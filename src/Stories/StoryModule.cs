namespace Stories;

/// <summary>The scenes of Nevada's story.</summary>
public sealed class StoryModule : ITutorialModule
{
    public void Core(ScopeBuilder services) => services
        .Scene<VictorTutorial>()
        .Scene<GarbageTutorial>()
        .Scene<GirlTutorial>()
        .Scene<BadFuelTutorial>()
        .Scene<AgentsTutorial>()
        .Scene<FakeWorkersTutorial>()
        .Scene<PreArrestTutorial>()
        .Scene<ArrestTutorial>()
        .Scene<OregonTransitionTutorial>();
}
