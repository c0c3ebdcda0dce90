namespace Stories;

/// <summary>The scenes of Nevada's story.</summary>
public sealed class StoryModule : ITutorialModule
{
    public void Core(ScopeBuilder services) => services
        .Tutorial<VictorTutorial>(TutorialOrder.Victor)
        .Tutorial<GarbageTutorial>(TutorialOrder.Garbage)
        .Tutorial<GirlTutorial>(TutorialOrder.Girl)
        .Tutorial<BadFuelTutorial>(TutorialOrder.BadFuel)
        .Tutorial<AgentsTutorial>(TutorialOrder.Agents)
        .Tutorial<FakeWorkersTutorial>(TutorialOrder.FakeWorkers)
        .Tutorial<PreArrestTutorial>(TutorialOrder.PreArrest)
        .Tutorial<ArrestTutorial>(TutorialOrder.Arrest)
        .Tutorial<OregonTransitionTutorial>(TutorialOrder.OregonTransition);
}
