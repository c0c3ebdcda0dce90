namespace Stories;

/// <summary>The scenes of the story, in the order in which they are told.</summary>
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
        .Scene<OregonTransitionTutorial>()
        .Scene<OregonLevel1Tutorial>()
        .Scene<OregonLevel2DumpTutorial>()
        .Scene<OregonLevel2BannerTutorial>()
        .Scene<OregonLevel3PreTutorial>()
        .Scene<OregonLevel3MainTutorial>()
        .Scene<OregonLevel4PreTutorial>()
        .Scene<OregonLevel4MainTutorial>()
        .Scene<OregonLevel5PreTutorial>()
        .Scene<OregonLevel5MainTutorial>()
        .Scene<OregonLevel6PreTutorial>()
        .Scene<OregonLevel6MiddleTutorial>()
        .Scene<OregonLevel6MainTutorial>()
        .Scene<CaliforniaLevel1Tutorial>()
        .Scene<CaliforniaLevel2PreTutorial>()
        .Scene<CaliforniaLevel2MainTutorial>()
        .Scene<CaliforniaLevel3PreTutorial>()
        .Scene<CaliforniaLevel3MainTutorial>()
        .Scene<CaliforniaLevel4PreTutorial>()
        .Scene<CaliforniaLevel4MainTutorial>()
        .Scene<CaliforniaLevel5PreTutorial>()
        .Scene<CaliforniaLevel5MainTutorial>()
        .Scene<CaliforniaLevel6PreTutorial>()
        .Scene<CaliforniaLevel6MainTutorial>()
        .SingleWithInterfaces<SignOfNothing>()
        .Single<SabrinasBanner>()
        .Wake(GameplayStep.BeforeMainScreen, (SabrinasBanner banner) => banner.OnAwake());
}
