using Engine;
using Game;

namespace Bench;

/// <summary>A level that is open and on which nothing happens.</summary>
sealed class RestingLevel : ILevelFacts, ILevelIncome
{
    public string UniqueID => "rest";
    public IReadOnlyList<StationId> Stations => [StationType.GasStation, StationType.Toilet];
    public SafeDouble StartMoney => SafeDouble.One;
    public int MaxBuildingsLevel => 1;
    public SafeDouble LeastInvestment => SafeDouble.One;
    public IReadOnlyList<LevelUpgradeInfo> Upgrades => [];

    public SafeDouble GetIncomePerSecond(InvestorBuildingAutomationType stations) => SafeDouble.One;

    public static int FilesWritten()
    {
        var folder = Directory.CreateTempSubdirectory();
        using var game = new Runtime();
        PrefsManager.Open(new KeyValueStore(new(folder.FullName), "save", message => throw new InvalidOperationException(message)), game.Clock);
        using var root = Scope.Create(new(), services =>
        {
            var level = new RestingLevel();
            var economy = new EconomyModule();
            economy.Root(services.Instance(game));
            economy.Gameplay(services);
            services.Instance(level, typeof(ILevelFacts), typeof(ILevelIncome)).Instance(new InvestorSettings()).AddLevelState(LevelKeys.Core);
        });
        WakeOrder.Run<GameplayStep>(root, root.Linker.Token).GetAwaiter().GetResult();
        game.Play(10);
        PrefsManager.ForceSave();

        var written = 0;
        using (var watcher = new FileSystemWatcher(folder.FullName) { EnableRaisingEvents = true })
        {
            watcher.Created += (_, _) => written++;
            game.Play(600);
            // What was written last is heard of a moment later.
            Thread.Sleep(100);
        }

        root.Dispose();
        PrefsManager.Dispose();
        folder.Delete(recursive: true);
        return written;
    }
}
