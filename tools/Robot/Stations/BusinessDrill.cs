using Engine;
using Game;

namespace Robot;

/// <summary>Lets the businesses of any level do their work.</summary>
public class BusinessDrill : IDisposable
{
    readonly bool _ownsGame;

    /// <param name="dressed">Whether everything is drawn, for people who watch.</param>
    /// <param name="save">The save of an earlier drill, to go on with it.</param>
    /// <param name="more">Registers further services.</param>
    public BusinessDrill(LevelPlan plan, Runtime? game = null, bool dressed = false, MemoryStore? save = null, Action<ScopeBuilder>? more = null)
    {
        _ownsGame = game is null;
        Game = game ?? new(seed: 1);
        Game.Display.IsWatched = dressed;
        PrefsManager.Open(save ?? new(), Game.Clock);
        Level = LevelBuilder.Build(plan, dressed);
        Services = Scope.Create(new Linker(), services =>
        {
            new TrafficModule().Gameplay(services);
            services.Instance(LevelKeys.Core).Instance(Game.Scenes.Active)
                .Instance(new PlainNumbers(Level), typeof(LevelBalanceService), typeof(ILevelFacts), typeof(IPriceValueCalculator), typeof(IIncomeValueCalculator))
                .Single<GameStats>().Single<QuestEvents>().Single<MLevelStats>().Single<MLevelUpgrades>().Instance(new InvestorSettings()).Single<MIncome>()
                .Wake(GameplayStep.LevelStatsLoad, (MLevelStats stats) => stats.Load()).Wake(GameplayStep.LevelStats, (MLevelStats stats) => stats.OnAwake());
            new StationsModule().Gameplay(services);
            more?.Invoke(services);
        });
        Game.Scenes.Active.Injector = Services;
        Game.Scenes.Active.Add(Level);
        WakeOrder.Run<GameplayStep>(Services, default).Detach();
        foreach (var segment in Level.RoadSegments)
            segment.Open(withEffect: false);
    }

    public Runtime Game { get; }
    public Level Level { get; }
    public Scope Services { get; }
    public PlainNumbers Numbers => Services.Get<PlainNumbers>();
    public LevelStats Stats => Services.Get<MLevelStats>().Stats;
    public IReadOnlyList<WaystallBuilding> Businesses => Services.Get<Infos>().All<WaystallBuilding>();

    /// <summary>Brings every business to a level and gives it workers.</summary>
    /// <param name="unpacks">Lets the workers out of their boxes.</param>
    public void OpenAll(int level, int workers, int visitors, bool unpacks = true)
    {
        foreach (var station in Stats.Stations.Keys)
        {
            Stats.SetStationLevel(station, level);
            for (var i = 0; i < workers; i++)
                Stats.AddEmployee(station, i);
        }
        if (unpacks)
            Tap<BuildingBoxUI>();
        Stats.AddVisitors(visitors - Stats.VisitorAmount.CurrentValue);
    }

    /// <summary>Taps everything that waits to be collected.</summary>
    public void TapPins() => Tap<CarStationCollectionPin>();

    void Tap<T>() where T : Component
    {
        foreach (var sign in Level.Node.All<T>(includeInactive: false).ToArray())
            sign.Node.All<Button>().First().Click();
    }

    public void Dispose()
    {
        Services.Dispose();
        PrefsManager.Dispose();
        if (_ownsGame)
            Game.Dispose();
    }
}
