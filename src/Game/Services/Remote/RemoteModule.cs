using LiveOps;

namespace Game;

/// <summary>The remote values: those that come with the game, and over them a server's, if there is one.</summary>
sealed class RemoteModule : IGameModule
{
    static readonly Logger Log = Logger.For<RemoteModule>();

    public void Process(ScopeBuilder services) => services.Single(process => new LiveOpsDiagnostics(process.Get<Runtime>().Clock.Provider));

    public void Root(ScopeBuilder services) => services
        .Single<UserAttributeProvider>(typeof(IFeatureAttributes))
        .Single<PersistentExperimentRepository>()
        .Single(run => new FeatureStateRepository(
            new FeatureStorage(new(Log.Error)), run.Get<PersistentExperimentRepository>(), run.Get<IFeatureAttributes>(),
            run.Get<Runtime>().Clock.Provider, run.Get<LiveOpsDiagnostics>(), run.Find<IFeatureSource>()))
        .Single<MRemoteConfig>()
        .Wake(RootStep.RemoteConfig, (MRemoteConfig remote, CancellationToken _) => remote.OnAwake())
        .Wake(SwitchStep.FeatureFlagsUpdate, (MRemoteConfig remote) => _ = remote.ApplyUpdate());

    public void Gameplay(ScopeBuilder services) => services.Single(level => level.Get<MRemoteConfig>().GetInvestorSettings());
}
