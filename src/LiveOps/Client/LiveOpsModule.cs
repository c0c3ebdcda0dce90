using Autofac;

namespace LiveOps;

/// <summary>All parts of the client, each once.</summary>
sealed class LiveOpsModule(LiveOpsSetup setup) : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        RegisterSetup(builder);
        RegisterBalance(builder);
        RegisterBackendRepositories(builder);
        RegisterBackendServices(builder);

        Register<LocalConfig>(builder);
        Register<ClientEventStateRepository>(builder);
        Register<OfferStateRepository>(builder);
        Register<BackendValueSource>(builder);
        Register<UserValueProvider>(builder);
        Register<BackendTimeService>(builder);
        Register<UserLoader>(builder);
        Register<UserProfileService>(builder);
        Register<UserExperimentService>(builder);
        Register<AdSegmentationService>(builder);
        builder.RegisterType<DeviceLoginProvider>().As<IPlatformLoginProvider>().SingleInstance();
        Register<LoginService>(builder);
        Register<EventService>(builder);
        Register<NewbieEventService>(builder);
        Register<MailboxService>(builder);
        Register<OfferService>(builder);
        Register<PiggyOfferService>(builder);
        Register<BbqOfferService>(builder);
        Register<ChainOfferService>(builder);
        Register<StoreTransactionService>(builder);
        Register<TriggerService>(builder);
        Register<ForceUpdateService>(builder);
        Register<ApplicationUpdateHandler>(builder);
        Register<InitialBackendLoader>(builder);
        Register<BackgroundReloadHandler>(builder);
        builder.RegisterType<LiveOpsProvider>().SingleInstance().ExternallyOwned();
    }

    static void Register<T>(ContainerBuilder builder) where T : notnull => builder.RegisterType<T>().SingleInstance();

    void RegisterSetup(ContainerBuilder builder)
    {
        Give(setup.Settings);
        Give(setup.Backend);
        Give(setup.Device);
        Give(setup.LoginHandler);
        Give(setup.ForceUpdateHandler);
        Give(setup.ValueSource);
        Give(setup.StateStorage);
        Give(setup.Store);
        Give(setup.Folder);
        Give(setup.PackagedBalance);
        Give(setup.Features);
        Give(setup.Diagnostics);
        Give(setup.Time);
        Give(setup.Random);
        Give(new BackendConnectionSettings());

        void Give<T>(T part) where T : class => builder.RegisterInstance(part).ExternallyOwned();
    }

    static void RegisterBalance(ContainerBuilder builder)
    {
        Register<ClientBalanceStorage>(builder);
        Register<BalanceLoader>(builder);
        Register<ClientBalanceRepository>(builder);
        Share(balance => balance.VersionDetail);
        Share(balance => balance.CommonBalance);
        Share(balance => balance.Event);
        Share(balance => balance.AdSegmentation);
        Share(balance => balance.UserSegmentation);
        Share(balance => balance.Offer);
        Share(balance => balance.CommonFilter);

        void Share<T>(Func<ClientBalanceRepository, T> part) where T : notnull =>
            builder.Register(context => part(context.Resolve<ClientBalanceRepository>())).SingleInstance();
    }

    /// <summary>In the order in which they take an answer; later ones rely on earlier ones.</summary>
    static void RegisterBackendRepositories(ContainerBuilder builder)
    {
        Keep<UserRepository>();
        Keep<UserSegmentationRepository>();
        Keep<UserExperimentRepository>();
        Keep<ServerAbTestRepository>();
        Keep<EventRepository>();
        Keep<MailboxRepository>();

        void Keep<T>() where T : IBackendRepository => builder.RegisterType<T>().AsSelf().As<IBackendRepository>().SingleInstance();
    }

    static void RegisterBackendServices(ContainerBuilder builder)
    {
        Register<UserAuthStorage>(builder);
        Register<ApplicationUpdateEventHub>(builder);
        Register<AuthenticationFilter>(builder);
        Register<RequestLimiter>(builder);
        Register<RetryFilter>(builder);
        Register<VersionActualityFilter>(builder);
        Register<ResponseLoaderFilter>(builder);
        Register<BackendTimeRepository>(builder);
        Register<RuntimeServiceProvider>(builder);
        Register<UserApiService>(builder);
        Register<GameBalanceApiService>(builder);
        Register<LoginApiService>(builder);
        Register<UserProfileApiService>(builder);
        Register<EventApiService>(builder);
        Register<MailboxApiService>(builder);
        Register<TimeApiService>(builder);
        Register<ExternalPaymentApiService>(builder);
        Register<UserExperimentApiService>(builder);
    }
}
