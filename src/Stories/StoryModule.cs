namespace Stories;

/// <summary>The scenes of Nevada's story.</summary>
public sealed class StoryModule : ITutorialModule
{
    public void Core(ScopeBuilder services) => services
        .Single<Studio>()
        .Single<Forecourt>()
        .Tutorial<VictorTutorial>(TutorialOrder.Victor)
        .Tutorial<GarbageTutorial>(TutorialOrder.Garbage)
        .Tutorial<GirlTutorial>(TutorialOrder.Girl)
        .Tutorial<BadFuelTutorial>(TutorialOrder.BadFuel);
}
