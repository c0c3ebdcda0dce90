using Engine;
using Game;
using R3;

namespace Robot;

/// <summary>
/// <c>money [--level 3] [--minutes 1440]</c>: keeps its own books of a level, and compares them with the game's. A manager runs
/// the first business and the others are tapped, while they grow and the level is left and entered again with money waiting.
/// </summary>
public sealed class MoneyDrill : IDisposable
{
    readonly GameHost _game;

    public MoneyDrill(int level)
    {
        var save = new MemoryStore();
        save.SetInt(PrefKeys.LevelNumber, level);
        _game = new(save, seed: level, isWatched: false);
        Enter();
        Expected = Stats.CurrentAmount;
        var managers = Get<MManagers>();
        var config = ManagersConfig.CoreCards.First(
            config => config.Rarity == ManagerRarity.Legendary && config.CanBeSelected(ManagersConfig.GetCorrespondingType(Stations[0].Type)));
        var card = managers.Inventory.AddCard(config, 1, RewardSource.DebugMenu);
        managers.Inventory.SetManagerLevelDebug(card, 5);
        managers.Assign(card, Stations[0]);
    }

    /// <summary>How much money there should be: that of the start, and the price of every service since.</summary>
    public double Expected { get; private set; }
    public double Money => Stats.CurrentAmount;

    /// <summary>How many services there were: paid by a tap, by a manager, and after the level was left.</summary>
    public int Tapped { get; private set; }
    public int Managed { get; private set; }
    public int Left { get; private set; }

    /// <summary>Whether both sums are equal, except for rounding.</summary>
    public bool IsExact => Math.Abs(Money / Expected - 1) < 1e-12;

    LevelStats Stats => Get<MLevelStats>().Stats;
    IReadOnlyList<StationId> Stations => Get<ILevelFacts>().Stations;
    IReadOnlyList<WaystallBuilding> Businesses => Get<Infos>().All<WaystallBuilding>();

    public static int Run(string[] args)
    {
        using var drill = new MoneyDrill(args.Option("--level", 3));
        drill.Play(args.Option("--minutes", 1440));
        Console.WriteLine($"{drill.Tapped} tapped, {drill.Managed} collected by the manager, {drill.Left} left waiting: {drill.Money:R} of {drill.Expected:R}");
        return drill.IsExact ? 0 : 1;
    }

    /// <summary>Plays in ten parts, and leaves the level after each.</summary>
    public void Play(int minutes)
    {
        for (var stretch = 1; stretch <= 10; stretch++)
        {
            Staff(level: stretch * 2);
            for (var second = 0; second < minutes * 6; second += 6)
            {
                foreach (var box in _game.Runtime.Scenes.Active.All<BuildingBoxUI>().ToArray())
                    box.ForceClick();
                foreach (var business in Businesses.Where(business => business.Station != Stations[0]))
                    Get<SStationIncome>().ForceHandCollect(business);
                _game.Play(6);
            }
            Left += Businesses.Sum(business => business.Safe.Pins.Count);
            Get<MSceneLoader>().ReloadLevel();
            Enter();
        }
    }

    public void Dispose() => _game.Dispose();

    /// <summary>Adds workers and visitors. As they weren't bought, they aren't saved, and have to be added again at each start.</summary>
    void Staff(int level)
    {
        foreach (var station in Stations)
        {
            Stats.SetStationLevel(station, level);
            Stats.AddEmployee(station, 0);
        }
        Stats.AddVisitors(Stations.Count * 2);
    }

    void Enter()
    {
        _game.EnterLevel();
        Get<StationProcessor>().IncomeGranted.Subscribe(served => Expected += served.Station.Income.GetValue());
        Get<SStationIncome>().HandCollected.Subscribe(_ => Tapped++);
        Get<SStationIncome>().Collected.Where(pin => pin.Station.Building.Station == Stations[0]).Subscribe(_ => Managed++);
    }

    T Get<T>() where T : class => _game.Level!.Get<T>();
}
