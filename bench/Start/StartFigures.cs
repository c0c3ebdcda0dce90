using System.Diagnostics;
using System.Globalization;
using System.Runtime.CompilerServices;

namespace Bench;

/// <summary>How long the player waits for the real program, and how much memory it takes. Needs a display.</summary>
static class StartFigures
{
    const int Runs = 5;

    public static async IAsyncEnumerable<Figure> MeasureAsync()
    {
        var program = await Publish();
        List<Start> first = [], later = [];
        for (var i = 0; i < Runs; i++)
        {
            var folder = Directory.CreateTempSubdirectory();
            first.Add(await Play(program, folder.FullName));
            later.Add(await Play(program, folder.FullName));
            folder.Delete(recursive: true);
        }
        yield return new("the boot screen is up", Median(later, start => start.Screen), "ms", Goal: 1000);
        yield return new("the backend knows the player", Median(later, start => start.Backend), "ms");
        yield return new("the player is in the level", Median(later, start => start.Level), "ms");
        yield return new("the same at the very first start", Median(first, start => start.Level), "ms");
        yield return new("memory of the game in its level", Median(later, start => start.Memory), "MB", Goal: 375);
        yield return new("the same at the very first start", Median(first, start => start.Memory), "MB", Goal: 375);
    }

    static double Median(List<Start> starts, Func<Start, double> figure) => starts.Select(figure).Order().ElementAt(Runs / 2);

    /// <summary>The program as a player gets it.</summary>
    static async Task<string> Publish([CallerFilePath] string here = "")
    {
        var project = Path.GetFullPath(Path.Combine(here, "../../../src/Desktop"));
        using var build = Process.Start("dotnet", ["publish", "-c", "Release", "-v", "quiet", "--nologo", project]);
        await build.WaitForExitAsync();
        return build.ExitCode == 0
            ? Path.Combine(project, "bin/game/Desktop.dll")
            : throw new InvalidOperationException("The game can't be built.");
    }

    /// <summary>Starts the program, reads its log, and lets it play for a while.</summary>
    static async Task<Start> Play(string program, string folder)
    {
        var (playing, patience) = (TimeSpan.FromSeconds(7), TimeSpan.FromMinutes(1));
        var log = Path.Combine(folder, "log.txt");
        File.Delete(log);
        using var game = Process.Start(new ProcessStartInfo("dotnet", [program, "--data", folder])
        {
            RedirectStandardError = true,
        })!;
        try
        {
            var (screen, level) = (await TimeOf("The boot screen is up"), await TimeOf("The player is in the level"));
            var backend = await TimeOf("The backend knows the player");
            await Task.Delay(playing);
            game.Refresh();
            return new(screen, level, backend, game.WorkingSet64 / 1048576d);
        }
        finally
        {
            game.Kill();
            await game.WaitForExitAsync();
        }

        async Task<double> TimeOf(string line)
        {
            while (DateTime.Now - game.StartTime < patience)
            {
                await Task.Delay(50);
                if (game.HasExited)
                    throw new InvalidOperationException("The game ended early: " + await game.StandardError.ReadToEndAsync());
                if (File.Exists(log) && Lines().FirstOrDefault(found => found.EndsWith(line)) is { } found)
                    return (DateTime.ParseExact(found[..12], "HH:mm:ss.fff", CultureInfo.InvariantCulture) - game.StartTime).TotalMilliseconds;
            }
            throw new TimeoutException($"The game never says: {line}");
        }

        IEnumerable<string> Lines()
        {
            using var reader = new StreamReader(new FileStream(log, FileMode.Open, FileAccess.Read, FileShare.ReadWrite));
            return reader.ReadToEnd().Split(Environment.NewLine);
        }
    }

    /// <summary>Milliseconds from the start of the process, and megabytes.</summary>
    sealed record Start(double Screen, double Level, double Backend, double Memory);
}
