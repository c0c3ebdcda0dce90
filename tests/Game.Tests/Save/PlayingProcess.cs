using System.Diagnostics;
using System.Runtime.CompilerServices;

namespace Game.Tests;

/// <summary>Starts this program a second time, where it plays a level as fast as it can, until it is killed.</summary>
static class PlayingProcess
{
    public const int StartMoney = 1_000_000_000;
    public const int StationPrice = 7;
    public const int UpgradePrice = 1000;

    const string Order = "MARROWGATE_PLAY_IN";

    public static TestLevel Level { get; } = new()
    {
        MaxBuildingsLevel = int.MaxValue,
        Upgrades = [.. Enumerable.Range(0, 50).Select(i => new LevelUpgradeInfo(LevelUpgradeType.add_visitor, UpgradePrice.AsSafeDouble()))],
    };

    /// <summary>Kills the process a while after it has begun to play. Tells how far it was when it last forced a save.</summary>
    public static int RunAndKill(string folder, TimeSpan after)
    {
        var start = new ProcessStartInfo(Environment.ProcessPath!) { RedirectStandardOutput = true };
        if (Path.GetFileNameWithoutExtension(start.FileName) == "dotnet")
            start.ArgumentList.Add(typeof(PlayingProcess).Assembly.Location);
        start.Environment[Order] = folder;

        using var process = Process.Start(start)!;
        var saved = int.Parse(process.StandardOutput.ReadLine()!);
        Thread.Sleep(after);
        process.Kill();
        while (process.StandardOutput.ReadLine() is { } line)
            saved = int.Parse(line);
        process.WaitForExit();
        return saved;
    }

    public static (MLevelStats Level, MLevelUpgrades Upgrades) Load()
    {
        var isNew = !PrefsManager.HasKey(LevelKeys.Core.Slow);
        var level = Level.Open();
        if (isNew)
            level.Stats.SetMoney(StartMoney.AsSafeDouble());
        var upgrades = new MLevelUpgrades(LevelKeys.Core, Level, level, new([], []), new(), [], []);
        upgrades.OnAwake();
        return (level, upgrades);
    }

    [ModuleInitializer]
    internal static void PlayIfTold()
    {
        if (Environment.GetEnvironmentVariable(Order) is not { } folder)
            return;
        using var game = new SavedGame(new KeyValueStore(new(folder), "save", _ => Environment.Exit(1)));
        var (level, upgrades) = Load();
        var station = level.Stats.GetStat(StationType.GasStation).UpgradedLevelNumber;
        while (true)
        {
            level.Stats.AddMoneyAndNotify(-StationPrice.AsSafeDouble());
            station.Value++;
            if (station.Value % 100 == 0 && upgrades.AllUpgrades.ElementAtOrDefault(upgrades.CompletedAmount) is { } upgrade)
                upgrades.TryBuy(upgrade);
            if (station.Value % 40 == 0)
            {
                PrefsManager.ForceSave();
                Console.WriteLine(station.Value);
            }
            game.Play(.5);
        }
    }
}
