using System.Diagnostics;
using System.Globalization;

namespace Bench;

/// <summary>How long the player waits, from the start of the program on. Needs a display.</summary>
static class StartFigures
{
    const int Runs = 5;

    public static async IAsyncEnumerable<Figure> MeasureAsync()
    {
        List<double> screens = [], levels = [], backends = [];
        for (var i = 0; i < Runs; i++)
        {
            var (screen, level, backend) = await Start();
            screens.Add(screen);
            levels.Add(level);
            backends.Add(backend);
        }
        yield return new("the boot screen is up", Median(screens), "ms", Goal: 1000);
        yield return new("the player is in the level", Median(levels), "ms");
        yield return new("the backend knows the player", Median(backends), "ms");
    }

    static double Median(List<double> values) => values.Order().ElementAt(Runs / 2);

    /// <summary>Starts the real program and reads its log.</summary>
    static async Task<(double Screen, double Level, double Backend)> Start()
    {
        var folder = Directory.CreateTempSubdirectory();
        var log = Path.Combine(folder.FullName, "log.txt");
        using var game = Process.Start(new ProcessStartInfo("dotnet", [Path.Combine(AppContext.BaseDirectory, "Desktop.dll"), "--data", folder.FullName])
        {
            RedirectStandardError = true,
        })!;
        try
        {
            return (await TimeOf("The boot screen is up"), await TimeOf("The player is in the level"), await TimeOf("The backend knows the player"));
        }
        finally
        {
            game.Kill();
            await game.WaitForExitAsync();
            folder.Delete(recursive: true);
        }

        async Task<double> TimeOf(string line)
        {
            while (true)
            {
                await Task.Delay(50);
                if (game.HasExited)
                    throw new InvalidOperationException("The game ended early: " + await game.StandardError.ReadToEndAsync());
                if (File.Exists(log) && Lines().FirstOrDefault(found => found.EndsWith(line)) is { } found)
                    return (DateTime.ParseExact(found[..12], "HH:mm:ss.fff", CultureInfo.InvariantCulture) - game.StartTime).TotalMilliseconds;
            }
        }

        IEnumerable<string> Lines()
        {
            using var reader = new StreamReader(new FileStream(log, FileMode.Open, FileAccess.Read, FileShare.ReadWrite));
            return reader.ReadToEnd().Split('\n');
        }
    }
}
