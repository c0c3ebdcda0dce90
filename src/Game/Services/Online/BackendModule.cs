using LiveOps;
using R3;

namespace Game;

/// <summary>
/// Gives the game a backend. Only two starts wait a moment for it: that of a fresh installation, which has no remote values of an earlier day, and that of a
/// machine whose player may have played on elsewhere. Without a network or an answer, the game plays on as if there were none.
/// </summary>
/// <param name="cache">Keeps what was downloaded from this backend.</param>
public sealed class BackendModule(BackendAccess backend, DataFolder cache) : IGameModule
{
    const double WaitForValues = 12, WaitForProgress = 1.5;

    static readonly Logger Log = Logger.For<BackendModule>();

    public void Process(ScopeBuilder services) => services
        .Single<FrameTime>()
        .Single(process => new ConnectionChecker(backend.Address, process.Get<FrameTime>()));

    public void Root(ScopeBuilder services) => services
        .Single<IFeatureSource>(run => new BackendFeatureSource(backend.Address, GetSettings, cache, run.Get<FrameTime>(), run.Get<LiveOpsDiagnostics>()))
        .Single(run => new AnalyticsClient(backend.Address, GetSettings, GetDevice(run), new(cache), run.Get<FrameTime>()))
        .Single<PurchaseReporter>(typeof(IPurchaseLog))
        .Single<UserLoginHandler>()
        .Single<StartLoginService>()
        .Single<ProfileUploader>()
        .Wake(RootStep.OldRewardsPrefMigrator, (Scope run) => run.Get<SentGame>().Compare(run.Get<PrefComposer>().GetAllSavedData(), backend.Address))
        .Wake(BootStep.FeatureFlagsUpdate, (Scope run, CancellationToken token) =>
        {
            var download = run.Get<FeatureStateRepository>().DownloadAsync();
            download.Detach();
            var login = LogIn(run, download);
            GoOnline(run, login).Detach();
            return backend.Address.IsInProcess || !backend.Address.Uri.IsLoopback && !run.Get<Runtime>().Host.HasNetwork ? Task.CompletedTask
                : PlayerVersionRecorder.IsEmpty ? run.Get<FeatureStateRepository>().WaitForFirstAsync(download, Wait.RealSeconds(WaitForValues, token))
                : run.Get<SentGame>().IsUntouched ? Task.WhenAny(login, Wait.RealSeconds(WaitForProgress, token))
                : Task.CompletedTask;
        });

    public void Gameplay(ScopeBuilder services) => services
        .Wake(GameplayStep.CloudMainPart, (Scope level) => level.Get<QuestEvents>().PurchaseMade.Subscribe(_ => level.Get<ProfileUploader>().UploadSoon()));

    /// <summary>True when another saved game is being put in place.</summary>
    async Task<bool> LogIn(Scope run, Task download)
    {
        var features = run.Get<FeatureStateRepository>();
        run.Get<AnalyticsClient>().RunAsync(run.Linker.Token).Detach();
        var client = await run.Get<LiveOpsService>().StartAsync(GetSetup(run));

        // A backend that was away at first is there now.
        if (download.IsCompleted && features.LastRemoteUpdate == default)
            features.DownloadAsync().Detach();
        run.Get<LocalizationService>().GameSoftReloaded += () => client.Profile.ReloadLocalizationAsync(Texts.Language).Detach();

        // Before any progress is sent, lest an empty game replaces the saved one at the backend.
        return await run.Get<StartLoginService>().TryRestoreAsync(client);
    }

    static async Task GoOnline(Scope run, Task<bool> login)
    {
        try
        {
            if (await login)
                return;
            run.Linker.Token.ThrowIfCancellationRequested();
            var client = run.Get<LiveOpsService>().Provider!;
            PurchaseReporter.Report(client);
            run.Get<UserProfileService>().Start(client);
            run.Get<ExternalPaymentService>().RunAsync(client.Payments, run.Get<FrameTime>(), run.Linker.Token).Detach();
        }
        catch (Exception error) when (!run.HasEnded && run.Get<LiveOpsService>().IsActive)
        {
            // Whatever the backend has answered, the player's progress still goes there.
            Log.Error(error, "The backend's answer makes no sense");
        }
        await run.Get<ProfileUploader>().RunAsync(run.Get<LiveOpsService>().Provider!);
    }

    LiveOpsSettings GetSettings() => new(backend.ApiKey, backend.SecretKey, PrefsManager.UserId, Texts.Language);

    static DeviceInfo GetDevice(Scope run) => new() { BuildVersion = new(run.Get<Runtime>().Host.AppVersion), CountryCode = run.Get<Runtime>().Host.Country };

    LiveOpsSetup GetSetup(Scope run)
    {
        var (host, time) = (run.Get<Runtime>().Host, run.Get<FrameTime>());
        return new()
        {
            Settings = GetSettings(),
            Backend = backend.Address,
            Device = GetDevice(run),
            LoginHandler = run.Get<UserLoginHandler>(),
            ForceUpdateHandler = run.Get<ForceUpdateHandler>(),
            ValueSource = run.Get<ClientValueSource>(),
            StateStorage = run.Get<ClientStateStorage>(),
            Store = PrefsManager.Device,
            Folder = cache,
            PackagedBalance = new PackagedBalance(time, host.Cache),
            Features = run.Get<FeatureStateRepository>(),
            Diagnostics = run.Get<LiveOpsDiagnostics>(),
            Time = time,
        };
    }
}
