using System.Diagnostics;
using System.Runtime.CompilerServices;

namespace Engine.Tests;

/// <summary>This program once more, doing nothing but saving a large store until it is killed.</summary>
static class SavingProcess
{
    const string Order = "MARROWGATE_SAVE_INTO";

    /// <summary>Kills the process a while after its first save, and tells the last save that it had finished.</summary>
    public static int RunAndKill(string folder, TimeSpan after)
    {
        var start = OnceMore();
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

    /// <summary>This program, as a process of its own.</summary>
    public static ProcessStartInfo OnceMore()
    {
        var start = new ProcessStartInfo(Environment.ProcessPath!) { RedirectStandardOutput = true };
        if (Path.GetFileNameWithoutExtension(start.FileName) == "dotnet")
            start.ArgumentList.Add(typeof(SavingProcess).Assembly.Location);
        return start;
    }

    [ModuleInitializer]
    internal static void SaveIfTold()
    {
        if (Environment.GetEnvironmentVariable(Order) is not { } folder)
            return;
        var store = new KeyValueStore(new(folder), "save", _ => Environment.Exit(1));
        var bulk = new string('x', 2_000_000);
        for (var count = store.GetInt("first") + 1; ; count++)
        {
            store.SetInt("first", count);
            store.SetString("bulk", bulk);
            store.SetInt("last", count);
            store.Save();
            Console.WriteLine(count);
        }
    }
}
