namespace Game.Tests;

/// <summary>A level without scenery that gives rewards.</summary>
sealed class RewardGame : IDisposable
{
    readonly Runtime _runtime;
    readonly Scope _run, _level;
    readonly Scene _scene = new("level");

    public RewardGame(IKeyValueStore? store = null, TimeProvider? time = null, Action<ScopeBuilder>? add = null)
    {
        _runtime = new(time);
        PrefsManager.Open(store ?? new MemoryStore(), _runtime.Clock);
        _run = Scope.Create(new(), services => new EconomyModule().Root(services.Instance(_runtime).Single<MPool>().Single<MVibration>()));
        _level = _run.Child(new(), services =>
        {
            services.Instance(Campaign.Level(0)).Instance(new TestLevel(), typeof(ILevelFacts), typeof(ILevelIncome))
                .Instance(LevelKeys.Core).Instance(new InvestorSettings()).Single<MLevelStats>().Single<InvestorRewardCalculator>().Single<CollectionChoice>()
                .Wake(GameplayStep.LevelStatsLoad, (MLevelStats stats) => stats.Load())
                .Wake(GameplayStep.LevelStats, (MLevelStats stats) => stats.OnAwake());
            services.Instance(_scene).Single<MUI>().Single(_ => new SoundLibrary(_runtime, "test")).Single<MAudio>()
                .Wake(GameplayStep.UISetup, (MUI ui) => ui.Setup());
            new RewardsModule().Gameplay(services);
            new RewardsModule().Core(services);
            services.Wake(GameplayStep.RewardContext, (RewardContextService contexts) => contexts.OnContextStarted(RewardContext.Core));
            add?.Invoke(services);
        });
        _scene.Injector = _level;
        _runtime.Scenes.Add(_scene);
        WakeOrder.Run<GameplayStep>(_level, default).GetAwaiter().GetResult();
    }

    public RewardService Rewards => _level.Get<RewardService>();
    public LevelStats Level => _level.Get<MLevelStats>().Stats;

    /// <summary>The panel in which the player sees a currency.</summary>
    public CurrencyPanel ShowPanel(RewardId currency)
    {
        var panel = new Kit().Balance(currency);
        Get<MUI>().Overlay.Add(panel);
        return panel;
    }

    public int Get(RewardId currency) => _level.Get<GameStats>().Get(currency).CurrentAmount;
    public T Get<T>() where T : notnull => _level.Get<T>();
    public void Play(double seconds) => _runtime.Play(seconds);

    public void Dispose()
    {
        _run.Dispose();
        PrefsManager.Dispose();
        _runtime.Dispose();
    }
}
